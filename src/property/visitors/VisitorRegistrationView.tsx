/*
 * Lays an announced visitor out as read-only rows of label and value, followed by the reason and
 * the photo where the record has them. The rows for the visitor come from the same field table as
 * the form's, so both show them in one order.
 */
import { ScrollView, StyleSheet, Text } from "react-native";
import { colours } from "../../common/colours";
import type { Navigation } from "../../common/Navigation";
import { ImageGridPicker } from "../../common/photos/ImageGridPicker";
import { ChoiceRow } from "../../common/rows/ChoiceRow";
import { minuteOf } from "../recordTimes";
import type { VisitorRegistrationModel } from "./VisitorRegistrationModel";
import { visitorFields, visitTimes } from "./visitorFields";

interface Props {
  model: VisitorRegistrationModel;
  /** The community, where the record doesn't name it. */
  unitName?: string;
  navigation: Navigation;
}

/** A visitor who has been announced. */
export const VisitorRegistrationView = ({ model, unitName, navigation }: Props) => {
  const { buildingName, roomName, visitTime, leaveTime, reason, faceImage } = model;
  // Without a room the row stays empty instead of naming half an address. The record's own
  // community goes before the one passed in, also when that of the record is an empty string:
  // "锦绣花园", "3栋" and "1201" give "锦绣花园3栋1201". `join` turns a null building into nothing.
  const house = roomName && [model.unitName || unitName, buildingName, roomName].join("");
  // The labels double as React keys, so no two rows may share one. Null values become empty text
  // when drawn.
  const rows = [
    ["当前房屋", house],
    ...visitorFields.map(({ title, name }) => [title, model[name]]),
    [visitTimes.visitTime, minuteOf(visitTime)],
    [visitTimes.leaveTime, minuteOf(leaveTime)],
  ];
  return (
    <ScrollView contentContainerStyle={styles.content}>
      {rows.map(([label, value]) => (
        <ChoiceRow key={label} label={label ?? ""} value={value ?? ""} placeholder="" />
      ))}
      {reason ? <Text style={styles.reason}>{reason}</Text> : null}
      {faceImage ? (
        <>
          <Text style={styles.label}>访客照片</Text>
          <ImageGridPicker
            dataSourse={[{ path: faceImage }]}
            navigation={navigation}
            showAddImageButton={false}
            hMargin={14}
          />
        </>
      ) : null}
    </ScrollView>
  );
};

const styles = StyleSheet.create({
  content: { paddingBottom: 40 },
  reason: { padding: 15, fontSize: 15, lineHeight: 21, color: colours.ink, backgroundColor: "white" },
  label: { marginTop: 15, marginHorizontal: 15, fontSize: 16, color: colours.ink },
});
