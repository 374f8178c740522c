import { FeebiRequestCode as Code } from "../../../../src/gateway/base/FeebiRequestCode";
import { isAndroid } from "../../../../src/phone/device";
import type { Operations } from "../sdk/Operation";
import { commandData, libraryOf, templateCodes } from "./codeLibrary";

/** What a repeater says of a code: 0 is well, anything else isn't. */
const reply = (marker: number, outcome: number): unknown =>
  isAndroid() ? [85, 0, 12, 0, 1, 0, 0, 0, 0, 0, marker, outcome, 22] : { result: outcome };

/** The infrared repeaters of the connected gateway. The SDK names them by the texts of their `uId`. */
export const infraredOperations: Operations = {
  // The next two wait until somebody presses a key of the handheld remote.
  async [Code.IR_STUDY](gateway, { deviceId, studyId }, { estate }) {
    const { uId } = gateway.reachable(deviceId);
    const press = await estate.state.repeaters.wait();
    if (press === "received") gateway.learn(uId, String(studyId));
    return reply(-126, { received: 0, unknown: 0, silent: 1, full: 2 }[press]);
  },
  async [Code.IR_FEEBI_TRANSMIT](gateway, { deviceId }, { estate }) {
    gateway.reachable(deviceId);
    const press = await estate.state.repeaters.wait();
    return reply(-127, { received: 0, full: 0, unknown: 1, silent: 2 }[press]);
  },

  [Code.IR_TRANSMIT](gateway, { deviceId, deviceType, learnType, funId }, { estate }) {
    const { uId, deviceName } = gateway.reachable(deviceId);
    const isSent = learnType !== "1" || (gateway.learned[uId] ?? []).includes(funId);
    const signal = { remote: `${deviceName}, ${appliances[deviceType]}`, code: funId, isSent };
    estate.state.repeaters.send(signal);
  },
  [Code.IR_AIR_TRANSMIT](gateway, { deviceId, codeIndex: _, cmdData, keyCode, ...air }, { estate }) {
    const { deviceName } = gateway.reachable(deviceId);
    const code = Object.entries(air).map(([side, value]) => `${side} ${value}`);
    const signal = { remote: `${deviceName}, ${appliances["1"]}`, code: code.join(", "), isSent: true };
    estate.state.repeaters.send(signal);
  },
  [Code.IR_FEEBI_GET_VERSION](gateway, { deviceId }) {
    gateway.reachable(deviceId);
    return { version: "1.4" };
  },
  [Code.IR_FEEBI_CLEAR_ALL](gateway, { deviceId }) {
    gateway.learned[gateway.reachable(deviceId).uId] = [];
  },

  [Code.GET_IR_KEYS_FROM_LOCAL]: (_, { irDeviceType, cmdData }) =>
    cmdData ? templateCodes(Number(irDeviceType)) : [],
  [Code.GET_IR_ALL_BRAND_MODELS]: (_, { irDeviceType }) => libraryOf(Number(irDeviceType)),
  [Code.GET_IR_ALL_CMD_DATA]: (_, { irDeviceType }) => commandData(Number(irDeviceType)),
};

/** The repeaters' own digits for kinds of appliances. */
const appliances: Record<string, string> = { 1: "空调", 2: "电视", 3: "机顶盒", 5: "自定义" };
