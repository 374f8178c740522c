/*
 * Draws one message, in softer colours once it is read, and passes taps and deletions to its
 * parent. It keeps no state of its own: whether the message is read comes from its observable
 * `isView`, so the row follows a change made in the store without being told. The message must
 * therefore be the store's own object, not a copy.
 */
import { observer } from "mobx-react";
import { Text, View } from "react-native";
import { colours } from "../../common/colours";
import { makeStyles } from "../../common/perDevice";
import { SwipeToDelete } from "../../common/rows/SwipeToDelete";
import { Touch } from "../../common/Touch";
import { badgeOf, isUnread, type UserMessage } from "./UserMessage";

interface Props {
  message: UserMessage;
  /**
   * Ready-made text, since it changes with the clock, which an observer doesn't notice.
   */
  age: string;
  /**
   * What this returns is passed on to `Touch`; the page returns a promise here to keep a second
   * tap from opening the message again.
   */
  onOpen(message: UserMessage): unknown;
  onDelete(message: UserMessage): unknown;
}

/** A message. It slides to the left and uncovers its delete button. */
export const UserMessageRow = observer(function UserMessageRow({ message, age, onOpen, onDelete }: Props) {
  // Read while rendering, so that the observer tracks `isView`; the badge goes from opacity 1 to
  // 0.5 when the message is read.
  const badge = badgeOf(message);
  const read = !isUnread(message);
  return (
    <SwipeToDelete onDelete={() => onDelete(message)}>
      <Touch style={styles.row} dim={1} onPress={() => onOpen(message)}>
        <View style={[styles.badge, { backgroundColor: badge.colour }]}>
          <Text style={[styles.badgeText, read && styles.readBadgeText]}>{badge.name}</Text>
        </View>
        <View style={styles.texts}>
          <View style={styles.titleLine}>
            <Text numberOfLines={1} style={[styles.title, read && styles.readTitle]}>
              {message.title}
            </Text>
            <Text numberOfLines={1} style={[styles.time, read && styles.faded]}>
              {age}
            </Text>
          </View>
          <Text numberOfLines={1} style={[styles.body, read && styles.faded]}>
            {message.message}
          </Text>
        </View>
        <View style={styles.line} />
      </Touch>
    </SwipeToDelete>
  );
});

/**
 * The row has the full screen width. The badge takes 15 + 45 = 60 of it and the texts the width
 * less 70, so at 375 they get 305 and 10 remain. The title takes the room beside the age, so a
 * long title is cut and the age stays whole.
 */
const styles = makeStyles(({ width }) => ({
  row: { width, minHeight: 75, flexDirection: "row", backgroundColor: "white" },
  badge: {
    width: 45,
    height: 45,
    marginLeft: 15,
    marginTop: 17,
    borderRadius: 22.5,
    justifyContent: "center",
    alignItems: "center",
  },
  badgeText: { fontSize: 15, color: "white" },
  readBadgeText: { color: colours.whiteFaded },
  texts: { width: width - 70, paddingLeft: 10, paddingBottom: 16 },
  titleLine: { flexDirection: "row", alignItems: "center", marginTop: 17 },
  title: { flex: 1, fontSize: 16, color: colours.ink },
  readTitle: { color: colours.grey },
  time: { marginLeft: 10, marginRight: 15, fontSize: 14, color: colours.grey },
  body: { marginTop: 5, marginRight: 15, fontSize: 14, color: colours.grey },
  faded: { color: colours.greySoft },
  line: {
    position: "absolute",
    left: 14,
    right: 14,
    bottom: 0,
    height: 1,
    backgroundColor: "rgba(216, 216, 216, 1)",
  },
}));
