/*
 * Keeps the automations of a home and answers the app's requests about them. The user's place and
 * rights are settled first, and a refusal is thrown before anything is changed. Records to be
 * written then pass check, for their content, and isNamed, for their name. Changing or switching
 * an automation ends with letRingAgain, which lifts the mark that keeps a one-time timer silent.
 */
import { compareStructural } from "mobx";
import {
  type AutomationRecord,
  AutomationType,
  ConditionType,
  OutputType,
} from "../../../../src/newsmarthomealot/scenes/automation/AutomationRecord";
import { type Group, type Member, nextNumber, placeIn, refuseFrozen } from "../../../estate/home/SmartHome";
import { answering, Refusal, type Service } from "../../../estate/service";
import { automationDetail } from "./automationDetail";
import { authorIn, type Concerned, usableAutomation } from "./rights";
import { startAutomation } from "./running/goOn";
import { arm } from "./running/sensorGuards";

/** Automations: listed, read, made, changed, deleted, switched and run. */
export const automateService: Service = (app, state) => {
  const { post } = answering(app, "/tessel-automate-service/app/v1.0/automatic/app");
  const home = () => state().home;

  // All of them, those of one type, or those that guard certain sensors and then bear these sensors' names.
  post("/queryAutomaticList", ({ userId, familyGroup, automaticType: type, deviceIds }) => {
    const { group, member } = placeIn(home(), userId, familyGroup);
    // A type or a list of devices that the request leaves out does not narrow the result; if both
    // are given, both must match.
    const asked = group.scenes.filter(
      ({ automaticType, deviceId }) =>
        (type === undefined || automaticType === type) && (!deviceIds || deviceIds.includes(deviceId)),
    );
    return asked.map(scene => {
      const { automaticId, automaticType, automaticState, icon, deviceId } = scene;
      // Sensors are looked up only when the request names devices. Otherwise, or when the device
      // is gone, the automation's own name is used.
      const sensor = deviceIds && group.devices.find(device => device.deviceId === deviceId);
      const automaticName = sensor?.deviceName ?? scene.automaticName;
      return {
        ...{ automaticId, automaticName, automaticType, automaticState, icon, deviceId },
        devCount: group.devices.filter(({ deviceId: id }) => devicesIn(scene).has(id)).length,
        auth: member.withheld.includes(automaticId) ? 0 : 1,
      };
    });
  });

  post("/automaticDetail", (asked: Concerned) => {
    const { group, scene } = usableAutomation(home(), asked);
    return automationDetail(group, scene);
  });

  post("/createAutomatic", ({ userId, familyGroup, ...record }) => {
    const { group, member } = authorIn(home(), userId, familyGroup);
    check(group, member, record);
    // A taken name is 431 here, but 409 in updateAutomatic, where 431 means that nothing has
    // changed.
    if (isNamed(group, record)) throw new Refusal("431", "场景名称已存在");
    const automaticId = `scene-new-${nextNumber(home())}`;
    // The new id comes last, so that it wins over one sent in the record.
    group.scenes.push({ ...record, automaticId });
    return { automaticId };
  });

  post("/updateAutomatic", ({ userId, familyGroup, ...record }) => {
    const { group, member } = authorIn(home(), userId, familyGroup);
    const { scene } = usableAutomation(home(), { userId, familyGroup, automaticId: record.automaticId });
    check(group, member, record);
    if (isNamed(group, record)) throw new Refusal("409", "场景名称已存在");
    // The record is laid over the scene before comparing, so fields left out count as unchanged.
    // The comparison goes into nested conditions and actions, which arrive as new objects and
    // would never be identical.
    if (compareStructural(scene, { ...scene, ...record })) throw new Refusal("431", "场景没有变化");
    // Writes into the existing scene, which keeps its place in the list and the fields that were
    // not sent.
    Object.assign(scene, record);
    letRingAgain([scene.automaticId]);
  });

  post("/automaticDel", (asked: Concerned) => {
    const { group } = authorIn(home(), asked.userId, asked.familyGroup);
    const { scene } = usableAutomation(home(), asked);
    if (scene.automaticType === AutomationType.SECURITY) throw new Refusal("403", "安防场景不能删除");
    // Other automations keep their outputs that point to the deleted one; automationDetail leaves
    // these out when it reads them.
    group.scenes = group.scenes.filter(other => other !== scene);
  });

  post("/updateAutomaticState", ({ automaticIds, automaticState, ...asked }) => {
    const ids: string[] = automaticIds;
    // All automations are resolved before the first is switched, so one refusal leaves every one
    // of them as it was.
    const concerned = ids.map(automaticId => usableAutomation(home(), { ...asked, automaticId }));
    refuseFrozen(home(), asked.userId);
    for (const { group, scene } of concerned) arm(group, scene, automaticState);
    letRingAgain(ids);
  });

  post("/execAutomatic", (asked: Concerned) => {
    const { group, scene } = usableAutomation(home(), asked);
    refuseFrozen(home(), asked.userId);
    // The state is tested here because this request starts the automation directly, without asking
    // for its conditions.
    if (scene.automaticState === 0) throw new Refusal("04709", "场景已禁用");
    startAutomation(state(), group, scene);
  });

  /** A timer without days has its one time again once its automation was changed or switched. */
  const letRingAgain = (ids: string[]): void => {
    const { automating } = state();
    automating.rung = automating.rung.filter(id => !ids.includes(id));
  };
};

/**
 * Linkages stand apart in two rules: their names do not count as taken, and only a member with
 * identity 0 may write them.
 */
const isLinkage = ({ automaticType }: AutomationRecord): boolean =>
  automaticType === AutomationType.CAR_PARK || automaticType === AutomationType.ENTRANCE;

/** Whether the name is taken. A linkage may be called like the automation that it runs. */
const isNamed = ({ scenes }: Group, record: AutomationRecord): boolean =>
  !isLinkage(record) &&
  scenes.some(
    scene =>
      !isLinkage(scene) &&
      scene.automaticName === record.automaticName &&
      scene.automaticId !== record.automaticId,
  );

/** Refuses what could never run, and what its author may not use. */
function check(group: Group, member: Member, record: AutomationRecord): void {
  // The first failed test decides the answer. A record with neither name nor actions is refused
  // for its name.
  const { automaticName, automaticType, triggerConditions, outputValues } = record;
  if (isLinkage(record) && member.identity !== 0) throw new Refusal("403", "目前本功能仅支持房屋业主使用");
  if (!automaticName?.trim()) throw new Refusal("400", "请输入场景名称");
  if (!outputValues?.length) throw new Refusal("400", "请选择执行动作");
  // A manual automation is started by hand and so may have no conditions.
  if (automaticType !== AutomationType.MANUAL && !triggerConditions?.length)
    throw new Refusal("400", "请选择触发条件");
  const devices = devicesIn(record);
  // Takes the ids of automations that are run as well as of those that are armed, since both kinds
  // of output carry an outputId.
  const automations = outputValues.flatMap(output => ("outputId" in output ? [output.outputId] : []));
  const isKnown =
    [...devices].every(id => group.devices.some(({ deviceId }) => deviceId === id)) &&
    automations.every(id => group.scenes.some(({ automaticId }) => automaticId === id));
  if (!isKnown) throw new Refusal("404", "场景中的设备或场景不存在");
  // The withheld list mixes ids of devices and automations, so both kinds are tested against it
  // together. It comes after the 404, so an unknown id is reported as such.
  if ([...devices, ...automations].some(id => member.withheld.includes(id)))
    throw new Refusal("04002", "您没有场景中某些设备的使用权限");
}

/** The ids of the devices that an automation watches or moves. */
function devicesIn({ triggerConditions, outputValues }: AutomationRecord): Set<string> {
  // Timers and mobile conditions name no device of the home, so they are left out; otherwise check
  // would refuse them as unknown.
  const watched = triggerConditions.flatMap(condition =>
    condition.conditionType !== ConditionType.TIMER && !condition.mobile
      ? [condition.triggerDevId ?? ""]
      : [],
  );
  const moved = outputValues.flatMap(output =>
    output.outputType === OutputType.DEVICE ? [output.outputDevId ?? ""] : [],
  );
  // A set counts a device once: a lamp that is both watched and moved adds one to devCount, not
  // two.
  return new Set([...watched, ...moved]);
}
