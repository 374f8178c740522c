/*
 * Lays out a white multi-line text box whose text is kept by the parent: each change goes out
 * through `onChangeText` and comes back as `value`.
 */
import { StyleSheet } from "react-native";
import { colours } from "../colours";
import { TextField } from "../TextField";

interface Props {
  value: string;
  placeholder: string;
  maxLength?: number;
  onChangeText(text: string): void;
}

/** A form's field for a few sentences. */
export function LongTextInput({ value, placeholder, maxLength = 100, onChangeText }: Props) {
  return (
    <TextField
      multiline
      numberOfLines={4}
      value={value}
      placeholder={placeholder}
      maxLength={maxLength}
      placeholderTextColor={colours.grey}
      underlineColorAndroid="transparent"
      textAlignVertical="top"
      style={styles.input}
      onChangeText={onChangeText}
    />
  );
}

/**
 * `minHeight` lets the field grow: four lines of 21 and the padding of 15 above and below already
 * take 114.
 */
const styles = StyleSheet.create({
  input: {
    minHeight: 110,
    padding: 15,
    fontSize: 15,
    lineHeight: 21,
    color: colours.ink,
    backgroundColor: "white",
  },
});
