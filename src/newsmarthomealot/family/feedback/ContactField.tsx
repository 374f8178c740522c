/*
 * Draws a labelled input that is bound to one field of the feedback form. As an `observer` it
 * redraws when that field changes, and typed text reaches the field only through `form.type`.
 */
import { observer } from "mobx-react";
import { StyleSheet, Text, TextInput, type TextInputProps, View } from "react-native";
import { colours } from "../../../common/colours";
import type { FeedbackFormStore } from "./FeedbackFormStore";
import type { TextField } from "./fieldRules";

/**
 * These two go to the input as they are; the props set after the spread would win over them.
 */
interface Props extends Pick<TextInputProps, "placeholder" | "keyboardType"> {
  form: FeedbackFormStore;
  /**
   * Names both the store's property and its rule: "138 0013" typed as `contactPhone` comes back as
   * "1380013".
   */
  field: TextField;
  label: string;
}

/** One of the ways to reach the resident, under its label. */
export const ContactField = observer(function ContactField({ form, field, label, ...input }: Props) {
  return (
    <View style={styles.row}>
      <Text style={styles.label}>{label}</Text>
      <TextInput
        {...input}
        accessibilityLabel={label}
        autoCapitalize="none"
        clearButtonMode="while-editing"
        placeholderTextColor={colours.grey}
        underlineColorAndroid="transparent"
        value={form[field]}
        onChangeText={typed => form.type(field, typed)}
        style={styles.input}
      />
    </View>
  );
});

const styles = StyleSheet.create({
  row: { marginTop: 15, marginHorizontal: 15, borderBottomWidth: 1, borderColor: colours.lineSoft },
  label: { fontSize: 14, color: colours.greyDeep },
  input: { height: 40, padding: 0, fontSize: 15, color: colours.ink },
});
