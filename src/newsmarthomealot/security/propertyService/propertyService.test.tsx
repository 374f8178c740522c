/*
 * Plays an owner's way through consent, start, property office and ending against a simulated
 * server, and then tests the store behind it alone. Replies are spoilt with phone.answer before
 * the request they are meant for, pass lets the time run, and the checks compare the screen with
 * the estate that the simulator keeps.
 */
import { screen } from "@testing-library/react-native";
import { callsOf, open, pass, pressBackKey, simulate, tap, toasts } from "../../../../test/kit";
import { FB } from "../../../smartHome/FB";
import { SecurityServiceStore } from "../../base/family/SecurityServiceStore";

async function openService(prepare?: Parameters<typeof open>[0]["prepare"]) {
  const phone = open({ route: "AIoTSecurityServicesPage", prepare });
  await pass(1000);
  return phone;
}

// The first 同意授权 is pressed with the box unticked, and securityRuns shows further down that it
// started nothing. Reading either document and coming back must leave the box as it was, first
// unticked, then ticked.
test("the service starts only with the owner's consent", async () => {
  const phone = await openService();
  const [home] = phone.estate.home.groups;
  await tap("允许运行");
  await tap("同意授权");
  await tap("同意小区物业访问协议");
  await pass(1000);
  expect(screen.getByText("二、服务运行后，小区物业会获得哪些数据", { exact: false })).toBeTruthy();
  await pressBackKey();
  await pass(1000);
  expect(screen.getByLabelText("同意协议")).not.toBeChecked();
  await tap("同意协议");
  await tap("（遵循Corvane家居隐私保护条款）");
  await pass(1000);
  await pressBackKey();
  await pass(1000);
  expect(screen.getByLabelText("同意协议")).toBeChecked();
  expect(home.securityRuns).toBeFalsy();

  phone.answer("isRunService", { code: "500" });
  await tap("同意授权");
  await pass(500);
  expect(toasts(phone)).toEqual(["运行失败，请重试"]);
  expect(screen.queryByText("运行中")).toBeNull();

  // The box isn't ticked again for this second try, so the consent has to outlast a start that
  // failed.
  await tap("允许运行");
  await tap("同意授权");
  await pass(500);
  expect(home.securityRuns).toBe(true);
  expect(screen.getByText("授权成功")).toBeTruthy();
  await tap("关闭");
  expect(screen.getByText("运行中")).toBeTruthy();
});

test("a service that started or ended although the answer got lost is shown as it is", async () => {
  const phone = await openService();
  // The server carries out the change and only its reply is dropped. That is why the failure toast
  // and 运行中 are both expected after the minute.
  phone.answer("isRunService", { lost: "answer", times: 2 });
  await tap("允许运行");
  await tap("同意协议");
  await tap("同意授权");
  await pass(60_000);
  expect(toasts(phone)).toEqual(["运行失败，请重试"]);
  expect(screen.getByText("运行中")).toBeTruthy();

  await tap("查看详情");
  await pass(1000);
  await tap("小区安全服务的开关");
  await tap("确定");
  await pass(60_000);
  expect(screen.getByText("取消成功")).toBeTruthy();
});

test("an owner reaches the property office and ends the service", async () => {
  const phone = await openService(simulator => {
    simulator.estate.home.groups[0].securityRuns = true;
    simulator.answer("queryunit", { code: "500", delay: 3000, times: 2 });
  });
  await tap("查看详情");
  await pass(1000);
  await tap("联系物业");
  // The failing reply takes 3000 ms, so at this point the card must not yet claim a failure.
  expect(screen.queryByText("加载失败，点击重试")).toBeNull();
  await pass(3000);
  await tap("加载失败，点击重试");
  await pass(500);
  await tap("联系物业");
  expect(callsOf(phone, "AIoTManager.phoneCall")).toEqual([["0755-26001188"]]);

  // There may be no number any more.
  await tap("返回");
  await pass(1000);
  // An answer without a phone is still an office: the hint is expected, not the retry line.
  phone.answer("queryunit", { data: {} });
  await tap("查看详情");
  await pass(1000);
  await tap("联系物业");
  expect(screen.getByText("物业未录入联系电话")).toBeTruthy();
  await tap("我知道了");

  phone.answer("isRunService", { code: "500" });
  // The one failing answer serves the first round, which leaves the service running; the second
  // round goes through and ends it. Hence the outcomes true, then false, and a single toast.
  for (const outcome of [true, false]) {
    await tap("小区安全服务的开关");
    await tap("确定");
    await pass(500);
    expect(phone.estate.home.groups[0].securityRuns).toBe(outcome);
  }
  expect(toasts(phone)).toEqual(["取消运行失败，请重试"]);
  await tap("关闭");
  await pass(1000);
  expect(screen.getByText("允许运行")).toBeTruthy();
});

test("the state belongs to the group asked for last, and a switch outweighs an older reply", async () => {
  const phone = simulate();
  FB().aiotUserId = phone.estate.home.users[0].userId;
  const store = new SecurityServiceStore();
  const [home, parents] = phone.estate.home.groups;
  home.securityRuns = true;

  // Only the first request is slowed, so the reply for home arrives after the one for parents.
  // Home runs and parents doesn't: were the late reply taken, runs would be true.
  phone.answer("findIsRunning", { delay: 500 });
  store.getIsRunning(home.groupId);
  store.getIsRunning(parents.groupId);
  await pass(1000);
  expect(store.runs).toBe(false);

  store.getIsRunning(home.groupId);
  // Set while the reply is on its way. The estate still has home running, so runs would turn true
  // again if that reply counted.
  store.isRunning = 1;
  await pass(1000);
  expect(store).toMatchObject({ runs: false, state: "known" });

  // The code is a number here, not a string. The store must report a failure in spite of the data
  // that comes with it.
  phone.answer("findIsRunning", { code: 200 as never, data: { runningStatus: 0 } });
  store.getIsRunning(home.groupId);
  await pass(1000);
  expect(store).toMatchObject({ runs: false, state: "failed" });
});
