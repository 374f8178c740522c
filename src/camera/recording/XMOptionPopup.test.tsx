/*
 * Drives the popup through its ref with several questions and checks which callback hears of the
 * pick, and how often.
 */
import { act, screen } from "@testing-library/react-native";
import { createRef } from "react";
import { pass, show, tap } from "../../../test/kit";
import { XMOptionPopup } from "./XMOptionPopup";

test("the pick goes once to whoever asked last, and a new question keeps the popup", async () => {
  const popup = createRef<XMOptionPopup>();
  show(<XMOptionPopup ref={popup} options={["低", "中", "高"]} defaultVal="中" />);
  const [first, second, third] = [jest.fn(), jest.fn(), jest.fn()];
  const ask = (position: number, callback: jest.Mock) => act(() => popup.current?.show(position, callback));
  // Nothing has been asked yet, so this must do nothing.
  popup.current?.ok();
  ask(1, first);
  ask(2, second);
  await tap("确定");
  // Comes while the panel is leaving; `second` must still have just one call.
  act(() => popup.current?.ok());
  expect(first).not.toHaveBeenCalled();
  expect(second.mock.calls).toEqual([[2, "中"]]);

  ask(3, third);
  // The hiding that the last `ok` has planned would fall due in this wait. "取消" can be tapped
  // afterwards only because `show` has called it off.
  await pass(500);
  await tap("取消");
  await pass(500);
  expect(screen.queryByText("取消")).toBeNull();
  expect(third).not.toHaveBeenCalled();
});
