/*
 * Checks the number wheel from its first drawing to what it reports, by touch and by screen
 * reader. Drags are built as raw responder events, whose touch history the wheel's PanResponder
 * turns into a distance.
 */
import { fireEvent, screen } from "@testing-library/react-native";
import type { ComponentProps } from "react";
import { pass, show } from "../../../test/kit";
import { WheelPicker } from "./WheelPicker";

const SLOT = 50;
const wheel = () => screen.getByRole("adjustable");
const chosen = (): string => wheel().props.accessibilityValue.text;

/** A finger that goes down, moves to each of these heights and lifts. */
async function drag(...heights: number[]): Promise<void> {
  await dragWhile(() => {}, ...heights);
}

/** The same; something happens before it lifts. */
async function dragWhile(happens: () => void, ...heights: number[]): Promise<void> {
  let before = 0;
  // PanResponder adds up current minus previous height and skips a move whose time it has already
  // counted, so each event needs a later time and the height before it.
  const event = (height: number, time: number) => {
    const track = { touchActive: true, currentPageX: 0, previousPageX: 0, currentTimeStamp: time };
    const touchBank = [
      { ...track, currentPageY: height, previousPageY: before, previousTimeStamp: time - 1 },
    ];
    before = height;
    const touchHistory = {
      touchBank,
      numberActiveTouches: 1,
      indexOfSingleActiveTouch: 0,
      mostRecentTimeStamp: time,
    };
    return { nativeEvent: { touches: [] }, touchHistory };
  };
  fireEvent(wheel(), "responderGrant", event(0, 1));
  heights.forEach((height, step) => {
    fireEvent(wheel(), "responderMove", event(height, step + 2));
  });
  happens();
  fireEvent(wheel(), "responderRelease", event(before, heights.length + 2));
  await pass(200);
}

// With five entries or fewer nothing loops. Without a value, 1 to 5 starts at index 3, so 04 is in
// the middle with one number below it. For the lone 07 the start rounds to 1 and is clamped to 0.
test.each<[ComponentProps<typeof WheelPicker>, string[]]>([
  [{ maxCount: 59, value: 0 }, ["58", "59", "00", "01", "02"]],
  [{ minCount: 1, maxCount: 12, unitName: "月", value: "1" }, ["11月", "12月", "1月", "2月", "3月"]],
  [{ minCount: 1, maxCount: 12, isLoop: false, value: 1 }, ["01", "02", "03"]],
  [{ minCount: 1, maxCount: 5 }, ["02", "03", "04", "05"]],
  [{ minCount: 7, maxCount: 7 }, ["07"]],
])("%j shows %j", (props, texts) => {
  show(<WheelPicker {...props} />);
  expect(screen.getAllByText(/./).map(text => text.props.children)).toEqual(texts);
});

test("a wheel follows the finger and reports where it comes to rest", async () => {
  const onSelect = jest.fn();
  const props = { minCount: 1, maxCount: 12, unitName: "月", height: 5 * SLOT, onSelect };
  const { view } = show(<WheelPicker {...props} value={1} />);
  // Empties the record as it reads it, so each check sees only the reports since the last one.
  const reported = () => onSelect.mock.calls.splice(0).flat();

  await drag();
  await drag(20, 0);
  expect(reported()).toEqual([]);
  // A third of a slot changes no entry, but the wheel has to glide back and so reports its old
  // number.
  await drag(SLOT / 3);
  expect(reported()).toEqual(["1"]);
  // Exactly whole slots, which leaves nothing to glide back.
  await drag(-SLOT, -2 * SLOT);
  expect(reported()).toEqual(["3"]);

  view.rerender(<WheelPicker {...props} value={2} isLoop={false} />);
  // The redraw put it on 2. At 30, past half a slot, it steps to 1; no entry precedes that, so the
  // rest only adds offset.
  await drag(30, 60, 200);
  expect([chosen(), ...reported()]).toEqual(["1月", "1"]);
});

test("a redraw of the owner doesn't take the wheel out of the resident's hand", async () => {
  const onSelect = jest.fn();
  const picker = () => <WheelPicker maxCount={23} value={8} height={5 * SLOT} onSelect={onSelect} />;
  const { view } = show(picker());
  // At -30 the wheel is on 09 with an offset of 20, and an offset other than 0 makes it ignore the
  // owner's 8.
  await dragWhile(() => view.rerender(picker()), -30);
  expect(onSelect.mock.calls).toEqual([["09"]]);
});

test("a screen reader turns the wheel", () => {
  const onSelect = jest.fn();
  show(<WheelPicker minCount={1} maxCount={3} value={2} unitName="年" onSelect={onSelect} />);
  for (const actionName of ["increment", "increment", "decrement"]) {
    fireEvent(screen.getByLabelText("年"), "accessibilityAction", { nativeEvent: { actionName } });
  }
  // The second increment finds no entry after 3 and reports nothing.
  expect(onSelect.mock.calls).toEqual([["3"], ["2"]]);
  expect(chosen()).toBe("2年");
});
