/*
 * Draws a white card of fixed size: the caller's children on top and one full-width button under a
 * thin line. It holds no state and closes nothing itself; a press only calls `onPress`.
 */
import type { ReactNode } from "react";
import { StyleSheet, Text, View } from "react-native";
import { colours } from "../../../common/colours";
import { Touch } from "../../../common/Touch";

interface Props {
  /** On the button at its foot. */
  button: string;
  buttonColour: string;
  onPress(): void;
  /**
   * The card is 216 high and its foot takes 44, so 172 remain for these. One of them needs `flex:
   * 1` to push the button down to the edge.
   */
  children: ReactNode;
}

/** What the dialogs about a home's house look like. */
export const HouseCard = ({ button, buttonColour, onPress, children }: Props) => (
  <View style={styles.card}>
    {children}
    <Touch style={styles.foot} onPress={onPress}>
      <Text style={[styles.button, { color: buttonColour }]}>{button}</Text>
    </Touch>
  </View>
);

const styles = StyleSheet.create({
  card: { width: 270, height: 216, borderRadius: 8, alignItems: "center", backgroundColor: "white" },
  foot: {
    height: 44,
    alignSelf: "stretch",
    borderTopWidth: 1,
    borderColor: colours.lineSoft,
    justifyContent: "center",
    alignItems: "center",
  },
  button: { fontSize: 16 },
});
