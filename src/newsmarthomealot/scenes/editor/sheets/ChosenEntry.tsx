import { StyleSheet, Text, View } from "react-native";
import { colours } from "../../../../common/colours";
import { SwipeToDelete } from "../../../../common/rows/SwipeToDelete";
import { Touch } from "../../../../common/Touch";

interface Props {
  name?: string;
  /** What it is watched for, or does. */
  does: string;
  /** Why it won't work. */
  warning?: string;
  onPress(): void;
  onDelete(): void;
}

/** A device or automation in the list of an option. */
export const ChosenEntry = ({ name, does, warning, onPress, onDelete }: Props) => (
  <View style={styles.entry}>
    <SwipeToDelete style={styles.frame} onDelete={onDelete}>
      <Touch style={styles.row} dim={1} onPress={onPress}>
        <Text numberOfLines={1} style={styles.name}>
          {name}
        </Text>
        <Text numberOfLines={1} style={styles.does}>
          {does}
        </Text>
      </Touch>
    </SwipeToDelete>
    {warning && <Text style={styles.warning}>{warning}</Text>}
  </View>
);

const styles = StyleSheet.create({
  entry: { marginBottom: 10 },
  frame: { borderWidth: 1, borderRadius: 5, borderColor: colours.line, overflow: "hidden" },
  row: {
    minHeight: 44,
    flexDirection: "row",
    // What doesn't fit beside a name stands beneath it.
    flexWrap: "wrap",
    justifyContent: "space-between",
    alignContent: "center",
    columnGap: 10,
    padding: 10,
    backgroundColor: "white",
  },
  name: { fontSize: 14, color: colours.ink },
  does: { marginLeft: "auto", fontSize: 14, color: colours.green },
  warning: { marginTop: 4, fontSize: 12, color: colours.red },
});
