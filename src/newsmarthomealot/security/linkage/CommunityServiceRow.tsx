/*
 * Draws one service with its title, an explanation, the house where one is given, and a button
 * that carries the state. Being an observer, it redraws when the shared row it reads changes, so
 * the store can alter one row without the others being drawn again. A press hands the row itself
 * back, and the panel decides what follows.
 */
import { observer } from "mobx-react";
import { Image, StyleSheet, Text, View } from "react-native";
import { colours } from "../../../common/colours";
import { Touch } from "../../../common/Touch";
import pin from "../../images/location.png";
import type { LabFuncItem } from "./LabFuncItem";

interface Props {
  row: LabFuncItem;
  /** The home's own, where the service is about it. */
  house?: string;
  /**
   * The result type admits an async handler such as the panel's `press`.
   */
  onPress(row: LabFuncItem): unknown;
}

/** A service of the estate. Only its button can be pressed. */
export const CommunityServiceRow = observer(function CommunityServiceRow({ row, house, onPress }: Props) {
  // A failure goes before the title of the state, which may be out of date by then. The same text
  // is shown on the button and read out after the service's name, as in 车辆进出联动，正在运行.
  const state = row.hasFailed ? "加载失败，点击重试" : row.stateTitle;
  return (
    <View style={styles.row}>
      <View style={styles.texts}>
        <Text style={styles.title}>{row.title}</Text>
        <Text style={styles.subTitle}>{row.subTitle}</Text>
        {house && (
          <View style={styles.house}>
            <Image source={pin} style={styles.pin} />
            <Text style={styles.subTitle}>{house}</Text>
          </View>
        )}
      </View>
      <Touch
        accessibilityLabel={`${row.title}，${state}`}
        hitSlop={8}
        style={styles.button}
        onPress={() => onPress(row)}
      >
        <Text style={styles.state}>{state}</Text>
      </Touch>
    </View>
  );
});

const styles = StyleSheet.create({
  row: {
    flexDirection: "row",
    alignItems: "center",
    gap: 10,
    paddingHorizontal: 15,
    paddingVertical: 12,
    borderTopWidth: 1,
    borderTopColor: colours.lineFaint,
  },
  texts: { flex: 1, gap: 4 },
  title: { fontSize: 15, fontWeight: "bold", color: colours.ink },
  subTitle: { flexShrink: 1, fontSize: 12, lineHeight: 17, color: colours.grey },
  house: { flexDirection: "row", alignItems: "center", gap: 4 },
  pin: { width: 12, height: 12 },
  button: {
    width: 78,
    minHeight: 28,
    paddingHorizontal: 5,
    paddingVertical: 4,
    justifyContent: "center",
    borderWidth: 1,
    borderColor: colours.green,
    borderRadius: 14,
  },
  state: { fontSize: 13, lineHeight: 18, color: colours.green, textAlign: "center" },
});
