/*
 * Draws the heading of a group in a form as plain text in the header role, so that a screen reader
 * announces it as one.
 */
import { StyleSheet, Text } from "react-native";
import { colours } from "../../common/colours";

/** The grey strip above a group of rows. */
export const FormSection = ({ title }: { title: string }) => (
  <Text accessibilityRole="header" style={styles.title}>
    {title}
  </Text>
);

const styles = StyleSheet.create({
  title: {
    paddingHorizontal: 15,
    paddingVertical: 10,
    fontSize: 14,
    color: colours.greyDeep,
    backgroundColor: colours.ground,
  },
});
