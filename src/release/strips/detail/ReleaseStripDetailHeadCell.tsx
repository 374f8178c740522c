/*
 * Draws the top row of a strip's details, its number on one side and its status on the other.
 */
import { Text, View } from "react-native";
import { releaseStyle } from "../../../common/styles/releaseStyle";
import type { Code } from "../ReleaseStrip";
import { StatusPill } from "../StatusPill";

interface Props {
  /**
   * Shown after "No.", so 12 reads "No.12".
   */
  detailNumber: Code;
  /**
   * The words in the pill. They don't affect its colour, which comes from `status` alone, so the
   * two have to belong to the same strip.
   */
  detailType: string;
  status: Code;
}

export const ReleaseStripDetailHeadCell = ({ detailNumber, detailType, status }: Props) => (
  <View style={releaseStyle.detailMainContainer}>
    <View style={releaseStyle.detailSeparatorView} />
    <View style={[releaseStyle.detailContainer, releaseStyle.spaceBetweenContainer]}>
      <Text style={releaseStyle.detailTitle}>No.{detailNumber}</Text>
      <View style={releaseStyle.detailPhoneContainer}>
        <StatusPill status={status} text={detailType} />
      </View>
    </View>
    <View style={releaseStyle.detailSeparatorLine} />
  </View>
);
