/*
 * Lists, adds, renames and deletes the remotes of infrared repeaters, each by a request to the
 * estate's server, and keeps no state between calls. The server's reply code in `NO_REPEATER`
 * steers two paths: listing turns it into an empty list, while adding registers the repeater and
 * then tries once more. The room's code is read from `FB()` when a request is built, so adding
 * checks between its steps that the home still shows the same house.
 */
import { FB } from "../../../smartHome/FB";
import { FeebiRequestCode as Code } from "../../base/FeebiRequestCode";
import { sameHouse } from "../../base/requests/sameHouse";
import { FAILED_HERE } from "../../base/requests/sdkRequest";
import { FeebiIrBaseModel, type IrAnswer } from "./FeebiIrBaseModel";
import type { FeebiIrRemote } from "./FeebiIrRemote";

/** The server doesn't know the repeater, and so no remotes of it. */
const NO_REPEATER = "432";

const ADD_FAILED = "添加遥控器失败";

/** The virtual remotes of infrared repeaters, as the estate's server keeps them. */
export class FeebiIrDeviceModel extends FeebiIrBaseModel {
  async getIrDevices(deviceNo: string): Promise<IrAnswer<FeebiIrRemote[] | null>> {
    const answer = await this.requestForNative<FeebiIrRemote[] | null>(
      Code.GET_IR_DEVICES,
      "device/infrareds",
      { deviceNo },
      "加载遥控器失败",
    );
    // The code can be a number or a text, so 432 and "432" both count as an empty list. Other
    // refusals pass unchanged.
    return answer.ok || String(answer.code) !== NO_REPEATER ? answer : { ok: true, data: [], reply: {} };
  }

  /**
   * Gives the new remote's id. The server gets to know the repeater first, where it doesn't yet: in the house where it
   * stands, so not once the home shows another one.
   */
  async addIrDevice(remote: FeebiIrRemote, learnType: string): Promise<IrAnswer<number | string>> {
    // Has to come before the first `await`: the later checks compare with the house in which the
    // adding began.
    const isHere = sameHouse();
    const answer = await this.add(remote, learnType);
    if (answer.ok || String(answer.code) !== NO_REPEATER) return answer;
    const left = { ok: false, code: FAILED_HERE, desc: ADD_FAILED } as const;
    // `addParentDevice` takes the room from `FB()` as it is by then, and would register the
    // repeater in the wrong house.
    if (!isHere()) return left;
    const registered = await this.addParentDevice(remote);
    if (!registered.ok) return registered;
    // The second answer is final. Another 432 goes back to the caller as a failure instead of
    // starting a new round.
    return isHere() ? this.add(remote, learnType) : left;
  }

  private add(remote: FeebiIrRemote, learnType: string): Promise<IrAnswer<number | string>> {
    const { deviceNo, puid, deviceName, deviceType, codeIndex, codeCmdData, roomName } = remote;
    const code = { codeIndex, codeCmdData };
    const place = { roomCode: FB().roomCode, roomName, gatewayFlag: false };
    return this.requestForNative(
      Code.ADD_IR_DEVICE,
      "device/infrared/add",
      { deviceNo, puid, deviceName, deviceType, ...code, ...place, learnType },
      ADD_FAILED,
    );
  }

  private addParentDevice(remote: FeebiIrRemote): Promise<IrAnswer<unknown>> {
    const { unitId, roomCode } = FB();
    // The `p` fields describe the repeater and go out under the plain names; `deviceNo` is the
    // same for it and its remotes.
    const { deviceNo, pDeviceName: deviceName, pDeviceType: deviceType } = remote;
    const repeater = { deviceNo, deviceName, deviceType, deviceTypeName: remote.pDeviceTypeName };
    return this.requestForNative(
      Code.ADD_IR_DEVICE,
      "device/add",
      { unitId, roomCode, ...repeater, gatewayFlag: "true", srcType: "1" },
      ADD_FAILED,
    );
  }

  updateIrDeviceName({ id, roomName }: FeebiIrRemote, deviceName: string): Promise<IrAnswer<unknown>> {
    return this.requestForNative(
      Code.CHG_IR_DEVICE,
      "device/infrared/update",
      { id, deviceName, level: 2, codeValue: "", roomCode: FB().roomCode, roomName },
      "修改名称失败",
    );
  }

  deleteIrDevice({ id }: FeebiIrRemote): Promise<IrAnswer<unknown>> {
    return this.requestForNative(Code.DEL_IR_DEVICE, "device/infrared/del", { id }, "删除遥控器失败");
  }
}
