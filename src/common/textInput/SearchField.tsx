/*
 * Shows a rounded search row whose text belongs to the parent. Typing and the clear button both go
 * through `onChangeText`, so one handler serves a new search and an emptied one, and the button is
 * there only while there is text.
 */
import { Image, type StyleProp, StyleSheet, TextInput, View, type ViewStyle } from "react-native";
import clear from "../../images/ic_clear.png";
import magnifier from "../../images/searchField.png";
import { colours } from "../colours";
import { Touch } from "../Touch";

interface Props {
  value: string;
  placeholder: string;
  onChangeText(text: string): void;
  style?: StyleProp<ViewStyle>;
}

/** Searches while the resident types. */
export const SearchField = ({ value, placeholder, onChangeText, style }: Props) => (
  <View style={[styles.field, style]}>
    <Image source={magnifier} />
    <TextInput
      style={styles.input}
      value={value}
      placeholder={placeholder}
      placeholderTextColor={colours.grey}
      returnKeyType="search"
      autoCorrect={false}
      onChangeText={onChangeText}
    />
    {value !== "" && (
      <Touch accessibilityLabel="清空" hitSlop={10} onPress={() => onChangeText("")}>
        <Image source={clear} style={styles.clear} />
      </Touch>
    )}
  </View>
);

/**
 * The clear picture of 14 points and its `hitSlop` of 10 on each side make 34, within the row's
 * 36. `minWidth: 0` lets the input shrink in a browser, so the button keeps its place.
 */
const styles = StyleSheet.create({
  field: {
    height: 36,
    margin: 10,
    paddingHorizontal: 12,
    flexDirection: "row",
    alignItems: "center",
    gap: 6,
    borderRadius: 18,
    backgroundColor: "white",
  },
  input: { flex: 1, minWidth: 0, height: 36, padding: 0, fontSize: 14, color: colours.ink },
  clear: { width: 14, height: 14 },
});
