/*
 * Draws a strip of room tabs above a list of devices, and reports taps on either through
 * callbacks. It holds no state: which room is chosen is read from the rooms' own `isSelect`, and
 * the devices must come already filtered for that room. Being an observer, it draws again when a
 * mark it has read changes. Loading and failure show below the devices, so those that are already
 * there stay in sight and can be tapped.
 */
import { observer } from "mobx-react";
import { ActivityIndicator, FlatList, ScrollView, StyleSheet, View } from "react-native";
import { colours } from "../../../common/colours";
import { Touch } from "../../../common/Touch";
import { RetryLine } from "../../../common/views/RetryLine";
import { type DeviceChoice, DeviceChoiceRow } from "./DeviceChoiceRow";
import { type RoomChoice, RoomTabLabel } from "./RoomTabLabel";

/**
 * The type parameter gives `onDevice` back the caller's own device type, with the fields this list
 * doesn't know.
 */
interface Props<Device extends DeviceChoice> {
  rooms: RoomChoice[];
  onRoom(room: RoomChoice): void;
  devices: Device[];
  onDevice(device: Device): void;
  isLoading: boolean;
  /** Given when not everything has come. */
  onRetry?(): void;
}

/** The devices of one room, or of all, to choose one from. */
export const DeviceChoiceList = observer(function DeviceChoiceList<Device extends DeviceChoice>({
  rooms,
  onRoom,
  devices,
  onDevice,
  isLoading,
  onRetry,
}: Props<Device>) {
  // The entry for all rooms has no id, so its key becomes the text "undefined", which still
  // differs from a room's id. Device keys carry the position too, so two entries without a
  // deviceId don't clash.
  return (
    <View style={styles.page}>
      <View>
        <ScrollView horizontal showsHorizontalScrollIndicator={false} style={styles.strip}>
          <View accessibilityRole="tablist" style={styles.tabs}>
            {rooms.map(room => (
              <Touch
                key={String(room.groupId)}
                accessibilityRole="tab"
                accessibilityState={{ selected: room.isSelect }}
                style={styles.tab}
                onPress={() => onRoom(room)}
              >
                <RoomTabLabel room={room} />
              </Touch>
            ))}
          </View>
        </ScrollView>
        <View style={styles.line} />
      </View>
      <FlatList
        // Each room starts at its top, however far the last one was scrolled.
        key={String(rooms.find(({ isSelect }) => isSelect)?.groupId)}
        data={devices}
        keyExtractor={({ deviceId }, at) => `${deviceId}-${at}`}
        renderItem={({ item }) => <DeviceChoiceRow device={item} onPress={onDevice} />}
        ListFooterComponent={
          <>
            {isLoading && (
              <ActivityIndicator accessibilityLabel="加载中" color={colours.green} style={styles.loading} />
            )}
            {onRetry && <RetryLine text="加载失败" onRetry={onRetry} />}
          </>
        }
      />
    </View>
  );
});

/**
 * The strip is as high as a tab, and `flexGrow: 0` keeps the ScrollView from taking more of the
 * page's height than that.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: "white" },
  strip: { height: 34, flexGrow: 0 },
  tabs: { flexDirection: "row", alignItems: "center", paddingHorizontal: 15, gap: 15 },
  tab: { height: 34, justifyContent: "center" },
  line: { height: 1, backgroundColor: colours.line },
  loading: { marginVertical: 30 },
});
