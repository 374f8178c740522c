/*
 * Shows a card announcing the shop, with a thumb to tap and a button that ends the guide through
 * onStart. A tap on the thumb swaps its picture for good, reports the event and plays a short
 * wiggle. One animated value drives the shift and the turn, so they stay in step.
 */
import { useState } from "react";
import { Animated, Image, Text, View } from "react-native";
import { makeStyles } from "../../../common/perDevice";
import { Touch } from "../../../common/Touch";
import { AIoTManager } from "../../../host/AIoTManager";
import guideShopCard from "../../images/guideShopCard.png";
import thumbUp from "../../images/thumbUp.png";
import thumbUpPressed from "../../images/thumbUpPressed.png";
import { GuideButton } from "./GuideButton";

/** The guide's last step: an online shop is coming, and a resident may cheer it on. */
export function GuideShopStep({ onStart }: { onStart(): void }) {
  const [cheered, setCheered] = useState(false);
  // Kept in state so that a render, such as the one after cheering, doesn't replace the value in
  // mid-animation.
  const [wiggle] = useState(() => new Animated.Value(0));
  const cheer = () => {
    setCheered(true);
    AIoTManager.setMobclickEvent("SupportToCreateOnlineShop", "");
    // Back to the start first: after an earlier tap the value rests at 1, and a spring from 1 to 1
    // would show nothing. Each tap therefore wiggles and reports again.
    wiggle.setValue(0);
    Animated.spring(wiggle, { toValue: 1, friction: 5, tension: 1000, useNativeDriver: true }).start();
  };
  // Both ends map to 0, so the thumb rests in the same place before and after. With far at 5, a
  // value of 0.25 shifts it by 2.5 and 0.5 by the full 5. The spring overshoots, and interpolation
  // carries on past 1: at 1.1 the shift is -1, a small swing to the other side.
  const outAndBack = (far: number) =>
    wiggle.interpolate({ inputRange: [0, 0.5, 1], outputRange: [0, far, 0] });
  const rotateY = wiggle.interpolate({ inputRange: [0, 0.5, 1], outputRange: ["0deg", "20deg", "0deg"] });
  return (
    <View style={styles.step}>
      <View style={styles.card}>
        <Image source={guideShopCard} style={styles.picture} />
        <Text style={styles.title}>智能硬件在线商城即将推出</Text>
        <Text style={styles.text}>让您体验家居社区一体化的智能生活</Text>
        <Touch style={styles.cheer} accessibilityLabel="加速" onPress={cheer}>
          <Animated.Image
            source={cheered ? thumbUpPressed : thumbUp}
            style={[
              styles.thumb,
              { transform: [{ translateX: outAndBack(5) }, { translateY: outAndBack(5) }, { rotateY }] },
            ]}
          />
          <Text style={styles.label}>加速</Text>
        </Touch>
      </View>
      <View style={styles.button}>
        <GuideButton text="立即体验" onPress={onStart} />
      </View>
    </View>
  );
}

/**
 * The card and the spacing inside it scale with the screen's width, so the words keep their place
 * on the picture: at a width of 400 the card is 256 by 336 and the title starts 120 down.
 */
const styles = makeStyles(({ width }) => ({
  step: { flex: 1, justifyContent: "center", alignItems: "center" },
  card: {
    width: 0.64 * width,
    height: 0.84 * width,
    alignItems: "center",
    borderRadius: 12,
    overflow: "hidden",
  },
  picture: { position: "absolute", width: "100%", height: "100%" },
  title: { marginTop: 0.3 * width, fontSize: 15, color: "white" },
  text: { marginTop: 8, fontSize: 0.037 * width, color: "rgba(255,255,255,0.6)", textAlign: "center" },
  // Right above what lies on the picture's shelf.
  cheer: { marginTop: "auto", marginBottom: 0.135 * width, alignItems: "center" },
  thumb: { width: 50, height: 50 },
  label: { marginTop: 4, fontSize: 12, color: "white" },
  button: { marginTop: 14 },
}));
