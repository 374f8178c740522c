import { observer } from "mobx-react";
import { Text, View } from "react-native";
import { colours } from "../../common/colours";
import { makeStyles } from "../../common/perDevice";
import { Touch } from "../../common/Touch";
import type { AlarmNews } from "./AlarmNews";

/** Leads to the alarm messages, with a red dot while some are unread. */
export const MessagesButton = observer(function MessagesButton({
  news,
  onPress,
}: {
  news: AlarmNews;
  onPress(): unknown;
}) {
  return (
    <Touch style={styles.button} onPress={onPress}>
      <Text style={styles.text}>消息</Text>
      {news.msgCount !== 0 && <View accessibilityLabel="有未读消息" style={styles.dot} />}
    </Touch>
  );
});

const styles = makeStyles(() => ({
  button: { width: 60, height: 44, justifyContent: "center", alignItems: "center" },
  text: { fontSize: 16, color: colours.green },
  dot: {
    position: "absolute",
    top: 10,
    right: 8,
    width: 6,
    height: 6,
    borderRadius: 3,
    backgroundColor: colours.red,
  },
}));
