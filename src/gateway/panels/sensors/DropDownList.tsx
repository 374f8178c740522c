import { StyleSheet, Text, View } from "react-native";
import { colours } from "../../../common/colours";
import { makeStyles } from "../../../common/perDevice";
import { Touch } from "../../../common/Touch";

/** The height of the bar under which the list hangs, and of each row. */
export const BAR_HEIGHT = 44;

interface Props {
  rows: readonly string[];
  chosen: number;
  onChoose(place: number): void;
  /** A tap beside the list. */
  onClose(): void;
}

/** Covers a screen below its bar while the resident chooses which records they want. */
export const DropDownList = ({ rows, chosen, onChoose, onClose }: Props) => (
  <View style={styles.layer}>
    <Touch accessibilityLabel="关闭" dim={1} style={StyleSheet.absoluteFill} onPress={onClose} />
    {rows.map((row, place) => (
      <Touch
        key={row}
        accessibilityRole="radio"
        accessibilityState={{ checked: place === chosen }}
        style={styles.row}
        onPress={() => onChoose(place)}
      >
        <Text style={[styles.text, place === chosen && styles.chosen]}>{row}</Text>
      </Touch>
    ))}
  </View>
);

const styles = makeStyles(() => ({
  layer: {
    position: "absolute",
    top: BAR_HEIGHT,
    left: 0,
    right: 0,
    bottom: 0,
    backgroundColor: "rgba(0,0,0,0.2)",
  },
  row: {
    height: BAR_HEIGHT,
    justifyContent: "center",
    paddingHorizontal: 15,
    backgroundColor: "white",
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: colours.line,
  },
  text: { fontSize: 14, color: colours.greyDeep },
  chosen: { color: colours.green },
}));
