/*
 * Guards the memoized rows against needless drawing. Each of three row types fills a list of 500,
 * one row's text changes, and a picture that counts the reads of its address shows how much was
 * drawn. A press then proves that a row which was not redrawn still calls the newest callback.
 */
import { fireEvent } from "@testing-library/react-native";
import type { ReactElement } from "react";
import { View } from "react-native";
import { show } from "../../../test/kit";
import { Touch } from "../Touch";
import { SettingItemRow } from "./SettingItemRow";
import { SmartCommonListCell } from "./SmartCommonListCell";
import { TextInputRow } from "./TextInputRow";

/** A picture whose address is read each time it is drawn. */
let drawn = 0;
const icon = {
  get uri() {
    drawn++;
    return "https://estate/device.png";
  },
};

type DrawRow = (name: string, open: () => void) => ReactElement;
/**
 * Each entry puts `open` on the callback that its row type offers.
 */
const rows: [string, DrawRow][] = [
  ["SettingItemRow", (name, open) => <SettingItemRow title={name} leftImg={icon} clickable onPress={open} />],
  ["TextInputRow", (name, open) => <TextInputRow textInputValue={name} leftImg={icon} onClearText={open} />],
  [
    "SmartCommonListCell",
    (name, open) => <SmartCommonListCell title={name} icon={icon} rightImage={1} rightViewCilck={open} />,
  ],
];

test.each(rows)("a change to one of 500 %s draws that row alone", (_, row) => {
  const calls: string[] = [];
  // Each redraw brings new callbacks, as screens write them.
  const list = (version: number) => (
    <View>
      {Array.from({ length: 500 }, (_, at) => (
        <View key={at}>
          {row(at === 250 ? `设备 ${version}` : "设备", () => calls.push(`${at} ${version}`))}
        </View>
      ))}
    </View>
  );
  drawn = 0;
  const { view } = show(list(1));
  // The reads for one row: if each reads the address once, 500 / 500 = 1.
  const once = drawn / 500;
  drawn = 0;
  // Row 250 alone gets another text; the other rows differ in their callbacks.
  view.rerender(list(2));
  expect(drawn).toBe(once);

  // Row 0 was drawn with version 1, yet its press must report version 2.
  fireEvent.press(view.UNSAFE_getAllByType(Touch)[0]);
  expect(calls).toEqual(["0 2"]);
});
