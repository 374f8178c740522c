/*
 * Drives the lab screen with taps and simulated time against an estate that a test can change
 * beforehand, and judges by the texts shown, the alerts, the host calls and the estate's own
 * records. Where the lab's title is gone, another screen has opened. Besides the way each row
 * leads, the tests cover answers that fail, come late or get lost.
 */
import { screen } from "@testing-library/react-native";
import { alertText, callsOf, open, pass, pressBackKey, tap } from "../../../../../test/kit";

async function openLab(prepare?: Parameters<typeof open>[0]["prepare"]) {
  const phone = open({ route: "AIoTSmartHomeLabPage", prepare });
  await pass(1000);
  return phone;
}

test("each function leads on as far as it is open to the resident", async () => {
  const phone = await openLab(({ estate }) => {
    estate.communities["unit-7"].linkages.entranceGuard = false;
    estate.home.groups[0].parkRuns = false;
  });
  await tap("双控");
  await tap("关闭");
  await tap("多级控制");
  await tap("小区进出联动");
  expect(alertText()).toMatch("用户灰度测试");
  await tap("知道了");

  await tap("车辆进出联动");
  await tap("同意协议");
  await tap("同意授权");
  await pass(500);
  expect(phone.estate.home.groups[0].parkRuns).toBe(true);
  await tap("授权成功");
  await tap("车辆进出联动");
  await pass(1000);
  expect(screen.queryByText("智能家居实验室")).toBeNull();
  await pressBackKey();
  await pass(1000);

  await tap("双控");
  await tap("立即尝试");
  await pass(1000);
  expect(screen.getByText("停用")).toBeTruthy();
  // The event goes out on each press before anything is checked, so the row that leads nowhere and
  // the one that only alerts count too, and the car row counts twice.
  expect(callsOf(phone, "AIoTManager.setMobclickEvent").map(([name]) => name)).toEqual([
    "EnterSetDoubleControl",
    "EnterSetSingleSwitchMutipleControl",
    "EnterSetCommunityInOutTouchOffSmartHomeScene",
    "EnterSetCarTouchOffSmartHomeScene",
    "EnterSetCarTouchOffSmartHomeScene",
    "EnterSetDoubleControl",
  ]);
});

test("a linkage that was started although the answer got lost isn't asked for again", async () => {
  const phone = await openLab(({ estate }) => {
    estate.home.groups[0].parkRuns = false;
  });
  await tap("车辆进出联动");
  await tap("同意协议");
  // The estate runs the linkage although its answer reports an error, so the screen learns of it
  // only by asking for the states again. The second press then opens the service's page instead of
  // the consent.
  phone.estate.home.groups[0].parkRuns = true;
  phone.answer("cancelParkLinkage", { code: "500", msg: "车场系统维护中" });
  await tap("同意授权");
  await pass(500);
  await tap("车辆进出联动");
  await pass(1000);
  expect(screen.queryByText("智能家居实验室")).toBeNull();
});

test("a quick tap waits for the state, so what runs isn't called a trial", async () => {
  await openLab(simulator => simulator.answer("findIsRunning", { delay: 3000 }));
  await tap("车辆进出联动");
  expect(alertText()).toBeUndefined();
  await pass(4000);
  expect(alertText()).toBeUndefined();
  expect(screen.queryByText("智能家居实验室")).toBeNull();
});

test("a question that got lost doesn't take back what a later one has told", async () => {
  const phone = await openLab(simulator => {
    const pair = { automaticId: "pair", groupId: "group-home", automaticState: 1 };
    simulator.estate.automating.pairs.push({ ...pair, deviceIds: [], triggerDevAttrs: [] });
    simulator.answer("getBilateralState", { lost: true });
  });
  phone.away(0);
  await pass(40_000);
  expect(screen.queryByText("加载失败，点击重试")).toBeNull();
});

test("without a network nothing is said to run, and what can be tried still reads so", async () => {
  const phone = await openLab();
  const look = () =>
    ["正在运行", "点击尝试", "加载失败，点击重试"].map(text => screen.queryAllByText(text).length);
  // One row runs and two can be tried; the fourth says that it is coming and is in none of these
  // counts.
  expect(look()).toEqual([1, 2, 0]);
  phone.host.handset.setReachable(false);
  phone.away(60);
  await pass(1000);
  // Only the running row turns into a failed one, as tellState lets other titles stay.
  expect(look()).toEqual([0, 2, 1]);
  phone.host.handset.setReachable(true);
  await pass(1000);
  expect(look()).toEqual([1, 2, 0]);
});
