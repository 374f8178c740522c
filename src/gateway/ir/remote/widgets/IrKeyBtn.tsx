/*
 * Draws a single key as an icon or, where it has none, as its name, coloured by whether it can be
 * sent. Presses go through `useKeyPress`; while the page is edited, a badge for deleting is laid
 * over the key as a second touch area.
 */
import { observer } from "mobx-react";
import { Image, type StyleProp, Text, View, type ViewStyle } from "react-native";
import { colours } from "../../../../common/colours";
import { makeStyles } from "../../../../common/perDevice";
import { Touch } from "../../../../common/Touch";
import { IrPageMode } from "../../../../host/GatewayKitConstants";
import deleteIcon from "../../../../images/image_delete.png";
import type { FeebiIrKey } from "../keys/FeebiIrKey";
import { FeebiIrKeyUtils } from "../keys/FeebiIrKeyUtils";
import { type IrKeyHandlers, nameOf, useKeyPress } from "./keyPress";

interface Props extends IrKeyHandlers {
  irKey: FeebiIrKey;
  width?: number;
  height?: number;
  /** The name stands beneath the icon, in place of one of the two alone. */
  captioned?: boolean;
  style?: StyleProp<ViewStyle>;
}

/**
 * A name of six characters stays whole; one of eight, such as "ABCDEFGH", becomes "ABCDEF...". The
 * accessibility label keeps the full name.
 */
const LONGEST = 6;
const shortened = (name: string): string => (name.length > LONGEST ? `${name.slice(0, LONGEST)}...` : name);

/** One key of a remote. */
export const IrKeyBtn = observer(function IrKeyBtn(props: Props) {
  const { irKey, width = 60, height = 60, captioned = false, style, mode, onDelete } = props;
  // This refusal is told only where a key is being chosen for an action. In the other modes an
  // unlearned key is handed to the page.
  const { isLearned, press, hold } = useKeyPress(props, "该按键还未学习，请长按按键进行学习操作");
  const { keyCode } = irKey;
  const isAddKey = FeebiIrKeyUtils.isAddBtn(keyCode);
  // Picks from the pairs of pictures: 0 is the learned look, 1 the grey one. The key for adding
  // never has a code to send, yet must look usable.
  const look = isLearned(irKey) || isAddKey ? 0 : 1;
  const icon = FeebiIrKeyUtils.getKeyImg(keyCode)[look];
  const ground = FeebiIrKeyUtils.getKeyBgImg(keyCode)[look];
  const name = nameOf(irKey);
  // Used in one of two spots: on the face when there is no icon, or beneath it when `captioned` is
  // set and there is one. So the name is never drawn twice.
  const label = (
    <Text
      numberOfLines={1}
      style={[
        { fontSize: FeebiIrKeyUtils.getKeyFontSize(keyCode) },
        look === 0 ? styles.learned : styles.unlearned,
      ]}
    >
      {shortened(name)}
    </Text>
  );
  return (
    <View style={style}>
      <Touch
        // The title bar has a "返回" of its own.
        accessibilityLabel={name === "返回" ? "返回键" : name}
        style={styles.key}
        onPress={() => press(irKey)}
        onLongPress={() => hold(irKey)}
      >
        <View style={[styles.face, { width, height }]}>
          {ground && <Image source={ground} style={[styles.ground, { width, height }]} />}
          {icon ? <Image source={icon} /> : label}
        </View>
        {captioned && icon && label}
      </Touch>
      {mode === IrPageMode.EDIT && !isAddKey && (
        <Touch
          accessibilityLabel={`删除${name}`}
          hitSlop={5}
          style={styles.badge}
          onPress={() => onDelete(irKey)}
        >
          <Image source={deleteIcon} />
        </Touch>
      )}
    </View>
  );
});

const styles = makeStyles(() => ({
  key: { alignItems: "center" },
  face: { padding: 2, justifyContent: "center", alignItems: "center", overflow: "hidden" },
  ground: { position: "absolute", resizeMode: "stretch" },
  learned: { color: colours.green },
  unlearned: { color: colours.grey },
  badge: { position: "absolute", top: 8, right: 5 },
}));
