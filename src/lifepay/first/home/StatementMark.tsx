import { Image, StyleSheet } from "react-native";
import { Touch } from "../../../common/Touch";
import { ChoiceMark } from "../../../common/widgets/ChoiceMark";
import checkedFixed from "../../images/checkedFixed.png";
import uncheckedFixed from "../../images/uncheckedFixed.png";

interface Props {
  /** What is chosen with it. */
  name: string;
  checked: boolean;
  canChoose: boolean;
  onPress(): void;
}

/** The check mark of a fee or a month. Where the office doesn't let residents choose, it is grey. */
export const StatementMark = ({ name, checked, canChoose, onPress }: Props) => (
  <Touch
    style={styles.mark}
    accessibilityRole="checkbox"
    accessibilityLabel={`选择${name}`}
    accessibilityState={{ checked, disabled: !canChoose }}
    disabled={!canChoose}
    onPress={onPress}
  >
    {canChoose ? (
      <ChoiceMark checked={checked} />
    ) : (
      <Image source={checked ? checkedFixed : uncheckedFixed} />
    )}
  </Touch>
);

const styles = StyleSheet.create({
  mark: { alignSelf: "stretch", justifyContent: "center", paddingHorizontal: 15 },
});
