/*
 * A one-line field with a send button, which keeps its own draft and leaves the sending to its
 * owner. A tap hands the draft to onSend and waits for the answer. Only true empties the field, so
 * a resident can try again after a failure without retyping.
 */
import { useState } from "react";
import { StyleSheet, Text, View } from "react-native";
import { colours } from "../../common/colours";
import { TextField } from "../../common/TextField";
import { Touch } from "../../common/Touch";

interface Props {
  /** Answers whether the message has been sent; what hasn't stays in the field. */
  onSend(message: string): Promise<boolean>;
}

/** What a resident adds to an order that is still open. */
export function MessageBar({ onSend }: Props) {
  const [message, setMessage] = useState("");
  // An empty draft is handed on as well. ServiceDetailPage turns it down with a toast and answers
  // false, so the check for it belongs to the owner and not to this bar.
  const send = async () => {
    if (await onSend(message)) setMessage("");
  };
  return (
    <View style={styles.bar}>
      <TextField
        value={message}
        placeholder="补充信息"
        placeholderTextColor={colours.grey}
        maxLength={50}
        underlineColorAndroid="transparent"
        style={styles.input}
        onChangeText={setMessage}
      />
      <Touch hitSlop={10} style={styles.send} onPress={send}>
        <Text style={styles.text}>发送</Text>
      </Touch>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    height: 80,
    flexDirection: "row",
    alignItems: "flex-start",
    paddingTop: 10,
    paddingLeft: 15,
    backgroundColor: "white",
  },
  input: {
    flex: 1,
    height: 40,
    paddingVertical: 0,
    paddingHorizontal: 15,
    borderRadius: 20,
    fontSize: 15,
    color: colours.ink,
    backgroundColor: colours.ground,
  },
  send: { height: 40, paddingHorizontal: 15, justifyContent: "center" },
  text: { fontSize: 16, color: colours.green },
});
