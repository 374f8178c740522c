/*
 * Shows the devices of the store as sections, one for each room, with a spinner or a retry view
 * until the list is complete. Completeness is tested first, so a failure replaces the page only
 * while there is no complete list.
 */
import { observer } from "mobx-react";
import { ActivityIndicator, StyleSheet } from "react-native";
import { colours } from "../../../common/colours";
import { NetworkErrorView } from "../../../common/views/NetworkErrorView";
import type { MemberPermissionStore } from "./MemberPermissionStore";
import { PermissionList } from "./PermissionList";

/** The group's devices, room by room. */
export const DevicePermissions = observer(function DevicePermissions({
  store,
}: {
  store: MemberPermissionStore;
}) {
  const { devices, isChanging } = store;
  if (!devices.isComplete)
    return devices.hasFailed ? (
      <NetworkErrorView _clickToRefresh={devices.load} />
    ) : (
      <ActivityIndicator accessibilityLabel="加载中" color={colours.green} style={styles.loading} />
    );
  return (
    <PermissionList
      isChanging={isChanging}
      sections={devices.devGroupDataSource.map(room => ({
        title: room.groupName,
        items: room.devices,
        note: "该分组暂无设备",
        // The device list goes along so that `change` can outdate and reload it after the answer.
        onChange: device => store.change(device, { items: devices.deviceList, allot: store.allotDevice }),
      }))}
    />
  );
});

const styles = StyleSheet.create({ loading: { marginTop: 60 } });
