/*
 * Draws a house as a radio button. It keeps no choice itself: the caller's `isChosen` decides the
 * state read aloud, the green name and the tick together.
 */
import { Image, type ImageSourcePropType, Text } from "react-native";
import { colours } from "../../common/colours";
import { makeStyles } from "../../common/perDevice";
import { Touch } from "../../common/Touch";

interface Props {
  name?: string;
  isChosen: boolean;
  /** Marks the chosen one. */
  tick: ImageSourcePropType;
  onPress(): unknown;
}

/** One of the resident's houses to choose from. */
export const HouseRow = ({ name, isChosen, tick, onPress }: Props) => (
  <Touch
    accessibilityRole="radio"
    accessibilityState={{ checked: isChosen }}
    style={styles.row}
    onPress={onPress}
  >
    <Text numberOfLines={1} style={[styles.name, isChosen && styles.chosen]}>
      {name}
    </Text>
    {isChosen && <Image source={tick} style={styles.tick} />}
  </Touch>
);

/**
 * The name takes the width that is left, so a long one is cut short instead of pushing the tick
 * out of the row.
 */
const styles = makeStyles(({ height }) => ({
  row: { height: 0.08 * height, flexDirection: "row", alignItems: "center", paddingHorizontal: 32 },
  name: { flex: 1, fontSize: 15, color: colours.ink },
  chosen: { color: colours.green },
  tick: { width: 18, height: 13, marginLeft: 15 },
}));
