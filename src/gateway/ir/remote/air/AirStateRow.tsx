/*
 * Draws one titled line with the picture and text of the current entry. It reads the power and the
 * position itself, inside observer, so a change of either redraws the row without help from the
 * page.
 */
import { observer } from "mobx-react";
import { Image, StyleSheet, Text, View } from "react-native";
import type { AirStateItem, StateInfo } from "./AirStateItem";
import type { PosStore } from "./PosStore";

interface Props {
  air: AirStateItem;
  title: string;
  infos: readonly StateInfo[];
  posStore: PosStore;
}

/** A line of an air conditioner's state, which is unknown while it is off. */
export const AirStateRow = observer(function AirStateRow({ air, title, infos, posStore }: Props) {
  // Position 1 of the speeds gives "微风". With the power off there is no entry, so the picture is
  // left out and dashes stand for the text.
  const info = air.isPowerOn ? infos[posStore.currPos] : undefined;
  return (
    <View style={styles.row}>
      <Text style={styles.title}>{title}</Text>
      {info && <Image source={info.img} style={styles.icon} />}
      <Text style={styles.text}>{info ? info.text : "— —"}</Text>
    </View>
  );
});

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", height: 30 },
  title: { width: 50, fontSize: 14, color: "white" },
  icon: { width: 18, height: 18, marginRight: 8 },
  text: { fontSize: 14, color: "white" },
});
