/*
 * Drives the management screens of the gateway's home on a simulated phone and checks what they
 * show, which requests go out and which events are told. Some tests open the management screen
 * directly through `openGateway`; the others come in from the home and tap their way there, as the
 * state of the house then depends on the server's answers. Answers are delayed, refused or lost on
 * purpose, and `pass` moves the time on. The sum of the waits against a delay therefore decides
 * which state an expectation sees.
 */
import { act, screen } from "@testing-library/react-native";
import { runInAction } from "mobx";
import { person } from "../../../../simulator/areas/gateway/register/HomeRegister";
import { people, ROOM } from "../../../../simulator/estate/home/people";
import { gatewayHouses } from "../../../../simulator/host/houses";
import { callsOf, open, pass, pressBackKey, sentTo, tap, tapSlowly, toasts } from "../../../../test/kit";
import type { Navigation } from "../../../common/Navigation";
import { events } from "../../../host/events";
import { FeebiHouseVm } from "../../base/house/FeebiHouseVm";
import { JumpPageUtil } from "./JumpPageUtil";

/**
 * The house is marked as having a gateway before the screen opens. `surroundings` is spread last,
 * so what a test passes wins over the route and the params set here.
 */
async function openGateway(surroundings: Partial<Parameters<typeof open>[0]> = {}) {
  const houseVm = new FeebiHouseVm();
  runInAction(() => Object.assign(houseVm.houseBean, { isAddMaster: true }));
  const phone = open({ route: "FeebiHomeManagePage", params: { houseVm }, ...surroundings });
  await tap("主机管理");
  await pass(1000);
  return { phone, houseVm };
}

test.each(["android", "ios"] as const)("the gateway's version on %s", async os => {
  const { phone } = await openGateway({ phone: { os } });
  expect(screen.getByText(phone.estate.gatewayHomes.gatewayIn(ROOM)?.version ?? "none")).toBeTruthy();
  await tap("如何恢复出厂设置");
  await pass(1000);
  expect(screen.getByText(/Reset按键5秒以上/)).toBeTruthy();
});

test("a deleted gateway leaves its house, and its screens close", async () => {
  const { phone, houseVm } = await openGateway();
  const heard: unknown[] = [];
  // The home still needs the old account when it hears of this.
  const stop = events.listen("deleteGatewayNotification", told =>
    heard.push({ ...told, isAddMaster: houseVm.houseBean.isAddMaster }),
  );
  const { gatewayHomes } = phone.estate;

  // Only the first deletion is refused, due to `times: 1`. The same taps further down then go
  // through.
  phone.answer("gateway/del", { code: "500", times: 1 });
  await tap("删除");
  await tap("确认");
  await pass(1000);
  expect(heard).toEqual([]);
  expect(toasts(phone)).toEqual([]);

  await tap("删除");
  await tap("确认");
  await pass(1000);
  stop();
  expect(gatewayHomes.gatewayIn(ROOM)).toBeUndefined();
  // The listener copied `isAddMaster` at the moment it was told. True here and false in the next
  // expectation together prove the order: the event goes out first, the flag is cleared after it.
  expect(heard).toEqual([{ isDeleteDataway: true, isAddMaster: true }]);
  expect(houseVm.houseBean.isAddMaster).toBe(false);
  expect(gatewayHomes.connected).toBeUndefined();
  expect(callsOf(phone, "DevovuVazaroz.clearDelegate")).toEqual([["host"]]);
  expect(screen.queryByText("主机管理")).toBeNull();
});

test.each([
  ["房间管理", "编辑"],
  ["成员管理", /^删除/],
])(
  "%s offers nothing to edit in a house without a gateway, also before the server has told",
  async (entry, edit) => {
    const { second } = gatewayHouses;
    const phone = open({
      keyPage: "feebismartHome",
      // The second house gets a room and a member, so that an absent edit button can't be
      // explained by empty lists.
      prepare(simulator) {
        const { gatewayHomes } = simulator.estate;
        gatewayHomes.lastHouse = second.rid;
        gatewayHomes.register(second.rid).addRoom("书房");
        gatewayHomes.register(second.rid).members.push(person(people.resident, 2));
        simulator.answer("feibit/checkgateway", { delay: 8000 });
      },
    });
    await pass(500);
    await tapSlowly("设置", entry);
    // Both texts and labels are searched, since the button that deletes a member shows only an
    // image and carries its words as a label.
    const isOffered = () => screen.queryAllByText(edit).length + screen.queryAllByLabelText(edit).length > 0;
    expect(isOffered()).toBe(false);
    // The first look came while the answer about the gateway was still out; after these 8000 ms it
    // has arrived. The result has to be the same both times, and neither rooms nor users may have
    // been asked for.
    await pass(8000);
    expect([isOffered(), sentTo(phone, "feibit/rooms"), sentTo(phone, "feibit/users")]).toEqual([
      false,
      [],
      [],
    ]);
  },
);

test("rooms can be edited while the home still waits for a gateway that is out of reach", async () => {
  open({
    keyPage: "feebismartHome",
    prepare: simulator => simulator.answer("DevovuVazaroz.request 113", { lost: true }),
  });
  await pass(500);
  await tapSlowly("设置", "房间管理");
  // `getByText` throws if nothing matches, so this line is the whole check.
  screen.getByText("编辑");
});

test("a gateway out of reach isn't taken for none", async () => {
  await openGateway({
    prepare: simulator => simulator.answer("DevovuVazaroz.request 101", { lost: true, times: 1 }),
  });
  // The lost request must have been given up by now, as the screen has to offer another try.
  // `times: 1` lets that second try succeed.
  await pass(31_000);
  expect(screen.queryByText(/暂无主机/)).toBeNull();
  await tap(/重试/);
  await pass(1000);
  expect(screen.getByText("主机版本")).toBeTruthy();
});

test.each([
  ["主机管理", ["添加设备"], "主机版本"],
  ["房间管理", ["添加房间 +", "前往添加"], "添加房间 +"],
])("whoever adds the first gateway on the way from %s finds it there", async (entry, way, known) => {
  const phone = open({ keyPage: "feebismartHome", scenario: "first-time" });
  await pass(3000);
  await tapSlowly("开启", "设置", entry, ...way, "扫描二维码添加设备");
  // The scan reaches the app from outside the rendered tree, so `act` is needed to have its state
  // changes applied before the test goes on.
  act(() => phone.scan(phone.estate.gatewayHomes.gateway("rz200709")?.label ?? ""));
  await pass(3000);
  await tapSlowly("完成");
  await pressBackKey();
  await pass(2000);
  await tap(known);
  expect(screen.queryByText(/暂无主机|还没有添加/)).toBeNull();
});

test.each([
  ["定时管理", "书房灯"],
  ["布防管理", "阳台门磁"],
  ["主机管理", "主机版本"],
  ["场景管理", "看电影"],
  ["自动化管理", "开门亮灯"],
  ["设备管理", "书房灯"],
])("%s says nothing of the house before it is known", async (entry, known) => {
  const phone = open({
    keyPage: "feebismartHome",
    prepare: simulator => simulator.answer("feibit/checkgateway", { delay: 5000 }),
  });
  // The waits up to the first expectation add up to 3500 ms, which is less than the 5000 ms that
  // the answer takes. The later wait brings them to 8500 ms, and the content must be there.
  await pass(1000);
  await tap("设置");
  await pass(1000);
  await tap(entry);
  await pass(1500);
  // The title stands alone.
  expect(screen.getAllByText(/./)).toHaveLength(1);
  await pass(5000);
  expect(screen.getAllByText(known).length).toBeGreaterThan(0);
  expect(toasts(phone)).toEqual([]);
});

test("a kind of device leads to the screen that adds it, or nowhere", () => {
  const push = jest.fn();
  const navigator = { push } as unknown as Navigation;
  const params = { keyPage: "feebismartHome", xid: "x1" };
  // The type may come as text or as a number. Three types lead to two calls: 5 has no screen and
  // pushes nothing.
  for (const deviceType of ["-1", -2, 5])
    JumpPageUtil.jumpToPageByDeviceType(navigator, params, { deviceType });
  // `xid` is carried over from the params, but `keyPage` arrives as null although the params name
  // one.
  const added = { xid: "x1", keyPage: null, pageType: 0 };
  expect(push.mock.calls).toEqual([
    ["FeebiDevicesAddDetail", { ...added, pageTitle: "智能主机" }],
    ["XMAddCameraPage", { ...added, pageTitle: "智能摄像头" }],
  ]);
});
