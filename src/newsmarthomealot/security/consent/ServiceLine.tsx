/*
 * Centres a shield and a short text in one row, which the consent and success cards share. The
 * caller's style comes last and so wins over the row's own, and a long text shrinks and wraps
 * beside the icon.
 */
import { Image, type StyleProp, StyleSheet, Text, View, type ViewStyle } from "react-native";
import { colours } from "../../../common/colours";
import shield from "../../images/alarmSecurityIcon.png";

/** What the estate does for the home, in one line. */
export const ServiceLine = ({ text, style }: { text: string; style?: StyleProp<ViewStyle> }) => (
  <View style={[styles.line, style]}>
    <Image source={shield} style={styles.icon} />
    <Text style={styles.text}>{text}</Text>
  </View>
);

const styles = StyleSheet.create({
  line: { flexDirection: "row", justifyContent: "center", alignItems: "center", gap: 4 },
  icon: { width: 18, height: 18 },
  text: { flexShrink: 1, fontSize: 13, lineHeight: 18, color: colours.greyDeep },
});
