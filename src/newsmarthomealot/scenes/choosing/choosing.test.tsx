/*
 * Walks through the choosing screens as a resident would and checks what arrives in the editor's
 * store. The tests cover conditions and actions, the limits asked for on a wheel, which devices
 * and automations are offered, and how the lists recover from failed requests. Answers set on the
 * phone replace the kit's usual ones, and `pass` lets time go by for requests and sliding screens.
 */
import { screen } from "@testing-library/react-native";
import { open, pass, tap } from "../../../../test/kit";
import { WIFI_LOCK_KEY } from "../../base/deviceTypes/DeviceTypeCatalog";
import { ChoiceType } from "../automation/catalogues/catalogued";
import { HUMITURE_KEY } from "../automation/catalogues/productKeys";
import { SceneTriggerCatalogue } from "../automation/catalogues/SceneTriggerCatalogue";
import { SceneEditorStore } from "../automation/SceneEditorStore";
import { limitQuestion } from "./NumberQuestion";

const { CONDITION, ACTION } = ChoiceType;
/**
 * The function that disarming a sensor leaves in the store.
 */
const disarmed = { outputOrder: 0, statusCode: 0, statusValue: 0, statusName: "撤防" };

/**
 * `added` is spread last, so a store given there replaces the new one on the screen. The returned
 * store is then not the one in use, and the caller has to keep its own.
 */
async function chooseDevice(type: number, added: object = {}) {
  const sceneManageVm = new SceneEditorStore();
  const phone = open({ route: "AIoTSceneDeviceSelectPage", params: { sceneManageVm, type, ...added } });
  await pass(1000);
  return { phone, sceneManageVm };
}

describe("a choice reaches the editor", () => {
  // Shared by the conditions below, none of which is an event.
  const sensed = { triggerFormulaType: 0, isEvent: 0 };

  // The first step is always the device. "确定" confirms the wheel where it starts: 27 degrees
  // arrive as 2700 and a battery of 20% as 2000.
  test.each([
    [
      ["厨房烟感", "监测到烟雾", "有烟"],
      { statusCode: "alarm", statusValue: "true", triggerFormulaValue: 0 },
    ],
    [
      ["卧室温湿度", "温度大于x值", "确定"],
      { statusValue: 2700, statusName: "温度大于27℃", triggerFormulaValue: 1 },
    ],
    [
      ["小扫", "当机器人电量低于x%时", "确定"],
      { statusValue: 2000, statusName: "当机器人电量低于20%", triggerFormulaValue: 2 },
    ],
    [
      ["客厅温控", "当环境温度发生变化", "环境温度小于x度", "确定"],
      {
        statusCode: "local_temperature",
        statusValue: 2700,
        statusName: "环境温度小于27℃",
        triggerFormulaValue: 2,
      },
    ],
  ])("as a condition: %s", async (steps, func) => {
    const { sceneManageVm } = await chooseDevice(CONDITION);
    for (const step of steps) await tap(step);
    await pass(1000);
    expect(sceneManageVm.conditionDeviceData).toEqual([
      expect.objectContaining({
        deviceName: steps[0],
        func: expect.objectContaining({ ...sensed, ...func }),
      }),
    ]);
    // The device list must be gone as well, which checks `depth` both for choices that end on the
    // functions (2) and for those that end on the values (3).
    expect(screen.queryByText("选择设备动作")).toBeNull();
  });

  // Cooling sends three attributes from one tap. Only set_temperature takes the number from the
  // wheel, while status and mode keep the values of the catalogue.
  test.each([
    [["客厅窗帘", "开关停", "停止"], { outputOrder: "OnOffStop", statusCode: "status", statusValue: 2 }],
    [["客厅温控", "控制设备", "关闭"], { statusCode: "status", statusValue: "false" }],
    [
      ["客厅温控", "控制设备", "开启制冷模式", "确定"],
      {
        outputOrder: "AirConditionerControl",
        statusName: "开启制冷模式 27℃",
        deviceValues: [
          { statusCode: "status", statusValue: "true" },
          { statusCode: "set_temperature", statusValue: 2700 },
          { statusCode: "mode", statusValue: 3 },
        ],
      },
    ],
  ])("as an action: %s", async (steps, func) => {
    const { sceneManageVm } = await chooseDevice(ACTION);
    for (const step of steps) await tap(step);
    expect(sceneManageVm.actionTempDeviceData).toMatchObject([{ deviceName: steps[0], func }]);
  });
});

test("a lock's events need no value, but for the results of remote commands", async () => {
  // Both screens share this store, so the two conditions add up in the order of the taps.
  const sceneManageVm = new SceneEditorStore();
  const device = { deviceId: "wifi-lock", deviceName: "门锁", productKey: WIFI_LOCK_KEY };
  open({ route: "AIoTSceneFunctionSelectPage", params: { sceneManageVm, type: CONDITION, device } });
  // This event has values to choose from, so a second tap follows on the next screen. The tamper
  // alarm below has none and is taken at once, with null as its value.
  await tap("当监测到有远程操作反馈");
  await tap("开锁成功");
  open({ route: "AIoTSceneFunctionSelectPage", params: { sceneManageVm, type: CONDITION, device } });
  await tap("当门锁发生防拆报警");
  expect(sceneManageVm.conditionDeviceData.map(({ func }) => func)).toMatchObject([
    { statusCode: "ControlFeedback", statusValue: { keyStr: 7 }, isEvent: 1 },
    { statusCode: "AntiDismantl", statusValue: null, isEvent: 1 },
  ]);
});

// The number is parsed for the service but kept as text for the name: "05" gives 500 and
// "温度大于05℃". The direction in the name comes from the function's `compareType`.
test("a limit is sent in hundredths and read as it was picked", () => {
  const [above, below] = SceneTriggerCatalogue[HUMITURE_KEY];
  expect(limitQuestion(HUMITURE_KEY, above)?.answer("05")).toMatchObject({
    statusValue: 500,
    statusName: "温度大于05℃",
  });
  expect(limitQuestion(HUMITURE_KEY, below)?.answer("-5")).toMatchObject({
    statusValue: -500,
    statusName: "温度小于-5℃",
  });
});

describe("the devices offered", () => {
  test("are those of the chosen room, also when the rest comes late, and the sensors still unused", async () => {
    const { sceneManageVm } = await chooseDevice(ACTION);
    await tap("厨房烟感");
    await tap("撤防");
    await chooseDevice(ACTION, { sceneManageVm });
    await tap("水槽水浸");
    await tap("布防");
    const [smoke, water] = sceneManageVm.actionTempDeviceData;
    // The two used sensors are placed where the page looks for them: the smoke sensor in a row of
    // the editor, the water sensor among the devices of the action sheet.
    sceneManageVm.addAction({ actionType: 6, actionDesc: "设备", device: smoke });
    const phone = open({
      route: "AIoTSceneDeviceSelectPage",
      params: { sceneManageVm, type: ACTION, actionTempDevices: [water] },
    });
    // The sensors arrive after the room is tapped, so their coming must not bring back the devices
    // of other rooms.
    phone.answer("securityList", { delay: 1000 });
    await pass(500);
    await tap("书房");
    await pass(1000);
    expect(screen.getByText("书房灯带")).toBeTruthy();
    expect(screen.queryByText("客厅吊灯")).toBeNull();
    expect(screen.queryByText("水槽水浸")).toBeNull();
    expect(screen.queryByText("厨房烟感")).toBeNull();

    // Sensors are offered whatever room is chosen, so this one can be tapped in the study.
    await tap("大门门磁");
    await tap("撤防");
    // The ids of the sensor's automations have to survive the choice, because `isSensor` and
    // `usedSensors` tell a sensor by them.
    expect(sceneManageVm.actionTempDeviceData.at(-1)).toMatchObject({
      deviceName: "大门门磁",
      automaticIds: expect.arrayContaining(["guard-door-sensor-1"]),
      func: disarmed,
    });
  });

  // 0 is falsy, so a plain truth test on the id would take this room for no choice at all and go
  // on showing every device.
  test("are not those of all rooms where the chosen room's id is the number 0", async () => {
    const phone = open({
      route: "AIoTSceneDeviceSelectPage",
      params: { sceneManageVm: new SceneEditorStore(), type: CONDITION },
    });
    phone.answer("queryDevGroupList", { data: [{ groupId: 0, groupName: "默认分组" }] });
    await pass(500);
    expect(screen.getByText("客厅温控")).toBeTruthy();
    await tap("默认分组");
    expect(screen.queryByText("客厅温控")).toBeNull();
  });

  test("can be asked for again when rooms or devices didn't come, and none is there twice", async () => {
    const phone = open({
      route: "AIoTSceneDeviceSelectPage",
      params: { sceneManageVm: new SceneEditorStore(), type: ACTION },
    });
    // Rooms and devices fail in different ways, and each failure is retried by its own text.
    phone.answer("queryDevGroupList", { code: "500" });
    phone.answer("app/device/queryDevice", { lost: true });
    await pass(500);
    await tap(/请点击屏幕重试/);
    await pass(60_000);
    await tap("加载失败，点击重试");
    await pass(500);
    expect(screen.getByText("客厅吊灯")).toBeTruthy();
    // Loading again must replace the sensors and not append them to those already there.
    expect(screen.getAllByText("大门门磁")).toHaveLength(1);
    expect(screen.queryByText("加载失败，点击重试")).toBeNull();
  });
});

test("an automation runs any other that its author may use, but not itself", async () => {
  const sceneManageVm = new SceneEditorStore();
  const params = { sceneManageVm, lastAutomaticId: "2", currentAutomaticId: "1" };
  const phone = open({ route: "AIoTSceneAutomationSelectPage", params });
  // The ids run from "1" to "4". The first is being edited, the second was chosen last and the
  // fourth isn't allowed, which leaves only "3".
  const list = ["自己", "上一个", "回家", "禁止"].map((automaticName, at) => ({
    automaticId: String(at + 1),
    automaticName,
    auth: at < 3 ? 1 : 0,
  }));
  // Answers are used in order: the first load is refused, and the retry gets the list.
  phone.answer("queryAutomaticList", { code: "500" });
  phone.answer("queryAutomaticList", { data: list });
  await pass(500);
  await tap(/请点击屏幕重试/);
  await pass(500);
  for (const name of ["自己", "上一个", "禁止"]) expect(screen.queryByText(name)).toBeNull();
  await tap("回家");
  // The row may already be gone, so a failing tap is accepted. If the tap does land, the focus
  // check has to keep the store at one automation.
  await tap("回家").catch(() => {});
  expect(sceneManageVm.actionTempAutomaticData).toMatchObject([{ automaticId: "3" }]);
});
