/*
 * Draws one earlier report: its time above, the photo and the temperature below. A report without
 * a readable time leaves that line blank. The figures are nested in the text of their unit, so
 * both share a line and read as one, such as "36.5度".
 */
import { StyleSheet, Text, View } from "react-native";
import { colours } from "../../../common/colours";
import { Photo } from "../../../common/photos/Photo";
import { reportTime, type TemperatureRecord } from "./reports";

/** A temperature that was reported earlier. */
export const ReportRow = ({ report }: { report: TemperatureRecord }) => (
  <View style={styles.row}>
    <Text style={styles.time}>{reportTime(report)}</Text>
    <View style={styles.content}>
      <View style={styles.photo}>
        <Photo source={{ uri: report.picUrl }} />
      </View>
      <Text style={styles.unit}>
        <Text style={styles.figures}>{report.temperature}</Text>度
      </Text>
    </View>
  </View>
);

/**
 * The size belongs to the frame, not the picture, so rows keep their height without a photo and
 * larger ones are cropped.
 */
const styles = StyleSheet.create({
  row: { gap: 8, padding: 15, borderTopWidth: 0.5, borderColor: colours.line, backgroundColor: "white" },
  time: { fontSize: 14, color: colours.greyDeep },
  content: { flexDirection: "row", alignItems: "center", gap: 20, paddingLeft: 15 },
  photo: { width: 100, height: 75, overflow: "hidden" },
  unit: { fontSize: 14, color: colours.greyDeep },
  figures: { fontSize: 30, color: colours.green },
});
