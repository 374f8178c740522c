/*
 * Draws one row of the message log: picture, unread mark, text and, for an invitation, either the
 * outcome or two buttons. The row keeps no state; it reads the entry and passes presses up through
 * its callbacks. Both the row and its answer part are observers, so a change to an observable
 * entry's readStatus or state redraws them without new props.
 */
import { observer } from "mobx-react";
import { Image, StyleSheet, Text, View } from "react-native";
import { ThrottledTouchable } from "../../../common/buttons/ThrottledTouchable";
import { colours } from "../../../common/colours";
import { Touch } from "../../../common/Touch";
import message from "../../images/ir_tv_voice_sel.png";
import { isAccepted, isInvitation, isRead, type MessageLogItem } from "./MessageLogItem";

interface Props {
  data: MessageLogItem;
  onPress(entry: MessageLogItem): unknown;
  receiveOnPress(entry: MessageLogItem): void;
  rejectOnPress(entry: MessageLogItem): void;
}

/** A message with its unread mark. An invitation has its answer beside it, or the buttons for one. */
export const AIoTSafetyProtectMessageItem = observer(function AIoTSafetyProtectMessageItem(props: Props) {
  // The remaining props aren't taken apart, because the whole set is handed on to the answer part,
  // which needs the same entry and the two answer callbacks.
  const { data, onPress } = props;
  return (
    // Not one element to a screen reader, which must reach the buttons inside.
    <Touch
      accessible={false}
      accessibilityRole="none"
      dim={1}
      style={styles.row}
      onPress={() => onPress(data)}
    >
      <View>
        <Image source={message} style={styles.picture} />
        {!isRead(data) && <View accessibilityLabel="未读" style={styles.unread} />}
      </View>
      <View style={styles.texts}>
        <Text style={styles.detail}>{data.detail}</Text>
        {isAccepted(data) && <Text style={styles.tip}> 返回主页左上角可切换到新的家庭组 </Text>}
      </View>
      {isInvitation(data) && (
        <View style={styles.answer}>
          <InvitationAnswer {...props} />
        </View>
      )}
    </Touch>
  );
});

/**
 * The keys are states turned into text, so a missing state has entries as well: String(undefined)
 * gives "undefined" and String(null) gives "null", and both read as a withdrawn invitation.
 */
const outcomes: Record<string, string> = {
  1: " 已接受 ",
  2: " 已拒绝 ",
  undefined: " 已取消 ",
  null: " 已取消 ",
};

const InvitationAnswer = observer(function InvitationAnswer({ data, receiveOnPress, rejectOnPress }: Props) {
  // The state may come as a number or as a text; as text, 0 and "0" take the same path.
  const state = String(data.state);
  // Only an open invitation gets buttons. With state 2 the row shows the refusal from the table; a
  // state that the table lacks, such as 3, leaves the text empty.
  if (state !== "0") return <Text style={styles.outcome}>{outcomes[state]}</Text>;
  return (
    <>
      <AnswerButton text=" 拒绝 " onPress={() => rejectOnPress(data)} />
      <AnswerButton text=" 接受 " onPress={() => receiveOnPress(data)} />
    </>
  );
});

/**
 * Throttled, unlike the row around it, as a press here sends an answer to the server.
 */
const AnswerButton = ({ text, onPress }: { text: string; onPress(): void }) => (
  <ThrottledTouchable style={styles.button} onPress={onPress}>
    <Text style={styles.buttonText}>{text}</Text>
  </ThrottledTouchable>
);

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", paddingHorizontal: 15, paddingVertical: 15 },
  picture: { width: 20, height: 20 },
  unread: {
    position: "absolute",
    top: -3,
    right: -3,
    width: 8,
    height: 8,
    borderRadius: 4,
    backgroundColor: colours.red,
  },
  texts: { flex: 1, marginLeft: 10 },
  detail: { fontSize: 14, lineHeight: 20, color: colours.ink },
  tip: { marginTop: 4, fontSize: 12, color: colours.grey },
  answer: {
    width: 135,
    height: 30,
    flexDirection: "row",
    justifyContent: "flex-end",
    alignItems: "center",
    gap: 10,
  },
  outcome: { fontSize: 14, color: colours.grey },
  button: {
    width: 50,
    height: 30,
    justifyContent: "center",
    alignItems: "center",
    borderWidth: 1,
    borderRadius: 4,
    borderColor: colours.green,
  },
  buttonText: { fontSize: 14, color: colours.green },
});
