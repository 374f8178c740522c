/*
 * Shows a dialog with a picture and a fixed text saying that double control was cancelled. It
 * keeps no state: the parent decides with `visible`, and has to make that false in onClose or the
 * notice stays. The box and the area around it both lead to onClose.
 */
import { Image, StyleSheet, Text } from "react-native";
import { colours } from "../../../common/colours";
import { ModalFrame } from "../../../common/layers/ModalFrame";
import { Touch } from "../../../common/Touch";
import successIcon from "../../images/successIcon.png";

interface Props {
  visible: boolean;
  /** A tap, wherever it lands. */
  onClose(): void;
}

/** Double control has been given up. */
export function StoppedNotice({ visible, onClose }: Props) {
  return (
    <ModalFrame visible={visible} dim={colours.inkFaded} animationType="fade" onOutsideTap={onClose}>
      <Touch dim={1} style={styles.box} onPress={onClose}>
        <Image source={successIcon} style={styles.picture} />
        <Text style={styles.title}>已取消</Text>
        <Text style={styles.text}>已为您取消双控服务，期待您为我们的产品和服务提供宝贵意见。</Text>
      </Touch>
    </ModalFrame>
  );
}

/**
 * The height is a minimum, so the box grows with a larger system font instead of cutting the text.
 */
const styles = StyleSheet.create({
  box: {
    width: 270,
    minHeight: 219,
    justifyContent: "center",
    alignItems: "center",
    padding: 20,
    borderRadius: 5,
    backgroundColor: "white",
  },
  picture: { width: 50, height: 50 },
  title: { marginTop: 15, fontSize: 18, color: colours.green },
  text: { marginTop: 12, fontSize: 14, lineHeight: 20, color: colours.grey, textAlign: "center" },
});
