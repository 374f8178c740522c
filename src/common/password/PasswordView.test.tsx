/*
 * Checks how the keypad and the row of boxes work together: the keypad keeps the text and reports
 * each change, the parent passes it on as `keyboardText`, and the row reports a full password when
 * that prop changes. The second test drives the row alone, through its props.
 */
import { act, fireEvent, screen } from "@testing-library/react-native";
import { createRef, useState } from "react";
import { pass, show, tap } from "../../../test/kit";
import { Customkeyboard } from "./Customkeyboard";
import { PasswordView } from "./PasswordView";

/** A payment screen; it redraws whenever it is told anything. */
function entry() {
  const finished: string[] = [];
  const changes: string[] = [];
  const row = createRef<PasswordView>();
  const keypad = createRef<Customkeyboard>();
  function Payment() {
    const [text, setText] = useState("");
    const [, redraw] = useState(0);
    const change = (now: string) => {
      changes.push(now);
      setText(now);
    };
    const finish = (password: string) => {
      finished.push(password);
      // Renders the row again with unchanged text, which must not report the same password twice.
      redraw(finished.length);
    };
    return (
      <>
        <PasswordView ref={row} keyboardText={text} inputFinish={finish} />
        <Customkeyboard ref={keypad} textChanged={change} />
      </>
    );
  }
  show(<Payment />);
  const clear = () =>
    act(() => {
      // The row's count and the keypad's text are separate. With the row alone cleared, the keypad
      // would still hold six digits and take no more.
      row.current?._clearPwd();
      keypad.current?._clearKeyBoardText();
    });
  return { finished, changes, clear };
}

const type = async (keys: string) => {
  for (const key of keys) await tap(key);
};

test("each completed password is told once", async () => {
  const { finished, changes, clear } = entry();
  await tap("删除");
  expect(changes).toEqual([]);
  await type("123");
  expect(screen.getByLabelText("已输入 3 位")).toBeTruthy();
  await type("4567");
  expect(finished).toEqual(["123456"]);
  // The 7 came when six digits were already there, so it caused no change.
  expect(changes).toHaveLength(6);

  await tap("删除");
  await type("0");
  clear();
  expect(screen.getByLabelText("已输入 0 位")).toBeTruthy();
  await type("123456");
  expect(finished).toEqual(["123456", "123450", "123456"]);
});

test("while a password is being checked no second one is told", async () => {
  const check = jest.fn(() => new Promise(done => setTimeout(done, 1000)));
  // Mounting with a full password reports nothing, as the row compares texts only on updates.
  const { view } = show(<PasswordView keyboardText="123456" inputFinish={check} />);
  for (const text of ["12345", "123456", "12345", "123456"])
    view.rerender(<PasswordView keyboardText={text} inputFinish={check} />);
  expect(check).toHaveBeenCalledTimes(1);
  await pass(1000);
  for (const text of ["12345", "123456"])
    view.rerender(<PasswordView keyboardText={text} inputFinish={check} />);
  expect(check).toHaveBeenCalledTimes(2);
});

test("keys that two thumbs press at the same time count once each, in their order", async () => {
  const { changes, finished } = entry();
  const touch = (event: string, key: string, fingers: number) =>
    fireEvent(screen.getByLabelText(key), event, { nativeEvent: { touches: Array(fingers).fill({}) } });
  touch("touchStart", "4", 1);
  touch("touchStart", "6", 2);
  // One finger is still down, so the keypad goes on ignoring presses. The press of 4 below would
  // otherwise type it again and give "464".
  touch("touchEnd", "6", 1);
  // The phone counts the first finger's key as pressed when that finger lifts.
  fireEvent.press(screen.getByText("4"));
  touch("touchEnd", "4", 0);
  await type("7");
  expect(changes).toEqual(["4", "46", "467"]);

  await type("123");
  // The second finger types both keys: 467123 loses its 3, then gains the 5.
  touch("touchStart", "删除", 1);
  touch("touchStart", "5", 2);
  expect(finished).toEqual(["467123", "467125"]);
});
