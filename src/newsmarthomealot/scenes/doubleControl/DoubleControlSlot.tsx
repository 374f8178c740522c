/*
 * Draws a framed plus or switch picture with a caption of at most two lines below it. The text and
 * the choice between the two come from the caller, so nothing here depends on the device itself.
 */
import { Image, StyleSheet, Text, View } from "react-native";
import { colours } from "../../../common/colours";
import { Touch } from "../../../common/Touch";
import switchPicture from "../../images/ic_switch.png";

interface Props {
  caption: string;
  /** A free slot shows a plus. */
  isFree: boolean;
  /**
   * Left out for a slot that mustn't react, as in a pair that has lost a device: the slot is still
   * drawn, but disabled.
   */
  onPress?(): void;
}

/** One of the two devices of a pair. */
export function DoubleControlSlot({ caption, isFree, onPress }: Props) {
  return (
    <Touch style={styles.slot} disabled={!onPress} onPress={onPress}>
      <View style={styles.frame}>
        {isFree ? (
          <Text style={styles.plus}>+</Text>
        ) : (
          <Image source={switchPicture} style={styles.picture} />
        )}
      </View>
      <Text numberOfLines={2} style={styles.caption}>
        {caption}
      </Text>
    </Touch>
  );
}

const styles = StyleSheet.create({
  slot: { flex: 1, alignItems: "center", paddingHorizontal: 5 },
  frame: {
    width: 60,
    height: 60,
    justifyContent: "center",
    alignItems: "center",
    borderWidth: 1,
    borderRadius: 5,
    borderColor: colours.line,
  },
  picture: { width: 50, height: 50 },
  plus: { fontSize: 30, lineHeight: 36, color: colours.grey },
  caption: { marginTop: 8, fontSize: 14, lineHeight: 18, color: colours.ink, textAlign: "center" },
});
