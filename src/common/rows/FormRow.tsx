/*
 * Lays out one entry of a form: a label, whatever control the holder passes as children beside it,
 * and a line below.
 */
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { RowLabel } from "./RowLabel";
import { RowLine } from "./RowLine";

interface Props {
  label: string;
  required?: boolean;
  /** Stands at the right. */
  children: ReactNode;
}

/** A row of a form. */
export const FormRow = ({ label, required, children }: Props) => (
  <View style={styles.row}>
    <View style={styles.content}>
      <RowLabel label={label} required={required} />
      {children}
    </View>
    <RowLine start={15} />
  </View>
);

/**
 * The padding of 15 matches the line's start, so change both together; a child higher than 50
 * makes the row grow.
 */
const styles = StyleSheet.create({
  row: { backgroundColor: "white" },
  content: { minHeight: 50, flexDirection: "row", alignItems: "center", gap: 8, paddingHorizontal: 15 },
});
