/*
 * Checks that a second question settles the first one's promise with false, and that a tap on the
 * agreeing button then settles only the second with true.
 */
import { act, screen } from "@testing-library/react-native";
import { createRef } from "react";
import { pass, show, tap } from "../../../test/kit";
import { Questions } from "./Questions";

test("a newer question takes the place of an open one, which counts as refused", async () => {
  const questions = createRef<Questions>();
  show(<Questions ref={questions} />);
  const answers: unknown[] = [];
  for (const text of ["退出家庭？", "删除设备？"]) {
    act(() => void questions.current?.ask({ text }).then(agreed => answers.push([text, agreed])));
    await pass(10);
    expect(screen.getByText(text)).toBeTruthy();
  }
  await tap("确定");
  // The order matters too: the refusal arrives as soon as the second question is asked, before the
  // tap.
  expect(answers).toEqual([
    ["退出家庭？", false],
    ["删除设备？", true],
  ]);
});
