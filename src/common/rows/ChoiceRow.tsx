import { Image, Keyboard, StyleSheet, Text } from "react-native";
import arrow from "../../images/close_more.png";
import { colours } from "../colours";
import { Touch } from "../Touch";
import { FormRow } from "./FormRow";

interface Props {
  label: string;
  /** A star says that the form needs it. */
  required?: boolean;
  value?: string;
  /** Stands there while there is no value. */
  placeholder?: string;
  /** Without it the row can only be read. */
  onPress?(): unknown;
}

/** A row of a form whose value is chosen elsewhere: in a sheet, a picker or a list. */
export function ChoiceRow({ label, required, value, placeholder = "请选择", onPress }: Props) {
  const press = () => {
    // It would come back over the next row once the choice is made.
    Keyboard.dismiss();
    return onPress?.();
  };
  return (
    <Touch accessibilityRole={onPress ? "button" : "text"} disabled={!onPress} onPress={press}>
      <FormRow label={label} required={required}>
        <Text numberOfLines={2} style={[styles.value, !value && styles.placeholder]}>
          {value || placeholder}
        </Text>
        {onPress && <Image source={arrow} />}
      </FormRow>
    </Touch>
  );
}

const styles = StyleSheet.create({
  value: { flex: 1, paddingVertical: 8, fontSize: 15, color: colours.greyDeep, textAlign: "right" },
  placeholder: { color: colours.greySoft },
});
