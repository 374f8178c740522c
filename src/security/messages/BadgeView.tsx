import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { colours } from "../../common/colours";

interface Props {
  childView(): ReactNode;
  showCount?: number;
}

/** Puts a red dot on a corner of what leads to unread messages. */
export const BadgeView = ({ childView, showCount = 0 }: Props) => (
  <View>
    {childView()}
    {showCount !== 0 && <View accessibilityLabel="有未读消息" style={styles.dot} />}
  </View>
);

const styles = StyleSheet.create({
  dot: {
    position: "absolute",
    top: 0,
    right: 0,
    width: 6,
    height: 6,
    borderRadius: 3,
    backgroundColor: colours.red,
  },
});
