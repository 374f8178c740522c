import type { Params } from "../../../common/Navigation";
import type { AIoTDeviceRecord } from "../../../smartHome/records";
import { DeviceTypeCatalog } from "../../base/deviceTypes/DeviceTypeCatalog";
import { DeviceChoicePage } from "../deviceChoice/DeviceChoicePage";
import type { PairedDevice } from "./DoubleControlPair";

interface DoubleDeviceParams extends Params {
  /** What the pair's other slot holds. */
  otherDevice: PairedDevice;
  /** The devices of all pairs. */
  doubleControlDevices: PairedDevice[];
  updateDevice(device: AIoTDeviceRecord): void;
}

/** Chooses a device for one slot of a pair: one that can be paired and isn't yet. */
export class AIoTDoubleDevicePage extends DeviceChoicePage<AIoTDeviceRecord, DoubleDeviceParams> {
  override titleLabel = { title: "选择设备" };

  protected offered(): AIoTDeviceRecord[] {
    const { otherDevice, doubleControlDevices } = this.params;
    const taken = new Set([otherDevice, ...doubleControlDevices].map(({ deviceId }) => deviceId));
    return this.home.inChosenRoom.filter(
      device => DeviceTypeCatalog.getDoubleControlShowDeviceList(device) && !taken.has(device.deviceId),
    );
  }

  protected choose(device: AIoTDeviceRecord): void {
    // The second of two quick taps finds this screen on its way out.
    if (!this.props.navigation.isFocused()) return;
    this.closeScreen();
    this.params.updateDevice(device);
  }
}
