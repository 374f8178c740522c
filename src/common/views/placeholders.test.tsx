/*
 * Renders two placeholder views and checks that a tap reaches the callback without arguments.
 */
import { screen } from "@testing-library/react-native";
import { show, tap } from "../../../test/kit";
import { CommonNoDataView } from "./CommonNoDataView";
import { NetworkErrorView } from "./NetworkErrorView";

test("the middle of an empty page's sentence leads on", async () => {
  const create = jest.fn();
  show(
    <CommonNoDataView
      startText="您当前暂无家庭组，快去"
      middleText="创建"
      endText="吧"
      middleTextClick={create}
    />,
  );
  // The three parts must read as one sentence, while the middle one can still be found and tapped
  // alone.
  expect(screen.getByText("您当前暂无家庭组，快去创建吧")).toBeTruthy();
  await tap("创建");
  expect(create).toHaveBeenCalledWith();
});

test("a failed load is tried again by a tap, if there is a way", async () => {
  const again = jest.fn();
  const { view } = show(<NetworkErrorView hintText="" _clickToRefresh={again} />);
  await tap("网络异常，请点击屏幕重试~");
  expect(again).toHaveBeenCalledWith();
  // With no callback the tap must simply not throw, so no expectation follows it.
  view.rerender(<NetworkErrorView />);
  await tap("网络异常，请点击屏幕重试~");
});
