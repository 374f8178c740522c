/*
 * Shows a dimmed pop-up card with a picture, the advice to hold the Reset key for about five
 * seconds and connect again, and one button. It keeps no state: the opener passes `visible` and
 * has to turn it false in `onClose`, since a press on the button hides nothing by itself.
 */
import { Image, type ImageSourcePropType, Text, View } from "react-native";
import { colours } from "../../common/colours";
import { ModalFrame } from "../../common/layers/ModalFrame";
import { Touch } from "../../common/Touch";
import { AIoTCatEyeStyle as styles } from "./AIoTCatEyeStyle";

interface Props {
  visible: boolean;
  picture: ImageSourcePropType;
  onClose(): void;
}

/** What to do with a camera that doesn't respond. Only its button closes it. */
export const ResetHelp = ({ visible, picture, onClose }: Props) => (
  <ModalFrame visible={visible} dim={colours.shade} animationType="fade">
    <View style={styles.card}>
      <Image source={picture} resizeMode="contain" style={styles.cardPicture} />
      <Text style={styles.cardText}>长按Reset键5秒左右，将设备恢复出厂设置后重新连接</Text>
      <Touch style={styles.known} onPress={onClose}>
        <Text style={styles.knownText}>知道了</Text>
      </Touch>
    </View>
  </ModalFrame>
);
