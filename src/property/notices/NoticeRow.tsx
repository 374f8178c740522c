/*
 * Draws one notice as a row to tap: its picture, a title of at most two lines, its kind and its
 * age. It decides nothing about the notice's page and hands the tapped notice back to its owner.
 */
import { StyleSheet, Text, View } from "react-native";
import { colours } from "../../common/colours";
import { Photo } from "../../common/photos/Photo";
import { Touch } from "../../common/Touch";
import { getNewsDate } from "./getNewsDate";
import picture from "./images/tmp.png";
import { type NoticeRecord, NoticeSubType } from "./NoticeRecord";

interface Props {
  notice: NoticeRecord;
  /**
   * Gets the whole notice, since its kind as well as its address decides how it opens.
   */
  onOpen(notice: NoticeRecord): void;
}

export function NoticeRow({ notice, onOpen }: Props) {
  const { subType, title, img, publishTime } = notice;
  // The lookup goes by text, so 12 and "12" both give "紧急通知". A kind that is missing or not in the
  // table gives `undefined`, and the row then has no badge.
  const kind = NoticeSubType[String(subType)];
  return (
    <Touch style={styles.row} onPress={() => onOpen(notice)}>
      <View style={styles.picture}>
        <Photo source={{ uri: img ?? undefined }} placeholder={picture} />
      </View>
      <View style={styles.texts}>
        <Text numberOfLines={2} style={styles.title}>
          {title}
        </Text>
        <View style={styles.line}>
          {kind && <Text style={styles.kind}>{kind}</Text>}
          <Text numberOfLines={1} style={styles.time}>
            发布于{getNewsDate(publishTime)}
          </Text>
        </View>
      </View>
    </Touch>
  );
}

/**
 * The texts are at least as high as the picture, 75, so a short title lines up with its top edge
 * and the date with its bottom edge.
 */
const styles = StyleSheet.create({
  row: {
    minHeight: 100,
    flexDirection: "row",
    alignItems: "center",
    paddingHorizontal: 15,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: colours.line,
    backgroundColor: "white",
  },
  picture: { width: 110, height: 75, marginRight: 12, borderRadius: 6, overflow: "hidden" },
  texts: { flex: 1, minHeight: 75, justifyContent: "space-between" },
  title: { fontSize: 15, lineHeight: 21, color: colours.ink },
  line: { flexDirection: "row", alignItems: "center", gap: 8 },
  kind: {
    paddingHorizontal: 5,
    paddingVertical: 1,
    borderWidth: 0.5,
    borderRadius: 3,
    borderColor: colours.green,
    fontSize: 11,
    color: colours.green,
  },
  time: { flexShrink: 1, fontSize: 12, color: colours.grey },
});
