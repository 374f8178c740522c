/*
 * Opens the same menu three times and leaves it by a row, by 关闭 and by the back key.
 */
import { act, screen } from "@testing-library/react-native";
import { createRef } from "react";
import { pressBackKey, show, tap } from "../../../test/kit";
import { ListDialog } from "./ListDialog";

test("a menu closes with each choice, and without one", async () => {
  const menu = createRef<ListDialog>();
  // The row is still drawn while the callback runs, although the menu was told to hide first.
  const chosen = jest.fn(() => expect(screen.queryByText("撤回")).toBeTruthy());
  show(<ListDialog ref={menu} datas={["编辑", "撤回"]} onItemClick={chosen} />);
  for (const leave of [() => tap("撤回"), () => tap("关闭"), pressBackKey]) {
    act(() => menu.current?.showDialog());
    await leave();
    expect(screen.queryByText("撤回")).toBeNull();
  }
  // Just one of the three ways out reports a choice.
  expect(chosen.mock.calls).toEqual([["撤回", 0, "1"]]);
});
