/*
 * Drives a slider with simulated touches and compares what it tells its owner with the value it
 * shows to a screen reader. A touch is given as a distance from the slider's left edge and runs
 * from grant over moves to release. Some tests use an owner that stores each finished value,
 * others one that keeps its own.
 */
import { fireEvent, screen } from "@testing-library/react-native";
import { type ComponentProps, useState } from "react";
import { show } from "../../../test/kit";
import { Slider } from "./Slider";

/** The thumb's middle goes from 16 to 216. */
const WIDTH = 232;
/** Where the slider begins on the page. */
const LEFT = 50;

const slider = () => screen.getByRole("adjustable");
const shown = () => slider().props.accessibilityValue.now;

/** A finger at these distances from the slider's left edge. */
function slide(...places: number[]): void {
  // The slider finds its zero from the difference of the two, here 50 + 16 = 66 on the page, and
  // then follows `pageX` alone.
  const at = (x: number) => ({ nativeEvent: { locationX: x, pageX: LEFT + x } });
  fireEvent(slider(), "responderGrant", at(places[0]));
  for (const place of places.slice(1)) fireEvent(slider(), "responderMove", at(place));
  fireEvent(slider(), "responderRelease", at(places.at(-1)!));
}

/** An owner that takes each new value. */
function Held({ onSlidingComplete, ...props }: Partial<ComponentProps<typeof Slider>>) {
  const [value, setValue] = useState(0.5);
  const take = (reached: number) => {
    setValue(reached);
    onSlidingComplete?.(reached);
  };
  // `take` can't be replaced by the spread, as `onSlidingComplete` was taken out of `props`.
  return <Slider value={value} width={WIDTH} accessibilityLabel="亮度" onSlidingComplete={take} {...props} />;
}

// A tap at 66 gives (66 - 16) / 200 = 0.25. The thumb starts with its middle at 116, so 126 lies
// within its radius of 12 and keeps 0.5; moving on to 136 adds 10 / 200.
test.each([
  { why: "a tap", places: [66], told: 0.25 },
  { why: "a drag past the end", places: [40, 100, 500], told: 1 },
  { why: "a drag past the start", places: [200, -30], told: 0 },
  { why: "a tap on the thumb's edge", places: [126], told: 0.5 },
  { why: "a drag by the thumb's edge", places: [126, 136], told: 0.55 },
])("$why gives $told once, when the finger lifts", ({ places, told }) => {
  const onSlidingComplete = jest.fn();
  show(<Held onSlidingComplete={onSlidingComplete} />);
  slide(...places);
  expect(onSlidingComplete.mock.calls).toEqual([[told]]);
  expect(shown()).toBe(Math.round(100 * told));
});

test("it tells each move, and returns to the value that its owner keeps", () => {
  const onValueChange = jest.fn();
  show(<Slider value={0.5} width={WIDTH} accessibilityLabel="色温" onValueChange={onValueChange} />);
  slide(116, 166, 216);
  // The grant at 116 meets the shown 0.5 and the release repeats 1, so neither is told.
  expect(onValueChange.mock.calls).toEqual([[0.75], [1]]);
  expect(shown()).toBe(50);
});

test("a screen reader moves it by tenths, and nothing moves a disabled one", () => {
  const told = jest.fn();
  const { view } = show(<Held onSlidingComplete={told} />);
  fireEvent(slider(), "accessibilityAction", { nativeEvent: { actionName: "increment" } });
  expect(told.mock.calls).toEqual([[0.6]]);
  view.rerender(<Held disabled onSlidingComplete={told} />);
  slide(16);
  // The one call is the earlier increment; a slide to 16 would have told 0.
  expect(told).toHaveBeenCalledTimes(1);
});
