/*
 * Draws one release sheet as a card with the picture, name, house, goods and times, and a coloured
 * badge in the top right corner. The card keeps no state: its texts come from the model, and a tap
 * hands that same model back through `onOpen`. Being memoised, it is skipped when its parent
 * redraws with the same two references, so a parent should pass a stable `onOpen`.
 */
import { memo } from "react";
import { StyleSheet, Text, View } from "react-native";
import { colours } from "../../common/colours";
import { Photo } from "../../common/photos/Photo";
import { Touch } from "../../common/Touch";
import nobody from "../../images/headDefault.png";
import { dayOf, minuteOf } from "../../property/recordTimes";
import { type ReleaseSheetModel, sheetHouse, sheetStatus } from "./ReleaseSheetModel";

interface Props {
  model: ReleaseSheetModel;
  onOpen(model: ReleaseSheetModel): void;
}

/**
 * The widths follow the texts of `sheetStatus`. Statuses 1 and 2 read as five characters, about 60
 * wide at font size 12, and get 76; those of three characters need about 36 and get 50.
 */
const waiting = { width: 76, backgroundColor: colours.amber };
const approved = { width: 50, backgroundColor: colours.blue };
const settled = { width: 50, backgroundColor: colours.grey };
const badges: Record<number, typeof waiting> = { 1: waiting, 2: waiting, 4: approved };

/** A sheet in the list. */
export const ReleaseSheetItemView = memo(function ReleaseSheetItemView({ model, onOpen }: Props) {
  const { status, userIcon, userName, items, releaseDate, reqTime } = model;
  // Statuses 3, 5 and 6 have no entry in `badges`, nor has a number that the app doesn't know, so
  // these fall back to grey.
  const badge = badges[status] ?? settled;
  // The badge is positioned absolutely and takes no room in the row. Without this margin a long
  // name or house would run underneath it.
  const besideBadge = { marginRight: badge.width };
  return (
    <Touch dim={1} style={styles.card} onPress={() => onOpen(model)}>
      <View style={styles.face}>
        <Photo source={{ uri: userIcon || undefined }} placeholder={nobody} />
      </View>
      <View style={styles.texts}>
        <Text numberOfLines={1} style={[styles.strong, besideBadge]}>
          {userName}
        </Text>
        <Text numberOfLines={1} style={[styles.house, besideBadge]}>
          {sheetHouse(model)}
        </Text>
        <Text numberOfLines={1} style={styles.strong}>
          放行物品：{items}
        </Text>
        <Text style={styles.strong}>放行日期：{dayOf(releaseDate)}</Text>
        <Text style={styles.small}>提交于{minuteOf(reqTime)}</Text>
      </View>
      <View style={[styles.badge, badge]}>
        <Text style={styles.status}>{sheetStatus(model)}</Text>
      </View>
    </Touch>
  );
});

const styles = StyleSheet.create({
  card: {
    flexDirection: "row",
    gap: 12,
    marginTop: 10,
    marginHorizontal: 10,
    padding: 15,
    borderRadius: 8,
    backgroundColor: "white",
  },
  face: { width: 40, height: 40, borderRadius: 20, overflow: "hidden" },
  texts: { flex: 1, gap: 6 },
  strong: { fontSize: 15, fontWeight: "bold", color: colours.ink },
  house: { fontSize: 13, color: colours.grey },
  small: { fontSize: 12, color: colours.grey },
  badge: {
    position: "absolute",
    top: 0,
    right: 0,
    minHeight: 22,
    justifyContent: "center",
    alignItems: "center",
    borderTopRightRadius: 8,
    borderBottomLeftRadius: 8,
  },
  status: { fontSize: 12, color: "white" },
});
