/*
 * Drives the catalogue and pairing screens against a simulated phone, home and cloud. Most tests
 * draw one screen through `enter`, act as a resident would, and then check which screens were
 * opened and which requests were sent. Replies queued with `simulator.answer` stand in for the
 * usual ones, with delays or losses where the order of events matters. `pass` moves time on, so
 * countdowns and polls are tested by the durations given to it.
 */
import { act, fireEvent, screen } from "@testing-library/react-native";
import {
  alertText,
  callsOf,
  open,
  pass,
  pressBackKey,
  sentTo,
  simulate,
  tap,
  tapSlowly,
} from "../../../../test/kit";
import { soleScreen } from "../../../../test/soleScreen";
import { events } from "../../../host/events";
import { AIoTDevicesAddPage } from "./choosing/AIoTDevicesAddPage";
import { deviceCatalogue } from "./deviceCatalogue";
import { AIoTDevicesAddDetailPage } from "./pairing/AIoTDevicesAddDetailPage";
import { gatewaySign } from "./scanning/gatewaySign";

/**
 * The storage key of the kept video. It has to equal the one the screen uses, or the checks on
 * `values` would look in the wrong place.
 */
const KEPT_VIDEO = "aiotVideo_addDevicePage";

/**
 * Prepares a screen without drawing it. Tests call `start` themselves, so they can first change
 * the camera permission, the home's devices or the queued replies.
 */
function enter(
  Screen: typeof AIoTDevicesAddPage | typeof AIoTDevicesAddDetailPage,
  params: object = {},
  os: "android" | "ios" = "android",
) {
  const simulator = simulate({ phone: { os } });
  const { opened, left, draw } = soleScreen(Screen, params);
  return {
    simulator,
    opened,
    left,
    start: draw,
    sent: (path: string) => sentTo(simulator, path),
  };
}

/**
 * Yields undefined for a name the catalogue lacks, so these names must follow the catalogue.
 */
const kind = (name: string) => deviceCatalogue.find(({ deviceName }) => deviceName === name);
const sensor = { pageDevice: kind("门磁传感器"), pageTitle: "门磁传感器", pageType: "C001" };
/**
 * The parameters with which the catalogue's scan button opens the pairing screen, used both to
 * enter that screen and to check the button.
 */
const scanning = { pageState: "3", pageType: 0 };

describe("the catalogue", () => {
  test("shows kinds by category and finds them by name", async () => {
    const { simulator, opened, start } = enter(AIoTDevicesAddPage);
    start();
    expect(screen.getByText("即将上市")).toBeTruthy();
    // This kind is not on the market yet, so a tap shows a toast; the empty `opened` at the end
    // confirms that no screen followed.
    await tap("单插座");
    expect(simulator.host.toast?.text).toBe("即将推出");

    await tap("智能中控");
    expect(screen.queryByText("单插座")).toBeNull();
    await tap("搜索电器 品牌");
    const field = screen.getByPlaceholderText("搜索电器 品牌");
    // Counts the buttons left after a search, less one for the cancel button, which leaves the
    // number of results.
    const search = (text: string) => {
      fireEvent.changeText(field, text);
      fireEvent(field, "submitEditing");
      return screen.queryAllByRole("button").length - 1;
    };
    // Outer spaces are trimmed, so " 网关 " finds one kind. A lone space passes the check for an
    // empty word, trims to nothing and matches all 45. "." finds none and "/水" finds one, because
    // the text is compared literally and not as a pattern.
    expect([" 网关 ", " ", ".", "/水"].map(search)).toEqual([1, 45, 0, 1]);
    // The back key closes the search and returns to the category chosen before it, not to the
    // first one.
    await pressBackKey();
    expect(screen.getByText("室内平板")).toBeTruthy();
    expect(opened).toEqual([]);
  });

  // Covers the branches of `screenFor`. The two door bells differ in protocol and so land on
  // different screens, and the wired one gets a shorter title than its catalogue name.
  test.each([
    ["智能网关", "AIoTDevicesAddDetailPage", { pageType: "G001", pageTitle: "智能网关" }],
    ["雄迈智能猫眼", "AIoTCatEyePage", {}],
    ["康鑫泰可视门铃", "AIoTDevicesAddDetailPage", { pageTitle: "可视门铃" }],
    ["雄迈可视门铃", "AIotXMDoorBellPage", {}],
    ["摄像头", "AIotXMCameraPage", {}],
    ["天猫精灵音箱", "AIoTDeviceTianMaoPage", {}],
    ["扫地机器人", "AIoTDeviceAddWiFiPage", { addState: 0 }],
  ])("%s is added on %s", async (name, route, params) => {
    const { opened, start } = enter(AIoTDevicesAddPage, { isOwner: true });
    start();
    await tap("搜索电器 品牌");
    fireEvent.changeText(screen.getByPlaceholderText("搜索电器 品牌"), name);
    fireEvent(screen.getByPlaceholderText("搜索电器 品牌"), "submitEditing");
    await tap(name);
    // `isOwner` was given to the catalogue and must reach the next screen, although the chosen
    // kind doesn't carry it.
    expect(opened).toEqual([[route, expect.objectContaining({ isOwner: true, ...params })]]);
  });

  // A plain denial on Android ends quietly, while "never_ask_again" there and a denial on iOS lead
  // to a dialog that opens the system settings.
  test.each([
    ["android", "granted", "scanner"],
    ["android", "denied", "nothing"],
    ["android", "never_ask_again", "dialog"],
    ["ios", "granted", "scanner"],
    ["ios", "denied", "dialog"],
  ] as const)("scanning on %s with the camera %s: %s", async (os, permission, outcome) => {
    const { simulator, opened, start } = enter(AIoTDevicesAddPage, {}, os);
    simulator.host.handset.setCamera(permission);
    start();
    await tap("扫一扫");
    if (os === "ios") expect(callsOf(simulator, "AIoTManager.hasCameraPermission")).toEqual([]);
    // `toMatchObject` also compares array lengths, so the empty array proves that no screen was
    // opened.
    expect(opened).toMatchObject(outcome === "scanner" ? [["AIoTDevicesAddDetailPage", scanning]] : []);
    if (outcome !== "dialog") return expect(alertText()).toBeUndefined();
    expect(alertText()).toContain("请授予相机权限");
    await tap("确认");
    expect(callsOf(simulator, "AIoTManager.gotoSysSettingActivity")).toHaveLength(1);
  });

  // Visits the screen three times: without a video to fetch, with one, and with the copy kept. A
  // playback error on the third visit must remove the copy and change the source.
  test("keeps its video once it is whole, and forgets a copy that doesn't play", async () => {
    const { simulator, start } = enter(AIoTDevicesAddPage);
    const { values } = simulator.storage;
    const video = () => screen.UNSAFE_getByType("video" as never).props;
    const visit = async () => {
      const view = start();
      await pass(1200);
      return view;
    };
    (await visit()).unmount();
    expect(values.has(KEPT_VIDEO)).toBe(false);

    simulator.answer("SmartHomeScene1.mov", { text: "a video", times: 2 });
    (await visit()).unmount();
    const copy = JSON.parse(values.get(KEPT_VIDEO) ?? "");
    // Stays mounted, unlike the earlier visits, because the error is fired at this view's video.
    await visit();
    expect(video().src).toBe(copy);

    simulator.answer("SmartHomeScene1.mov", { text: "a video" });
    fireEvent(screen.UNSAFE_getByType("video" as never), "error");
    await pass(100);
    expect(values.has(KEPT_VIDEO)).toBe(false);
    expect(video().src).not.toBe(copy);
  });
});

describe("a search through a gateway", () => {
  // The offline gateway is chosen first, so both choices show up among the requests, in order.
  test("goes through the chosen one and opens the device that turns up once", async () => {
    const { simulator, opened, start, sent } = enter(AIoTDevicesAddDetailPage, sensor);
    start();
    await pass(100);
    await tap("开始添加");
    await tap("阳台网关");
    // The gateway is offline; the other one is not.
    await tap("确定");
    expect(simulator.host.toast?.text).toBe("网关离线，请检查网关后，再尝试添加设备");
    await tap("开始添加");
    await tap("智能网关");
    await tap("确定");
    expect(sent("shadow/update")).toMatchObject([
      { controlParam: { deviceId: "balcony-gateway" } },
      { controlParam: { deviceId: "gateway" } },
    ]);

    // The first answer is overtaken by the second, and both tell of the device.
    const found = { obtainNewDeviceOverviews: [{ deviceId: "new", deviceName: "门磁" }] };
    simulator.answer("obtainNewDevice", { data: found, delay: 15_000 });
    simulator.answer("obtainNewDevice", { data: found });
    // Long enough for the delayed first reply to arrive after the second. The device must still
    // open once, and polling must stop at request 2.
    await pass(60_000);
    expect(opened).toMatchObject([["AIoTDevicesDetailPage", { isAdd: true, device: { deviceId: "new" } }]]);
    expect(sent("obtainNewDevice").map(({ requestNumber }) => requestNumber)).toEqual([1, 2]);
    expect(sent("updateDevicePosition")).toMatchObject([{ deviceId: "new", longitude: "113.94" }]);
  });

  // With one gateway left there is nothing to choose, so the search starts straight from the
  // button.
  test("that finds nothing can be tried again", async () => {
    const { simulator, left, start, sent } = enter(AIoTDevicesAddDetailPage, sensor);
    const [home] = simulator.estate.home.groups;
    home.devices = home.devices.filter(({ deviceId }) => deviceId !== "balcony-gateway");
    // Keeps the simulated home from ever turning up a new device.
    simulator.estate.home.pairing = null;
    start();
    await pass(100);
    await tap("开始添加");
    await pass(70_000);
    // The countdown still shows 0s after 70 seconds; the failure appears one second later.
    expect(screen.getByText("0s")).toBeTruthy();
    await pass(1000);
    expect(screen.getByText("没能找到设备")).toBeTruthy();
    expect(sent("obtainNewDevice")).toHaveLength(7);

    await tap("再次尝试");
    expect(screen.getByText("70s")).toBeTruthy();
    await tap("取消");
    expect(screen.getByText("开始添加")).toBeTruthy();
    await tap("开始添加");
    await pressBackKey();
    await pass(30_000);
    // Still the seven requests of the first search: the retry was cancelled and the third search
    // left before either polled, and neither polled afterwards.
    expect(sent("obtainNewDevice")).toHaveLength(7);
    expect(left.mock.calls).toEqual([["pop"]]);
  });

  // Runs the whole app, because an alarm has to cover the pairing screen. The device is found
  // meanwhile, but its screen waits until the alarm is closed.
  test("leaves an alarm on top, and opens the device when the resident is back", async () => {
    const phone = open({ keyPage: "smartHome" });
    await pass(1000);
    await tapSlowly("添加", "智能安防", "门磁传感器", "开始添加", "确定");
    phone.push("alarm", true);
    await pass(60_000);
    expect(screen.queryByText("修改设备信息")).toBeNull();
    await pressBackKey();
    await pass(1000);
    expect(screen.getByText("修改设备信息")).toBeTruthy();
  });

  test("opens nothing once the screen has closed, but the home hears of the device", async () => {
    const { simulator, opened, start } = enter(AIoTDevicesAddDetailPage, scanning);
    const view = start();
    simulator.answer("bindGateway", { data: { deviceId: "new" }, delay: 500 });
    act(() => simulator.scan("FHAsignGTpass"));
    // Closes the screen while the binding reply is still 500 ms away. The gateway is bound
    // regardless, so the home must be told even though nothing opens.
    view.unmount();
    const changes = jest.fn();
    events.listen("updateMain", changes);
    await pass(1000);
    expect(opened).toEqual([]);
    expect(changes.mock.calls).toEqual([[1]]);
  });

  test("needs a gateway, which nobody misses before the list is there", async () => {
    const { simulator, start } = enter(AIoTDevicesAddDetailPage, sensor);
    simulator.answer("queryDevice", { code: "500" });
    // The first query fails and the second takes a second to return an empty list. Only that empty
    // list may bring up the offer to add a gateway; a failed or pending query may not.
    simulator.answer("queryDevice", { data: [], delay: 1000 });
    start();
    await pass(100);
    await tap("开始添加");
    expect(screen.queryByText("添加主机")).toBeNull();
    await pass(1000);
    await tap("添加主机");
    expect(screen.getByText("扫一扫")).toBeTruthy();
  });
});

describe("a gateway's code", () => {
  // The sign is the text between "FHA" and "GT", spaces included. Each marker must occur once and
  // in that order, with something between them and something after "GT"; text before "FHA" is
  // allowed.
  test.each([
    ["FHA GW-1 GT2105pass88", " GW-1 "],
    ["xxFHAGW1GTpass", "GW1"],
    ["GW1GTpass", undefined],
    ["FHAGW1pass", undefined],
    ["FHAGW1GT", undefined],
    ["GTFHAGW1pass", undefined],
    ["FHAGW1GT2GTpass", undefined],
    ["FHAFHAGW1GTpass", undefined],
    ["FHAGTpass", undefined],
  ])("%s holds the sign %s", (text, sign) => expect(gatewaySign(text)).toBe(sign));

  test("is bound, or the resident reads why not and scans on", async () => {
    const { simulator, opened, start, sent } = enter(AIoTDevicesAddDetailPage, scanning);
    start();
    // Reports each code twice in a row, as a camera may while the code stays in view. The second
    // report must not cause a second request.
    const scan = async (text: string) => {
      act(() => {
        simulator.scan(text);
        simulator.scan(text);
      });
      await pass(100);
    };
    await scan("https://example.com/FHA");
    expect(simulator.host.toast?.text).toBe("抱歉，暂不支持此二维码");
    await pass(2000);

    await scan("FHAGW20F7B3GT2105pass8842");
    expect(screen.getByText("您已绑定过此网关，无需再次绑定")).toBeTruthy();
    await pressBackKey();
    await scan("FHAGW8C21D4GT2105pass8842");
    expect(screen.getByText(/^该网关已被139\*{4}5678用户绑定/)).toBeTruthy();
    await tap("确定");

    simulator.answer("bindGateway", { lost: true });
    await scan("FHAGW3F90A7GT2105pass8842");
    const changed = jest.fn();
    events.listen("updateMain", changed);
    // The reply never comes, so time has to pass until the request is given up and the dialog
    // appears.
    await pass(30_000);
    expect(screen.getByText("网络异常，请检查后重试！")).toBeTruthy();
    // It may be bound all the same.
    expect(changed.mock.calls).toEqual([[1]]);
    await tap("确定");
    await scan("FHAGW3F90A7GT2105pass8842");
    expect(opened).toMatchObject([
      ["AIoTDevicesDetailPage", { isAdd: true, device: { deviceType: "G001" } }],
    ]);
    // Eight reports of gateway codes make four requests, one per pair. The unsupported code is
    // turned down without asking the cloud.
    expect(sent("bindGateway")).toHaveLength(4);
    expect(sent("queryDevice")).toEqual([]);
  });
});
