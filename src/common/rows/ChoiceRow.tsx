import { Image, StyleSheet, Text, View } from "react-native";
import arrow from "../../images/close_more.png";
import { colours } from "../colours";
import { Touch } from "../Touch";
import { RowLabel } from "./RowLabel";
import { RowLine } from "./RowLine";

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
  return (
    <Touch
      accessibilityRole={onPress ? "button" : "text"}
      disabled={!onPress}
      style={styles.row}
      onPress={onPress}
    >
      <View style={styles.content}>
        <RowLabel label={label} required={required} />
        <Text numberOfLines={2} style={[styles.value, !value && styles.placeholder]}>
          {value || placeholder}
        </Text>
        {onPress && <Image source={arrow} />}
      </View>
      <RowLine start={15} />
    </Touch>
  );
}

const styles = StyleSheet.create({
  row: { backgroundColor: "white" },
  content: { minHeight: 50, flexDirection: "row", alignItems: "center", gap: 8, paddingHorizontal: 15 },
  value: { flex: 1, paddingVertical: 8, fontSize: 15, color: colours.greyDeep, textAlign: "right" },
  placeholder: { color: colours.greySoft },
});
