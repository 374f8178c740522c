/*
 * Checks which five numbers the wheel draws around its start, and that its place survives a redraw
 * of the picker that holds two of them.
 */
import { screen } from "@testing-library/react-native";
import type { ComponentProps } from "react";
import { show, turn } from "../../../test/kit";
import { HourMinutePicker } from "./HourMinutePicker";
import { SceneNumberWheel } from "./SceneNumberWheel";

test.each<[ComponentProps<typeof SceneNumberWheel>, string[]]>([
  [{ maxCount: 23, value: "00" }, ["22", "23", "00", "01", "02"]],
  [{ minCount: -20, maxCount: 50, value: "-1", units: "℃" }, ["-3℃", "-2℃", "-1℃", "00℃", "01℃"]],
  // Beyond its range it starts on the first number, without a start in the middle.
  [{ minCount: 1, maxCount: 300, value: 500 }, ["299", "300", "01", "02", "03"]],
  [{ maxCount: 9 }, ["03", "04", "05", "06", "07"]],
])("%j shows %j", (props, numbers) => {
  show(<SceneNumberWheel {...props} />);
  expect(screen.getAllByText(/./).map(text => text.props.children)).toEqual(numbers);
});

test("a redraw of its holder leaves the wheel where the resident has turned it", () => {
  const onSelect = jest.fn();
  const picker = () => (
    <HourMinutePicker
      defaultHour="7"
      defaultMinutes={59}
      onHourSelected={onSelect}
      onMinutesSelected={onSelect}
    />
  );
  // The hour is still handed in as "7" at the redraw. Since the start is read once, the second
  // turn goes on from 08 to 09, and the sixty minutes loop from 59 to 00.
  const { view } = show(picker());
  turn("小时");
  view.rerender(picker());
  turn("小时");
  turn("分钟");
  expect(onSelect.mock.calls).toEqual([["08"], ["09"], ["00"]]);
});
