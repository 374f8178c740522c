/*
 * Drives screens built on both base pages inside a `CommunityStackNavigator`, and reads what is
 * drawn, told and indicated. First opens Second, which asks, sends and closes itself; Second opens
 * Third, which can open another Third. `openOrder` brings up the first two and empties `heard`,
 * which the handlers write to. Answers take 500 ms by default, so the steps taken before time
 * passes decide which screen an answer meets.
 */
import { act, fireEvent, screen } from "@testing-library/react-native";
import { runInAction } from "mobx";
import { type ReactNode, useState } from "react";
import { Text, View } from "react-native";
import { pass, pressBackKey, show, tap, toasts } from "../../../test/kit";
import { AIoTManager } from "../../host/AIoTManager";
import { CommunityStackNavigator } from "../../shell/CommunityStackNavigator";
import type { NavBarModel } from "../bars/NavBarModel";
import { indicate } from "../indicator";
import type { RouteName } from "../Navigation";
import type { Answer } from "../Requests";
import { shared } from "../shared";
import { Touch } from "../Touch";
import { AIoTBasePage } from "./AIoTBasePage";
import { CommunityBasePage } from "./CommunityBasePage";

const later = <T,>(value: T, milliseconds = 500): Promise<T> =>
  new Promise(done => setTimeout(done, milliseconds, value));

const heard: unknown[] = [];
/**
 * Lives as long as the module: the title bar test leaves it at 已支付, so whatever expects 未支付 has to
 * run before that.
 */
const order = shared({ state: "未支付" });

class First extends CommunityBasePage {
  override titleLabel = { title: "首页" };
  protected override bar(): Partial<NavBarModel> {
    return { rightButton1: { title: order.state } };
  }
  override renderView(): ReactNode {
    return (
      <Touch onPress={() => this.openFresh("Second" as string as RouteName, { id: 1 })}>
        <Text>下单</Text>
      </Touch>
    );
  }
}

class Second extends CommunityBasePage {
  override titleLabel = { title: "订单" };
  override rightButton1 = { title: "支付" };
  override async _rightBtnPress1(): Promise<void> {
    if (!(await this.asks({ text: "确定支付？" }))) return;
    heard.push("sent");
    // `waitFor` gives its value to an open screen alone, so "paid" stays out of `heard` once the
    // screen has been left.
    heard.push(await this.waitFor(later("paid")));
    this.closeScreen();
  }
  override renderView(): ReactNode {
    return (
      <View>
        <Text>参数{JSON.stringify(this.params)}</Text>
        <Touch onPress={() => this.openScreen("Third" as string as RouteName)}>
          <Text>说明</Text>
        </Touch>
      </View>
    );
  }
}

class Third extends AIoTBasePage {
  override titleLabel = { title: "说明书" };
  /**
   * Read once, when the screen is built. A screen that merely got new parameters would go on
   * showing its old chapter, so 第2章 stands for a second instance.
   */
  private readonly chapter = Number(this.params.id);
  override renderView = () => (
    <Touch onPress={() => this.openScreen("Third" as string as RouteName, { id: this.chapter + 1 })}>
      <Text>第{this.chapter}章</Text>
    </Touch>
  );
}

const screens = Object.fromEntries(
  Object.entries({ First, Second, Third }).map(([name, screen]) => [name, { screen: () => screen }]),
);

async function openOrder() {
  heard.length = 0;
  const phone = show(
    <CommunityStackNavigator screens={screens} initialRouteName="First" initialParams={{ keyPage: "x" }} />,
  );
  await tap("下单");
  await pass(1000);
  return phone;
}

test("a question comes first, and a press that is under way takes no second one", async () => {
  const phone = await openOrder();
  // `openFresh` passes on `{ id: 1 }` alone; First's own `keyPage` would show up here if it were
  // copied.
  expect(screen.getByText('参数{"id":1}')).toBeTruthy();
  await tap("支付");
  await tap("取消");
  expect(heard).toEqual([]);
  await tap("支付");
  await pressBackKey();
  await tap("支付");
  await tap("确定");
  await tap("支付");
  expect(screen.queryByText("确定支付？")).toBeNull();
  expect(phone.host.loading).toBe("blocking");
  await pass(1000);
  expect(heard).toEqual(["sent", "paid"]);
  expect(phone.host.loading).toBe("none");
  expect(screen.queryByText("说明")).toBeNull();
});

// With First, Second and Third on the stack, `closeScreen` finds Second at place 1 and takes it
// out from under Third. One back press then leads from Third straight to First.
test("a late answer closes its own screen and none on top of it", async () => {
  await openOrder();
  await tap("支付");
  await tap("确定");
  await tap("说明");
  await pass(1000);
  expect(heard).toEqual(["sent", "paid"]);
  expect(screen.getByText("说明书")).toBeTruthy();
  await pressBackKey();
  await pass(1000);
  expect(screen.getByText("下单")).toBeTruthy();
  expect(screen.queryByText("说明")).toBeNull();
});

test("a screen opens another of its kind, once for a double tap", async () => {
  show(<CommunityStackNavigator screens={screens} initialRouteName="Third" initialParams={{ id: 1 }} />);
  const first = screen.getByText("第1章");
  fireEvent.press(first);
  // Route and screen are both Third, so `openFresh` asks `isFocused`: the first press has already
  // covered this screen, and the second pushes nothing.
  fireEvent.press(first);
  await pass(1000);
  expect(screen.getByText("第2章")).toBeTruthy();
  await pressBackKey();
  await pass(1000);
  expect(screen.queryByText("第2章")).toBeNull();
  expect(screen.getByText("第1章")).toBeTruthy();
});

// The back key comes before the 500 ms are over. Leaving ends the screen's indicator, and the
// handler doesn't get past `waitFor`.
test("what has been left goes on with nothing", async () => {
  const phone = await openOrder();
  await tap("支付");
  await tap("确定");
  await pressBackKey();
  await pass(1000);
  expect(heard).toEqual(["sent"]);
  expect(phone.host.loading).toBe("none");
});

test("others hear of a change, also when its screen has been left; a refusal is then told to nobody", async () => {
  class Form extends CommunityBasePage {
    override renderView = () => (
      <Touch
        onPress={async () => {
          const sent = (ok: boolean) => later({ ok, data: "新", reply: {}, desc: "繁忙" } as Answer<string>);
          this.rowsOf(sent(false), () => []).then(tell => typeof tell === "function" && tell());
          // Notes the indicator too: `submit` hooks the end of `waitFor` onto the request before
          // its own handler, so it is already "none" when `done` runs.
          const done = (data: string) => heard.push(data, phone.host.loading);
          heard.push((await this.submit(sent(true), { done }))?.ok);
        }}
      >
        <Text>提交</Text>
      </Touch>
    );
  }
  heard.length = 0;
  const phone = show(<CommunityStackNavigator screens={{ Form: { screen: () => Form } }} />);
  await tap("提交");
  await pass(1000);
  // The indicator's end could take along what is then told.
  expect([heard.splice(0), toasts(phone).length]).toEqual([["新", "none", true], 1]);
  await tap("提交");
  // Left before the answers come: `done` still runs, but what awaits `submit` doesn't go on, so
  // `true` is missing. The one toast dates from the first round, as `tell` keeps silent for a
  // closed screen.
  phone.view.unmount();
  await pass(1000);
  expect([heard, toasts(phone).length]).toEqual([["新", "none"], 1]);
});

test("a title bar follows the stores that it reads", async () => {
  show(<CommunityStackNavigator screens={screens} initialRouteName="First" />);
  expect(screen.getByText("未支付")).toBeTruthy();
  act(() => runInAction(() => (order.state = "已支付")));
  await pass(10);
  expect(screen.getByText("已支付")).toBeTruthy();
});

test("indicators of requests that overlap don't end each other", async () => {
  class Busy extends CommunityBasePage {
    override renderView = () => (
      <Touch
        onPress={() => {
          // Blocks for 200 ms. The other indicator begins with the same press, since `indicate`
          // runs while the argument of `then` is worked out; the function that it returns ends it
          // after 600 ms.
          this.waitFor(later(1, 200));
          // Another module of the host shows the same indicator.
          later(1, 600).then(indicate(AIoTManager));
        }}
      >
        <Text>两个请求</Text>
      </Touch>
    );
  }
  const phone = show(<CommunityStackNavigator screens={{ Busy: { screen: () => Busy } }} />);
  await tap("两个请求");
  expect(phone.host.loading).toBe("blocking");
  // At 300 ms the blocking indicator has ended and the other remains, so the state falls to "open"
  // and not to "none". At 700 ms both are over.
  await pass(300);
  expect(phone.host.loading).toBe("open");
  await pass(400);
  expect(phone.host.loading).toBe("none");
});

test("a screen that can't be drawn ends by itself, can be tried again and left", async () => {
  const complaints = jest.spyOn(console, "error").mockImplementation(() => {});
  const record = shared({ name: "好了" as unknown });
  class Odd extends CommunityBasePage {
    override rightButton1 = { title: "支付" };
    override renderView(): ReactNode {
      // The message carries a password so that the calls to the host can be searched for it
      // afterwards.
      if (typeof record.name !== "string") throw new Error("password=1234");
      return <Text>{record.name}</Text>;
    }
  }
  // Stands beside the navigator with state of its own. The 1 that is still there at the end shows
  // that neither the failure nor the retry built it anew.
  function Counter() {
    const [count, setCount] = useState(0);
    return <Text onPress={() => setCount(count + 1)}>{count}</Text>;
  }
  const phone = show(
    <>
      <Counter />
      <CommunityStackNavigator
        screens={{ First: screens.First, Second: { screen: () => Odd } }}
        initialRouteName="First"
        initialParams={{ keyPage: "x" }}
      />
    </>,
  );
  fireEvent.press(screen.getByText("0"));
  await tap("下单");
  await pass(1000);
  act(() => runInAction(() => (record.name = {})));
  expect(screen.getByText("页面出错了")).toBeTruthy();
  expect(JSON.stringify(phone.calls)).not.toContain("1234");
  // The header keeps its way back alone.
  expect(screen.getByLabelText("返回")).toBeTruthy();
  expect(screen.queryByText("支付")).toBeNull();
  runInAction(() => (record.name = "好了"));
  await tap("重试");
  expect(screen.getByText("好了")).toBeTruthy();
  expect(screen.getByText("支付")).toBeTruthy();
  expect(screen.getByText("1")).toBeTruthy();
  complaints.mockRestore();
});
