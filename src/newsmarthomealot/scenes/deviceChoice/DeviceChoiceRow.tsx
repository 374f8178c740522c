import { observer } from "mobx-react";
import deviceIcon from "../../images/iconDevice.png";
import { ChoiceRow } from "./ChoiceRow";

/** What can be chosen: a device, or a sensor's arming, which has the name of its automation. */
export interface DeviceChoice {
  deviceId?: string;
  deviceName?: string;
  automaticName?: string;
}

interface Props<Device> {
  device: Device;
  onPress(device: Device): void;
}

export const DeviceChoiceRow = observer(function DeviceChoiceRow<Device extends DeviceChoice>({
  device,
  onPress,
}: Props<Device>) {
  return (
    <ChoiceRow
      icon={deviceIcon}
      text={device.deviceName || device.automaticName}
      onPress={() => onPress(device)}
    />
  );
});
