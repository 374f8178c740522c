import { observer } from "mobx-react";
import { ScrollView, Text, View } from "react-native";
import { colours } from "../../../../common/colours";
import { makeStyles } from "../../../../common/perDevice";
import { SmartCommonListCell } from "../../../../common/rows/SmartCommonListCell";
import { Touch } from "../../../../common/Touch";
import { AIoTUtils } from "../../base/devices/AIoTUtils";
import type { AIoTDeviceRecord } from "../../base/records";
import type { DeviceAddVm } from "../DeviceAddVm";
import { AddedHeader } from "./AddedHeader";

interface Props {
  vm: Pick<DeviceAddVm, "devicesAdd">;
  /** 1 when something was found, else 0. */
  finishType: 0 | 1;
  rightViewClick(device: AIoTDeviceRecord, devicesAdd: AIoTDeviceRecord[]): void;
  tryAgainClick(): void;
}

/** The end of a search for devices: what was found, or another try. */
export const AIoTDevicesAddFinishView = observer(function AIoTDevicesAddFinishView({
  vm,
  finishType,
  rightViewClick,
  tryAgainClick,
}: Props) {
  return (
    <ScrollView>
      <AddedHeader count={vm.devicesAdd.length} />
      {vm.devicesAdd.map((device, place) => (
        <SmartCommonListCell
          key={device.deviceId ?? place}
          style={styles.row}
          bgViewStyle={styles.card}
          cellDividerHiden
          icon={AIoTUtils.getAIoTDeviceTypeImg(device.deviceType ?? "")}
          title={device.deviceName}
          rightCustomView={<Text style={styles.edit}>前往修改设备信息</Text>}
          device={device}
          rightViewCilck={() => rightViewClick(device, vm.devicesAdd)}
        />
      ))}
      {finishType === 0 && (
        <View style={styles.foot}>
          <Touch style={styles.again} onPress={() => tryAgainClick()}>
            <Text style={styles.againText}>再次尝试</Text>
          </Touch>
        </View>
      )}
    </ScrollView>
  );
});

const styles = makeStyles(({ width }) => ({
  row: { height: 70, paddingTop: 10, paddingHorizontal: 15, backgroundColor: "transparent" },
  card: {
    height: 60,
    flexDirection: "row",
    alignItems: "center",
    borderRadius: 5,
    backgroundColor: "white",
  },
  edit: {
    marginRight: 10,
    paddingHorizontal: 8,
    paddingVertical: 5,
    borderRadius: 4,
    overflow: "hidden",
    fontSize: 12,
    color: "white",
    backgroundColor: colours.green,
  },
  foot: { alignItems: "center", marginVertical: 20 },
  again: {
    width: width - 30,
    height: 40,
    justifyContent: "center",
    alignItems: "center",
    borderWidth: 0.5,
    borderColor: colours.greySoft,
    borderRadius: 4,
    backgroundColor: "white",
  },
  againText: { fontSize: 16, color: colours.greyDeep },
}));
