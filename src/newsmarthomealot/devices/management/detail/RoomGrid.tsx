import { View } from "react-native";
import { makeStyles } from "../../../../common/perDevice";
import { RoomChipCell } from "../../../../common/rows/RoomChipCell";
import { Touch } from "../../../../common/Touch";
import { isSameRoom, type ManagedRoom } from "../ManagedRoom";

interface Props {
  /** The last one stands for a new room. */
  rooms: readonly ManagedRoom[];
  chosen: ManagedRoom;
  onChoose(room: ManagedRoom): void;
  onNew(): void;
}

/** The rooms that a device can stand in, three to a line. */
export const RoomGrid = ({ rooms, chosen, onChoose, onNew }: Props) => (
  <View style={styles.grid}>
    {rooms.map((room, place) => {
      if (place === rooms.length - 1)
        return (
          <Touch key={place} accessibilityLabel="新建分组" onPress={onNew}>
            <RoomChipCell rowData={room} />
          </Touch>
        );
      const selected = isSameRoom(room, chosen);
      return (
        <Touch
          key={place}
          accessibilityRole="radio"
          accessibilityState={{ checked: selected }}
          onPress={() => onChoose(room)}
        >
          <RoomChipCell rowData={{ ...room, selected }} />
        </Touch>
      );
    })}
  </View>
);

const styles = makeStyles(() => ({
  // The default rooms fill two lines: what lies below stays in its place when they arrive.
  grid: { minHeight: 116, flexDirection: "row", flexWrap: "wrap", marginHorizontal: 10, paddingVertical: 8 },
}));
