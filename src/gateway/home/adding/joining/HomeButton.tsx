/*
 * Draws a back arrow with "首页" beside it and leaves the press to its owner; the adding page puts
 * it in the header of the result, where going back leads to the first screen.
 */
import { Image, StyleSheet, Text } from "react-native";
import { colours } from "../../../../common/colours";
import { Touch } from "../../../../common/Touch";
import backIcon from "../../../../images/backIcon.png";

/** The header's back button where it leads to the home. */
export const HomeButton = ({ onPress }: { onPress(): void }) => (
  <Touch style={styles.button} onPress={onPress}>
    <Image source={backIcon} style={styles.icon} />
    <Text style={styles.text}>首页</Text>
  </Touch>
);

const styles = StyleSheet.create({
  button: { height: 40, flexDirection: "row", alignItems: "center", paddingHorizontal: 10 },
  icon: { width: 20, height: 20 },
  text: { fontSize: 16, color: colours.green },
});
