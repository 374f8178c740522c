/*
 * Turns one device record into a list row: the looks come from deviceFace, the switch position
 * from the record's deviceState, and a press hands the whole record back to onPress.
 */
import { observer } from "mobx-react";
import { toNumber } from "../../../base/devices/kinds";
import type { FeebiDevice } from "../../../base/records";
import { deviceFace, isCamera, isRemote } from "./deviceFace";
import { deviceScreen } from "./deviceScreen";
import { FeebiDeviceListRow } from "./FeebiDeviceListRow";

interface Props {
  device: FeebiDevice;
  onPress(device: FeebiDevice): unknown;
}

/** A device in a room. It follows its own record, so that a change redraws this row alone. */
export const RoomDeviceRow = observer(function RoomDeviceRow({ device, onPress }: Props) {
  const { picture, control, words } = deviceFace(device);
  // Cameras, remotes and devices with a screen of their own leave isOn undefined; for the rest a
  // deviceState of 1 means on.
  const isSwitched = !isCamera(device) && !isRemote(device) && !deviceScreen(device);
  return (
    <FeebiDeviceListRow
      device={device}
      leftImg={picture}
      isShowStatus
      isImageBtn
      rightImg={control}
      isMixText={words !== undefined}
      isMixTextContent={words}
      isOn={isSwitched ? toNumber(device.deviceState) === 1 : undefined}
      onDeviceBtnClick={onPress}
    />
  );
});
