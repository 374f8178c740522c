/*
 * Draws a search box whose text belongs to the parent: each change goes out through `onChange` and
 * lasts only if it comes back as `text`. The cross, shown while there is text, goes the same way
 * with an empty one.
 */
import { Image, StyleSheet, TextInput, View } from "react-native";
import { colours } from "../../../../common/colours";
import { Touch } from "../../../../common/Touch";
import clear from "../../../../images/ic_clear.png";
import magnifier from "../../../images/ic_search_gray.png";

interface Props {
  text: string;
  placeholder: string;
  onChange(text: string): void;
}

/** Searches while the resident types. */
export const BrandSearchField = ({ text, placeholder, onChange }: Props) => (
  <View style={styles.box}>
    <Image source={magnifier} />
    <TextInput
      style={styles.field}
      value={text}
      placeholder={placeholder}
      placeholderTextColor={colours.grey}
      returnKeyType="search"
      onChangeText={onChange}
    />
    {text !== "" && (
      <Touch accessibilityLabel="清空" hitSlop={10} onPress={() => onChange("")}>
        <Image source={clear} style={styles.clear} />
      </Touch>
    )}
  </View>
);

/**
 * `minWidth: 0` lets the field shrink instead of pushing the cross out, and the radius of 18 is
 * half the height, which rounds the ends fully.
 */
const styles = StyleSheet.create({
  box: {
    height: 36,
    margin: 10,
    paddingHorizontal: 12,
    flexDirection: "row",
    alignItems: "center",
    gap: 6,
    borderRadius: 18,
    backgroundColor: colours.groundSoft,
  },
  field: { flex: 1, minWidth: 0, height: 36, padding: 0, fontSize: 14, color: colours.ink },
  clear: { width: 14, height: 14 },
});
