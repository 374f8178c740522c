/*
 * Drives the alert as a screen does, through a ref and `show`, and checks what closes it and which
 * content it keeps. Each test starts with a newly mounted alert, so no content carries over.
 */
import { act, screen } from "@testing-library/react-native";
import { createRef } from "react";
import { pressBackKey, show, tap } from "../../../test/kit";
import { CustomAlertView } from "./CustomAlertView";

const alert = createRef<CustomAlertView>();
const ask: CustomAlertView["show"] = options => act(() => alert.current?.show(options));

beforeEach(() => {
  show(<CustomAlertView ref={alert} />);
});

test("a button closes the alert and then acts, and may ask the next question", async () => {
  // The null title counts as left out and brings back the default 提示, not the first alert's title.
  const second = { title: null, messText: "再次确认", buttons: [{ txt: "知道了" }] };
  ask({
    title: "温馨提示",
    messText: "确定删除？",
    buttons: [{ txt: "取消" }, { txt: "确定", onPress: () => alert.current?.show(second) }],
  });
  // The alert must close before the action runs, as `show` does nothing while it is open.
  await tap("确定");
  expect(screen.queryByText("确定删除？")).toBeNull();
  expect(screen.getByText("再次确认")).toBeTruthy();
  expect(screen.getByText("提示")).toBeTruthy();

  await tap("知道了");
  expect(screen.queryByText("再次确认")).toBeNull();
});

test("an open alert keeps its content, and shows it again when asked for nothing else", async () => {
  ask({ title: "标题", thide: true, messText: "第一", buttons: [{ txt: "好" }] });
  // Dropped as a whole, since the first alert is still open.
  ask({ messText: "第二" });
  expect(screen.getByText("第一")).toBeTruthy();
  expect(screen.queryByText("标题")).toBeNull();

  await tap("好");
  ask();
  expect(screen.getByText("第一")).toBeTruthy();
});

test("beside the buttons, the back key closes it always and a tap outside where that is allowed", async () => {
  ask({ messText: "问题" });
  await tap("关闭");
  expect(screen.queryByText("问题")).toBeNull();

  // `clickScreen` takes away the tap area only; the back key still closes the alert.
  ask({ messText: "问题", clickScreen: false });
  expect(screen.getByText("问题")).toBeTruthy();
  expect(screen.queryByLabelText("关闭")).toBeNull();
  await pressBackKey();
  expect(screen.queryByText("问题")).toBeNull();
});
