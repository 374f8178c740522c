/*
 * Draws one tappable line with an optional icon, a label, a value and an arrow. It keeps no state:
 * text, colour and action come from the page.
 */
import { Image, type ImageSourcePropType, StyleSheet, Text, View } from "react-native";
import { colours } from "../../../common/colours";
import { RowLine } from "../../../common/rows/RowLine";
import { Touch } from "../../../common/Touch";
import arrow from "../../images/close_more.png";

interface Props {
  icon?: ImageSourcePropType;
  text: string;
  /**
   * Its box fills the space between label and arrow even when there is no value, which keeps the
   * arrow at the right edge.
   */
  value?: string;
  /**
   * Passing undefined has the same effect as leaving it out: the value is grey.
   */
  valueColour?: string;
  onPress(): unknown;
}

/** Leads to what belongs to a linkage, and tells its state. */
export const LinkageRow = ({ icon, text, value, valueColour = colours.grey, onPress }: Props) => (
  <Touch style={styles.box} onPress={onPress}>
    <View style={styles.row}>
      {icon && <Image source={icon} style={styles.icon} />}
      <Text style={styles.text}>{text}</Text>
      <Text numberOfLines={2} style={[styles.value, { color: valueColour }]}>
        {value}
      </Text>
      <Image source={arrow} resizeMode="contain" style={styles.arrow} />
    </View>
    <RowLine start={15} />
  </Touch>
);

/**
 * The row has a least height and not a fixed one, so a value of two lines can make it taller.
 */
const styles = StyleSheet.create({
  box: { backgroundColor: "white" },
  row: {
    minHeight: 60,
    flexDirection: "row",
    alignItems: "center",
    paddingHorizontal: 15,
    paddingVertical: 8,
  },
  icon: { width: 24, height: 24 },
  text: { fontSize: 16, color: colours.ink },
  value: { flex: 1, marginLeft: 8, marginRight: 6, fontSize: 13, textAlign: "right" },
  arrow: { width: 14, height: 14 },
});
