/*
 * Frames a title and its rows in a card, with a dashed line under the title and an indented one
 * between rows. Without rows the title and its line remain.
 */
import { Children, type ReactNode } from "react";
import { StyleSheet, Text, View } from "react-native";
import { colours } from "../../colours";
import { DashLine } from "../../widgets/DashLine";

/**
 * A null or false among several children still counts as a place and gets a line above it, so pass
 * real rows only.
 */
interface Props {
  title: string;
  /** One row an offer. */
  children?: ReactNode;
}

/** A white card with offers of one kind. */
export const OfferSection = ({ title, children }: Props) => (
  <View style={styles.card}>
    <Text style={styles.title}>{title}</Text>
    <DashLine itemWidth={8} />
    {Children.map(children, (row, place) => (
      <>
        {place > 0 && (
          <View style={styles.between}>
            <DashLine itemWidth={8} />
          </View>
        )}
        {row}
      </>
    ))}
  </View>
);

const styles = StyleSheet.create({
  card: { marginTop: 10, paddingHorizontal: 15, backgroundColor: "white" },
  title: { marginVertical: 13, fontSize: 15, fontWeight: "bold", color: colours.ink },
  between: { marginLeft: 30 },
});
