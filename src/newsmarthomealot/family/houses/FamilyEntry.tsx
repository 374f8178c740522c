import { Image, type ImageSourcePropType, StyleSheet, Text, View } from "react-native";
import { colours } from "../../../common/colours";
import { Touch } from "../../../common/Touch";
import arrowRight from "../../images/close_more.png";

interface Props {
  icon: ImageSourcePropType;
  title: string;
  /** Under the title, where they are known. */
  lines?: (string | null)[];
  hint: string;
  /** What a tap on the hint does, where that isn't the entry's own way. */
  onHint?(): unknown;
  red: boolean;
  onPress(): unknown;
}

/** A way on from the management of a family group. A red dot marks it until it is first taken. */
export const FamilyEntry = ({ icon, title, lines = [], hint, onHint, red, onPress }: Props) => (
  <Touch style={styles.entry} onPress={onPress}>
    <View>
      <Image source={icon} style={styles.icon} />
      {red && <View accessibilityLabel="新" style={styles.dot} />}
    </View>
    <View style={styles.texts}>
      <Text style={styles.title}>{title}</Text>
      {lines.map(
        line =>
          line && (
            <Text key={line} style={styles.line}>
              {line}
            </Text>
          ),
      )}
    </View>
    {onHint ? (
      <Touch style={styles.hint} onPress={onHint}>
        <Text style={styles.hintText}>{hint}</Text>
      </Touch>
    ) : (
      <Text style={[styles.hint, styles.hintText]}>{hint}</Text>
    )}
    <Image source={arrowRight} />
  </Touch>
);

const styles = StyleSheet.create({
  entry: {
    minHeight: 70,
    flexDirection: "row",
    alignItems: "center",
    paddingVertical: 12,
    paddingHorizontal: 15,
    backgroundColor: "white",
  },
  icon: { width: 30, height: 30 },
  dot: {
    position: "absolute",
    right: -4,
    top: -2,
    width: 8,
    height: 8,
    borderRadius: 4,
    backgroundColor: colours.red,
  },
  texts: { marginLeft: 12, marginRight: 10, flexShrink: 1 },
  title: { fontSize: 16, color: colours.ink },
  line: { marginTop: 4, fontSize: 12, color: colours.grey },
  hint: { flex: 1, marginRight: 8 },
  hintText: { fontSize: 13, color: colours.grey, textAlign: "right" },
});
