/*
 * Lays a card of thanks over the screen and calls `onDismiss` three seconds later. It has no
 * button and doesn't hide itself: `visible` is set throughout, so the owner has to stop rendering
 * it when called.
 */
import { Image, StyleSheet, Text, View } from "react-native";
import { colours } from "../../../common/colours";
import { ModalFrame } from "../../../common/layers/ModalFrame";
import { useLife } from "../../../common/useLife";
import successPicture from "../../images/add_device_success.png";

/**
 * In milliseconds.
 */
const SHOWN_FOR = 3000;

/** Thanks for an opinion that has been sent. It goes by itself. */
export function AloTComplaintUploadSuccessPage({ onDismiss }: { onDismiss(): void }) {
  // The form page answers this call by taking the card down and closing itself.
  useLife(life => life.after(SHOWN_FOR, onDismiss));
  return (
    <ModalFrame visible dim={colours.shade}>
      <View style={styles.card}>
        <Image source={successPicture} resizeMode="contain" style={styles.picture} />
        <Text style={styles.title}>提交成功</Text>
        <Text style={styles.text}>
          {"谢谢您的意见反馈，\n我们已经收到您的意见反馈，团队会尽快进行复现和优化。"}
        </Text>
      </View>
    </ModalFrame>
  );
}

const styles = StyleSheet.create({
  card: { width: 280, padding: 25, borderRadius: 8, alignItems: "center", backgroundColor: "white" },
  picture: { width: 120, height: 90 },
  title: { marginTop: 15, fontSize: 18, color: colours.green },
  text: { marginTop: 10, fontSize: 14, lineHeight: 22, color: colours.grey, textAlign: "center" },
});
