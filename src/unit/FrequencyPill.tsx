import { StyleSheet, Text } from "react-native";
import { colours } from "../common/colours";

/** How often a day the holder of a pass goes out. */
export const FrequencyPill = ({ text }: { text: string }) => <Text style={styles.pill}>{text}</Text>;

const styles = StyleSheet.create({
  pill: {
    paddingHorizontal: 10,
    paddingVertical: 3,
    borderRadius: 10,
    overflow: "hidden",
    fontSize: 12,
    color: colours.greyDeep,
    backgroundColor: colours.groundSoft,
  },
});
