import { observer } from "mobx-react";
import { useCallback, useEffect, useRef, useState } from "react";
import { FlatList, type ListRenderItem, StyleSheet } from "react-native";
import { useLife } from "../../../../common/useLife";
import { RetryLine } from "../../../../common/views/RetryLine";
import { WaitingView } from "../../../../common/views/WaitingView";
import type { FeebiDevice, FeebiServerRoom } from "../../../base/records";
import type { GatewayHome } from "../stores/GatewayHome";
import { DeviceOperation } from "./DeviceOperation";
import { ROW_HEIGHT } from "./FeebiDeviceListRow";
import { NoRoomDevices } from "./NoRoomDevices";
import { RoomDeviceRow } from "./RoomDeviceRow";
import { RoomDeviceVm } from "./RoomDeviceVm";

interface Props {
  home: GatewayHome;
  roomInfo: FeebiServerRoom;
  /** This is the room that the resident has chosen. */
  isShown: boolean;
  /** A swipe away. Rooms further off know their devices, but draw them only when their turn comes. */
  isNear: boolean;
  /** Told how many devices the shown room has. */
  onDeviceSize(count: number): void;
}

/** The devices of one room, each with what it is used by. */
export const FeebiRoomDeviceList = observer(function FeebiRoomDeviceList(props: Props) {
  const { home, roomInfo, isShown, isNear, onDeviceSize } = props;
  const [vm] = useState(() => new RoomDeviceVm(roomInfo.id, home.deviceVm));
  const [operation] = useState(() => new DeviceOperation(home, vm));
  useLife(life => vm.begin(life));

  const { devices, getDataLength, state } = vm;
  useEffect(() => {
    if (isShown) onDeviceSize(getDataLength);
  }, [isShown, getDataLength, onDeviceSize]);

  const wasNear = useRef(false);
  wasNear.current ||= isNear;
  const row: ListRenderItem<FeebiDevice> = useCallback(
    ({ item }) => <RoomDeviceRow device={item} onPress={operation.press} />,
    [operation],
  );
  if (!wasNear.current) return null;

  const { state: house, isIncomplete } = home.deviceVm;
  const isHouseMissing = house === "failed";
  const failure =
    // A house that loads asks for its rooms, too.
    isHouseMissing || (state === "failed" && house !== "loading") ? (
      <RetryLine text="设备加载失败" onRetry={isHouseMissing ? home.reload : vm.load} />
    ) : (
      isIncomplete && <RetryLine text="部分设备加载失败" onRetry={home.reload} />
    );
  if (devices.length === 0) {
    if (failure) return failure;
    return state === "loaded" ? <NoRoomDevices /> : <WaitingView />;
  }
  return (
    <>
      {failure}
      <FlatList
        data={devices}
        keyExtractor={keyOf}
        renderItem={row}
        getItemLayout={(_, index) => ({ length: ROW_HEIGHT, offset: index * ROW_HEIGHT, index })}
        initialNumToRender={12}
        nestedScrollEnabled
        bounces={false}
        showsVerticalScrollIndicator={false}
        style={styles.list}
      />
    </>
  );
});

/** A repeater's remotes share its address, and a device of the gateway has no id of the server. */
const keyOf = ({ uId, deviceNo, deviceType, id }: FeebiDevice): string =>
  [uId, deviceNo, deviceType, id].join();

const styles = StyleSheet.create({ list: { flex: 1 } });
