/*
 * Works out the opposite of a device's state, sends it through the model and writes it to the
 * device after a good answer. Switches and locks share `turn`, and differ just in the command they
 * pass to it.
 */
import { runInAction } from "mobx";
import type { Answer } from "../../../../common/Requests";
import type { FeebiDevice } from "../../base/records";
import { DeviceOperateModel, type DeviceState } from "./DeviceOperateModel";

/** Turns devices on and off. A device shows its new state once the gateway has confirmed it. */
export class DeviceOperateVm {
  private readonly operationModel = new DeviceOperateModel();

  ctrlDevice(device: FeebiDevice): Promise<Answer<unknown>> {
    return this.turn(device, state => this.operationModel.ctrlDevice(device, state));
  }

  switchDoorLock(device: FeebiDevice, pwd: string): Promise<Answer<unknown>> {
    return this.turn(device, state => this.operationModel.switchDoorLock(device, state, pwd));
  }

  private async turn(device: FeebiDevice, command: (state: DeviceState) => Promise<Answer<unknown>>) {
    const state = Number(device.deviceState) === 0 ? 1 : 0;
    const answer = await command(state);
    // Writes to the record it was given, so callers pass the object that the list holds and not a
    // copy. The action is needed anew here, as code after an `await` runs outside the one before.
    if (answer.ok) runInAction(() => (device.deviceState = state));
    return answer;
  }
}
