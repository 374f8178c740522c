/*
 * Checks the editor's state from filling to saving: rows and the fields behind them must change
 * together, a loaded record must replace what stands there, and `recordToSave` must turn the
 * result into a record or a message. State is assigned straight to the store, so each test begins
 * from rows it has built itself.
 */
import { deviceRow, iconRow, type SceneDeviceChoice, timerRow } from "./editorRows";
import { recordToSave } from "./recordToSave";
import { SceneEditorStore } from "./SceneEditorStore";

/**
 * Without an id it plays the placeholder device of a template.
 */
const choice = (deviceId?: string): SceneDeviceChoice => ({
  deviceId,
  func: { statusCode: "status", statusValue: "true", statusName: "开" },
});

const push = { actionType: 3, actionDesc: "有人回家了" } as const;

test("with a row goes what it stood for, and the devices that remain move to the end", () => {
  const store = new SceneEditorStore();
  const [lamp, door] = [choice("lamp"), choice("door")];
  Object.assign(store, {
    conditionDeviceData: [lamp, door],
    conditionScene: true,
    conditionTimer: "07:05",
    conditionData: [deviceRow([lamp, door]), iconRow(), timerRow("07", "05")],
  });

  store.removeConditionDevice(lamp);
  expect(store.conditionData).toEqual([iconRow(), timerRow("07", "05"), deviceRow([door])]);
  // The loop walks the list it began with: each removal puts a new list in the store, so no row is
  // skipped.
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
  Object.assign(store, { conditionData: [iconRow()], actionData: [push] });
  // The record has no trigger conditions, and the icon row must still go: a missing list empties
  // the rows instead of keeping them.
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

// Each scene goes in with state 0. The icon alone gives type 1 and comes out with state 1; a timer
// alone gives type 2, both give type 4, and these stay at 0. A string is the message returned in
// place of a record.
test.each([
  ["its icon", [iconRow()], { automaticType: 1, automaticState: 1, triggerConditions: [] }],
  ["its icon or a timer", [iconRow(), timerRow("07", "05")], { automaticType: 4, automaticState: 0 }],
  ["a timer", [timerRow("07", "05")], { automaticType: 2, automaticState: 0 }],
  ["a template's placeholder", [deviceRow([choice()])], "暂无此设备，请重新设置场景"],
  ["nothing", [], "请选择触发动作"],
])("what is saved of a disabled scene that %s sets off", (_, rows, saved) => {
  const conditionScene = rows.some(({ conditionType }) => conditionType === 0);
  const scene = {
    sceneId: "scene-1",
    sceneState: 0,
    conditionScene,
    conditionData: rows,
    actionData: [push],
  };
  const record = recordToSave(Object.assign(new SceneEditorStore(), scene));
  if (typeof saved === "string") expect(record).toBe(saved);
  else expect(record).toMatchObject(saved);
});
