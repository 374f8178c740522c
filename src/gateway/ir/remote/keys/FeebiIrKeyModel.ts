import { FeebiRequestCode as Code } from "../../../base/FeebiRequestCode";
import { FeebiIrBaseModel, type IrAnswer } from "../../remotes/FeebiIrBaseModel";
import { type FeebiIrRemote, remoteId } from "../../remotes/FeebiIrRemote";
import type { FeebiIrKey } from "./FeebiIrKey";

/** A key whose code the gateway knows. */
export interface GatewayKey {
  keyCode: number | string;
  codeValue: number | string;
}

/** A key that the server keeps: one that was learned, or any of an own remote. */
export interface ServerKey {
  id: number | string;
  /** The key's name. */
  deviceName?: string;
  /** The remote. */
  deviceInfraredId: number | string;
  deviceNo?: string;
  keyCode: number | string;
  codeValue?: number | string | null;
}

export const LOADING_FAILED = "获取按键信息失败";

/** The keys of remotes, as the gateway and the estate's server keep them. */
export class FeebiIrKeyModel extends FeebiIrBaseModel {
  getIrKeysFromLocal(remote: FeebiIrRemote): Promise<IrAnswer<GatewayKey[] | null>> {
    const { deviceType, codeIndex, codeCmdData } = remote;
    return this.requestForFeebi(
      Code.GET_IR_KEYS_FROM_LOCAL,
      {
        irDeviceId: String(remoteId(remote)),
        irDeviceType: String(deviceType),
        cmdDataIndex: String(codeIndex ?? ""),
        cmdData: codeCmdData ?? "",
      },
      LOADING_FAILED,
    );
  }

  getIrKeysFromServer(remote: FeebiIrRemote): Promise<IrAnswer<ServerKey[] | null>> {
    const deviceInfraredId = remoteId(remote);
    return this.requestForNative(
      Code.GET_IR_KEYS,
      "device/infraredkeys",
      { deviceInfraredId },
      LOADING_FAILED,
    );
  }

  /** Gives the id of the key's record. */
  addIrKey(remote: FeebiIrRemote, { keyName, keyCode }: FeebiIrKey): Promise<IrAnswer<number | string>> {
    return this.requestForNative(
      Code.ADD_IR_KEY,
      "device/infraredkey/add",
      { deviceInfraredId: remoteId(remote), deviceName: keyName, keyCode, codeValue: "" },
      "添加按键失败",
    );
  }

  updateIrKey({ id, codeValue }: FeebiIrKey, name: string): Promise<IrAnswer<unknown>> {
    return this.requestForNative(
      Code.CHG_IR_KEY,
      "device/infrared/update",
      { id, level: 3, deviceName: name, codeValue },
      "修改按键失败",
    );
  }

  deleteIrKey({ id }: FeebiIrKey): Promise<IrAnswer<unknown>> {
    return this.requestForNative(Code.DEL_IR_KEY, "device/infraredkey/del", { id }, "删除按键失败");
  }

  /**
   * Empties the repeater's memory of learned codes, those of its other remotes included. The resident reads the same
   * whatever keeps it from that.
   */
  async clearIrKey({ puid }: FeebiIrRemote): Promise<IrAnswer<unknown>> {
    const answer = await this.requestForFeebi(Code.IR_FEEBI_CLEAR_ALL, { deviceId: String(puid) });
    return answer.ok ? answer : { ...answer, desc: "清空失败，请重试！" };
  }
}
