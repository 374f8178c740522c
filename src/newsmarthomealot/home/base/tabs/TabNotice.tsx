/*
 * Draws a centred picture with a line of text under it, both handed in by the caller. It keeps no
 * state, so the tab itself decides when to show it and with which words.
 */
import { Image, type ImageSourcePropType, StyleSheet, Text, View } from "react-native";
import { colours } from "../../../../common/colours";

interface Props {
  picture: ImageSourcePropType;
  text: string;
}

/** What a tab says while it has nothing to show. */
export function TabNotice({ picture, text }: Props) {
  return (
    <View style={styles.notice}>
      <Image source={picture} resizeMode="contain" style={styles.picture} />
      <Text style={styles.text}>{text}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  notice: { alignItems: "center", gap: 16, paddingTop: 90 },
  picture: { width: 250, height: 110, borderRadius: 8 },
  text: { fontSize: 14, color: colours.grey },
});
