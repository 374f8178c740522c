/*
 * Draws one row of the lab and hands that same row back when it is pressed. As an observer it
 * draws itself again when an observable field it has read changes, so the store can update a row
 * in place without the list being rebuilt.
 */
import { observer } from "mobx-react";
import { Image, StyleSheet, Text, View } from "react-native";
import { colours } from "../../../../common/colours";
import { Touch } from "../../../../common/Touch";
import greyArrow from "../../../images/lab_click_gray.png";
import yellowArrow from "../../../images/lab_click_yellow.png";
import { COMING, type LabFuncItem } from "../LabFuncItem";

/** A function of the lab. A yellow arrow marks one that can be tried or runs already. */
export const LabCard = observer(function LabCard({
  row,
  onPress,
}: {
  /**
   * While hasFailed is set, the retry text replaces the state title and the arrow is left out; the
   * title itself stays in the row.
   */
  row: LabFuncItem;
  /**
   * Called in every state, grey arrow included; the receiver decides whether anything follows. Its
   * result isn't awaited.
   */
  onPress(row: LabFuncItem): unknown;
}) {
  return (
    <Touch style={styles.card} onPress={() => onPress(row)}>
      <Image source={row.imageSource} style={styles.icon} />
      <View style={styles.texts}>
        <Text style={styles.title}>{row.title}</Text>
        <Text numberOfLines={2} style={styles.subTitle}>
          {row.subTitle}
        </Text>
      </View>
      {!row.hasFailed && (
        <Image source={row.stateTitle === COMING ? greyArrow : yellowArrow} style={styles.arrow} />
      )}
      <Text style={styles.state}>{row.hasFailed ? "加载失败，点击重试" : row.stateTitle}</Text>
    </Touch>
  );
});

const styles = StyleSheet.create({
  card: {
    flexDirection: "row",
    alignItems: "center",
    marginBottom: 10,
    paddingHorizontal: 15,
    paddingVertical: 14,
    backgroundColor: "white",
  },
  icon: { width: 44, height: 44 },
  texts: { flex: 1, gap: 4, marginHorizontal: 12 },
  title: { fontSize: 16, color: colours.ink },
  subTitle: { fontSize: 13, lineHeight: 18, color: colours.grey },
  arrow: { width: 16, height: 16, marginRight: 4 },
  state: { maxWidth: 80, fontSize: 13, lineHeight: 18, color: colours.greyDeep },
});
