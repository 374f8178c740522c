import type { ReactNode } from "react";
import { Image, type StyleProp, StyleSheet, Text, View, type ViewStyle } from "react-native";
import { colours } from "../../common/colours";
import { ModalFrame } from "../../common/layers/ModalFrame";
import { Touch } from "../../common/Touch";
import guideLine from "../images/guide_line.png";

/**
 * Dims the window to explain a screen at its first use. The children stand at places of the window: copies of the
 * elements that are explained, with pointers, words and a button. Only the button leads on, not even the back key.
 */
export const CoachMark = ({ visible, children }: { visible: boolean; children: ReactNode }) => (
  <ModalFrame visible={visible} dim={colours.shade}>
    <View style={StyleSheet.absoluteFill}>{children}</View>
  </ModalFrame>
);

/** Leads from an element to the words about it. */
export const CoachPointer = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  <View style={style}>
    <Image source={guideLine} style={styles.pointer} />
  </View>
);

/** The words about an element, on a ground of their own: the dimmed screen has words, too. */
export const CoachText = ({ children }: { children: string }) => <Text style={styles.words}>{children}</Text>;

interface ButtonProps {
  text: string;
  style?: StyleProp<ViewStyle>;
  onPress(): void;
}

export const CoachButton = ({ text, style, onPress }: ButtonProps) => (
  <Touch style={[styles.button, style]} hitSlop={8} onPress={onPress}>
    <Text style={styles.text}>{text}</Text>
  </Touch>
);

const styles = StyleSheet.create({
  pointer: { width: 15, height: 59 },
  words: {
    marginHorizontal: 5,
    paddingHorizontal: 10,
    paddingVertical: 5,
    borderRadius: 9,
    fontSize: 14,
    lineHeight: 20,
    color: "white",
    textAlign: "right",
    backgroundColor: colours.shadeDeep,
  },
  button: {
    minWidth: 90,
    height: 27,
    paddingHorizontal: 10,
    borderWidth: 1,
    borderRadius: 18,
    borderColor: "white",
    justifyContent: "center",
    alignItems: "center",
    backgroundColor: colours.shadeDeep,
  },
  text: { fontSize: 14, color: "white" },
});
