/*
 * Draws a community's name between an icon and an arrow, and reports taps. Whether the group is
 * open is decided by the parent, so a tap changes nothing here until a new `open` arrives.
 */
import { Image, StyleSheet, Text } from "react-native";
import { colours } from "../../common/colours";
import { Touch } from "../../common/Touch";
import arrow from "../../images/arrowDown.png";
import community from "./images/community.png";

interface Props {
  name: string;
  /**
   * While false, the arrow is turned a quarter to the left and a thin line closes the header off
   * below.
   */
  open: boolean;
  onPress(): void;
}

/** Above a community's doors; a tap shows or hides them. */
export const CommunityHeader = ({ name, open, onPress }: Props) => (
  <Touch
    style={[styles.header, !open && styles.closed]}
    accessibilityState={{ expanded: open }}
    onPress={onPress}
  >
    <Image source={community} />
    <Text numberOfLines={1} style={styles.name}>
      {name}
    </Text>
    <Image source={arrow} style={!open && styles.aside} />
  </Touch>
);

const styles = StyleSheet.create({
  header: {
    minHeight: 48,
    flexDirection: "row",
    alignItems: "center",
    gap: 8,
    paddingHorizontal: 15,
    backgroundColor: "white",
  },
  closed: { borderBottomWidth: 0.5, borderColor: colours.line },
  name: { flex: 1, fontSize: 16, color: colours.ink },
  aside: { transform: [{ rotate: "-90deg" }] },
});
