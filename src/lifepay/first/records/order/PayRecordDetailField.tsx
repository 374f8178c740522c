/*
 * Lays out a label and its value in one row, with the value aligned right and selectable.
 */
import type { ReactNode } from "react";
import { StyleSheet, Text, View } from "react-native";
import { colours } from "../../../../common/colours";

interface Props {
  label: string;
  value?: number | string;
  color?: string;
  lines?: number;
  /** What follows the value. */
  children?: ReactNode;
}

/**
 * Without `lines` the value may wrap freely. The value takes up the spare width, so that
 * `children` end up at the right edge.
 */
export function PayRecordDetailField({ label, value, color = colours.ink, lines, children }: Props) {
  return (
    <View style={styles.field}>
      <Text style={styles.label}>{label}</Text>
      <Text selectable numberOfLines={lines} style={[styles.value, { color }]}>
        {value}
      </Text>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  field: { flexDirection: "row", alignItems: "center", paddingVertical: 8 },
  label: { marginRight: 15, fontSize: 14, lineHeight: 20, color: colours.grey },
  value: { flex: 1, fontSize: 14, lineHeight: 20, textAlign: "right" },
});
