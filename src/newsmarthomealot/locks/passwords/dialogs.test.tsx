/*
 * Drives the two password dialogs through their refs and buttons, the way a screen and a resident
 * would. Both tests go on to a second showing, to pin down what a dialog remembers and what it
 * forgets.
 */
import { act, fireEvent, screen } from "@testing-library/react-native";
import { createRef } from "react";
import { pressBackKey, show, tap, toasts, type } from "../../../../test/kit";
import { PasswordChangeDialog } from "./PasswordChangeDialog";
import { PasswordInputDialog } from "./PasswordInputDialog";

test("the keypad takes six digits, tells each key, and closes when told", async () => {
  const dialog = createRef<PasswordInputDialog>();
  const heard: string[] = [];
  const willHide = jest.fn();
  show(<PasswordInputDialog ref={dialog} willHide={willHide} />);
  const buttonOnPress = (key: string, text: string) => heard.push(`${key} ${text}`);
  act(() => dialog.current?.show({ title: "请输入门锁密码", buttonOnPress }));
  // Ten presses: one deletion with nothing typed, seven digits, one deletion and the confirmation.
  for (const key of ["删除", ..."1234567", "删除", "确定"]) await tap(key);
  // Deleting from an empty entry is still heard, with an empty text after the space.
  expect(heard.slice(0, 2)).toEqual(["删除 ", "1 1"]);
  // The seventh digit is heard but not added, so the deletion takes away the 6.
  expect(heard.slice(-3)).toEqual(["7 123456", "删除 12345", "确定 12345"]);
  // The default normaliser would fold the two spaces between the groups into one, and the text
  // wouldn't match.
  expect(screen.getByText("●●●  ●●", { normalizer: text => text })).toBeTruthy();

  await pressBackKey();
  expect(willHide).toHaveBeenCalledTimes(1);
  expect(screen.queryByText("确定")).toBeNull();
  expect(dialog.current?.inputText()).toBe("12345");
  // Shown without options: the title stays from before, while the digits are gone.
  act(() => dialog.current?.show());
  expect(screen.getByText("请输入门锁密码")).toBeTruthy();
  expect(screen.getByLabelText("已输入0位")).toBeTruthy();
});

test("a change of password is reported once its entries are sound", async () => {
  const dialog = createRef<PasswordChangeDialog>();
  const buttonOnPress = jest.fn();
  const phone = show(<PasswordChangeDialog ref={dialog} />);
  act(() => dialog.current?.show({ buttonOnPress }));
  // Fills the fields in order and confirms. The clock then moves on so that the throttled button
  // takes the next press.
  const confirm = async (...entries: string[]) => {
    const fields = ["原密码", "新密码", "重复的新密码"];
    for (const [place, field] of fields.entries()) await type(field, entries[place]);
    await tap("确定");
    act(() => jest.advanceTimersByTime(500));
  };
  // Each call gets one check further than the one before, and the fourth is accepted.
  await confirm("", "", "1");
  await confirm("888888", "", "");
  await confirm("888888", "888888", "888888");
  await confirm("888888", "654321", "654321");
  // The focus tells the dialog which field "删除" is for. The repetition becomes "65432", so the
  // next confirmation is refused.
  fireEvent(screen.getByLabelText("重复的新密码"), "focus");
  await tap("删除");
  await tap("确定");
  expect(toasts(phone)).toEqual([
    "原密码不能为空",
    "新密码不能为空",
    "新旧密码不能相同",
    "两次输入的密码不一致",
  ]);
  // Refused confirmations never reach the callback; the deletion does.
  expect(buttonOnPress.mock.calls).toEqual([["确定"], ["删除"]]);

  // Closing and showing again empties the texts but keeps the new password's field readable.
  await tap("显示新密码");
  await tap("关闭");
  act(() => dialog.current?.show());
  expect(screen.getByLabelText("新密码").props).toMatchObject({ value: "", secureTextEntry: false });
  expect(screen.getByLabelText("原密码").props.secureTextEntry).toBe(true);
});
