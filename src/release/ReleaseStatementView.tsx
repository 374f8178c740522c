/*
 * Shows a disclaimer under a fixed heading with a small coloured bar before it. The caller
 * supplies the text and may choose the bar's colour, which is green by default.
 */
import { StyleSheet, Text, View } from "react-native";
import { colours } from "../common/colours";

interface Props {
  statement: string;
  /** Of the mark before the title. */
  colour?: string;
}

/** Whoever applies answers for what is carried out. */
export const ReleaseStatementView = ({ statement, colour = colours.green }: Props) => (
  <View style={styles.statement}>
    <View style={styles.heading}>
      <View style={[styles.bar, { backgroundColor: colour }]} />
      <Text style={styles.title}>物品放行免责声明</Text>
    </View>
    <Text style={styles.text}>{statement}</Text>
  </View>
);

/**
 * The bar has a size but no colour here; the component adds it from its colour prop.
 */
const styles = StyleSheet.create({
  statement: { gap: 8, padding: 15 },
  heading: { flexDirection: "row", alignItems: "center", gap: 8 },
  bar: { width: 3, height: 15 },
  title: { fontSize: 15, fontWeight: "bold", color: colours.ink },
  text: { fontSize: 13, lineHeight: 19, color: colours.greyDeep },
});
