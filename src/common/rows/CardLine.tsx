import type { ReactNode } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";

interface Props<T> {
  cards: readonly T[];
  card(record: T): ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** The records of a list in lines of two, for lists that draw a line at a time. */
export const linesOfTwo = <T,>(records: readonly T[]): T[][] =>
  records.flatMap((_, index) => (index % 2 === 0 ? [records.slice(index, index + 2)] : []));

/** A line of two cards; a single one stands at the left. */
export const CardLine = <T,>({ cards, card, style }: Props<T>) => (
  <View style={[styles.line, style]}>{cards.map(card)}</View>
);

const styles = StyleSheet.create({ line: { flexDirection: "row" } });
