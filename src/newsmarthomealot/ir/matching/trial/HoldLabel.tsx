/*
 * Draws the green pill with its one line of text. HoldButton makes it pressable and TrialOverlay
 * draws it again on top.
 */
import { StyleSheet, Text, View } from "react-native";
import { colours } from "../../../../common/colours";

/** The look of the hold button. */
export const HoldLabel = ({ text }: { text: string }) => (
  <View style={styles.button}>
    <Text numberOfLines={1} adjustsFontSizeToFit style={styles.text}>
      {text}
    </Text>
  </View>
);

/**
 * The radius is half the height, so both ends are half circles.
 */
const styles = StyleSheet.create({
  button: {
    height: 56,
    marginHorizontal: 30,
    paddingHorizontal: 20,
    justifyContent: "center",
    alignItems: "center",
    borderRadius: 28,
    backgroundColor: colours.green,
  },
  text: { fontSize: 18, color: "white" },
});
