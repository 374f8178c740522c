/*
 * Drives the sheet through its ref, with two mock callbacks that show which call to show() a
 * choice belongs to. A list of three must stay hidden, a pair must open, and leaving by 取消 must
 * call nothing.
 */
import { act, screen } from "@testing-library/react-native";
import { createRef } from "react";
import { pressBackKey, show, tap } from "../../../test/kit";
import { AlertSelected } from "./AlertSelected";

test("one or two choices are offered, and the choice goes to the callback that came with them", async () => {
  const sheet = createRef<AlertSelected>();
  const first = jest.fn();
  const second = jest.fn();
  show(<AlertSelected ref={sheet} />);

  act(() => sheet.current?.show("请选择", ["甲", "乙", "丙"], first));
  expect(screen.queryByText("甲")).toBeNull();
  act(() => sheet.current?.show("请选择上传方式", ["相机", "相册"], second));
  // The sheet swallows the back key and stays open, so 相册 can still be tapped.
  await pressBackKey();
  await tap("相册");
  expect(second).toHaveBeenCalledWith(1);
  expect(screen.queryByText("相册")).toBeNull();

  act(() => sheet.current?.show("请选择性别", ["男", "女"], first));
  await tap("取消");
  expect(screen.queryByText("请选择性别")).toBeNull();
  expect(first).not.toHaveBeenCalled();
});
