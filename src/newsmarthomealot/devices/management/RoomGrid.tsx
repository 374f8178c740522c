/*
 * Lays out rooms as wrapping chips and passes on which one is pressed. It keeps no choice itself:
 * the checked mark comes from the `selected` of each record, and the last entry is a button that
 * leads to `onNew` instead of being a choice.
 */
import { observer } from "mobx-react";
import { StyleSheet, View } from "react-native";
import { RoomChipCell } from "../../../common/rows/RoomChipCell";
import { Touch } from "../../../common/Touch";
import type { ManagedRoom } from "./ManagedRoom";

interface Props {
  /** The last one stands for a new room. */
  rooms: readonly ManagedRoom[];
  onChoose(room: ManagedRoom): void;
  onNew(): void;
}

/** The rooms that a device can stand in, three to a line. */
export const RoomGrid = observer(function RoomGrid({ rooms, onChoose, onNew }: Props) {
  // A list with one entry shows just the button for a new room, as that entry is also the last.
  return (
    <View style={styles.grid}>
      {rooms.map((room, place) =>
        place === rooms.length - 1 ? (
          <Touch key={place} accessibilityLabel="新建分组" onPress={onNew}>
            <RoomChipCell rowData={room} />
          </Touch>
        ) : (
          <Touch
            key={place}
            accessibilityRole="radio"
            accessibilityState={{ checked: room.selected }}
            onPress={() => onChoose(room)}
          >
            <RoomChipCell rowData={room} />
          </Touch>
        ),
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  grid: { flexDirection: "row", flexWrap: "wrap", marginHorizontal: 10, paddingVertical: 8 },
});
