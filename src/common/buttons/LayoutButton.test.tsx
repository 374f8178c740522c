/*
 * Checks which parts `LayoutButton` draws for each layout, and what disabling does to its presses
 * and colours. The first test runs one case per layout with the same titles and picture, so any
 * difference comes from the layout alone. The second renders one button enabled and then disabled.
 */
import { fireEvent, screen } from "@testing-library/react-native";
import { Image, StyleSheet } from "react-native";
import type { ReactTestInstance } from "react-test-renderer";
import { show } from "../../../test/kit";
import arrow from "../../images/close_more.png";
import { CustomStyles, type LayoutStyles } from "./CustomStyles";
import { LayoutButton } from "./LayoutButton";
import { LayoutEnum } from "./LayoutEnum";

const look = (name: string) => StyleSheet.flatten(screen.getByText(name).props.style);

test.each([
  [undefined, 2, false, undefined],
  [LayoutEnum.titleOnly, 2, false, undefined],
  [LayoutEnum.picOnly, 0, true, undefined],
  [LayoutEnum.titleLeft, 2, true, "row"],
  [LayoutEnum.titleRight, 2, true, "row-reverse"],
  [LayoutEnum.titleTop, 2, true, "column"],
  [LayoutEnum.TitleBtm, 2, true, "column-reverse"],
])("layout %s draws %s titles, a picture: %s, in a %s", (layout, titles, picture, flexDirection) => {
  // In the first case the `undefined` overwrites the preset's layout, so the component's own
  // default is what gets tested.
  const customStyles = { ...CustomStyles.leftRightLayout, layout };
  show(<LayoutButton customStyles={customStyles} titleArray={["离线", "设备"]} source={arrow} />);
  expect(screen.queryAllByText(/离线|设备/)).toHaveLength(titles);
  expect(screen.UNSAFE_queryAllByType(Image)).toHaveLength(picture ? 1 : 0);
  // The first child of the touch area is the inner box, which carries the direction.
  const [box] = screen.getByRole("button").children as ReactTestInstance[];
  expect(StyleSheet.flatten(box.props.style).flexDirection).toBe(flexDirection);
});

test("a disabled button takes no presses and has its own looks", () => {
  const onPress = jest.fn();
  const customStyles: LayoutStyles = { ...CustomStyles.textPicOnlyLayout, textDisabled: { color: "grey" } };
  const button = (disabled: boolean) => (
    <LayoutButton {...{ customStyles, disabled, onPress }} titleArray={["开始添加"]} color="red" />
  );
  // The phone is set to iOS because `color` reaches the titles only there; on Android it colours
  // the button's ground.
  const { view } = show(button(false), { phone: { os: "ios" } });
  fireEvent.press(screen.getByText("开始添加"));
  expect(onPress).toHaveBeenCalledTimes(1);
  expect(look("开始添加").color).toBe("red");

  view.rerender(button(true));
  fireEvent.press(screen.getByText("开始添加"));
  expect(onPress).toHaveBeenCalledTimes(1);
  // `textDisabled` comes after `color` in the style list, so grey wins over the red that is still
  // passed.
  expect(look("开始添加").color).toBe("grey");
  expect(screen.getByRole("button", { disabled: true })).toBeTruthy();
});
