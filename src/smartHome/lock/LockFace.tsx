/*
 * Shows whether the lock is awake, in words and colour, above a picture of the lock that carries
 * the open button. The component holds no state and sends no command: `isActive` comes from the
 * caller, and both presses go back to it.
 */
import type { ReactNode } from "react";
import { Image, Text, View } from "react-native";
import { colours } from "../../common/colours";
import { makeStyles } from "../../common/perDevice";
import { Touch } from "../../common/Touch";
import front from "../../newsmarthomealot/images/doorLockFront.png";
import openIcon from "../../newsmarthomealot/images/doorLockOpen.png";
import helpIcon from "../../newsmarthomealot/images/helpIcon.png";

interface Props {
  /** Somebody has woken the lock, so that it can be opened from afar. */
  isActive: boolean;
  /**
   * The icon is only 20 across. With the 12 that `hitSlop` adds on each side, a finger has 44 to
   * hit.
   */
  onHelp(): void;
  /**
   * Called for a sleeping lock too, as `isActive` only turns the button grey. The caller has to
   * decide what a press means then.
   */
  onOpen(): void;
  /** Stands above. */
  children?: ReactNode;
}

/** A lock of a gateway: whether it may be opened from afar now, and the way to its keypad. */
export const LockFace = ({ isActive, onHelp, onOpen, children }: Props) => (
  <View style={styles.page}>
    {children}
    <View style={styles.state}>
      <Text style={styles.text}>门锁状态</Text>
      <Text style={[styles.text, { color: isActive ? colours.green : colours.orange }]}>
        {isActive ? "已激活" : "未激活"}
      </Text>
      <Touch accessibilityLabel="远程开锁激活帮助" hitSlop={12} onPress={onHelp}>
        <Image source={helpIcon} style={styles.help} />
      </Touch>
    </View>
    <View style={styles.lock}>
      <Image source={front} style={styles.front} />
      <Touch style={[styles.button, !isActive && styles.inactive]} onPress={onOpen}>
        <Image source={openIcon} style={styles.buttonIcon} />
        <Text style={styles.buttonText}>开锁</Text>
      </Touch>
    </View>
  </View>
);

/**
 * All measures of the lock are parts of the width, so the button keeps its place on the picture on
 * every screen. At a width of 400 the picture is 348 by 480, and the button is 120 across with 140
 * free on either side, 100 above the bottom.
 */
const styles = makeStyles(({ width }) => ({
  page: { flex: 1, alignItems: "center", backgroundColor: "white" },
  state: { flexDirection: "row", alignItems: "center", gap: 8, paddingVertical: 16 },
  text: { fontSize: 16, color: colours.ink },
  help: { width: 20, height: 20 },
  lock: { width, height: 1.2 * width, alignItems: "center" },
  front: { width: 0.87 * width, height: 1.2 * width },
  button: {
    position: "absolute",
    left: 0.35 * width,
    bottom: 0.25 * width,
    width: 0.3 * width,
    height: 0.3 * width,
    borderRadius: 0.15 * width,
    justifyContent: "center",
    alignItems: "center",
    gap: 4,
    backgroundColor: colours.green,
  },
  inactive: { backgroundColor: colours.grey },
  buttonIcon: { width: 0.09 * width, height: 0.09 * width },
  buttonText: { fontSize: 16, color: "white" },
}));
