/*
 * Drives the text row through its field, its clear button and its ref. The tests cover what the
 * holder is told, whose text is shown after a redraw, and which arguments the callbacks get.
 */
import { fireEvent, screen } from "@testing-library/react-native";
import { createRef } from "react";
import { show, tap } from "../../../test/kit";
import { TextInputRow } from "./TextInputRow";

/**
 * Found by the row's title, which the field carries as its accessibility label.
 */
const field = () => screen.getByLabelText("主机名称");

test("the clear button empties the field without a change of text being told", async () => {
  const told: unknown[] = [];
  const row = createRef<TextInputRow>();
  // `onClearText` reads the text through the ref while it runs, which proves that the field is
  // emptied before the holder hears of it.
  show(
    <TextInputRow
      ref={row}
      title="主机名称"
      onChangeText={text => told.push(text)}
      onClearText={() => told.push(["cleared", row.current?.getInputValue()])}
    />,
  );
  expect(screen.queryByLabelText("清空")).toBeNull();
  fireEvent.changeText(field(), "客厅");
  await tap("清空");
  expect(told).toEqual(["客厅", ["cleared", ""]]);
  expect(field().props.value).toBe("");
  expect(screen.queryByLabelText("清空")).toBeNull();
});

test("the holder's text wins at its redraws, and only there", () => {
  const { view } = show(<TextInputRow title="主机名称" textInputValue="客厅" />);
  fireEvent.changeText(field(), "客厅n");
  fireEvent.changeText(field(), "客厅ni");
  expect(field().props.value).toBe("客厅ni");
  // The same text as before still counts as given anew, so what was typed is dropped.
  view.rerender(<TextInputRow title="主机名称" textInputValue="客厅" />);
  expect(field().props.value).toBe("客厅");
});

test("the end of the editing names the row if it has an id", () => {
  const onSubmitEditing = jest.fn();
  const { view } = show(<TextInputRow title="主机名称" id="0-1" onSubmitEditing={onSubmitEditing} />);
  const event = { nativeEvent: { text: "客厅" } };
  fireEvent(field(), "submitEditing", event);
  view.rerender(<TextInputRow title="主机名称" onSubmitEditing={onSubmitEditing} />);
  fireEvent(field(), "submitEditing", event);
  // Without an id the callback gets one argument, not a second one that is undefined.
  expect(onSubmitEditing.mock.calls).toEqual([[event, "0-1"], [event]]);
});
