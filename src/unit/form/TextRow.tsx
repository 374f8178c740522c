import { StyleSheet, type TextInputProps } from "react-native";
import { colours } from "../../common/colours";
import { FormRow } from "../../common/rows/FormRow";
import { TextField } from "../../common/TextField";
import { isAndroid } from "../../phone/device";

interface Props
  extends Pick<TextInputProps, "placeholder" | "keyboardType" | "maxLength" | "autoCapitalize"> {
  label: string;
  required?: boolean;
  value: string;
  /** On an iPhone the field empties when it takes the focus: who corrects it types it anew. */
  typedAnew?: boolean;
  onChangeText(text: string): void;
  onEndEditing?(): void;
}

/** A row of a form with a text of one line. */
export function TextRow({ label, required, value, typedAnew, onChangeText, ...field }: Props) {
  return (
    <FormRow label={label} required={required}>
      <TextField
        {...field}
        accessibilityLabel={label}
        value={value}
        placeholderTextColor={colours.greySoft}
        underlineColorAndroid="transparent"
        returnKeyType="done"
        style={styles.field}
        onChangeText={onChangeText}
        onFocus={() => typedAnew && !isAndroid() && onChangeText("")}
      />
    </FormRow>
  );
}

const styles = StyleSheet.create({
  // A browser gives a field a least width, which would push it out of a narrow row.
  field: { flex: 1, minWidth: 0, padding: 0, fontSize: 15, color: colours.greyDeep, textAlign: "right" },
});
