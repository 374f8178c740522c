import { observer } from "mobx-react";
import { ScrollView, StyleSheet, Text } from "react-native";
import { colours } from "../../../../common/colours";
import { SmartCommonListCell } from "../../../../common/rows/SmartCommonListCell";
import { AddedHeader } from "../../../../newsmarthomealot/home/adding/pairing/AddedHeader";
import { FeebiUtils } from "../../base/devices/FeebiUtils";
import type { FeebiDevice } from "../../base/records";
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
  return (
    <ScrollView>
      <AddedHeader count={Math.max(1, devicesAdd.length)} />
      {devicesAdd
        .filter(({ isHost }) => !isHost)
        .map((device, place) => (
          <SmartCommonListCell
            key={device.uId ?? place}
            style={styles.row}
            bgViewStyle={styles.card}
            cellDividerHiden
            icon={FeebiUtils.getDeviceTypeImg(device.deviceId || device.deviceType, device.zoneType)}
            title={device.deviceName}
            rightCustomView={<Text style={styles.edit}>前往修改设备信息</Text>}
            device={device}
            rightViewCilck={rightViewClick}
          />
        ))}
    </ScrollView>
  );
});

const styles = StyleSheet.create({
  row: { height: 70, paddingTop: 10, paddingHorizontal: 15, backgroundColor: "transparent" },
  card: { height: 60, flexDirection: "row", alignItems: "center", backgroundColor: "white" },
  edit: {
    marginRight: 10,
    padding: 5,
    borderRadius: 5,
    overflow: "hidden",
    fontSize: 12,
    color: "white",
    backgroundColor: colours.green,
  },
});
