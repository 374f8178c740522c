import { StyleSheet, Text } from "react-native";
import { colours } from "../colours";

interface Props {
  label: string;
  /** A form doesn't go out without it: a red star stands before the label. */
  required?: boolean;
}

/** What a row of a form is about. */
export const RowLabel = ({ label, required }: Props) => (
  <>
    {required && <Text style={styles.star}>*</Text>}
    <Text style={styles.label}>{label}</Text>
  </>
);

const styles = StyleSheet.create({
  star: { marginRight: -4, fontSize: 16, color: colours.red },
  label: { fontSize: 16, color: colours.ink },
});
