/*
 * Draws a picture above its title as a single touchable tile. Being disabled blocks the touch and
 * greys the title but leaves the picture alone, so the caller has to pass a grey one itself.
 */
import { Image, type ImageSourcePropType, StyleSheet, Text } from "react-native";
import { ThrottledTouchable } from "../../../common/buttons/ThrottledTouchable";
import { colours } from "../../../common/colours";

interface Props {
  title: string;
  picture: ImageSourcePropType;
  disabled?: boolean;
  onPress(): void;
}

/** One of the things that a lock's screen leads to. */
export const LockTile = ({ title, picture, disabled, onPress }: Props) => (
  <ThrottledTouchable
    touchType="TouchableOpacity"
    touchStyle={styles.touch}
    style={styles.tile}
    disabled={disabled}
    onPress={onPress}
  >
    <Image source={picture} style={styles.picture} />
    <Text style={[styles.title, disabled && styles.disabled]}>{title}</Text>
  </ThrottledTouchable>
);

/**
 * `disabled` comes after `title` in the list of styles, so its colour wins.
 */
const styles = StyleSheet.create({
  touch: { flex: 1 },
  tile: { alignItems: "center", gap: 6, paddingVertical: 10 },
  picture: { width: 60, height: 60 },
  title: { fontSize: 14, color: colours.ink },
  disabled: { color: colours.grey },
});
