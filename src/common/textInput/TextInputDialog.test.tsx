/*
 * Checks what the text dialog refuses and hands over, and which settings survive from one opening
 * to the next. The first test runs for the dialog and its smart-home subclass alike, which differ
 * in the host module that toasts; the second opens one dialog three times through its reference.
 */
import { act, fireEvent, screen } from "@testing-library/react-native";
import { createRef } from "react";
import { callsOf, pressBackKey, show, tap } from "../../../test/kit";
import { AIoTTextInputDialog } from "./AIoTTextInputDialog";
import { TextInputDialog } from "./TextInputDialog";

const field = () => screen.getByPlaceholderText("请输入分组名称");
const isOpen = () => screen.queryByText("确 定") !== null;

test.each([
  ["NetworkManager", TextInputDialog],
  ["AIoTManager", AIoTTextInputDialog],
])("a text is refused through %s while it is blank or too long", async (module, Dialog) => {
  const onSure = jest.fn();
  const phone = show(
    <Dialog
      visible
      title="分组名称"
      placeholder="请输入分组名称"
      currValue="客厅"
      maxLengthAlert={10}
      onSure={onSure}
    />,
  );
  const toasts = () => callsOf(phone, `${module}.logErrorMsg`).map(([message]) => message);
  await tap("清空");
  await tap("确 定");
  fireEvent.changeText(field(), "  ");
  await tap("确 定");
  // Eleven characters, one more than `maxLengthAlert` allows.
  fireEvent.changeText(field(), "12345678901");
  await tap("确 定");
  expect(toasts()).toEqual([
    { desc: "请输入分组名称" },
    { desc: "请输入分组名称" },
    { desc: "长度超出范围" },
  ]);
  await pressBackKey();
  expect(isOpen()).toBe(true);

  // Ten characters count once the outer spaces are trimmed, yet the text is handed over with them.
  fireEvent.changeText(field(), " 1234567890 ");
  await tap("确 定");
  expect(onSure.mock.calls).toEqual([[" 1234567890 "]]);
  expect(isOpen()).toBe(false);
});

test("showByObj keeps what it isn't given, show replaces everything", async () => {
  const dialog = createRef<TextInputDialog>();
  const first = jest.fn();
  const second = jest.fn();
  show(<TextInputDialog ref={dialog} title="访问密码" />);
  act(() => dialog.current?.show("分组名称", "客厅", "请输入分组名称", true, first, first));
  await tap("取 消");
  act(() => dialog.current?.showByObj({ currValue: "", title: "", onSure: second }));
  expect(screen.getByText("分组名称")).toBeTruthy();
  expect(field().props).toMatchObject({ value: "", secureTextEntry: true });
  await tap("取 消");
  // The second cancel reaches `first` again, since `showByObj` was given no `onCancel`.
  expect(first).toHaveBeenCalledTimes(2);

  // Without handlers `show` drops the earlier ones, so the confirmation below closes the dialog
  // and calls nobody.
  act(() => dialog.current?.show("分组名称", "卧室", "请输入分组名称"));
  expect(field().props).toMatchObject({ value: "卧室", secureTextEntry: false });
  await tap("确 定");
  expect(isOpen()).toBe(false);
  expect(second).not.toHaveBeenCalled();
});
