/*
 * Draws a bordered button that holds nothing but a plus image, and calls onPress when it is
 * touched.
 */
import { Image, StyleSheet } from "react-native";
import { colours } from "../../../../common/colours";
import { Touch } from "../../../../common/Touch";
import plus from "../../../images/deviceAdd.png";

interface Props {
  /**
   * Goes to accessibility only and is never drawn; without it the button would have no words by
   * which to find it.
   */
  label: string;
  onPress(): void;
}

/** Leads from an option's list to the screen where one more is chosen. */
export const AddEntry = ({ label, onPress }: Props) => (
  <Touch accessibilityLabel={label} style={styles.button} onPress={onPress}>
    <Image source={plus} style={styles.plus} />
  </Touch>
);

const styles = StyleSheet.create({
  button: {
    height: 44,
    justifyContent: "center",
    alignItems: "center",
    borderWidth: 1,
    borderRadius: 5,
    borderColor: colours.green,
    backgroundColor: "white",
  },
  plus: { width: 20, height: 20 },
});
