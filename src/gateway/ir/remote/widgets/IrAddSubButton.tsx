/*
 * Draws a pad with a key for more, a key for less and a text between them. Both keys share one
 * background, while each has its own icon and its own press and long press, which `useKeyPress`
 * directs by the page's mode.
 */
import { observer } from "mobx-react";
import { Image, Text, View } from "react-native";
import { colours } from "../../../../common/colours";
import { makeStyles } from "../../../../common/perDevice";
import { Touch } from "../../../../common/Touch";
import type { FeebiIrKey } from "../keys/FeebiIrKey";
import { FeebiIrKeyUtils } from "../keys/FeebiIrKeyUtils";
import { type IrKeyHandlers, nameOf, useKeyPress } from "./keyPress";

interface Props extends IrKeyHandlers {
  addIrKey: FeebiIrKey;
  subIrKey: FeebiIrKey;
  text: string;
  /** The pad lies, with less at the left. Otherwise it stands, with more on top. */
  lying?: boolean;
  /**
   * Counts only for a standing pad; a lying one is always 160 by 80.
   */
  height?: number;
}

/** Two keys that make something more or less. */
export const IrAddSubButton = observer(function IrAddSubButton(props: Props) {
  const { addIrKey, subIrKey, text, lying, height = 160 } = props;
  const { isLearned, press, hold } = useKeyPress(props, "该按键未学习，请先学习");
  // One learned key is enough to light the shared background, though the other key's icon stays
  // grey. The picture is chosen by the code of `addIrKey` alone.
  const isAnyLearned = isLearned(addIrKey) || isLearned(subIrKey);
  const ground = FeebiIrKeyUtils.getKeyBgImg(addIrKey.keyCode)[isAnyLearned ? 0 : 1];
  const size = lying ? { width: 160, height: 80 } : { width: 64, height };
  const button = (key: FeebiIrKey) => (
    <Touch
      accessibilityLabel={nameOf(key)}
      style={styles.key}
      hitSlop={4}
      onPress={() => press(key)}
      onLongPress={() => hold(key)}
    >
      <Image source={FeebiIrKeyUtils.getKeyImg(key.keyCode)[isLearned(key) ? 0 : 1]} />
    </Touch>
  );
  // Children are laid out from top to bottom or from left to right, so the two keys swap places
  // when the pad lies.
  return (
    <View style={[size, styles.pad, lying && styles.lying]}>
      {ground && <Image source={ground} style={[styles.ground, size]} />}
      {button(lying ? subIrKey : addIrKey)}
      <Text style={styles.text}>{text}</Text>
      {button(lying ? addIrKey : subIrKey)}
    </View>
  );
});

const styles = makeStyles(() => ({
  pad: { justifyContent: "space-evenly", alignItems: "center" },
  lying: { flexDirection: "row" },
  ground: { position: "absolute", resizeMode: "stretch" },
  key: { padding: 10 },
  text: { fontSize: 14, color: colours.grey },
}));
