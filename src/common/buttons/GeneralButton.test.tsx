/*
 * Checks how the button reacts to touches by reading the colour of its text and the calls that its
 * callbacks received. The first test drives a plain button and disables it through its ref. The
 * second drives an option, which is turned off again through its props.
 */
import { act, fireEvent, screen } from "@testing-library/react-native";
import { createRef } from "react";
import { StyleSheet } from "react-native";
import { show } from "../../../test/kit";
import { GeneralButton } from "./GeneralButton";

const colour = () => StyleSheet.flatten(screen.getByText("空调").props.style).color;
const GREEN = "#20bf7a";
const DARK = "#333333";

test("a button is highlighted while the finger is down, unless it is disabled", () => {
  const onClick = jest.fn();
  const button = createRef<GeneralButton>();
  show(<GeneralButton ref={button} text="空调" onClick={onClick} />);
  fireEvent(screen.getByText("空调"), "pressIn");
  expect(colour()).toBe(GREEN);
  fireEvent.press(screen.getByText("空调"));
  fireEvent(screen.getByText("空调"), "pressOut");
  expect(colour()).toBe(DARK);
  // One call with no arguments: the press event is not passed on to `onClick`.
  expect(onClick.mock.calls).toEqual([[]]);

  act(() => button.current?._setDisable(true));
  fireEvent(screen.getByText("空调"), "pressIn");
  fireEvent.press(screen.getByText("空调"));
  expect(colour()).toBe("#999999");
  expect(onClick).toHaveBeenCalledTimes(1);
});

test("an option is turned on by a press, with or without a finger, and turned off by its holder alone", () => {
  const onClick = jest.fn();
  const onCheckedChanged = jest.fn();
  const option = <GeneralButton text="空调" checkMode {...{ onClick, onCheckedChanged }} />;
  const { view } = show(option);
  // The option is already on in the second round, so `onCheckedChanged` keeps its single entry
  // while `onClick` counts both presses.
  for (const events of [["pressIn", "press", "pressOut"], ["press"]]) {
    for (const event of events) fireEvent(screen.getByText("空调"), event);
    expect(colour()).toBe(GREEN);
  }
  expect(onCheckedChanged.mock.calls).toEqual([[true]]);
  expect(onClick).toHaveBeenCalledTimes(2);

  view.rerender(<GeneralButton text="空调" checkMode checked={false} {...{ onClick, onCheckedChanged }} />);
  expect(colour()).toBe(DARK);
  // The option is off and no `pressIn` comes first, so here the press itself has to turn it on.
  fireEvent.press(screen.getByText("空调"));
  expect(onCheckedChanged).toHaveBeenCalledTimes(2);
  expect(screen.getByRole("radio", { checked: true })).toBeTruthy();
});
