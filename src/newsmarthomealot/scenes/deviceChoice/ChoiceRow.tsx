import { Image, type ImageSourcePropType, StyleSheet, Text, View } from "react-native";
import { colours } from "../../../common/colours";
import { RowLine } from "../../../common/rows/RowLine";
import { Touch } from "../../../common/Touch";
import arrowRight from "../../images/close_more.png";

interface Props {
  icon?: ImageSourcePropType;
  text?: string;
  /** A row with a long text grows. */
  height?: number;
  /** At the right end: an arrow where the row leads on, or a tick. */
  mark?: ImageSourcePropType | null;
  onPress(): unknown;
}

/** Something to choose with one tap. */
export const ChoiceRow = ({ icon, text, height = 60, mark = arrowRight, onPress }: Props) => (
  <Touch onPress={onPress}>
    <View style={[styles.row, { minHeight: height }]}>
      {icon && <Image source={icon} style={styles.icon} />}
      <Text style={styles.text}>{text}</Text>
      {mark && <Image source={mark} resizeMode="contain" style={styles.mark} />}
    </View>
    <RowLine start={15} />
  </Touch>
);

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", paddingHorizontal: 15, paddingVertical: 5 },
  icon: { width: 50, height: 50, marginRight: 10 },
  text: { flex: 1, marginRight: 10, fontSize: 16, color: colours.ink },
  mark: { width: 14, height: 14 },
});
