/*
 * Shows the result of adding: a header with the count and a row for each device that isn't a
 * gateway. It is an observer that reads the view model's list while rendering, so changes to that
 * list redraw it. Pressing edit hands the device to the page, which opens it.
 */
import { observer } from "mobx-react";
import { ScrollView } from "react-native";
import { AddedDeviceRow } from "../../../../smartHome/adding/AddedDeviceRow";
import { AddedHeader } from "../../../../smartHome/adding/AddedHeader";
import { FeebiUtils } from "../../../base/devices/FeebiUtils";
import type { FeebiDevice } from "../../../base/records";
import type { FeebiDevicesAddVm } from "../FeebiDevicesAddVm";

interface Props {
  vm: Pick<FeebiDevicesAddVm, "devicesAdd">;
  rightViewClick(device: FeebiDevice): void;
}

/** What has been added. A gateway is one thing, without a row. */
export const FeebiDevicesAddFinishView = observer(function FeebiDevicesAddFinishView({
  vm,
  rightViewClick,
}: Props) {
  const { devicesAdd } = vm;
  // An empty list still counts as 1, because a gateway bound by its code leaves no device in it.
  // The place serves as key only where a device has no `uId`.
  return (
    <ScrollView>
      <AddedHeader count={Math.max(1, devicesAdd.length)} />
      {devicesAdd
        .filter(({ isHost }) => !isHost)
        .map((device, place) => (
          <AddedDeviceRow
            key={device.uId ?? place}
            icon={FeebiUtils.getDeviceTypeImg(device.deviceId || device.deviceType, device.zoneType)}
            name={device.deviceName}
            onEdit={() => rightViewClick(device)}
          />
        ))}
    </ScrollView>
  );
});
