/*
 * Mounts two app roots over one simulated phone, to see how a home behaves while another function
 * lies over it or after it has closed. Both share the phone's connected gateway and its events, so
 * the one beneath could act on the wrong house or show stale states. Closing means drawing the
 * tree again without the upper root; the lower one stays mounted and has to recover by itself.
 */
import { render, screen } from "@testing-library/react-native";
import { View } from "react-native";
import type { Gateway } from "../../../../simulator/areas/gateway/home/Gateway";
import { alarmOf } from "../../../../simulator/areas/gateway/home/happenings";
import { gatewayHouses, housings } from "../../../../simulator/host/houses";
import { openOn, pass, simulate, tap, tapSlowly, toasts } from "../../../../test/kit";
import { AppRoot } from "../../../shell/AppRoot";

const [own] = housings.owner;
const { parents } = gatewayHouses;

/** A home is open, and the host opens it once more over that: for an alarm in the parents' house. */
async function openTwice(...screens: string[]) {
  const phone = simulate({ phone: { os: "android" } });
  const gatewayIn = ({ rid }: { rid: string }) => {
    const gateway = phone.estate.gatewayHomes.gatewayIn(rid);
    if (!gateway) throw new Error("The house has no gateway");
    return gateway;
  };
  const theirs = gatewayIn(parents);
  const pushLaunch = JSON.stringify(alarmOf(theirs, theirs.devices[1]));
  const home = (key: string, more = {}) => (
    <AppRoot
      key={key}
      keyPage="feebismartHome"
      params={JSON.stringify({ ...phone.host.account.params, ...more })}
    />
  );
  const view = render(<View>{home("first")}</View>);
  await pass(3000);
  for (const name of screens) {
    await tap(name);
    await pass(1000);
  }
  view.rerender(
    <View>
      {home("first")}
      {home("second", { pushLaunch })}
    </View>,
  );
  await pass(3000);
  screen.getByText("燃气探测器报警，请及时处理");
  const close = () => view.rerender(<View>{home("first")}</View>);
  return { phone, close, ours: gatewayIn(own), theirs };
}

const isOn = ({ devices }: Gateway, name: string) =>
  devices.find(({ deviceName }) => deviceName === name)?.deviceState === 1;

test("what is pressed acts on the house on screen, once the opening over it has closed", async () => {
  const { phone, close, ours, theirs } = await openTwice();
  close();
  // Their lamp has the same number.
  expect(screen.queryByLabelText("客厅主灯的开关")).toBeNull();
  // The row was missing right after the closing; by now the home beneath has to be back at its own
  // gateway, so that the press reaches our lamp and not theirs.
  await pass(3000);
  await tap("客厅主灯的开关");
  await pass(1000);
  expect([isOn(theirs, "爸妈家客厅灯"), isOn(ours, "客厅主灯"), toasts(phone)]).toEqual([
    false,
    true,
    ["操作成功"],
  ]);
});

test("a home beneath another one follows no news, and loses what was open for its house", async () => {
  const { phone, close, theirs } = await openTwice("打开入户门锁");
  // Both homes are mounted when this news comes. Had the lower one followed it, the connection
  // could have left the parents' gateway.
  phone.emit("refreshHouse", JSON.stringify(phone.host.account.housesWithGateways));
  phone.emit("notifyJS", { message: JSON.stringify(alarmOf(theirs, theirs.devices[1])) });
  await pass(3000);
  expect(phone.estate.gatewayHomes.connected).toBe(theirs);
  close();
  await pass(3000);
  expect(screen.queryByText("未激活")).toBeNull();
  screen.getByText("3栋1201");
  // The alarm was told while this home lay beneath, so it must not turn up here afterwards.
  expect(screen.queryByText("燃气探测器报警，请及时处理")).toBeNull();
});

test("a home that has closed disturbs the next one in nothing when its question comes back unanswered", async () => {
  const phone = simulate();
  phone.estate.gatewayHomes.lastHouse = gatewayHouses.sister.rid;
  // The application arrives and only its answer is lost, which is why the second home can find it
  // pending.
  phone.answer("user/apply", { lost: "answer" });
  const first = openOn(phone, { keyPage: "feebismartHome" });
  await pass(3000);
  await tap("申请加入");
  first.view.unmount();
  await pass(28_000);
  // The slow check keeps the second home loading for a while, so that the first one's question can
  // end in the midst of it.
  phone.answer("feibit/checkgateway", { delay: 6000 });
  openOn(phone, { keyPage: "feebismartHome" });
  await pass(10_000);
  screen.getByText("申请中");
});

test("who has logged out meanwhile finds nothing of a house", async () => {
  const { phone, close } = await openTwice();
  phone.host.login(false);
  await pass(1000);
  close();
  await pass(3000);
  screen.getByText("开启");
  // Besides showing no house, the home must leave no gateway connected.
  expect(phone.estate.gatewayHomes.connected).toBeUndefined();
});

describe.each([
  ["once another function over it has closed", true],
  ["within a minute of looking at it", false],
])("%s", (_, isCovered) => {
  test.each([
    [["设置", "布防管理"], "arms or disarms a gateway's sensor", "阳台门磁", "阳台门磁布防"],
    [["设置", "自动化管理"], "switches a gateway's automation off", "开门亮灯", "开门亮灯的开关"],
    [["自动化"], "switches a gateway's automation off", "开门亮灯", "开门亮灯的开关"],
    [[], "switches a gateway's device", "书房灯", "书房灯的开关"],
  ])("%j shows that the partner %s", async (path, act, which, label) => {
    const phone = simulate();
    const params = JSON.stringify(phone.host.account.params);
    // Without over the tree is the same as at the start, so the uncovered case draws again and
    // changes nothing.
    const functions = (over: boolean) => (
      <View>
        <AppRoot keyPage="feebismartHome" params={params} />
        {over && <AppRoot keyPage="alarmMsg" params={params} />}
      </View>
    );
    const view = render(functions(false));
    await pass(3000);
    await tapSlowly(...path);
    const isOn = () => screen.getByLabelText(label).props.accessibilityState.checked;
    // The cases may start on or off, so the end is compared with the start and not with a fixed
    // value.
    const before = isOn();
    view.rerender(functions(isCovered));
    await pass(10_000);
    phone.partner(act, which);
    view.rerender(functions(false));
    // A home that was covered has 4000 ms to catch up once it is on top again; one that stayed in
    // view has a minute.
    await pass(isCovered ? 4000 : 60_000);
    expect(isOn()).toBe(!before);
  });
});
