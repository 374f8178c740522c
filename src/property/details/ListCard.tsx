/*
 * Draws one record as a card with two parts. The upper part is a single touch area with the title
 * and badge, the beginning of the text, and a label with its value. The children come after that
 * area, so a button among them has its own press and doesn't set off the card's.
 */
import type { ReactNode } from "react";
import { StyleSheet, Text, View } from "react-native";
import { colours } from "../../common/colours";
import { Touch } from "../../common/Touch";
import type { DetailLine } from "./RecordCard";

/** How far a matter is. */
export interface Badge {
  /**
   * Its length chooses the shape: up to three characters keep a minimum width of 51, while four or
   * more take 58 and a little more height.
   */
  text: string;
  colour: string;
}

interface Props {
  /**
   * When it is missing, its empty text still fills the row and so keeps the badge at the right
   * edge.
   */
  title?: string;
  badge?: Badge;
  /** What the resident wrote; the beginning is shown. */
  text?: string | null;
  /**
   * The label stands at the left and the value at the right of the bottom row.
   */
  line: DetailLine;
  onPress(): unknown;
  /** What lies below, and isn't pressed with the card. */
  children?: ReactNode;
}

/** A record in its list. */
export const ListCard = ({ title, badge, text, line, onPress, children }: Props) => (
  <View style={styles.card}>
    <Touch style={styles.body} onPress={onPress}>
      <View style={styles.row}>
        <Text numberOfLines={1} style={styles.title}>
          {title}
        </Text>
        {badge && (
          <View
            style={[styles.badge, badge.text.length > 3 && styles.wide, { backgroundColor: badge.colour }]}
          >
            <Text style={styles.status}>{badge.text}</Text>
          </View>
        )}
      </View>
      <Text numberOfLines={2} style={styles.text}>
        {text}
      </Text>
      <View style={styles.row}>
        <Text style={styles.small}>{line.label}</Text>
        <Text style={styles.small}>{line.value}</Text>
      </View>
    </Touch>
    {children}
  </View>
);

/**
 * The badge's right margin of -15 undoes the body's horizontal padding of 15; change the two
 * together.
 */
const styles = StyleSheet.create({
  card: { marginTop: 10, marginHorizontal: 10, borderRadius: 8, backgroundColor: "white" },
  body: { paddingVertical: 12, paddingHorizontal: 15 },
  row: { flexDirection: "row", justifyContent: "space-between", alignItems: "center" },
  title: { flex: 1, marginRight: 10, fontSize: 16, lineHeight: 25, fontWeight: "bold", color: colours.ink },
  // It ends at the card's own edge.
  badge: {
    minWidth: 51,
    minHeight: 22,
    paddingHorizontal: 5,
    marginRight: -15,
    justifyContent: "center",
    alignItems: "center",
    borderTopLeftRadius: 11,
    borderBottomLeftRadius: 11,
  },
  wide: { minWidth: 58, minHeight: 25 },
  status: { fontSize: 12, color: "white" },
  text: {
    marginTop: 10,
    marginBottom: 10,
    paddingTop: 12,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderColor: colours.line,
    fontSize: 14,
    lineHeight: 20,
    color: colours.greyDeep,
  },
  small: { fontSize: 13, color: colours.grey },
});
