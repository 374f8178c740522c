import type { ReactNode } from "react";
import { type PressableProps, StyleSheet, Text } from "react-native";
import { colours } from "../../../common/colours";
import { Touch } from "../../../common/Touch";

interface Props extends Pick<PressableProps, "accessibilityRole" | "accessibilityState"> {
  title: string;
  /** At the right end. */
  children?: ReactNode;
  onPress(): void;
}

/** A tall white row for what can be done, or chosen, about temporary passwords. */
export const LockRow = ({ title, children, ...touch }: Props) => (
  <Touch {...touch} style={styles.row}>
    <Text style={styles.title}>{title}</Text>
    {children}
  </Touch>
);

const styles = StyleSheet.create({
  row: {
    height: 70,
    flexDirection: "row",
    justifyContent: "space-between",
    alignItems: "center",
    paddingHorizontal: 20,
    backgroundColor: "white",
  },
  title: { flexShrink: 1, fontSize: 16, color: colours.ink },
});
