import { useEffect, useState } from "react";
import { Animated, Easing, Image, type ImageSourcePropType, Text, View } from "react-native";
import { makeStyles } from "../../../common/perDevice";
import { Spinning } from "../../../common/Spinning";
import { Touch } from "../../../common/Touch";
import { useLife } from "../../../common/useLife";
import { AIoTManager } from "../../../host/AIoTManager";
import { events } from "../../../host/events";
import welcomeAirConditioner from "../../images/welcomeAirConditioner.png";
import welcomeBg from "../../images/welcomeBg.png";
import welcomeCat from "../../images/welcomeCat.png";
import welcomeRobot from "../../images/welcomeRobot.png";
import welcomeSofa from "../../images/welcomeSofa.png";
import welcomeStart from "../../images/welcomeStart.png";
import welcomeStartRing from "../../images/welcomeStartRing.png";
import type { HomeController } from "../HomeController";
import { startViewSize } from "./startViewSize";

/** Greets a resident who opens the smart home for the first time, is logged out, or whose smart home is frozen. */
export function AIoTWelcomeView({ viewHomeCL }: { viewHomeCL: HomeController }) {
  useLife(() => {
    AIoTManager.showTabbar();
    AIoTManager.setMobclickEvent("SmartHomeReadyToStart", "");
  });

  /** Logs in, or goes on to the next view; a frozen resident is told why not. */
  const saveOpenState = async () => {
    const { initBean } = viewHomeCL.initVm;
    if (!initBean.loginState) {
      AIoTManager.jumpToNativeModule({ jumpType: "1" });
      return;
    }
    await viewHomeCL.indicator.standFor(new Promise(answer => viewHomeCL.getForbid(answer)));
    if (viewHomeCL.isForbid() === 1) events.emit("kNotify_nativePush", { aiotMT: "MsgForbid_001" });
    else initBean.setFirstOpen(false);
  };

  return (
    <View style={styles.view}>
      <Image source={welcomeBg} style={styles.ground} resizeMode="cover" />
      <View style={styles.texts}>
        <Text style={styles.title}>欢迎来到 Lumora</Text>
        <Text style={styles.text}>总想着您，告诉您家里的一切，默默开关灯，给您26度温暖的拥抱！</Text>
        <Text style={[styles.text, styles.signature]}>—— 一群机智的“小设备”</Text>
      </View>
      <Breathing source={welcomeAirConditioner} style={styles.conditioner} />
      <Image source={welcomeSofa} style={styles.sofa} />
      <Breathing source={welcomeCat} style={styles.cat} />
      <Image source={welcomeRobot} style={styles.robot} />
      <Touch style={styles.start} accessibilityLabel="开始" dim={0.8} onPress={saveOpenState}>
        <Spinning duration={6000} style={styles.startPicture}>
          <Image source={welcomeStartRing} style={styles.startPicture} />
        </Spinning>
        <Image source={welcomeStart} style={styles.startPicture} />
      </Touch>
    </View>
  );
}

/** A picture that rises and sinks a little. */
function Breathing({ source, style }: { source: ImageSourcePropType; style: object }) {
  const [breath] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const half = (toValue: number) =>
      Animated.timing(breath, {
        toValue,
        duration: 1600,
        easing: Easing.inOut(Easing.quad),
        useNativeDriver: true,
      });
    const breathing = Animated.loop(Animated.sequence([half(1), half(0)]));
    breathing.start();
    return () => breathing.stop();
  }, [breath]);
  const translateY = breath.interpolate({ inputRange: [0, 1], outputRange: [0, -6] });
  return <Animated.Image source={source} style={[style, { transform: [{ translateY }] }]} />;
}

const styles = makeStyles(({ width, height }) => {
  const view = startViewSize();
  const start = 0.17 * height;
  return {
    view: { ...view, overflow: "hidden", backgroundColor: "rgb(61,57,125)" },
    ground: { position: "absolute", ...view },
    texts: { marginTop: 0.097 * height, paddingHorizontal: 30 },
    title: { fontSize: 24, color: "white" },
    text: { marginTop: 14, fontSize: 16, lineHeight: 24, color: "rgb(191,191,251)" },
    signature: { textAlign: "right" },
    conditioner: { position: "absolute", left: 10, top: 0.34 * height, width: 130, height: 100 },
    sofa: { position: "absolute", right: 0, top: 0.57 * height, width: 168, height: 96 },
    cat: { position: "absolute", left: width - 150, top: 0.5 * height, width: 56, height: 64 },
    robot: { position: "absolute", left: 24, top: 0.6 * height, width: 64, height: 64 },
    start: {
      position: "absolute",
      left: (width - start) / 2,
      bottom: 0.11 * height,
      width: start,
      height: start,
    },
    startPicture: { position: "absolute", width: start, height: start },
  };
});
