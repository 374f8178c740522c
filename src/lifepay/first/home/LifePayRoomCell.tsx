/*
 * Draws a room's name and unpaid amount on a card. The whole card takes the press; what looks like
 * a button on it is mere text.
 */
import { memo } from "react";
import { StyleSheet, Text, View } from "react-native";
import { colours } from "../../../common/colours";
import { twoDecimals } from "../../../common/payment/money";
import { Touch } from "../../../common/Touch";
import type { Room } from "./rooms";

interface Props {
  room: Room;
  /**
   * Gets the room back, so that one function can serve all rows.
   */
  onPress(room: Room): void;
}

/**
 * memo compares the props by identity, so a row is spared only while its room object and onPress
 * stay the same. LifePayList keeps its handler in a field for that; an arrow made in each render
 * would draw every row again.
 */
export const LifePayRoomCell = memo(({ room, onPress }: Props) => (
  <Touch style={styles.card} onPress={() => onPress(room)}>
    <View style={styles.texts}>
      <Text style={styles.name}>{room.roomName}</Text>
      <Text style={styles.label}>未缴金额(元)</Text>
      <Text style={styles.amount}>{twoDecimals(room.amount)}</Text>
    </View>
    <Text style={styles.button}>缴费</Text>
  </Touch>
));

const styles = StyleSheet.create({
  card: {
    flexDirection: "row",
    alignItems: "center",
    marginTop: 12,
    marginHorizontal: 15,
    padding: 15,
    borderRadius: 8,
    backgroundColor: colours.green,
  },
  texts: { flex: 1, marginRight: 12, gap: 6 },
  name: { fontSize: 16, color: "white" },
  label: { fontSize: 13, color: "white" },
  amount: { fontSize: 24, color: "white" },
  button: {
    paddingHorizontal: 18,
    paddingVertical: 6,
    borderWidth: 1,
    borderColor: "white",
    borderRadius: 16,
    fontSize: 15,
    color: "white",
    overflow: "hidden",
  },
});
