/*
 * Lays a record out inside a detail card: first the lines of facts, then a dashed rule, the free
 * text and the thumbnails. It holds no state and changes nothing in what it is given. The
 * navigation isn't used here but goes on to the thumbnails, which open the gallery with it.
 */
import type { ReactNode } from "react";
import { StyleSheet, Text, View } from "react-native";
import { colours } from "../../common/colours";
import type { Navigation } from "../../common/Navigation";
import { DashLine } from "../../common/widgets/DashLine";
import { DetailCard } from "./DetailCard";
import { Thumbnails } from "./Thumbnails";

export interface DetailLine {
  /**
   * Also the row's React key, so no two lines of one card may share a label.
   */
  label: string;
  /**
   * Cut off after two lines; without it the row still stands, with its label alone.
   */
  value?: string | null;
}

interface Props {
  title: string;
  /**
   * Shown in the order given.
   */
  lines: readonly DetailLine[];
  /** What the resident wrote. */
  text?: string | null;
  /** The addresses of their pictures. */
  pictures: readonly string[];
  navigation: Navigation;
}

/** What a resident has told the property office: the facts, their own words, and their pictures. */
export const RecordCard = ({ title, lines, text, pictures, navigation }: Props): ReactNode => (
  <DetailCard title={title}>
    {lines.map(({ label, value }) => (
      <View key={label} style={styles.line}>
        <Text style={styles.label}>{label}</Text>
        <Text numberOfLines={2} style={styles.value}>
          {value}
        </Text>
      </View>
    ))}
    <View style={styles.rule}>
      <DashLine itemWidth={5} />
    </View>
    <Text style={styles.text}>{text}</Text>
    <Thumbnails pictures={pictures} navigation={navigation} />
  </DetailCard>
);

const styles = StyleSheet.create({
  line: { flexDirection: "row", marginBottom: 10 },
  label: { marginRight: 15, fontSize: 14, lineHeight: 20, color: colours.grey },
  value: { flex: 1, fontSize: 14, lineHeight: 20, color: colours.ink, textAlign: "right" },
  rule: { marginTop: 5, marginBottom: 15 },
  text: { fontSize: 15, lineHeight: 22, color: colours.ink },
});
