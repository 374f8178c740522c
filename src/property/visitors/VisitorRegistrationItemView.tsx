/*
 * Draws one row of the visitor list: face, name and the span of the visit. A press hands the whole
 * record back to the list page, which opens it.
 */
import { memo } from "react";
import { StyleSheet, Text, View } from "react-native";
import { colours } from "../../common/colours";
import { Photo } from "../../common/photos/Photo";
import { RowLine } from "../../common/rows/RowLine";
import { Touch } from "../../common/Touch";
import nobody from "../../images/headDefault.png";
import { minuteOf } from "../recordTimes";
import type { VisitorRegistrationModel } from "./VisitorRegistrationModel";

interface Props {
  model: VisitorRegistrationModel;
  /**
   * Should stay the same function between renders: `memo` compares props by identity, and a new
   * function would redraw the row each time.
   */
  onOpen(model: VisitorRegistrationModel): void;
}

/** A visitor in the list. */
export const VisitorRegistrationItemView = memo(function VisitorRegistrationItemView(props: Props) {
  const { model, onOpen } = props;
  // An empty or null `faceImage` becomes an undefined uri below, beside the placeholder picture.
  // The times lose their seconds, so "2024-05-31 09:05:00" appears as "2024-05-31 09:05"; a
  // missing one leaves its side of the "~" empty.
  const { visitorName, faceImage, visitTime, leaveTime } = model;
  return (
    <Touch style={styles.row} onPress={() => onOpen(model)}>
      <View style={styles.content}>
        <View style={styles.face}>
          <Photo source={{ uri: faceImage || undefined }} placeholder={nobody} />
        </View>
        <View style={styles.texts}>
          <Text numberOfLines={1} style={styles.name}>
            {visitorName}
          </Text>
          <Text style={styles.time}>
            {minuteOf(visitTime)}~{minuteOf(leaveTime)}
          </Text>
        </View>
      </View>
      <RowLine start={15} />
    </Touch>
  );
});

/**
 * The radius of 27 is half of the face's 54, which makes a circle, and `overflow` cuts the photo
 * to it.
 */
const styles = StyleSheet.create({
  row: { backgroundColor: "white" },
  content: {
    flexDirection: "row",
    alignItems: "center",
    gap: 12,
    paddingVertical: 12,
    paddingHorizontal: 15,
  },
  face: { width: 54, height: 54, borderRadius: 27, overflow: "hidden" },
  texts: { flex: 1, gap: 6 },
  name: { fontSize: 16, fontWeight: "bold", color: colours.ink },
  time: { fontSize: 12, color: colours.grey },
});
