/*
 * Tests the key table directly, and the base page of the older remotes through a small remote that
 * is opened in a real navigator. The SDK's answers are set by request code, and the tests then
 * check the names on the screen, the toasts and the order of the requests. openRemote does the
 * shared setup and hands back the page itself for calls that no key on the screen triggers.
 */
import { act, screen } from "@testing-library/react-native";
import { Text } from "react-native";
import { askedSdk, callsOf, pass, show, tap, toasts } from "../../../../test/kit";
import { Touch } from "../../../common/Touch";
import { events } from "../../../host/events";
import { DeviceType, IrPageMode } from "../../../host/GatewayKitConstants";
import { CommunityStackNavigator } from "../../../shell/CommunityStackNavigator";
import type { VezavaIrParams } from "./olderIrPage";
import { VezavaIrBasePage } from "./VezavaIrBasePage";
import { VezavaIrKeyUtils as utils } from "./VezavaIrKeyUtils";

test("keys are known by their order", () => {
  const names = ["310101", "310111", "310211", "311004", "311025", "311130", "370000", "-1", ""];
  expect(names.map(utils.getKeyName)).toEqual([
    ...["1", "关", "待机", "关", "制冷25度", "制热30度", undefined, "新建按键＋", undefined],
  ]);
  // "375" gets the size of a custom key because orders compare as texts: it lies between "370000"
  // and "379999". "38" sorts after both and gets the usual 14.
  expect(
    ["310109", "310118", "311004", "311025", "375", "-1", "38", undefined].map(utils.getKeyFontSize),
  ).toEqual([30, 12, 12, 14, 16, 16, 14, 14]);
  expect(utils.getKeyBgImg("379999")).toBe(utils.getKeyBgImg("-1"));
  expect(utils.getKeyImg("310111")).toBe(utils.getKeyImg("310110"));
  const sets = [utils.getTvKeys(), utils.getStbKeys(), utils.getAirControllerKeys(), utils.getCustomKeys()];
  // The 40 keys of the air conditioner are 2 for on and off, 15 temperatures for each of two
  // modes, and 8 others.
  expect(sets.map(keys => keys.length)).toEqual([23, 21, 40, 1]);
  // An order in a start list that has no face would show up here as a key without a name.
  expect(sets.flat().every(({ keyName }) => keyName)).toBe(true);
});

/** A remote that shows its keys' names, the learned ones in brackets. A tap learns a key. */
class Remote extends VezavaIrBasePage {
  /**
   * The object given to _onStudy carries a setIrKey that redraws the remote, so that the brackets
   * follow the code in the key.
   */
  override renderView = () =>
    this.state.keys.map(key => (
      <Touch key={key.order} onPress={() => void this._onStudy(key, { setIrKey: () => this.forceUpdate() })}>
        <Text>{utils.hasIrCode(key) ? `[${key.keyName}]` : key.keyName}</Text>
      </Touch>
    ));
}

async function openRemote(params: Partial<VezavaIrParams> = {}) {
  // The gateway has told the last one as null.
  const device = {
    uid: "u1",
    deviceId: "d1",
    deviceType: DeviceType.TV,
    deviceName: "电视",
    model: undefined,
  };
  let page: Remote | undefined;
  // Catches the instance when it mounts, as the navigator creates the page itself.
  class Opened extends Remote {
    override componentDidMount(): void {
      super.componentDidMount();
      page = this;
    }
  }
  const screens = { Opened: { screen: () => Opened, isShowHead: false } };
  const phone = show(
    <CommunityStackNavigator
      screens={screens}
      initialRouteName="Opened"
      initialParams={{ device, ...params }}
    />,
  );
  await pass(100);
  if (!page) throw new Error("The remote didn't open");
  // The codes of the requests so far, in the order they were sent.
  const asked = () =>
    callsOf(phone, "VezavaManager.request").map(([request]) => (request as { requestId: string }).requestId);
  return { phone, page, device, asked };
}

test("a key is learned, unless the resident has given up by then", async () => {
  const { phone, asked } = await openRemote({ mode: IrPageMode.STUDY });
  expect(screen.getByText("请点击按键进入学码状态")).toBeTruthy();
  phone.answer("VezavaManager.request 2013", { code: "200", delay: 500, times: 3 });
  phone.answer("VezavaManager.request 2014", { code: "200", delay: 500 });
  await tap("静音");
  await tap("取 消");
  await pass(2000);
  // The resident cancels while the answer to 2013 is still 500 ms away, so 2014 must not follow.
  // Only 2015 is sent.
  expect(asked()).toEqual(["2013", "2015"]);
  await tap("静音");
  await pass(2000);
  expect(screen.getByText("[静音]")).toBeTruthy();
  expect(toasts(phone)).toEqual(["学习成功"]);
  expect(screen.queryByText("请点击按键进入学码状态")).toBeNull();

  phone.answer("VezavaManager.request 2014", { error: { desc: "x" } });
  await tap("开");
  await pass(2000);
  expect(toasts(phone).at(-1)).toBe("学习结果失败了");
  expect(asked().at(-1)).toBe("2015");
});

// Of the two codes, 310112 belongs to a key of the television and 999999 to none, so exactly one
// name gets brackets.
test("learned codes find their keys, and a remote that is deleted tells so", async () => {
  const onDeleteIrDevice = jest.fn();
  const { phone, page, device } = await openRemote({ onDeleteIrDevice });
  const data = [
    { order: "310112", ir: "a1" },
    { order: "999999", ir: "b2" },
  ];
  phone.answer("VezavaManager.request 2018", { code: "200", data });
  act(() => void page.getDeviceIrs());
  await pass(100);
  expect(screen.getAllByText(/^\[/)).toHaveLength(1);
  expect(screen.getByText("[静音]")).toBeTruthy();

  const heard = jest.fn();
  const stop = events.listen("refreshDeviceListNotification", heard);
  // The first deletion is refused and the second succeeds, on the same open page. The notification
  // must then have been heard once, not twice.
  for (const code of ["500", "200"]) {
    phone.answer("VezavaManager.request 203", { code });
    await tap("更多");
    await tap("删除遥控");
    await tap("确定");
    await pass(500);
  }
  stop();
  expect(toasts(phone)).toEqual(["删除失败", "删除成功"]);
  // The request carries the whole device, with the undefined model sent as null.
  expect(askedSdk(phone, "VezavaManager", "203")[0]).toEqual({ ...device, model: null });
  expect(heard).toHaveBeenCalledTimes(1);
  expect(onDeleteIrDevice).toHaveBeenCalledWith(device);
});
