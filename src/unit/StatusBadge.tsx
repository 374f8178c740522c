/*
 * Draws a short status in white on a rounded ground; the caller picks its `colour`, which must be
 * dark enough for white letters.
 */
import { StyleSheet, Text } from "react-native";

interface Props {
  text: string;
  colour: string;
}

/** How an application stands. */
export const StatusBadge = ({ text, colour }: Props) => (
  <Text style={[styles.badge, { backgroundColor: colour }]}>{text}</Text>
);

const styles = StyleSheet.create({
  badge: {
    paddingHorizontal: 8,
    paddingVertical: 3,
    borderRadius: 3,
    overflow: "hidden",
    fontSize: 12,
    color: "white",
  },
});
