/*
 * Draws a promotion as a row whose rules unfold, with a check mark in front where it can be
 * chosen. Choosing and unfolding are separate: the choice comes in through `isChoice` and goes out
 * through `clickSelectionItem`, while the row itself remembers only whether it has been turned.
 */
import { useState } from "react";
import { StyleSheet, Text, View } from "react-native";
import { colours } from "../../colours";
import { slide } from "../../slide";
import { Touch } from "../../Touch";
import { FoldArrow } from "../../widgets/FoldArrow";
import { CheckMark } from "../CheckMark";
import type { PromotionMatch } from "./matches";

interface Props {
  value: PromotionMatch;
  isChoice?: boolean;
  /** The check mark was tapped. Without it the promotion can only be read. */
  clickSelectionItem?(): unknown;
  /** Its rules can be read at once. */
  openAtFirst?: boolean;
}

/** A promotion. A tap on it opens and closes its rules. */
export function PrePayPromotionItem({ value, isChoice, clickSelectionItem, openAtFirst = false }: Props) {
  // Another record in this row starts as every row does.
  const [turned, setTurned] = useState<PromotionMatch>();
  // `turned` tells whether the row differs from how it started, not whether it is open. Closed at
  // first: false !== false is closed, and after a tap true !== false is open. With `openAtFirst`
  // the same two steps give open, then closed.
  const isShowDetail = (turned === value) !== openAtFirst;
  const { promTitle, promInfo, effDate, expDate } = value;
  const turn = () => {
    slide();
    // Keeps the record instead of a boolean, so a new `value` no longer equals it and the row
    // falls back to `openAtFirst` without an effect. The comparison is by identity: an equal copy
    // of the record resets the row, too.
    setTurned(turned === value ? undefined : value);
  };
  // The check mark stands beside the `Touch`, not in it, so that choosing doesn't fold the rules.
  return (
    <View style={styles.row}>
      {clickSelectionItem && <CheckMark name={promTitle} checked={isChoice} onPress={clickSelectionItem} />}
      <Touch style={styles.body} accessibilityState={{ expanded: isShowDetail }} onPress={turn}>
        <View style={styles.texts}>
          <View style={styles.head}>
            <Text numberOfLines={isShowDetail ? undefined : 1} style={styles.title}>
              {promTitle}
            </Text>
            <Text style={styles.badge}>限时活动</Text>
          </View>
          <Text style={styles.small}>
            {effDate} 至 {expDate}
          </Text>
          {isShowDetail && !!promInfo && <Text style={styles.small}>{promInfo}</Text>}
        </View>
        <Text style={styles.detail}>详情</Text>
        <FoldArrow open={isShowDetail} />
      </Touch>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row" },
  body: { flex: 1, flexDirection: "row", alignItems: "center", paddingVertical: 12 },
  texts: { flex: 1, gap: 5 },
  head: { flexDirection: "row", alignItems: "center" },
  title: { flexShrink: 1, fontSize: 15, color: colours.ink },
  badge: {
    marginLeft: 6,
    paddingHorizontal: 4,
    borderRadius: 3,
    fontSize: 10,
    lineHeight: 15,
    color: "white",
    backgroundColor: colours.red,
  },
  small: { fontSize: 12, lineHeight: 17, color: colours.grey },
  detail: { marginLeft: 10, marginRight: 4, fontSize: 12, color: colours.grey },
});
