import type { ReactNode } from "react";
import { Image, type ImageSourcePropType, StyleSheet, Text, View } from "react-native";
import records from "../../images/community_vote_default.png";
import { colours } from "../colours";

interface Props {
  /** Lies over its parent and takes no room; otherwise it is part of the layout. */
  isAbsolute?: boolean;
  picture?: ImageSourcePropType;
  text?: string;
  /** What leads on: buttons. */
  children?: ReactNode;
}

/**
 * An empty list: the view to take unless a screen has one of its own. Touches go through to what lies below, so that a
 * list can still be pulled.
 */
export function EmptyRecordView({
  isAbsolute = true,
  picture = records,
  text = "暂无记录",
  children,
}: Props) {
  return (
    <View
      style={[
        styles.page,
        { pointerEvents: children ? "box-none" : "none" },
        isAbsolute ? StyleSheet.absoluteFill : styles.inLayout,
      ]}
    >
      <Image source={picture} />
      <Text style={styles.text}>{text}</Text>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { justifyContent: "center", alignItems: "center" },
  inLayout: { flex: 1 },
  text: { marginTop: 10, fontSize: 14, color: colours.grey },
});
