/*
 * Lists the devices that a search has left in the store, under a header with their count. Each row
 * hands its device to `rightViewClick`; an empty list brings a button that calls `onRetry`
 * instead.
 */
import { observer } from "mobx-react";
import { ScrollView, Text } from "react-native";
import { colours } from "../../../../common/colours";
import { makeStyles } from "../../../../common/perDevice";
import { Touch } from "../../../../common/Touch";
import { AddedDeviceRow } from "../../../../smartHome/adding/AddedDeviceRow";
import { AddedHeader } from "../../../../smartHome/adding/AddedHeader";
import type { AIoTDeviceRecord } from "../../../../smartHome/records";
import { tilePicture } from "../../../devices/management/devicePicture";
import type { PairingStore } from "./PairingStore";

interface Props {
  vm: Pick<PairingStore, "devicesAdd">;
  rightViewClick(device: AIoTDeviceRecord): void;
  onRetry(): unknown;
}

/** The end of a search for devices: what was found, or another try. */
export const AIoTDevicesAddFinishView = observer(function AIoTDevicesAddFinishView(props: Props) {
  const { vm, rightViewClick, onRetry } = props;
  // Read inside the observer, so a poll's reply that arrives when this view is already showing
  // redraws it: the count rises, the row appears and the retry button goes. The store replaces the
  // list as a whole. A device without an id is keyed by its place in the list.
  const { devicesAdd } = vm;
  return (
    <ScrollView>
      <AddedHeader count={devicesAdd.length} />
      {devicesAdd.map((device, place) => (
        <AddedDeviceRow
          key={device.deviceId ?? place}
          icon={tilePicture(device)}
          name={device.deviceName}
          onEdit={() => rightViewClick(device)}
        />
      ))}
      {devicesAdd.length === 0 && (
        <Touch style={styles.again} onPress={onRetry}>
          <Text style={styles.againText}>再次尝试</Text>
        </Touch>
      )}
    </ScrollView>
  );
});

const styles = makeStyles(() => ({
  again: {
    height: 40,
    marginVertical: 20,
    marginHorizontal: 15,
    justifyContent: "center",
    alignItems: "center",
    borderWidth: 0.5,
    borderColor: colours.greySoft,
    borderRadius: 4,
    backgroundColor: "white",
  },
  againText: { fontSize: 16, color: colours.greyDeep },
}));
