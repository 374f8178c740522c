import { observer } from "mobx-react";
import { Text, View, type ViewProps } from "react-native";
import { colours } from "../colours";
import { makeStyles } from "../perDevice";

/** Properties beyond the room go to the chip's box. */
interface Props extends ViewProps {
  /** `selected` is observable. */
  rowData: { groupName?: string; selected?: boolean };
}

/** A room in a grid of three columns. It takes no taps: the holder puts it into a touch area. */
export const RoomChipCell = observer(function RoomChipCell({ rowData, style, ...box }: Props) {
  const { groupName, selected } = rowData;
  return (
    <View {...box} style={[styles.chip, selected && styles.selected, style]}>
      <Text numberOfLines={1} style={[styles.name, selected && styles.selectedName]}>
        {groupName}
      </Text>
    </View>
  );
});

const styles = makeStyles(({ width }) => ({
  chip: {
    width: (width - 45) / 3,
    height: 35,
    marginVertical: 7.5,
    marginHorizontal: 4,
    paddingHorizontal: 4,
    justifyContent: "center",
    alignItems: "center",
    borderRadius: 4,
    borderWidth: 0.5,
    borderColor: colours.line,
    backgroundColor: "#FFFFFF",
    boxShadow: "1px 1px 4px #DEDEDE",
  },
  selected: { borderColor: colours.green, backgroundColor: colours.green, boxShadow: "1px 1px 4px #23C07C" },
  name: { fontSize: 16, color: colours.ink },
  selectedName: { color: "#FFFFFF" },
}));
