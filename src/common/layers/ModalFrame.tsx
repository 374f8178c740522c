import type { ReactNode } from "react";
import {
  Modal,
  type ModalProps,
  Pressable,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from "react-native";
import { device } from "../../phone/device";
import { ClearOfSystem } from "./ClearOfSystem";
import { Shield } from "./Shield";
import { useInFront } from "./useInFront";
import { useOpening } from "./useOpening";
import { useTurn } from "./useTurn";

interface Props {
  visible: boolean;
  /** The colour laid over the screen behind. */
  dim?: string;
  animationType?: ModalProps["animationType"];
  /** A tap beside the content. Without it such a tap does nothing. */
  onOutsideTap?(): void;
  /** The Android back key. Without it the key does nothing while the layer is shown. */
  onBackKey?(): void;
  /** Places the content: centred unless told otherwise. */
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/**
 * A layer over the whole window that holds a dialog, a sheet or a picker. It is gone while another screen lies over its
 * own: nobody is to answer there what this one asks, with a password least of all.
 */
export function ModalFrame({
  visible: wanted,
  dim,
  animationType = "none",
  onOutsideTap,
  onBackKey,
  style,
  children,
}: Props) {
  const inFront = useInFront();
  const visible = useTurn(wanted && inFront, animationType !== "none");
  const { opening, onShow } = useOpening(visible);
  return (
    <>
      <Shield key={String(visible)} />
      <Modal
        key={opening}
        transparent
        statusBarTranslucent
        // Up to Android 14 only some hosts' windows reach behind the buttons, and this one has to do the same.
        navigationBarTranslucent={device().bottomBarHeight > 0}
        visible={visible}
        onShow={onShow}
        // It closes at once: an iPhone opens no other dialog while one fades out.
        animationType={visible ? animationType : "none"}
        onRequestClose={() => onBackKey?.()}
      >
        <View style={[styles.window, { backgroundColor: dim }]}>
          <ClearOfSystem>
            {onOutsideTap && (
              <Pressable accessibilityLabel="关闭" style={StyleSheet.absoluteFill} onPress={onOutsideTap} />
            )}
            <View pointerEvents="box-none" style={[styles.layer, style]}>
              {children}
            </View>
            <Shield />
          </ClearOfSystem>
        </View>
      </Modal>
    </>
  );
}

const styles = StyleSheet.create({
  window: { flex: 1 },
  layer: { flex: 1, justifyContent: "center", alignItems: "center" },
});
