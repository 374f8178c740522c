/*
 * Draws one tappable row in one of two forms. Given a `desc`, it is a button that shows the text
 * and an arrow; otherwise it shows a choice mark and reports itself as a checkbox or radio,
 * checked or not. It keeps no state: its holder passes `isSelect` and changes it in `onPress`.
 */
import { Image, StyleSheet, Text, View } from "react-native";
import { colours } from "../../../common/colours";
import { Touch } from "../../../common/Touch";
import { ChoiceMark } from "../../../common/widgets/ChoiceMark";
import arrowRight from "../../images/close_more.png";

interface Props {
  title: string;
  subTitle?: string;
  isSelect?: boolean;
  /** Several can be chosen. */
  isOneOfMany?: boolean;
  /** What stands behind the row, when it leads to another screen. */
  desc?: string;
  onPress(): unknown;
}

/** Something to choose, with its mark, or the way to further choices. */
export function SceneSelectRow({ title, subTitle, isSelect = false, isOneOfMany, desc, onPress }: Props) {
  // Compares with `undefined`, so an empty `desc` still makes a row with an arrow. `isSelect` and
  // `isOneOfMany` then have no effect.
  const leadsOn = desc !== undefined;
  // Changes the role for screen readers only; the mark is drawn from `isSelect` alone.
  const choice = isOneOfMany ? "checkbox" : "radio";
  return (
    <Touch
      accessibilityRole={leadsOn ? "button" : choice}
      accessibilityState={leadsOn ? undefined : { checked: isSelect }}
      style={styles.row}
      onPress={onPress}
    >
      <View style={styles.content}>
        <View style={styles.texts}>
          <Text style={styles.title}>{title}</Text>
          {subTitle !== undefined && <Text style={styles.subTitle}>{subTitle}</Text>}
        </View>
        {leadsOn && (
          <Text numberOfLines={2} style={styles.desc}>
            {desc}
          </Text>
        )}
        {leadsOn ? (
          <Image source={arrowRight} style={styles.arrow} />
        ) : (
          <ChoiceMark checked={isSelect} style={styles.mark} />
        )}
      </View>
      <View style={styles.line} />
    </Touch>
  );
}

/**
 * `minHeight` lets a row grow for a subtitle or a `desc` of two lines.
 */
const styles = StyleSheet.create({
  row: { backgroundColor: "white" },
  content: { minHeight: 60, flexDirection: "row", alignItems: "center", paddingHorizontal: 15 },
  line: { height: 1, marginLeft: 15, backgroundColor: colours.lineSoft },
  texts: { flex: 1, marginRight: 10 },
  title: { fontSize: 16, color: colours.ink },
  subTitle: { marginTop: 4, fontSize: 13, color: colours.grey },
  desc: { maxWidth: 130, marginRight: 8, fontSize: 14, color: colours.grey, textAlign: "right" },
  arrow: { width: 8, height: 14 },
  mark: { width: 20, height: 20 },
});
