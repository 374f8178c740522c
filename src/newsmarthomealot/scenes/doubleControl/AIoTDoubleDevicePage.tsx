import type { Params } from "../../../common/Navigation";
import type { AIoTDeviceRecord } from "../../home/base/records";
import { DeviceChoicePage } from "../deviceChoice/DeviceChoicePage";
import type { RoomChoice } from "../deviceChoice/RoomTabLabel";
import type { PairedDevice } from "./DoubleControlPair";
import { DoubleControlStore } from "./DoubleControlStore";

interface DoubleDeviceParams extends Params {
  /** What the pair's other slot holds. */
  otherDevice: PairedDevice;
  /** The devices of all pairs. */
  doubleControlDevices: PairedDevice[];
  updateDevice(device: AIoTDeviceRecord): void;
}

/** Chooses a device for one slot of a pair. */
export class AIoTDoubleDevicePage extends DeviceChoicePage<AIoTDeviceRecord, DoubleDeviceParams> {
  override titleLabel = { title: "选择设备" };
  protected readonly store = new DoubleControlStore();

  protected offer(groupId: RoomChoice["groupId"]): void {
    const { otherDevice, doubleControlDevices } = this.params;
    this.store.getgroupDeviceList(groupId, otherDevice, doubleControlDevices);
  }

  protected choose(device: AIoTDeviceRecord): void {
    // The second of two quick taps finds this screen on its way out.
    if (!this.props.navigation.isFocused()) return;
    this.closeScreen();
    this.params.updateDevice(device);
  }
}
