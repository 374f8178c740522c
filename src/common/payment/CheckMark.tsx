import { StyleSheet } from "react-native";
import { Touch } from "../Touch";
import { ChoiceMark } from "../widgets/ChoiceMark";

interface Props {
  /** What is chosen with it. */
  name: string;
  checked?: boolean;
  onPress(): unknown;
}

/** Chooses the row that it begins. A tap on the rest of the row does something else. */
export const CheckMark = ({ name, checked, onPress }: Props) => (
  <Touch
    style={styles.mark}
    accessibilityRole="checkbox"
    accessibilityLabel={`选择${name}`}
    accessibilityState={{ checked: checked === true }}
    onPress={onPress}
  >
    <ChoiceMark checked={checked} />
  </Touch>
);

const styles = StyleSheet.create({
  mark: { alignSelf: "stretch", justifyContent: "center", paddingRight: 10 },
});
