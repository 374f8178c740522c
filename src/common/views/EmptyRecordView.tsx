import { Image, StyleSheet, Text, View } from "react-native";
import picture from "../../images/community_vote_default.png";
import { colours } from "../colours";

interface Props {
  /** Lies over its parent and takes no room; otherwise it is part of the layout. */
  isAbsolute?: boolean;
}

/** An empty list of records. Touches go through to what lies below, so that a list can still be pulled. */
export function EmptyRecordView({ isAbsolute = true }: Props) {
  return (
    <View style={[styles.page, isAbsolute ? StyleSheet.absoluteFill : styles.inLayout]}>
      <Image source={picture} />
      <Text style={styles.text}>暂无记录</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { justifyContent: "center", alignItems: "center", pointerEvents: "none" },
  inLayout: { flex: 1 },
  text: { marginTop: 10, fontSize: 14, color: colours.grey },
});
