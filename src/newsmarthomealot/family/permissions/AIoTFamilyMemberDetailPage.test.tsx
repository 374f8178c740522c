/*
 * Checks the screen on which a leader switches a member's rights, from the tap through the request
 * to the simulated home. `openRights` opens it and offers `sent`, which lists the changes asked
 * for; `mayUse` and `press` read and tap a switch by its name. Devices stand on the first page, so
 * tests that need the other lists call `turnPage` first. Several tests delay or lose an answer to
 * check that order and timing don't spoil what is shown.
 */
import { fireEvent, screen } from "@testing-library/react-native";
import { Image } from "react-native";
import { devicesFor } from "../../../../simulator/estate/home/devices";
import { open, pass, tap, toasts } from "../../../../test/kit";

const groupInfo = { groupId: "group-home", groupName: "3栋1201" };
const manager = { userId: "aiot-1001" };
const partner = { userId: "aiot-1002", username: "陈默", identity: 1, state: 1 };

type Phone = ReturnType<typeof open>;

async function openRights(member: object = partner, prepare?: (phone: Pick<Phone, "answer">) => void) {
  const phone = open({
    route: "AIoTFamilyMemberDetailPage",
    params: { groupInfo, manager, member },
    prepare,
  });
  await pass(1000);
  // Keeps only requests that change a right and checks their ids: the leader asks, and
  // `numberUserId` is the member concerned. What remains is the change itself. The ids expected
  // are those of `partner`, so it doesn't suit a test with another member.
  const sent = () =>
    phone.requests
      .filter(({ url }) => /allot\w+Permission$/.test(url))
      .map(({ body }) => {
        const { userId, groupId, numberUserId, ...change } = body as Record<string, unknown>;
        expect([userId, groupId, numberUserId]).toEqual(["aiot-1001", "group-home", "aiot-1002"]);
        return change;
      });
  return { phone, sent };
}

const mayUse = (name: string) => screen.getByRole("switch", { name }).props.accessibilityState.checked;
const press = async (name: string) => {
  fireEvent.press(screen.getByRole("switch", { name }));
  await pass(500);
};

/** Swipes to the page of the sensors, automations and rights. */
const turnPage = async () => {
  fireEvent.scroll(screen.UNSAFE_getByProps({ pagingEnabled: true }), {
    nativeEvent: { contentOffset: { x: 375 } },
  });
  await pass(500);
};

test("each tap sends the reverse of what the member may do", async () => {
  const { phone, sent } = await openRights();
  for (const name of ["客厅吊灯", "客厅吊灯", "大门门磁", "回家", "添加新设备", "添加新智能场景"]) {
    // The sensor and everything after it in the list stand on the second page.
    if (name === "大门门磁") await turnPage();
    const before = mayUse(name);
    await press(name);
    expect([name, mayUse(name)]).toEqual([name, !before]);
  }
  // 1 forbids and 0 allows: the lamp was allowed, so its first tap sends 1 and its second 0. The
  // sensor has one card but two automations, which go out together in one request.
  expect(sent()).toEqual([
    { devicePermissions: [{ allowUse: 1, deviceId: "living-lamp" }] },
    { devicePermissions: [{ allowUse: 0, deviceId: "living-lamp" }] },
    {
      automatePermissions: ["guard-door-sensor-1", "guard-door-sensor-2"].map(automateId => ({
        allowUse: 1,
        automateId,
      })),
    },
    { automatePermissions: [{ allowUse: 1, automateId: "scene-back" }] },
    { allowAddDevice: 1 },
    { allowAddAutomate: 0 },
  ]);
  const [, member] = phone.estate.home.groups[0].members;
  expect(member).toMatchObject({ allowAddDevice: 1, allowAddAutomate: 0 });
  expect(member.withheld).toContain("scene-back");
  expect(member.withheld).not.toContain("living-lamp");
});

test("robots and remotes don't look like gateways", async () => {
  await openRights();
  const pictures = screen.UNSAFE_getAllByType(Image).map(({ props }) => String(props.source?.testUri));
  for (const file of ["ic_sweep_robot", "ic_virtual_remote"])
    expect(pictures).toContainEqual(expect.stringContaining(file));
});

test("a second tap on a card whose change is under way is dropped; a refusal changes nothing", async () => {
  const { phone, sent } = await openRights();
  phone.answer("allotDevicePermission", { delay: 2000 });
  await press("客厅吊灯");
  await press("客厅吊灯");
  await press("客厅窗帘");
  await pass(2000);
  // Three taps, two requests: the second tap on the lamp is dropped while the first waits, but the
  // curtain is another item and goes ahead.
  expect(sent()).toHaveLength(2);
  expect([mayUse("客厅吊灯"), mayUse("客厅窗帘")]).toEqual([false, false]);

  phone.answer("allotDevicePermission", { code: "500", msg: "服务繁忙" });
  await press("客厅吊灯");
  expect(mayUse("客厅吊灯")).toBe(false);
  expect(toasts(phone)).toEqual(["服务繁忙"]);
});

test("what was asked after a lost change, and comes late, doesn't undo the next one", async () => {
  const { phone } = await openRights();
  phone.answer("allotDevicePermission", { lost: true });
  await press("客厅吊灯");
  // Taken before the curtain is switched, so this list still allows it. It is the answer to the
  // reload that follows the lost change.
  const data = devicesFor(phone.estate.home, partner.userId, groupInfo.groupId);
  phone.answer("device/queryDevice", { data, delay: 2000 });
  await pass(30_000);
  await press("客厅窗帘");
  await pass(3000);
  // The curtain's success outdates the list on its way, so its old value can't return. The lamp's
  // change was lost and it stays allowed.
  expect([mayUse("客厅吊灯"), mayUse("客厅窗帘")]).toEqual([true, false]);
});

test("an invited person gets their rights before they join, but none to add things", async () => {
  const invited = { userId: "aiot-1003", username: "林建国", state: 0 };
  // An empty list of sensors comes with a code of its own.
  const { phone } = await openRights(invited, servers =>
    servers.answer("securityList", { code: "432", data: [] }),
  );
  expect(mayUse("客厅吊灯")).toBe(true);
  await turnPage();
  // Sensors and further rights are both empty: the first by the servers' answer, the second
  // without any request, as the person's state isn't 1.
  expect(screen.getAllByText("该分组暂无选项")).toHaveLength(2);
  expect(phone.requests.some(({ url }) => url.includes("findMorePermissionInGroup"))).toBe(false);
});

test("a member whom nobody ever granted a right has none, and can be given one", async () => {
  const { sent } = await openRights(partner, servers =>
    servers.answer("findMorePermissionInGroup", { data: null }),
  );
  await turnPage();
  expect([mayUse("添加新设备"), mayUse("添加新智能场景")]).toEqual([false, false]);
  await press("添加新设备");
  // With no record the right counts as not allowed, so the tap sends 0, which grants it.
  expect(sent()).toEqual([{ allowAddDevice: 0 }]);
});

test("what didn't arrive says so and can be asked for again", async () => {
  const { phone } = await openRights(partner, servers => {
    servers.answer("queryAutomaticList", { code: "500" });
    servers.answer("queryDevice", { code: "500", msg: "服务繁忙" });
  });
  // Queued after the first load has failed, so this delay meets the retry. While it runs the error
  // gives way to the loading state.
  phone.answer("queryDevice", { delay: 2000 });
  await tap(/点击屏幕重试/);
  expect(screen.queryByText(/点击屏幕重试/)).toBeNull();
  await pass(2500);
  expect(mayUse("客厅吊灯")).toBe(true);
  await turnPage();
  // A failed section must not claim to be empty.
  expect(screen.queryByText("该分组暂无选项")).toBeNull();
  await tap("加载失败，点击重试");
  await pass(500);
  expect(mayUse("回家")).toBe(true);
});
