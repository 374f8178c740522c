/*
 * Lays five keys out as a cross in a square: one above, three across the middle, one below. The
 * rows share the height equally and centre their keys, so the single ones stand in line with the
 * centre key. Names, icons and handlers come from the caller; the pad keeps no state.
 */
import {
  Image,
  type ImageSourcePropType,
  type StyleProp,
  Text,
  type TextStyle,
  View,
  type ViewStyle,
} from "react-native";
import { colours } from "../colours";
import { makeStyles } from "../perDevice";
import { Touch } from "../Touch";

export interface PadKey {
  /** Without an icon it stands on the key. */
  name: string;
  icon?: ImageSourcePropType;
  /**
   * Applies to the name on the key, so it has no effect when there is an icon.
   */
  textStyle?: StyleProp<TextStyle>;
  onPress(): void;
  onLongPress?(): void;
}

interface Props {
  /**
   * The side of the square: 150 gives keys of about 50 by 50.
   */
  size: number;
  /**
   * Stretched to the square. It is drawn first and positioned absolutely, so the keys lie over it
   * and the rows keep their height.
   */
  ground?: ImageSourcePropType;
  up: PadKey;
  left: PadKey;
  centre: PadKey;
  right: PadKey;
  down: PadKey;
  style?: StyleProp<ViewStyle>;
}

/** The round part of a remote that moves about in an appliance's menus. */
export const ArrowPad = ({ size, ground, up, left, centre, right, down, style }: Props) => (
  <View style={[{ width: size, height: size }, style]}>
    {ground && <Image source={ground} style={[styles.ground, { width: size, height: size }]} />}
    <View style={styles.row}>
      <PadButton of={up} />
    </View>
    <View style={styles.row}>
      <PadButton of={left} />
      <PadButton of={centre} />
      <PadButton of={right} />
    </View>
    <View style={styles.row}>
      <PadButton of={down} />
    </View>
  </View>
);

/**
 * The name is the accessibility label in either case, so a key that shows only an icon can still
 * be told by it.
 */
const PadButton = ({ of: { name, icon, textStyle, onPress, onLongPress } }: { of: PadKey }) => (
  <Touch accessibilityLabel={name} style={styles.key} onPress={onPress} onLongPress={onLongPress}>
    {icon ? (
      <Image source={icon} style={styles.icon} />
    ) : (
      <Text style={[styles.text, textStyle]}>{name}</Text>
    )}
  </Touch>
);

/**
 * Three keys of 33.3% come to 99.9% and fit in a row.
 */
const styles = makeStyles(() => ({
  ground: { position: "absolute", resizeMode: "stretch" },
  row: { flex: 1, flexDirection: "row", justifyContent: "center" },
  key: { width: "33.3%", justifyContent: "center", alignItems: "center" },
  icon: { width: 20, height: 20, resizeMode: "contain" },
  text: { fontSize: 12, color: colours.grey },
}));
