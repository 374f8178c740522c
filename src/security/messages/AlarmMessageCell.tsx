import { Image, StyleSheet, Text, View } from "react-native";
import { DateFormat } from "../../common/DateFormat";
import { SecurityStyle } from "../../common/styles/SecurityStyle";
import unread from "./images/unread.png";

interface Props {
  /** Milliseconds since 1970. */
  time: number;
  title: string;
  content: string;
  /** "0" unread, "1" read. */
  readStatus: string | number;
}

/** An alarm message: when it came, and a card with what it says. */
export function AlarmMessageCell({ time, title, content, readStatus }: Props) {
  return (
    <View style={SecurityStyle.content}>
      <Text style={SecurityStyle.timeTitle}>{DateFormat.formatDate(time, "yyyy-MM-dd hh:mm:ss")}</Text>
      <View style={[SecurityStyle.itemContainer, styles.card]}>
        <View style={SecurityStyle.topContent}>
          <Text style={SecurityStyle.topTextStyle}>{title}</Text>
          {String(readStatus) === "0" && (
            <Image accessibilityLabel="未读" source={unread} style={SecurityStyle.rightImg} />
          )}
        </View>
        <View style={SecurityStyle.lineStyle} />
        <Text style={SecurityStyle.endTextStyle}>{content}</Text>
      </View>
    </View>
  );
}

// An alarm is read to its end: the card grows with its text.
const styles = StyleSheet.create({ card: { height: "auto", minHeight: 97, paddingBottom: 10 } });
