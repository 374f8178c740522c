/*
 * Draws a titled card around whatever its parent puts into it. The title comes first and the
 * children follow in their given order. The vertical margin is on top alone, so stacked cards
 * stand 10 apart.
 */
import type { ReactNode } from "react";
import { StyleSheet, Text, View } from "react-native";
import { colours } from "../../common/colours";

interface Props {
  title: string;
  children?: ReactNode;
}

/** A white card of a detail screen. Cards stand under one another. */
export const DetailCard = ({ title, children }: Props) => (
  <View style={styles.card}>
    <Text style={styles.title}>{title}</Text>
    {children}
  </View>
);

const styles = StyleSheet.create({
  card: {
    marginTop: 10,
    marginHorizontal: 10,
    paddingVertical: 15,
    paddingHorizontal: 15,
    borderRadius: 8,
    backgroundColor: "white",
  },
  title: {
    minHeight: 22,
    marginBottom: 10,
    fontSize: 16,
    lineHeight: 22,
    fontWeight: "bold",
    color: colours.ink,
  },
});
