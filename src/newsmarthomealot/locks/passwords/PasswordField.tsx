/*
 * Draws a text input beside an eye button and keeps no state. The caller owns both the text and
 * `secureTextEntry`, which decides the eye's picture and label.
 */
import { Image, StyleSheet, TextInput, type TextInputProps, View } from "react-native";
import { colours } from "../../../common/colours";
import { Touch } from "../../../common/Touch";
import closedEye from "../../images/securityCloseEye.png";
import openEye from "../../images/securityEye.png";

/**
 * `accessibilityLabel` also goes into the eye's label: a hidden field called "新密码" gets a button
 * called "显示新密码".
 */
interface Props extends TextInputProps {
  /**
   * Has to flip `secureTextEntry` at the caller; the press alone changes nothing here.
   */
  onToggle(): void;
}

/** A bordered row for a password of digits, with an eye that shows them. */
export const PasswordField = ({ onToggle, ...field }: Props) => (
  <View style={styles.row}>
    <TextInput
      {...field}
      keyboardType="numeric"
      returnKeyType="done"
      autoComplete="off"
      placeholderTextColor={colours.grey}
      underlineColorAndroid="transparent"
      style={styles.field}
    />
    <Touch
      accessibilityLabel={`${field.secureTextEntry ? "显示" : "隐藏"}${field.accessibilityLabel}`}
      hitSlop={12}
      onPress={onToggle}
    >
      <Image source={field.secureTextEntry ? closedEye : openEye} resizeMode="contain" style={styles.eye} />
    </Touch>
  </View>
);

/**
 * With `minWidth: 0` the input can shrink in a narrow row, so that the eye stays inside the
 * border.
 */
const styles = StyleSheet.create({
  row: {
    height: 48,
    flexDirection: "row",
    alignItems: "center",
    paddingHorizontal: 12,
    borderWidth: 1,
    borderColor: colours.line,
    borderRadius: 4,
  },
  field: { flex: 1, minWidth: 0, height: 46, padding: 0, fontSize: 16, color: colours.ink },
  eye: { width: 22, height: 22 },
});
