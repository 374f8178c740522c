/*
 * Draws the tappable label that leads to the alarm messages and hands the count from `news` to
 * `BadgeView`. The count is read while this observer renders, so a change of it, if mobx observes
 * it, draws the button again without new props.
 */
import { observer } from "mobx-react";
import { Text } from "react-native";
import { colours } from "../../common/colours";
import { makeStyles } from "../../common/perDevice";
import { Touch } from "../../common/Touch";
import { BadgeView } from "../messages/BadgeView";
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
      <BadgeView showCount={news.msgCount} childView={() => <Text style={styles.text}>消息</Text>} />
    </Touch>
  );
});

const styles = makeStyles(() => ({
  button: { width: 60, height: 44, justifyContent: "center", alignItems: "center" },
  text: { padding: 3, fontSize: 16, color: colours.green },
}));
