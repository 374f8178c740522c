/*
 * Shows a PickSheet with rounded upper corners and a bold title, without a close button: the shade
 * or the back key cancels it.
 */
import { StyleSheet, Text } from "react-native";
import { colours } from "../colours";
import { type PickProps, PickSheet } from "./PickSheet";

/** Chooses a house. */
export function HousePickerDialog({ dialogTitle, ...props }: PickProps) {
  return <PickSheet {...props} head={<Text style={styles.title}>{dialogTitle}</Text>} style={styles.sheet} />;
}

const styles = StyleSheet.create({
  sheet: { borderTopLeftRadius: 15, borderTopRightRadius: 15 },
  title: { margin: 15, fontSize: 17, fontWeight: "bold", color: colours.ink },
});
