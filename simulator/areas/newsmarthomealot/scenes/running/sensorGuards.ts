import {
  AutomationType,
  ConditionType,
} from "../../../../../src/newsmarthomealot/scenes/automation/AutomationRecord";
import { alarmTexts } from "../../../../estate/home/alarms";
import type { Device, Group, Scene } from "../../../../estate/home/SmartHome";
import { Type } from "../../../../estate/home/Type";

/** The service makes a security automation for each alarm of each sensor, and takes them back with the sensor. */
export function guardSensors(group: Group): void {
  const guards = group.devices.flatMap(device =>
    (alarmTexts[device.deviceType] ?? []).map((alarm, place) => guard(group, device, alarm, place)),
  );
  group.scenes = [...group.scenes.filter(({ deviceId }) => !deviceId), ...guards];
}

function guard({ scenes }: Group, device: Device, alarm: string, place: number): Scene {
  const { deviceId, deviceName, deviceType, deployStatus = 0 } = device;
  const automaticId = `guard-${deviceId}-${place + 1}`;
  const automaticName = deviceName + alarm;
  const known = scenes.find(scene => scene.automaticId === automaticId);
  if (known) return Object.assign(known, { automaticName });
  const statusCode = deviceType === Type.doorSensor ? "status" : "alarm";
  return {
    automaticId,
    automaticName,
    automaticType: AutomationType.SECURITY,
    automaticState: deployStatus,
    combType: 1,
    icon: "0",
    deviceId,
    triggerConditions:
      place === 0
        ? [
            {
              conditionType: ConditionType.STATE,
              triggerDevId: deviceId,
              triggerDevAttrs: [{ statusCode, statusValue: "true" }],
            },
          ]
        : [],
    outputValues: [],
  };
}

/** The security automations of a sensor. */
export const guardsOf = ({ scenes }: Group, sensorId: string): Scene[] =>
  scenes.filter(({ deviceId }) => deviceId === sensorId);

/** Arms or disarms a sensor by one of its automations; it counts as armed while any of them is. */
export function arm(group: Group, scene: Scene, state: number): void {
  scene.automaticState = state;
  const sensor = group.devices.find(({ deviceId }) => deviceId === scene.deviceId);
  if (sensor)
    sensor.deployStatus = Number(
      guardsOf(group, sensor.deviceId).some(({ automaticState }) => automaticState === 1),
    );
}
