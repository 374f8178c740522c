import type { ReactNode } from "react";
import { Image, StyleSheet, Text, View } from "react-native";
import { colours } from "../../common/colours";
import { makeStyles } from "../../common/perDevice";
import { Touch } from "../../common/Touch";
import closeIcon from "../images/ic_close.png";

interface Props {
  /** A picture from edge to edge over the content. */
  header?: ReactNode;
  /** Only as high as its content. */
  low?: boolean;
  /** A cross at the top right; none without it. */
  onClose?(): void;
  children: ReactNode;
  /** Buttons at the foot, side by side. */
  actions?: { text: string; colour?: string; onPress(): void }[];
}

/** The white square card on which the smart home greets, invites and asks. */
export function HomeCard({ header, low, onClose, children, actions = [] }: Props) {
  return (
    <View style={[styles.card, !low && styles.square]}>
      {header}
      <View style={styles.content}>{children}</View>
      {actions.length > 0 && (
        <View style={styles.actions}>
          {actions.map(({ text, colour = colours.grey, onPress }) => (
            <Touch key={text} style={styles.action} onPress={onPress}>
              <Text style={[styles.actionText, { color: colour }]}>{text}</Text>
            </Touch>
          ))}
        </View>
      )}
      {onClose && (
        <Touch style={styles.close} hitSlop={8} accessibilityLabel="关闭" onPress={onClose}>
          <Image source={closeIcon} style={styles.cross} />
        </Touch>
      )}
    </View>
  );
}

const styles = makeStyles(({ width }) => ({
  card: { width: 0.72 * width, borderRadius: 5, overflow: "hidden", backgroundColor: "white" },
  square: { minHeight: 0.72 * width },
  content: {
    // Not `flex`: on phones, a card that is as high as its content would leave none to the text.
    flexGrow: 1,
    alignItems: "center",
    justifyContent: "center",
    paddingHorizontal: 20,
    paddingVertical: 24,
  },
  actions: {
    flexDirection: "row",
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: colours.lineSoft,
  },
  action: { flex: 1, height: 48, justifyContent: "center", alignItems: "center" },
  actionText: { fontSize: 16 },
  close: { position: "absolute", top: 10, right: 10 },
  cross: { width: 20, height: 20 },
}));
