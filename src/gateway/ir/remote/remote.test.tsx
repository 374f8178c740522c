/*
 * Plays the remote pages on a simulated phone and checks three things: what a resident sees, which
 * codes the repeater sends and what the gateway's register keeps. `openRemote` readies the
 * register, opens a page, lets its first requests finish and drops the changes noted so far. Tests
 * then tap or hold keys, and let simulated time pass, since answers arrive only as it does. The
 * order of steps matters throughout: a staged answer must be set before the request it is meant
 * for, and a press on the handheld remote counts only while the repeater listens.
 */
import { act, fireEvent, screen } from "@testing-library/react-native";
import { ROOM } from "../../../../simulator/estate/home/people";
import type { Simulator } from "../../../../simulator/Simulator";
import { open, pass, tap, toasts, type } from "../../../../test/kit";
import { shared } from "../../../common/shared";
import { IrPageMode } from "../../../host/GatewayKitConstants";
import { GatewayChange, takeChanges } from "../../../smartHome/gatewayChanges";
import { DeviceType } from "../../base/FeebiConstants";
import type { FeebiIrRemote } from "../remotes/FeebiIrRemote";
import { IrOpener, type IrPageParams } from "./irPage";
import { StbCode } from "./keys/keyCodes";

const houseOf = ({ estate }: Simulator) => estate.gatewayHomes.register(ROOM);

/**
 * In ADD mode the page takes its remote as matched to a whole set, so each key counts as learned.
 * In STUDY mode a key needs a code of its own.
 */
const screens = {
  客厅电视: { route: "TvPage", mode: IrPageMode.ADD },
  客厅机顶盒: { route: "StbPage", mode: IrPageMode.STUDY },
  客厅空调: { route: "AirControllerPage", mode: IrPageMode.ADD },
  投影幕布: { route: "CustomIrKeysPage", mode: IrPageMode.STUDY },
} as const;

type Opening = Partial<IrPageParams> & { prepare?(simulator: Simulator): void };

/** A remote of the resident's living room, as its repeater's settings open it. */
async function openRemote(name: keyof typeof screens, { prepare, ...params }: Opening = {}) {
  // The page's parameters need the remote before the simulator exists, so an empty object goes in
  // and `prepare` fills that same object. A copy would leave the page with a remote that has no
  // id.
  const device = shared({} as FeebiIrRemote);
  const { route, mode } = screens[name];
  // Parameters given by a test come last and win. A test that passes its own `device` replaces the
  // shared one on the page, while the returned `device` and `keys` still follow the remote found
  // by name.
  const phone = open({
    route,
    params: { device, mode, type: IrOpener.settings, ...params },
    prepare(simulator) {
      Object.assign(
        device,
        houseOf(simulator).remotes.find(({ deviceName }) => deviceName === name),
      );
      // Runs after the remote is filled in and before the page asks for its keys, which is why
      // delays and failures of the first load are staged here.
      prepare?.(simulator);
    },
  });
  // One second is enough for ordinary answers. An answer delayed by 3000 is still under way when
  // the test gets the page.
  await pass(1000);
  // Empties the record, so that a later call tells only of what the test itself has changed.
  takeChanges();
  // Reads the register afresh at each call, in its own order. A key without a code ends in a bare
  // space, as in "停 ".
  const keys = () =>
    houseOf(phone)
      .keys.filter(({ deviceInfraredId }) => deviceInfraredId === device.id)
      .map(({ deviceName, codeValue }) => `${deviceName} ${codeValue}`);
  return { phone, device, keys };
}

/**
 * The 50 milliseconds let the page react to the long press, but are too short for a slow answer to
 * come in.
 */
const hold = async (key: string) => {
  fireEvent(screen.getByLabelText(key), "longPress");
  await pass(50);
};
/**
 * Presses a button of the resident's own remote in front of the repeater, then leaves time for the
 * reload and the saving that follow a learned code.
 */
const handheld = async ({ estate }: Simulator, outcome?: "full") => {
  estate.repeaters.press(outcome);
  await pass(500);
};
/**
 * Takes the signals out, so each call gives only the codes sent since the last one. `toasts` keeps
 * its earlier entries, hence the `slice(1)` and `at(-1)` on it.
 */
const signals = ({ estate }: Simulator) => estate.repeaters.signals.splice(0).map(({ code }) => code);

test("a set-top box's keys are learned one by one, and an answer counts for its own key alone", async () => {
  const { phone, keys } = await openRemote("客厅机顶盒");
  await tap("电源");
  await tap("2");
  // Places are the digit of the remote's kind followed by ten times the key's code: 电源 has code 1,
  // which gives "3" and "10", so 310. By the same sum "1" has code 3 and place 330.
  expect(signals(phone)).toEqual(["310"]);
  expect(toasts(phone)).toEqual(["该按键还未学习，请长按按键进行学习操作"]);

  await hold("2");
  expect(screen.getByText("请将遥控器对准红外转发器，按【2】")).toBeTruthy();
  await tap("取 消");
  await hold("3");
  // Cancelling doesn't stop the repeater, so this first press answers the learning of "2". It must
  // neither close the dialog of "3" nor save anything; the second press is the one that counts.
  await handheld(phone);
  expect(screen.getByText(/按【3】/)).toBeTruthy();
  await handheld(phone);
  expect(screen.queryByText(/按【3】/)).toBeNull();
  expect(toasts(phone).slice(1)).toEqual(["学习成功"]);
  expect(keys()).toEqual(["电源 310", "1 330", "3 350"]);

  await hold("1");
  await tap("清空状态");
  await tap("确定");
  await pass(500);
  expect(keys()).toEqual(["电源 310", "3 350"]);
  await hold("1");
  await handheld(phone);
  // The relearned key gets its usual place 330 again, but stands last, because clearing had
  // removed its entry.
  expect(keys()).toEqual(["电源 310", "3 350", "1 330"]);
  await tap("1");
  expect(signals(phone)).toEqual(["330"]);
});

// The usual place of "2" is 340: code 4, times ten, after the digit 3. The first pattern takes any
// other place of that kind; the second wants 340 itself, as nothing is known to be taken.
test.each([
  ["gets a place of its own", {}, /^2 3(?!40$)\d+0$/],
  ["is learned all the same when that can't be told", { lost: true }, /^2 340$/],
])("a key whose usual place another remote of the repeater holds %s", async (_, listing, learned) => {
  const { phone, keys } = await openRemote("客厅机顶盒", {
    prepare(simulator) {
      const { deviceNo, puid } = houseOf(simulator).remotes[0];
      const other = { deviceNo, puid, deviceType: DeviceType.IR_STB, deviceName: "卧室机顶盒", learnType: 1 };
      const deviceInfraredId = houseOf(simulator).addRemote({ ...other, codeIndex: 0, codeCmdData: "" });
      const key = { deviceInfraredId, deviceName: "2", keyCode: StbCode.KEY_2, codeValue: "340" };
      houseOf(simulator).addKey(key);
    },
  });
  phone.answer("device/infrareds", listing);
  await hold("2");
  // Outlasts the 2000 milliseconds that the list of taken places may need, so learning has begun
  // in both cases before the handheld remote is pressed.
  await pass(3000);
  await handheld(phone);
  expect(keys().at(-1)).toMatch(learned);
});

test("a key that is held before the keys are loaded is taken for what it turns out to be", async () => {
  const { phone, keys } = await openRemote("客厅机顶盒", {
    prepare: simulator => simulator.answer("infraredkeys", { delay: 3000 }),
  });
  await hold("1");
  expect(toasts(phone)).toEqual([]);
  // Once the keys are there, "1" turns out to have a code, so the page offers to learn it again,
  // and it keeps place 330.
  await pass(3000);
  await tap("重新学习");
  await handheld(phone);
  expect(keys()).toEqual(["电源 310", "1 330"]);
});

test("a key that is pressed before the keys are loaded is sent once it turns out to be learned", async () => {
  const { phone } = await openRemote("客厅机顶盒", {
    prepare: simulator => simulator.answer("infraredkeys", { delay: 3000 }),
  });
  for (const key of ["1", "2"]) await tap(key);
  expect([toasts(phone), signals(phone)]).toEqual([[], []]);
  await pass(3000);
  // Both early presses are settled on loading: "1" is sent with its code 330, while "2" has none
  // and gets the hint.
  expect([toasts(phone), signals(phone)]).toEqual([["该按键还未学习，请长按按键进行学习操作"], ["330"]]);
});

test("a full memory is emptied once the resident agrees", async () => {
  const { phone } = await openRemote("客厅机顶盒");
  phone.answer("DevovuVazaroz.request 737", { code: "500", msg: "设备忙" });
  // The refusal staged above meets the first round only. The second round has to reach the gateway
  // and leave its one list of learned codes empty.
  for (const _ of [1, 2]) {
    await hold("3");
    await handheld(phone, "full");
    await tap("确定");
    await pass(500);
  }
  expect(toasts(phone)).toEqual(["清空失败，请重试！", "清空成功！"]);
  expect(Object.values(phone.estate.gatewayHomes.gatewayIn(ROOM)?.learned ?? {})).toEqual([[]]);
});

test("own keys are added, named and deleted, and a name isn't given twice", async () => {
  const { phone, keys } = await openRemote("投影幕布");
  await hold("暂停");
  await tap("修改名称");
  await type("请输入(最多10个字)", "停");
  await tap("确 定");
  await pass(500);
  // The blanks around " 上升 " are cut before names are compared, so it counts as a duplicate, while
  // 收起 is added without a message.
  for (const name of [" 上升 ", "收起"]) {
    await tap("新建按键＋");
    await type("请输入(最多10个字)", name);
    await tap("确 定");
    await pass(500);
  }
  await hold("下降");
  await tap("删除按键");
  await tap("确定");
  await pass(500);
  expect(toasts(phone)).toEqual(["修改按键成功", "不能添加重复按键", "删除按键成功"]);
  expect(keys()).toEqual(["上升 5120", "停 ", "收起 "]);
  expect(screen.queryByText("下降")).toBeNull();
  expect(screen.getByText("请长按添加的按键进行学习等操作")).toBeTruthy();
  await pass(5000);
  expect(screen.queryByText("请长按添加的按键进行学习等操作")).toBeNull();
});

test("a key keeps the code and the name that the partner has given it meanwhile", async () => {
  const { phone, keys } = await openRemote("投影幕布");
  await hold("暂停");
  await tap("修改名称");
  // The partner teaches the key while the name dialog is open. Saving the new name must not write
  // back the older state without a code, so 停 ends with 5990.
  phone.partner("teaches a gateway's remote a key", "暂停");
  await type("请输入(最多10个字)", "停");
  await tap("确 定");
  await pass(500);
  await hold("上升");
  await tap("重新学习");
  // The other way round: the key is renamed during learning. Keys are loaded again before the code
  // is saved, which keeps 新上升, and the place stays 5120 because the key already had one.
  phone.partner("renames a key of a gateway's remote", "上升");
  await handheld(phone);
  expect(toasts(phone)).toEqual(["修改按键成功", "学习成功"]);
  expect(keys()).toEqual(["新上升 5120", "下降 5340", "停 5990"]);
});

test("a key shows what the server has made of it, though the answers are lost", async () => {
  const { phone, keys } = await openRemote("投影幕布");
  const addKey = async () => {
    await tap("新建按键＋");
    await type("请输入(最多10个字)", "收起");
    await tap("确 定");
    await pass(31_000);
  };
  // The server carries out the request, but the phone never hears of it. So the first attempt is
  // reported as failed, and the second finds the name already there.
  phone.answer("infraredkey/", { lost: "answer" });
  await addKey();
  await addKey();
  expect(toasts(phone)).toEqual(["添加按键失败", "不能添加重复按键"]);
  for (const name of ["上升", "下降", "暂停", "收起"]) {
    await hold(name);
    await tap("删除按键");
    await tap("确定");
    await pass(31_000);
    expect(screen.queryByText(name)).toBeNull();
  }
  expect(keys()).toEqual([]);
});

test("an own key that is taught works at once, though the keys have come anew meanwhile", async () => {
  const { phone } = await openRemote("投影幕布");
  await hold("暂停");
  await tap("修改名称");
  phone.answer("infrared/update", { lost: true });
  await tap("确 定");
  phone.answer("infraredkeys", { code: "500" });
  await pass(31_000);
  expect(screen.getByText("按键加载失败，点击重试")).toBeTruthy();
  await hold("暂停");
  await pass(500);
  await tap("学习");
  await handheld(phone);
  await tap("暂停");
  expect(toasts(phone).at(-1)).toBe("学习成功");
  // On a remote of own keys no name has a usual place, so a free one is picked at random. Only its
  // leading 5 and closing 0 are certain.
  expect(signals(phone)).toEqual([expect.stringMatching(/^5\d+0$/)]);
});

test("a matched remote sends the keys that have a code, and no other one by chance", async () => {
  const { phone } = await openRemote("客厅机顶盒", { mode: IrPageMode.ADD });
  for (const key of ["5", "导视"]) await tap(key);
  // The key "5" has no stored code and falls back to its function code, 4 + 3 = 7. 导视 has no
  // function code either, so it is refused rather than sent.
  expect(signals(phone)).toEqual(["7"]);
  expect(toasts(phone)).toEqual(["该按键暂无红外码，无法使用"]);
});

test("own keys that couldn't be loaded come with the network; until then none is added", async () => {
  const { phone } = await openRemote("投影幕布", {
    prepare: ({ host }) => host.handset.setReachable(false),
  });
  expect(screen.getByText("按键加载失败，点击重试")).toBeTruthy();
  await tap("新建按键＋");
  await pass(500);
  expect(toasts(phone)).toEqual(["获取按键信息失败"]);
  act(() => phone.host.handset.setReachable(true));
  await pass(500);
  expect(screen.getByText("上升")).toBeTruthy();
  expect(screen.queryByText("按键加载失败，点击重试")).toBeNull();
});

// Key code 8205 is 7 at the gateway and 9 at the server, so 9 must win in both rounds. 8203 is
// known to the gateway alone and stays 8.
test("where gateway and server both know a code, the server's is sent whichever comes first", async () => {
  for (const late of ["DevovuVazaroz.request 714", "infraredkeys"]) {
    const { phone } = await openRemote("客厅电视", {
      prepare(simulator) {
        simulator.answer("DevovuVazaroz.request 714", {
          data: [
            { keyCode: 8205, codeValue: 7 },
            { keyCode: 8203, codeValue: 8 },
          ],
        });
        simulator.answer("infraredkeys", {
          data: [{ id: 5, keyCode: "8205", deviceName: "静音", codeValue: "9" }],
        });
        simulator.answer(late, { delay: 500 });
      },
    });
    await tap("静音");
    await tap("开");
    expect(signals(phone)).toEqual(["8", "9"]);
    // The next round opens another page, and the queries on `screen` should find only that one.
    phone.view.unmount();
  }
});

test("a new remote is named before its keys are learned, and saved with its repeater", async () => {
  const onAddIr = jest.fn();
  const device = { deviceNo: "9,9", puid: 1, deviceName: "", deviceType: 64258, pDeviceName: "新转发器" };
  const { phone } = await openRemote("客厅机顶盒", { device, type: IrOpener.adding, backStep: 4, onAddIr });
  // Dismissing the first question leaves the remote unnamed, so holding a key has to ask for the
  // name again.
  await tap("取 消");
  await hold("电源");
  await type("请输入（最多10个字）", " 卧室机顶盒 ");
  await tap("确 定");
  await pass(1000);
  const saved = houseOf(phone).remotes.at(-1);
  expect(saved).toMatchObject({ deviceName: "卧室机顶盒", learnType: 1, deviceNo: "9,9" });
  expect(houseOf(phone).devices.at(-1)).toMatchObject({ deviceNo: "9,9", deviceName: "新转发器" });
  expect(onAddIr).toHaveBeenCalledWith(expect.objectContaining({ id: saved?.id, learnType: 1 }));
  expect(screen.getByText("请长按要学习的按键进入学码状态")).toBeTruthy();
});

test("a new remote of own keys gets its first one at once: the server has none to tell of", async () => {
  const device = { deviceNo: "9,9", puid: 1, deviceName: "", deviceType: DeviceType.IR_CUSTOM };
  await openRemote("投影幕布", {
    device,
    type: IrOpener.adding,
    backStep: 4,
    prepare: simulator => simulator.answer("infraredkeys", { lost: true }),
  });
  await type("请输入（最多10个字）", "投影仪");
  await tap("确 定");
  await pass(1000);
  await tap("新建按键＋");
  await pass(500);
  // Throws if the dialog isn't there, so the query is the check. The prompt for a key's name has
  // plain brackets, that for a remote's name full-width ones.
  screen.getByPlaceholderText("请输入(最多10个字)");
});

test("a remote is renamed, and deleted from its settings", async () => {
  const [onUpdateIrDevice, onDeleteIrDevice] = [jest.fn(), jest.fn()];
  const { phone, device } = await openRemote("客厅电视", { onUpdateIrDevice, onDeleteIrDevice });
  await tap("更多");
  await tap("修改名称");
  await type("请输入（最多10个字）", "大电视");
  await tap("确 定");
  await pass(500);
  expect(screen.getByText("大电视")).toBeTruthy();
  expect(onUpdateIrDevice).toHaveBeenCalledWith(device);

  await tap("更多");
  await tap("删除遥控");
  await tap("确定");
  await pass(500);
  expect(houseOf(phone).remotes.map(({ id }) => id)).not.toContain(device.id);
  expect(onDeleteIrDevice).toHaveBeenCalledWith(device);
  // Renaming and deleting together leave a single entry.
  expect([...takeChanges()]).toEqual([GatewayChange.devices]);
});

test("an air conditioner takes its whole state with each key, and none but power while it is off", async () => {
  const { phone } = await openRemote("客厅空调");
  const sent = async (...names: string[]) => {
    phone.calls.splice(0);
    for (const name of names) await tap(name);
    return phone.calls.flatMap(({ operation, args: [request] }) => {
      const { requestId, parameters: air } = request as {
        requestId?: string;
        parameters: Record<string, string>;
      };
      if (operation !== "request" || requestId !== "734") return [];
      const { power, mode, temperature, windSpeed, windDirection, autoWindDirection } = air;
      return [[power, mode, temperature, windSpeed, windDirection, autoWindDirection].join(" ")];
    });
  };
  expect(screen.getAllByText("— —")).toHaveLength(3);
  expect(await sent("模式", "温度+", "自动风向", "电源")).toEqual(["1 2 25 1 2 1"]);
  // The first manual press after automatic only switches automatic off and keeps direction 2.
  // Further presses go on to 3 and round to 1.
  expect(await sent("手动风向", "手动风向", "手动风向", "自动风向", "手动风向")).toEqual([
    "1 2 25 1 2 0",
    "1 2 25 1 3 0",
    "1 2 25 1 1 0",
    "1 2 25 1 1 1",
    "1 2 25 1 1 0",
  ]);
  // Dry starts at 25, and what is set there comes back with heating. In automatic mode no temperature is sent.
  expect(await sent("模式", "温度-", "模式", "模式", "模式", "温度+", "风速")).toEqual([
    "1 3 25 1 1 0",
    "1 3 24 1 1 0",
    "1 4 25 1 1 0",
    "1 5 24 1 1 0",
    "1 1 25 1 1 0",
    "1 1 25 2 1 0",
  ]);
  expect(await sent("电源", "风速")).toEqual(["0 1 25 2 1 0"]);
  // What was refused is still to be done.
  phone.answer("DevovuVazaroz.request 734", { code: "500" });
  // The refused request must leave the unit off on the page. Had it counted as on, the second
  // press would have sent power 0.
  expect(await sent("电源", "电源")).toEqual(["1 1 25 2 1 0", "1 1 25 2 1 0"]);
});
