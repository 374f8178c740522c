import { isAndroid } from "../../../../phone/device";
import { toNumber } from "../../../base/devices/kinds";
import { DeviceType } from "../../../base/FeebiConstants";
import { FeebiRequestCode as Code } from "../../../base/FeebiRequestCode";
import { FAILED_HERE } from "../../../base/requests/sdkRequest";
import { FeebiIrBaseModel, type IrAnswer } from "../../remotes/FeebiIrBaseModel";
import { type FeebiIrRemote, remoteId } from "../../remotes/FeebiIrRemote";
import type { FeebiIrKey } from "../keys/FeebiIrKey";
import { repeaterAnswer } from "./repeaterAnswer";

/** The whole state that an air conditioner is to take, in the gateway's numbers. */
export interface AirCommand {
  power: number;
  temperature: number;
  windSpeed: number;
  windDirection: number;
  autoWindDirection: number;
  mode: number;
  state: number;
}

const LEARNING_FAILED = "学习失败";
const MEMORY_FULL = 2;

const typeDigits: Record<number, string> = {
  [DeviceType.IR_AIR]: "1",
  [DeviceType.IR_TV]: "2",
  [DeviceType.IR_STB]: "3",
};

/** What a repeater calls the kind of a remote. */
export const typeDigit = ({ deviceType }: FeebiIrRemote): string => typeDigits[toNumber(deviceType)] ?? "5";

const asTexts = (fields: object): Record<string, string> =>
  Object.fromEntries(Object.entries(fields).map(([name, value]) => [name, String(value ?? "")]));

/** The codes that a repeater learns and sends. */
export class FeebiIrCodeModel extends FeebiIrBaseModel {
  /** `learnType` stands in for that of a remote which isn't saved yet. */
  sendIrCode(remote: FeebiIrRemote, funId: number | string, learnType: string): Promise<IrAnswer<unknown>> {
    const parameters = {
      deviceId: remote.puid,
      deviceType: typeDigit(remote),
      learnType: remote.learnType ?? learnType,
      funId,
    };
    return this.requestForFeebi(Code.IR_TRANSMIT, asTexts(parameters));
  }

  sendIrAirCode(remote: FeebiIrRemote, { keyCode }: FeebiIrKey, air: AirCommand): Promise<IrAnswer<unknown>> {
    const { puid: deviceId, codeIndex, codeCmdData: cmdData } = remote;
    return this.requestForFeebi(
      Code.IR_AIR_TRANSMIT,
      asTexts({ deviceId, codeIndex, cmdData, keyCode, ...air }),
    );
  }

  /** Waits for as long as the resident takes to press the key on their own remote. */
  async studyIrCode(remote: FeebiIrRemote, studyId: number | string): Promise<IrAnswer<"learned" | "full">> {
    const parameters = asTexts({ deviceId: remote.puid, studyId, deviceType: typeDigit(remote) });
    const answer = await this.requestForFeebi(
      Code.IR_STUDY,
      parameters,
      LEARNING_FAILED,
      Number.POSITIVE_INFINITY,
    );
    if (!answer.ok) return answer;
    const { outcome } = repeaterAnswer(answer.data);
    if (outcome === 0) return { ...answer, data: "learned" };
    if (outcome === MEMORY_FULL && isAndroid()) return { ...answer, data: "full" };
    return { ok: false, code: FAILED_HERE, desc: LEARNING_FAILED };
  }

  /** Keeps what was learned in the key's record, or in a new one. Gives the record's id. */
  async saveIrCode(
    remote: FeebiIrRemote,
    { id, keyName, keyCode }: FeebiIrKey,
    codeValue: number | string,
  ): Promise<IrAnswer<number | string>> {
    if (!id) {
      const key = { deviceInfraredId: remoteId(remote), deviceName: keyName, keyCode, codeValue };
      return this.requestForNative(Code.ADD_IR_KEY, "device/infraredkey/add", key, LEARNING_FAILED);
    }
    const change = { id, level: 3, deviceName: keyName, codeValue: String(codeValue) };
    const answer = await this.requestForNative(
      Code.CHG_IR_KEY,
      "device/infrared/update",
      change,
      LEARNING_FAILED,
    );
    return answer.ok ? { ...answer, data: id } : answer;
  }
}
