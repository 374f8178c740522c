import { StyleSheet, Text } from "react-native";
import { colours } from "../../common/colours";
import { PassStatus, type PassVoucher } from "../PassVoucher";

const texts: Record<number, string> = {
  [PassStatus.underReview]: "已提交",
  [PassStatus.valid]: "已通过",
  [PassStatus.refused]: "未通过",
};

export const isRefused = ({ entryRecordStatus }: PassVoucher): boolean =>
  Number(entryRecordStatus) === PassStatus.refused;

/** What the estate has decided. */
export const JourneyStatus = ({ journey }: { journey: PassVoucher }) => (
  <Text style={[styles.status, isRefused(journey) && styles.refused]}>
    {texts[Number(journey.entryRecordStatus)]}
  </Text>
);

const styles = StyleSheet.create({
  status: {
    paddingHorizontal: 8,
    paddingVertical: 3,
    borderRadius: 3,
    overflow: "hidden",
    fontSize: 12,
    color: "white",
    backgroundColor: colours.green,
  },
  refused: { backgroundColor: colours.red },
});
