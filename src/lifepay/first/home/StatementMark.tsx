import { Image, StyleSheet } from "react-native";
import { Touch } from "../../../common/Touch";
import checkedMark from "../../../images/checkBoxSelect.png";
import uncheckedMark from "../../../images/checkBoxUnselect.png";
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
    <Image source={canChoose ? mark(checked) : fixedMark(checked)} />
  </Touch>
);

const mark = (checked: boolean) => (checked ? checkedMark : uncheckedMark);
const fixedMark = (checked: boolean) => (checked ? checkedFixed : uncheckedFixed);

const styles = StyleSheet.create({
  mark: { alignSelf: "stretch", justifyContent: "center", paddingHorizontal: 15 },
});
