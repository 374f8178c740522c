/*
 * Renders one tile for each row of the table and compares its texts, in order, with the device's
 * name and the expected lines. Each case gets its own store, so none affects another.
 */
import { screen } from "@testing-library/react-native";
import { show } from "../../../../test/kit";
import type { AIoTDeviceRecord } from "../../../smartHome/records";
import { HomeDeviceStore } from "../../base/devices/HomeDeviceStore";
import { AIoTDeviceType as Type } from "../../base/deviceTypes/AIoTDeviceType";
import { HomeDeviceTile } from "./HomeDeviceTile";

/**
 * Values are strings in hundredths: "2351" is 23.51 and shown as 23.5, "4449" is 44.49 and shown
 * as 44.5.
 */
const measured = (temperature: string, humidity: string) => [
  { statusName: "temperature", statusValue: temperature },
  { statusName: "humidity", statusValue: humidity },
];

test.each<[string, Partial<AIoTDeviceRecord>, string[]]>([
  ["an armed sensor", { deviceType: Type.SENSOR_DOOR, deployStatus: 1 }, ["已布防", "默认分组"]],
  ["a disarmed lock", { deviceType: Type.ID_DOOR_LOCK, groupName: "玄关" }, ["未布防", "玄关"]],
  [
    "a climate sensor",
    { deviceType: Type.ID_SENSOR_THTB, deviceStatusReturns: measured("2351", "4449") },
    ["23.5℃ 44.5%", "默认分组"],
  ],
  [
    "a climate sensor for which the servers send null",
    { deviceType: Type.ID_SENSOR_THTB, deviceStatusReturns: null as never },
    ["℃ %", "默认分组"],
  ],
  ["a gateway", { deviceType: Type.ID_GATEWAY }, ["默认分组"]],
  ["a demonstration lock", { deviceId: undefined, deviceType: Type.ID_DOOR_LOCK }, ["点击体验>"]],
])("the tile of %s", (_, fields, lines) => {
  // The case's fields come last and win, even when undefined, which is how the demonstration lock
  // loses its id.
  const device = { deviceId: "device", deviceName: "名称", deviceType: "", ...fields };
  show(<HomeDeviceTile rowData={device} deviceVm={new HomeDeviceStore()} />);
  // The pattern matches texts of at least one character.
  expect(screen.getAllByText(/./).map(({ props }) => props.children)).toEqual(["名称", ...lines]);
});
