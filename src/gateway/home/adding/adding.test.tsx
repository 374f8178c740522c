/*
 * Walks through adding things from the catalogue: devices that join a gateway, the gateway itself,
 * and infrared remotes, which need a repeater. The tests steer the simulated gateway through
 * `homes.joining` and single answers through `phone.answer`, then check the screen, the toasts and
 * the house's register. Many start with `openCatalogue` and move on with `choose`. Two tests at
 * the top check the guides and the reading of a gateway's code without any screen.
 */
import { act, fireEvent, screen } from "@testing-library/react-native";
import { ROOM } from "../../../../simulator/estate/home/people";
import { callsOf, open, pass, pressBackKey, tap, tapSlowly, toasts, type } from "../../../../test/kit";
import { events } from "../../../host/events";
import { FB, replaceFB } from "../../../smartHome/FB";
import { GatewayChange, takeChanges } from "../../../smartHome/gatewayChanges";
import { readGatewayCode } from "./joining/gatewayQrCode";
import { pairingGuideOf } from "./pairingGuides";

type Surroundings = Omit<Parameters<typeof open>[0], "route" | "keyPage">;

/**
 * `register` is the one of `ROOM`, fetched once, so a test can go on watching that house even
 * after the app has turned to another.
 */
async function openCatalogue(surroundings: Surroundings = {}) {
  const phone = open({ route: "FeebiDevicesAddPage", ...surroundings });
  await pass(1000);
  const { gatewayHomes } = phone.estate;
  return { phone, homes: gatewayHomes, register: gatewayHomes.register(ROOM) };
}

/** From the catalogue to the explanation of a kind. */
async function choose(...names: string[]): Promise<void> {
  // One name after the other, since the next one may stand on a screen that the last tap has yet
  // to open.
  for (const name of names) {
    await tap(name);
    await pass(1000);
  }
}

test("kinds come as numbers or texts, and one that nobody knows has the plain guide", () => {
  // 55 and undefined end at the same plain guide. Eight characters are enough to tell the guides
  // apart.
  const starts = (["999", 12, 55, undefined] as const).map(kind => pairingGuideOf(kind).title.slice(0, 8));
  expect(starts).toEqual(["步骤1：请将门铃", "步骤1：拔下电池", "接通电源，等待指", "接通电源，等待指"]);
});

test("the last mark of a gateway's code counts, and both halves are needed", () => {
  // Reading starts after the last `GT`, so the account is 2 and not 1. The password ends at the
  // next `pass`, which leaves out the x.
  expect(readGatewayCode("GT1-GT2passabcpassx")).toEqual({ account: "2", pwd: "abc" });
  // The first lacks the password, the second the account, and in the third nothing but the account
  // follows the `GT`.
  for (const text of ["GT1pass", "GTpassabc", "pass1GT2"]) expect(readGatewayCode(text)).toBeUndefined();
});

describe("devices", () => {
  test("that join show in the result, and the first is registered", async () => {
    const { homes, register } = await openCatalogue();
    // Takes away earlier marks, so that the check after the search sees just those that the search
    // made.
    takeChanges();
    // The double switch joins as two devices, one for each key, so with the socket there are
    // three.
    homes.joining.waiting = ["doubleSwitch", "socket"];
    await choose("智能开关");
    expect(screen.getByText("添加智能开关")).toBeTruthy();
    const known = register.devices.length;
    await tap("开始添加");
    await pass(4000);
    expect(screen.getByText("成功添加3个设备")).toBeTruthy();
    expect(screen.getAllByText("前往修改设备信息")).toHaveLength(3);
    // Cutting off what was known before leaves a single entry, though three devices have joined.
    expect(register.devices.slice(known)).toMatchObject([
      { deviceName: "双键开关1", deviceType: "2_0", gatewayFlag: "true", srcType: "1" },
    ]);
    expect([...takeChanges()]).toEqual([GatewayChange.devices]);

    // Renames the second half of the switch; the result must show the new name beside the two
    // untouched ones.
    await tap("前往修改设备信息", "双键开关2");
    await pass(1000);
    await type("设备名称", "走廊灯");
    fireEvent(screen.getByLabelText("设备名称"), "submitEditing");
    await pass(1000);
    // The other half would go with it.
    await tap("删除设备");
    screen.getByText(/这是一个2路开关/);
    await tap("取消");
    await pressBackKey();
    await pass(1000);
    for (const name of ["双键开关1", "走廊灯", "智能插座"]) expect(screen.getByText(name)).toBeTruthy();

    await tap("完成");
    await pass(1000);
    expect(screen.getByText("扫描二维码添加设备")).toBeTruthy();
  });

  test("that join get their new name on the home, also when the gateway takes longer than the resident stays", async () => {
    const phone = open({ keyPage: "feebismartHome" });
    await pass(3000);
    phone.estate.gatewayHomes.joining.waiting = ["socket"];
    await tapSlowly("设置", "添加设备", "智能插座", "开始添加");
    await pass(4000);
    await tapSlowly("前往修改设备信息");
    await type("设备名称", "鱼缸插座");
    // The new name is confirmed after 5000, when the resident is long back on the home. The old
    // name still shows there at first, and the late answer has to replace it.
    phone.answer("DevovuVazaroz.request 401", { delay: 5000 });
    fireEvent(screen.getByLabelText("设备名称"), "submitEditing");
    await pressBackKey();
    await pass(1000);
    await tapSlowly("首页");
    screen.getByText("智能插座");
    await pass(5000);
    screen.getByText("鱼缸插座");
  });

  test("that join late still count, for the house that the search began in", async () => {
    const { homes, register } = await openCatalogue();
    // The device joins after 70 seconds, and the wait of 71 seconds further down reaches just past
    // that.
    homes.joining.seconds = 70;
    await choose("传感器", "门窗传感器");
    await tap("开始添加");
    // Cancelling doesn't end the search at the gateway, so its result still appears.
    await tap("取消");
    const known = register.devices.length;
    // The app turns to another house while the search runs. The device must still land in the
    // register of `ROOM`, so the house has to be remembered from the start of the search.
    replaceFB({ ...FB(), roomCode: "another" });
    await pass(71_000);
    expect(screen.getByText("成功添加1个设备")).toBeTruthy();
    expect(register.devices).toHaveLength(known + 1);
  });

  test.each(["empty", "failing"] as const)(
    "a search that ends %s says so, and can begin anew",
    async search => {
      const { phone, homes } = await openCatalogue();
      homes.joining.search = search;
      await choose("智能插座");
      await tap("开始添加");
      await pass(4000);
      expect(toasts(phone)).toHaveLength(1);
      homes.joining.search = "joins";
      // Nothing is waiting to join now, so the second search runs until it gives up: it still
      // offers to cancel after 59 seconds, and by 61 it has told of its failure and can be started
      // again.
      homes.joining.waiting = [];
      await tap("开始添加");
      await pass(59_000);
      expect(screen.getByText("取消")).toBeTruthy();
      await pass(2000);
      expect(toasts(phone)).toHaveLength(2);
      expect(screen.getByText("开始添加")).toBeTruthy();
    },
  );
});

describe("a gateway", () => {
  test("is scanned and bound", async () => {
    const { phone, homes, register } = await openCatalogue({ scenario: "first-time" });
    const heard: unknown[] = [];
    // Collects what is sent to the home; `stop` ends the listening once the last scan is through.
    const stop = events.listen("deleteGatewayNotification", told => heard.push(told));
    const label = (account: string) => homes.gateway(account)?.label ?? "";
    const scan = async (text: string) => {
      // The scan comes from outside the rendered tree, so `act` lets React finish its updates
      // before the test goes on.
      act(() => phone.scan(text));
      await pass(1000);
    };
    await choose("扫描二维码添加设备");

    await scan("https://example.invalid");
    expect(toasts(phone)).toEqual(["抱歉，暂不支持此二维码"]);
    await pass(2000);
    await scan(label("rz200708"));
    expect(screen.getByText("绑定失败")).toBeTruthy();
    await tap("知道了");
    await scan(label("rz200704"));
    expect(screen.getByText("该主机已绑定其他房屋，请先解绑")).toBeTruthy();
    await tap("知道了");
    // Neither the failed binding nor the refused one has told the home anything.
    expect(heard).toEqual([]);
    // The answer to this one request never arrives, and 31 seconds are enough for the app to give
    // up waiting.
    phone.answer("feibit/bindgateway", { lost: true, times: 1 });
    await scan(label("rz200709"));
    await pass(31_000);
    expect(screen.getByText("网关已被其他人绑定")).toBeTruthy();
    await tap("知道了");
    // The home finds out whether it is bound.
    expect(heard.splice(0)).toEqual([{ isDeleteDataway: false }]);

    // The same code again, this time with an answer.
    await scan(label("rz200709"));
    stop();
    expect(register.gateway?.account).toBe("rz200709");
    expect(screen.getByText("成功添加1个设备")).toBeTruthy();
    // The gateway counts as one added device but offers no way to change its details.
    expect(screen.queryByText("前往修改设备信息")).toBeNull();
    expect(heard).toEqual([{ isDeleteDataway: false }]);
  });

  test("is asked for before a device, and there can be only one", async () => {
    await openCatalogue({ scenario: "first-time" });
    await choose("智能门锁");
    await tap("开始添加");
    await tap("添加主机");
    expect(screen.getByText("扫一扫")).toBeTruthy();
    // The first phone has to go, or its texts would be found along with those of the second.
    screen.unmount();

    const { phone } = await openCatalogue();
    await choose("扫描二维码添加设备", "智能主机");
    await tap("开始添加");
    // One toast for the scan from the catalogue and one for the gateway's own guide: both ways are
    // closed to a house that has a gateway.
    expect(toasts(phone)).toHaveLength(2);
    expect(screen.queryByText("扫一扫")).toBeNull();
  });
});

test("before the home knows whether its house has a gateway, the server is asked", async () => {
  const { phone } = await openCatalogue();
  // Undefined means that it isn't known yet, unlike false, which says that there is no gateway.
  replaceFB({ ...FB(), isAddMaster: undefined });
  // The first try shows the server's message and goes no further; the second gets a real answer
  // and learns that there is a gateway.
  phone.answer("feibit/checkgateway", { code: "500", msg: "繁忙", times: 1 });
  await choose("扫描二维码添加设备");
  expect(toasts(phone)).toEqual(["繁忙"]);
  await choose("扫描二维码添加设备");
  expect(toasts(phone).at(-1)).toContain("您已经添加了主机");
  await choose("智能插座", "开始添加");
  expect(screen.getByText("正在添加设备")).toBeTruthy();
});

describe("an infrared remote leads to its repeater", () => {
  // The repeaters are asked for under a different code on each system, so the failing answer has
  // to be set for the right one.
  test.each([
    ["android", 428],
    ["ios", 310],
  ] as const)("which is chosen where there are several, on %s", async (os, code) => {
    const { phone } = await openCatalogue({ phone: { os } });
    phone.answer(`DevovuVazaroz.request ${code}`, { code: "500", times: 1 });
    await choose("电视");
    expect(toasts(phone)).toEqual(["查询红外转发器失败，请稍后再试"]);
    await choose("电视");
    // The back key leaves the choice open; picking a repeater closes it.
    await pressBackKey();
    expect(screen.getByText("跳转客厅红外转发器")).toBeTruthy();
    await choose("跳转书房红外转发器");
    expect(screen.queryByText("跳转客厅红外转发器")).toBeNull();
  });

  test("or is added first", async () => {
    const { phone } = await openCatalogue({ scenario: "first-time" });
    await choose("机顶盒", "跳转添加");
    expect(screen.getByText("添加红外转发器")).toBeTruthy();
    expect(screen.getByText(/短按背面黑色Reset键/)).toBeTruthy();
    // A house without a gateway has nothing to ask for repeaters, so no such request may go out.
    expect(callsOf(phone, "DevovuVazaroz.request")).toEqual([]);
  });
});
