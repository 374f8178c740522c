import type { Ref } from "react";
import {
  Image,
  type StyleProp,
  StyleSheet,
  TextInput,
  type TextInputProps,
  View,
  type ViewStyle,
} from "react-native";
import closedEye from "../../images/securityCloseEye.png";
import openEye from "../../images/securityEye.png";
import { isAndroid } from "../../phone/device";
import { colours } from "../colours";
import { Touch } from "../Touch";

interface Props extends Omit<TextInputProps, "secureTextEntry" | "style"> {
  /** What the field holds, in the resident's words. */
  label: string;
  shown: boolean;
  onToggle(): void;
  style?: StyleProp<ViewStyle>;
  ref?: Ref<TextInput>;
}

/** A bordered row for a password of at most 50 characters, with an eye that shows it. */
export const MaskedField = ({ label, shown, onToggle, style, ref, keyboardType, ...field }: Props) => (
  <View style={[styles.row, style]}>
    <TextInput
      ref={ref}
      accessibilityLabel={label}
      maxLength={50}
      autoCapitalize="none"
      autoCorrect={false}
      autoComplete="off"
      placeholderTextColor={colours.grey}
      underlineColorAndroid="transparent"
      {...field}
      // Android shows the text of a masked field that has the keyboard for addresses.
      keyboardType={isAndroid() && keyboardType === "url" ? "default" : keyboardType}
      secureTextEntry={!shown}
      style={styles.field}
    />
    <Touch accessibilityLabel={`${shown ? "隐藏" : "显示"}${label}`} style={styles.eye} onPress={onToggle}>
      <Image source={shown ? openEye : closedEye} resizeMode="contain" style={styles.picture} />
    </Touch>
  </View>
);

const styles = StyleSheet.create({
  row: {
    height: 44,
    flexDirection: "row",
    alignItems: "center",
    borderWidth: 1,
    borderColor: colours.line,
    borderRadius: 4,
    backgroundColor: "white",
  },
  field: { flex: 1, minWidth: 0, height: 42, padding: 0, paddingLeft: 12, fontSize: 16, color: colours.ink },
  eye: { alignSelf: "stretch", justifyContent: "center", paddingHorizontal: 12 },
  picture: { width: 22, height: 22 },
});
