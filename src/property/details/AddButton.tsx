import { Image, StyleSheet } from "react-native";
import { Touch } from "../../common/Touch";
import add from "./images/addRecord.png";

interface Props {
  /** What it adds, for those who can't see it. */
  label: string;
  onPress(): unknown;
}

/** The round button that floats over the end of a list and opens the form for a new record. */
export const AddButton = ({ label, onPress }: Props) => (
  <Touch accessibilityLabel={label} style={styles.button} onPress={onPress}>
    <Image source={add} />
  </Touch>
);

const styles = StyleSheet.create({ button: { position: "absolute", bottom: 30, alignSelf: "center" } });
