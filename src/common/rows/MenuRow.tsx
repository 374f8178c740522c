/*
 * Draws a pressable entry with an optional picture, a name cut to one line and a mark at the end,
 * which is an arrow unless the holder gives another.
 */
import { Image, type ImageSourcePropType, StyleSheet, Text, View } from "react-native";
import arrow from "../../images/close_more.png";
import { colours } from "../colours";
import { Touch } from "../Touch";
import { RowLine } from "./RowLine";

interface Props {
  name: string;
  /**
   * Without it no space is kept, and the name starts at the padding.
   */
  picture?: ImageSourcePropType;
  /** At the end. */
  mark?: ImageSourcePropType;
  /** No other entry follows: there is no line below. */
  isAlone?: boolean;
  /**
   * Handed to Touch as it is, together with whatever it returns.
   */
  onPress(): unknown;
}

/** An entry of a menu, which leads on. */
export const MenuRow = ({ name, picture, mark = arrow, isAlone, onPress }: Props) => (
  <Touch style={styles.row} onPress={onPress}>
    <View style={styles.content}>
      {picture && <Image source={picture} style={styles.picture} />}
      <Text numberOfLines={1} style={styles.name}>
        {name}
      </Text>
      <Image source={mark} />
    </View>
    {!isAlone && <RowLine start={15} />}
  </Touch>
);

/**
 * The name takes all the free width, which pushes the mark to the end.
 */
const styles = StyleSheet.create({
  row: { backgroundColor: "white" },
  content: { height: 48, flexDirection: "row", alignItems: "center", gap: 12, paddingHorizontal: 15 },
  picture: { width: 22, height: 22 },
  name: { flex: 1, fontSize: 16, color: colours.ink },
});
