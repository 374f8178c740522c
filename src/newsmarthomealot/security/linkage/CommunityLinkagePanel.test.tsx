/*
 * Walks through the estate's services on the security tab of a simulated phone: binding a house,
 * agreeing to a service and reading its state back. The tests look at the buttons' labels, the
 * toasts and the requests, and at the simulated homes' own records, which show whether an order
 * got through.
 */
import { screen } from "@testing-library/react-native";
import { open, pass, pressBackKey, sentTo, tap, toasts } from "../../../../test/kit";

async function openTab(prepare?: Parameters<typeof open>[0]["prepare"]) {
  const phone = open({ keyPage: "smartHome", prepare });
  await pass(1000);
  await tap("应用");
  await pass(1000);
  return phone;
}

/**
 * Gives the whole label, such as 车辆进出联动，正在运行. The anchor and the comma make the title match in
 * full, and the lookup throws unless exactly one button fits.
 */
const button = (service: string) =>
  screen.getByLabelText(new RegExp(`^${service}，`)).props.accessibilityLabel;

test("a linkage runs once its owner has agreed, and not before", async () => {
  const phone = await openTab();
  const [home] = phone.estate.home.groups;
  expect(screen.getByText("锦绣花园 3栋1201")).toBeTruthy();
  expect(button("小区安全推送")).toMatch("前往运行");
  expect(button("车辆进出联动")).toMatch("正在运行");

  await tap("小区进出联动，点击尝试");
  await tap("Corvane云提供计算支持");
  // That tap has closed the dialog without consent, so the flow is started anew.
  expect(screen.queryByText("同意授权")).toBeNull();
  await tap("小区进出联动，点击尝试");
  await tap("同意授权");
  // Consent has no effect until 同意协议 has been tapped.
  expect(home.entranceGuardRuns).toBeFalsy();
  await tap("同意协议");
  await tap("（可能带来哪些风险）");
  await pass(1000);
  expect(screen.queryByText("同意授权")).toBeNull();
  await pressBackKey();
  await pass(1000);

  phone.answer("cancelEntranceGuardLinkage", { code: "500", msg: "门禁系统维护中" });
  // The dialog is back after the page about the risks and still has the agreement ticked, as the
  // order goes out without another tap on 同意协议.
  await tap("同意授权");
  await pass(500);
  expect(toasts(phone)).toEqual(["门禁系统维护中"]);
  expect(screen.queryByText("授权成功")).toBeNull();

  await tap("小区进出联动，点击尝试");
  // The tick has outlasted the refused try as well.
  await tap("同意授权");
  await pass(500);
  expect(home.entranceGuardRuns).toBe(true);
  await tap("授权成功");
  expect(screen.queryByText("授权成功")).toBeNull();
  await tap("小区进出联动，正在运行");
  await pass(1000);
  expect(screen.getByText("用户进出联动")).toBeTruthy();
});

test("a home without a house gets one first; another home's can be released for it", async () => {
  const phone = await openTab();
  const [home] = phone.estate.home.groups;
  const studio = phone.estate.home.groups.find(({ groupId }) => groupId === "group-studio");
  await tap(/切换家庭组/);
  await tap("工作室");
  await pass(1000);
  // Nothing is left of the home before.
  expect(screen.queryByText("锦绣花园 3栋1201")).toBeNull();
  expect(button("车辆进出联动")).not.toMatch("正在运行");

  await tap(/^小区安全推送/);
  await tap("3栋1201已绑定");
  expect(screen.getByText(/与家庭组【.*】解绑吗/)).toBeTruthy();
  await tap("确定");
  await pass(500);
  // Released from the first home, but not yet bound to this one; the resident has to choose again.
  expect(home.addressNum).toBeUndefined();

  await tap(/^小区安全推送/);
  await tap("2栋1503");
  await tap("2栋1503绑定");
  await pass(1000);
  expect(studio?.addressNum).toMatch("unit-9");
  expect(screen.getByText("云溪谷 2栋1503")).toBeTruthy();
  await tap("下一步");
  await tap("同意协议");
  await tap("同意授权");
  await pass(500);
  expect(screen.getByText("传感器布防发生报警，同步通知到小区物业")).toBeTruthy();
  expect(studio?.securityRuns).toBe(true);
});

test("a house that was certified a moment ago is offered, and names its community to the linkages at once", async () => {
  const phone = await openTab(({ host }) => host.account.setHousing("none"));
  await tap(/切换家庭组/);
  await tap("工作室");
  await pass(1000);
  phone.host.changeHouses("owner");
  await pass(1000);
  // With the group's details lost, the new address has to reach the linkages from the binding
  // itself; the plate list at the end must be asked for with `unit-9`.
  phone.answer("getGroupDetail", { lost: true });
  await tap("车辆进出联动，点击尝试");
  await tap("2栋1503绑定");
  await pass(500);
  for (const step of ["下一步", "同意协议", "同意授权", "授权成功", "车辆进出联动，正在运行"]) {
    await tap(step);
    await pass(500);
  }
  expect(sentTo(phone, "getPlateListByUnitIdAndPhone")).toMatchObject([{ unitId: "unit-9" }]);
});

test("what runs reads so, though a later question got lost", async () => {
  // The answers go in pairs, one for the linkages and one for the alarm push: in the first round
  // the push is answered after 3 s, in the second not at all.
  const phone = await openTab(simulator => {
    simulator.estate.home.groups[0].securityRuns = true;
    // The linkages' states come from the same address.
    for (const answer of [{}, { delay: 3000 }, {}, { lost: true }]) simulator.answer("findIsRunning", answer);
  });
  phone.away(0);
  await pass(5000);
  expect(button("小区安全推送")).toMatch("正在运行");

  phone.answer("findIsRunning", { lost: true, times: 9 });
  // New houses make the panel ask again; once these questions have failed too, the button no
  // longer claims that the service runs.
  phone.host.changeHouses("several");
  await pass(40_000);
  expect(button("小区安全推送")).toMatch("加载失败");
});

test("a state that can't be read says so, and can be asked again", async () => {
  await openTab(simulator => simulator.answer("findIsRunning", { lost: true, times: 2 }));
  await pass(60_000);
  await tap("车辆进出联动，加载失败，点击重试");
  await pass(500);
  expect(button("车辆进出联动")).toMatch("正在运行");
  // One retry brings back both states, though only one row was pressed.
  expect(button("小区安全推送")).toMatch("前往运行");
});
