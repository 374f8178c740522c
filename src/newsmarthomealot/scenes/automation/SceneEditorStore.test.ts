import { deviceRow, iconRow, type SceneDeviceChoice, timerRow } from "./editorRows";
import { recordToSave } from "./recordToSave";
import { SceneEditorStore } from "./SceneEditorStore";

const choice = (deviceId?: string): SceneDeviceChoice => ({
  deviceId,
  func: { statusCode: "status", statusValue: "true", statusName: "开" },
});

const push = { actionType: 3, actionDesc: "有人回家了" } as const;

test("with a row goes what it stood for, and the devices that remain move to the end", () => {
  const store = new SceneEditorStore();
  const [lamp, door] = [choice("lamp"), choice("door")];
  for (const one of [lamp, door]) store.addConditionDevice(one);
  store.setConditionScene(true);
  store.setConditionTimer("07:05");
  for (const row of [deviceRow([lamp, door]), iconRow(), timerRow("07", "05")]) store.addConditionData(row);

  store.removeConditionDevice(lamp);
  expect(store.conditionData).toEqual([iconRow(), timerRow("07", "05"), deviceRow([door])]);
  for (const row of store.conditionData) store.removeConditionData(row);
  expect(store).toMatchObject({
    conditionData: [],
    conditionDeviceData: [],
    conditionScene: false,
    conditionTimer: "",
  });
});

test("an automation that arrives late takes the place of what was added meanwhile", () => {
  const store = new SceneEditorStore();
  store.addConditionData(iconRow());
  store.addAction(push);
  store.setSceneInfo({
    automaticId: "scene-1",
    automaticType: 2,
    outputValues: [{ outputType: 3, outputPush: "到家" }],
  });
  expect(store).toMatchObject({
    sceneId: "scene-1",
    conditionData: [],
    actionData: [{ actionDesc: "到家" }],
  });
});

test.each([
  ["its icon", [iconRow()], { automaticType: 1, automaticState: 1, triggerConditions: [] }],
  ["its icon or a timer", [iconRow(), timerRow("07", "05")], { automaticType: 4, automaticState: 0 }],
  ["a timer", [timerRow("07", "05")], { automaticType: 2, automaticState: 0 }],
  ["a template's placeholder", [deviceRow([choice()])], "暂无此设备，请重新设置场景"],
  ["nothing", [], "请选择触发动作"],
])("what is saved of a disabled scene that %s sets off", (_, rows, saved) => {
  const store = new SceneEditorStore();
  store.setSceneId("scene-1");
  store.setSceneState(0);
  store.setConditionScene(rows.some(({ conditionType }) => conditionType === 0));
  for (const row of rows) store.addConditionData(row);
  store.addAction(push);
  const record = recordToSave(store);
  if (typeof saved === "string") expect(record).toBe(saved);
  else expect(record).toMatchObject(saved);
});
