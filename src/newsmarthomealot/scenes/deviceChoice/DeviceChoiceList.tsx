import { observer } from "mobx-react";
import { FlatList, Image, ScrollView, StyleSheet, Text, View } from "react-native";
import { colours } from "../../../common/colours";
import { RowLine } from "../../../common/rows/RowLine";
import { Touch } from "../../../common/Touch";
import arrowRight from "../../images/close_more.png";
import deviceIcon from "../../images/device_smart_switch.png";
import { type RoomChoice, RoomTabLabel } from "./RoomTabLabel";

/** What can be chosen: a device, or a sensor's arming, which has the name of its automation. */
interface Choice {
  deviceId?: string;
  deviceName?: string;
  automaticName?: string;
}

interface Props<T extends Choice> {
  rooms: RoomChoice[];
  onRoom(room: RoomChoice): void;
  devices: T[];
  onDevice(device: T): void;
}

/** The devices of one room, or of all, to choose one from. */
export const DeviceChoiceList = observer(function DeviceChoiceList<T extends Choice>({
  rooms,
  onRoom,
  devices,
  onDevice,
}: Props<T>) {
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
        data={devices}
        keyExtractor={({ deviceId }, at) => `${deviceId}-${at}`}
        renderItem={({ item }) => (
          <Touch onPress={() => onDevice(item)}>
            <View style={styles.row}>
              <Image source={deviceIcon} style={styles.icon} />
              <Text numberOfLines={1} style={styles.name}>
                {item.deviceName || item.automaticName}
              </Text>
              <Image source={arrowRight} style={styles.arrow} />
            </View>
            <RowLine start={15} />
          </Touch>
        )}
      />
    </View>
  );
});

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: "white" },
  strip: { height: 34, flexGrow: 0 },
  tabs: { flexDirection: "row", alignItems: "center", paddingHorizontal: 15, gap: 15 },
  tab: { height: 34, justifyContent: "center" },
  line: { height: 1, backgroundColor: colours.line },
  row: { height: 60, flexDirection: "row", alignItems: "center", paddingHorizontal: 15 },
  icon: { width: 50, height: 50, marginRight: 10 },
  name: { flex: 1, fontSize: 16, color: colours.ink },
  arrow: { width: 8, height: 14 },
});
