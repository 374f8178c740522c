/*
 * Checks that a chip follows its room's observable record without a redraw by the holder.
 */
import { act, screen } from "@testing-library/react-native";
import { observable, runInAction } from "mobx";
import { StyleSheet } from "react-native";
import { show } from "../../../test/kit";
import { RoomChipCell } from "./RoomChipCell";

test("a chip turns green by itself when its room is selected", () => {
  const room = observable({ groupName: "客厅", selected: false });
  // Three columns share the width less 45: (375 - 45) / 3 = 110.
  show(<RoomChipCell testID="chip" rowData={room} />, { phone: { width: 375 } });
  // Reads the style afresh, since a redraw brings new props.
  const look = () => StyleSheet.flatten(screen.getByTestId("chip").props.style);
  expect(look()).toMatchObject({ width: 110, backgroundColor: "#FFFFFF" });
  act(() => runInAction(() => Object.assign(room, { selected: true })));
  expect(look()).toMatchObject({ backgroundColor: "#20bf7a" });
});
