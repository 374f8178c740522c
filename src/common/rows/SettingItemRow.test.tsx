/*
 * Checks which callback a tap reaches in a settings row, and how a value set through the ref gives
 * way to the holder's. Both tests redraw the same row with other properties and compare what
 * follows.
 */
import { act, screen, userEvent } from "@testing-library/react-native";
import { createRef } from "react";
import { pass, show } from "../../../test/kit";
import { SettingItemRow } from "./SettingItemRow";

test("a tap on the value is one on the row unless it has a use of its own", async () => {
  const taps: string[] = [];
  const finger = userEvent.setup({ advanceTimers: jest.advanceTimersByTime });
  const tap = async (text: string) => {
    await finger.press(screen.getByText(text));
    // It presses everything at one spot, where quick taps would be those of one press.
    await pass(400);
  };
  const onPress = () => taps.push("row");
  const rightPress = () => taps.push("value");
  const { view } = show(<SettingItemRow title="房间" value="客厅" {...{ onPress, rightPress }} />);
  // Without `clickable` neither callback is passed on, so both taps leave the list empty.
  await tap("房间");
  await tap("客厅");
  expect(taps).toEqual([]);
  view.rerender(<SettingItemRow title="房间" value="客厅" clickable {...{ onPress, rightPress }} />);
  await tap("房间");
  await tap("客厅");
  // With `rightPress` gone, the tap on the value counts as one on the row and adds the last "row".
  view.rerender(<SettingItemRow title="房间" value="客厅" clickable onPress={onPress} />);
  await tap("客厅");
  expect(taps).toEqual(["row", "value", "row"]);
});

test("a value that was set stays until the holder gives one again", () => {
  const row = createRef<SettingItemRow>();
  const { view } = show(<SettingItemRow ref={row} title="音量" value="10%" />);
  act(() => row.current?.setValue("20%"));
  expect(screen.getByText("20%")).toBeTruthy();
  // The new "30%" replaces the "20%" set through the ref, on the screen and in `getValue` alike.
  view.rerender(<SettingItemRow ref={row} title="音量" value="30%" />);
  expect(screen.getByText("30%")).toBeTruthy();
  expect(row.current?.getValue()).toBe("30%");
});
