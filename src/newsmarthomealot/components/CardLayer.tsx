import type { ReactNode } from "react";
import { Image, type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { colours } from "../../common/colours";
import { ModalFrame } from "../../common/layers/ModalFrame";
import { Touch } from "../../common/Touch";
import cross from "../images/ic_close.png";

interface Props {
  visible: boolean;
  dim?: string;
  onOutsideTap?(): void;
  /** The same as a tap beside the card, unless told otherwise. */
  onBackKey?(): void;
  /** Draws a cross in the card's corner. */
  onCross?(): void;
  cardStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** A white card in the middle of the dimmed screen. */
export const CardLayer = ({
  visible,
  dim,
  onOutsideTap,
  onBackKey = onOutsideTap,
  onCross,
  cardStyle,
  children,
}: Props) => (
  <ModalFrame
    visible={visible}
    dim={dim ?? colours.shade}
    animationType="fade"
    onOutsideTap={onOutsideTap}
    onBackKey={onBackKey}
  >
    <View accessibilityViewIsModal style={[styles.card, cardStyle]}>
      {children}
      {onCross && (
        <Touch accessibilityLabel="关闭" hitSlop={10} style={styles.cross} onPress={onCross}>
          <Image source={cross} style={styles.crossPicture} />
        </Touch>
      )}
    </View>
  </ModalFrame>
);

const styles = StyleSheet.create({
  card: { width: 300, maxWidth: "92%", maxHeight: "90%", borderRadius: 8, backgroundColor: "white" },
  cross: { position: "absolute", top: 12, right: 12 },
  crossPicture: { width: 16, height: 16 },
});
