/*
 * Opens the gateway home on a simulated phone and follows a resident through the welcome.
 * `prepare` sets the host's answer or the estate before the page opens; the tests then let time
 * pass, tap, and check the screen, the calls to the host and whether the estate counts the
 * resident as welcomed.
 */
import { screen } from "@testing-library/react-native";
import { callsOf, open, pass, tap } from "../../../../../test/kit";
import type { HostBaseInfo } from "../../../../host/HostBaseInfo";

const FIRST = "first-time";

// A field left out counts as false: the first row has no `loginState`, so the login comes before
// anything else. The second lacks only a house.
it.each<[string, HostBaseInfo, unknown]>([
  ["logs in", { smartPermission: true }, { jumpType: "1" }],
  ["certifies a house", { loginState: true, smartPermission: true, houseList: [] }, { jumpType: "2" }],
])("first %s", async (_, info, jump) => {
  const prepare = (phone: Parameters<NonNullable<Parameters<typeof open>[0]["prepare"]>>[0]) =>
    phone.answer("DevovuVazaroz.getInitInfo", { result: JSON.stringify({ ...info, isFirstOpen: true }) });
  const phone = open({ keyPage: "feebismartHome", scenario: FIRST, prepare });
  await pass(500);
  await tap("开启");
  expect(callsOf(phone, "DevovuVazaroz.jumpToNativeModule")).toEqual([[jump]]);
  // Being sent elsewhere doesn't pass the welcome, so it has to come again next time.
  expect(phone.estate.gatewayHomes.welcomed).toBe(false);
});

it("says so where the community has no smart home", async () => {
  const phone = open({
    keyPage: "feebismartHome",
    prepare: ({ estate }) => Object.assign(estate.gatewayHomes, { offered: false }),
  });
  await pass(500);
  await tap("开启");
  // `getByText` throws when the text is missing, so this line is a check of its own.
  screen.getByText("本小区暂未开通此功能，敬请期待");
  expect(callsOf(phone, "DevovuVazaroz.jumpToNativeModule")).toEqual([]);
});

it("welcomes a resident once, and leads to their house", async () => {
  const phone = open({ keyPage: "feebismartHome", scenario: FIRST });
  await pass(500);
  await tap("开启");
  await pass(3000);
  expect([screen.queryByText("开启"), phone.estate.gatewayHomes.welcomed]).toEqual([null, true]);
});

it("has a way back while the host is silent", async () => {
  const phone = open({
    keyPage: "feebismartHome",
    phone: { os: "ios" },
    prepare: simulator => simulator.answer("DevovuVazaroz.getInitInfo", { lost: true }),
  });
  await pass(500);
  await tap("返回");
  expect(callsOf(phone, "NetworkManager.backToPrevious")).toEqual([["feebismartHome"]]);
});

it("says when the host can't tell who the resident is", async () => {
  open({
    keyPage: "feebismartHome",
    prepare: phone => phone.answer("DevovuVazaroz.getInitInfo", { error: { desc: "" } }),
  });
  await pass(500);
  await tap("网络异常，请点击屏幕重试~");
  await pass(3000);
  expect(screen.queryByText("网络异常，请点击屏幕重试~")).toBeNull();
});
