/*
 * Runs the whole home against a simulated host, server and gateway. `openHome` starts it in a
 * given house and lets the first load pass; the tests then tap by label and compare the screen,
 * the toasts and the simulator's own records. They cover what each kind of resident may do, houses
 * with little or nothing in them, and loads that fail in part.
 */
import { screen } from "@testing-library/react-native";
import { runInAction } from "mobx";
import { gatewayHouses, housings } from "../../../../../simulator/host/houses";
import type { Simulator } from "../../../../../simulator/Simulator";
import { open, pass, tap, toasts } from "../../../../../test/kit";
import type { HouseRecord } from "../../../../host/HouseRecord";
import { refusals } from "../../../base/rights";

const [own] = housings.owner;
const { parents, sister, second } = gatewayHouses;

async function openHome(house: HouseRecord, prepare?: (simulator: Simulator) => void) {
  const phone = open({
    keyPage: "feebismartHome",
    phone: { os: "android" },
    // The house is set before `prepare` runs, so a test can change that house's records or answers
    // ahead of the first load.
    prepare: simulator => {
      simulator.estate.gatewayHomes.lastHouse = house.rid;
      prepare?.(simulator);
    },
  });
  await pass(3000);
  const { gatewayHomes } = phone.estate;
  return { phone, gateway: gatewayHomes.gatewayIn(house.rid), register: gatewayHomes.register(house.rid) };
}

/**
 * `getByLabelText` throws if there is no such switch, so each use also proves that the card is on
 * screen.
 */
const automation = (name: string) => screen.getByLabelText(`${name}的开关`).props.accessibilityState;

test("scenes run and automations are switched with one tap", async () => {
  const { phone, gateway, register } = await openHome(own);
  await tap("看电影");
  await pass(500);
  expect(gateway?.devices[1].deviceState).toBe(1);

  await tap("自动化");
  await pass(1000);
  expect(automation("开门亮灯").checked).toBe(true);
  await tap("开门亮灯的开关");
  await pass(1000);
  expect(automation("开门亮灯").checked).toBe(false);
  // Exactly one record may be left: switching has to change the automation in place, not add a
  // second one, and its `sceneName` has to survive.
  const kept = register.scenes.filter(({ taskId }) => taskId === "开门亮灯");
  expect(kept).toEqual([expect.objectContaining({ status: 0, sceneName: "回家" })]);
  expect(toasts(phone)).toEqual(["设置成功", "操作成功"]);

  // The automation is off by now. A refused switch has to leave it so, and tell of the failure.
  phone.answer("DevovuVazaroz.request 607", { code: "500", msg: "x" });
  await tap("开门亮灯的开关");
  await pass(1000);
  expect([automation("开门亮灯").checked, toasts(phone).at(-1)]).toEqual([false, "操作失败"]);
});

// "添加场景" stands here twice: a stranger reads that they haven't joined, a member that it takes a
// manager.
test.each<[string, HouseRecord, string, string]>([
  ["a stranger runs no scene", sister, "晚安", refusals.notJoined],
  ["a stranger makes none", sister, "添加场景", refusals.notJoined],
  ["a member makes none", parents, "添加场景", refusals.memberOnly],
  ["a member adds no device", parents, "添加设备或房间", refusals.memberOnly],
])("%s, and reads why", async (_, house, control, refusal) => {
  await openHome(house);
  await tap(control);
  screen.getByText(refusal);
});

test("an official who manages a house without being a member runs its scenes", async () => {
  const { phone } = await openHome(own, simulator => {
    const { gateway: feibitGateway } = simulator.estate.gatewayHomes.register(own.rid);
    // The gateway stays in the answer, so only the resident's status differs from the usual one.
    simulator.answer("feibit/checkgateway", { data: { feibitGateway, currentUserStatus: 0 } });
  });
  await tap("看电影");
  await pass(500);
  expect(toasts(phone)).toEqual(["设置成功"]);
});

test("a house without devices tells how to begin", async () => {
  const { phone } = await openHome(second);
  await tap("自动化");
  expect(automation("回家打开门锁").checked).toBe(false);
  await tap("智能场景");
  // It does so as well while nobody can be asked.
  phone.host.handset.setReachable(false);
  // Coming back while the host can't be reached must not put an error in place of the list. If the
  // devices' state is "failed", `DeviceArea` still gives the list to a house that was checked and
  // has no gateway.
  phone.away(60);
  await pass(1000);
  screen.getByText("室内   --℃-/--");
  for (const scene of ["回家", "离家", "起床", "睡眠"]) screen.getByLabelText(scene);
  expect(screen.getByLabelText("添加智能主机")).toBeEnabled();
});

test("a house with nothing but its gateway has that already", async () => {
  await openHome(own, ({ estate }) =>
    runInAction(() => {
      // The cameras have to go too, as a single one would bring up the rooms instead of this list.
      // The gateway itself stays.
      Object.assign(estate.gatewayHomes.gatewayIn(own.rid) ?? {}, { devices: [] });
      estate.cameras.cameras = [];
    }),
  );
  expect(screen.getByLabelText("已添加智能主机")).toBeDisabled();
  expect(screen.getByLabelText("添加智能摄像头")).toBeEnabled();
});

test.each([
  ["CameraXMManager.requestCameraList", "部分设备加载失败", "客厅摄像机"],
  ["CameraXMManager.request", "部分设备加载失败", "客厅摄像机"],
  ["feibit/scenes", "部分场景加载失败", "早餐"],
  ["DevovuVazaroz.request 300", "场景加载失败", "看电影"],
  ["feibit/rooms", "房间加载失败", "客厅"],
])("without the answer to %s the home says what is missing, and asks again", async (path, text, missing) => {
  // The camera requests fail with an `error` object, the others with a bare code.
  const refusal = path.startsWith("CameraXM") ? { error: { code: "500" } } : { code: "500" };
  await openHome(own, simulator => simulator.answer(path, refusal));
  // Without this the last line would prove little: the item has to be absent first, so that its
  // return comes from the tap.
  expect(screen.queryByText(missing)).toBeNull();
  await tap(`${text}，点击重试`);
  await pass(3000);
  expect(screen.queryByText(`${text}，点击重试`)).toBeNull();
  screen.getAllByText(missing);
});

test("a house without automations keeps the way to its first one during a look, and after a refused one", async () => {
  const { phone } = await openHome(own, ({ estate }) =>
    runInAction(() => {
      Object.assign(estate.gatewayHomes.gatewayIn(own.rid) ?? {}, { automations: [] });
      estate.gatewayHomes.register(own.rid).scenes = [];
    }),
  );
  await tap("自动化");
  await pass(1000);
  // The refusal is held back for 3000, which leaves time to see the strip while the next look is
  // still waiting. The button is checked then, and once more after the refusal has come in.
  phone.answer("DevovuVazaroz.request 600", { code: "500", delay: 3000 });
  await pass(57_000);
  screen.getByLabelText("添加自动化");
  await pass(3000);
  screen.getByText("自动化加载失败，点击重试");
  screen.getByLabelText("添加自动化");
});

test("nobody counts the devices of a gateway that is out of reach", async () => {
  const { gateway } = await openHome(own, ({ estate }) =>
    runInAction(() => Object.assign(estate.gatewayHomes.gatewayIn(own.rid) ?? {}, { online: false })),
  );
  // The camera comes from the host and not from the gateway, so it is listed all the same. The
  // counts show dashes, since a 0 would pass for a real count.
  screen.getByText("设备加载失败，点击重试");
  screen.getByText("客厅摄像机");
  const uncounted = "目前共接入--台，离线  -- 台";
  screen.getByText(uncounted);
  // This changes the object that the simulator itself holds, so the gateway answers again when the
  // tap asks.
  runInAction(() => Object.assign(gateway ?? {}, { online: true }));
  await tap("设备加载失败，点击重试");
  await pass(3000);
  expect(screen.queryByText(uncounted)).toBeNull();
});
