/*
 * Draws one room as a chip that acts as a radio button and hands its own record back when tapped.
 * It holds no state: whoever owns the records marks a room by writing isSelected, and the observer
 * redraws the chip if the record is observable.
 */
import { observer } from "mobx-react";
import { Text } from "react-native";
import { colours } from "../../../common/colours";
import { makeStyles } from "../../../common/perDevice";
import { Touch } from "../../../common/Touch";
import type { RoomRecord } from "../../../smartHome/records";

interface Props {
  rowData: RoomRecord;
  onPress(room: RoomRecord): void;
}

export const RoomSelectCell = observer(function RoomSelectCell({ rowData, onPress }: Props) {
  // Both fields are read inside the observer so that MobX tracks them. A missing isSelected counts
  // as not selected.
  const { groupName, isSelected } = rowData;
  return (
    <Touch
      accessibilityRole="radio"
      accessibilityState={{ checked: Boolean(isSelected) }}
      hitSlop={{ top: 5, bottom: 5 }}
      style={[styles.chip, isSelected && styles.selected]}
      onPress={() => onPress(rowData)}
    >
      <Text numberOfLines={1} style={[styles.name, isSelected && styles.selectedName]}>
        {groupName}
      </Text>
    </Touch>
  );
});

/**
 * Four chips take width - 65. With three gaps of 8 and the panel's left padding of 24, that leaves
 * 17 at the right, so a fifth chip wraps.
 */
const styles = makeStyles(({ width }) => ({
  chip: {
    width: (width - 65) / 4,
    height: 29,
    paddingHorizontal: 4,
    justifyContent: "center",
    alignItems: "center",
    borderRadius: 3,
    borderWidth: 0.5,
    borderColor: colours.grey,
  },
  selected: { borderColor: colours.green, backgroundColor: colours.greenWash },
  name: { fontSize: 12, color: colours.greyDeep },
  selectedName: { color: colours.green },
}));
