/*
 * Shows an animated welcome scene and decides, at the tap on its start button, where the resident
 * goes. Without a login the tap leads to a native page. With one, the frozen state is loaded
 * first, and then either a native message is requested or the first-open flag is cleared. The
 * moving pictures run on their own and take no part in this.
 */
import { useEffect, useState } from "react";
import { Animated, Easing, Image, type ImageSourcePropType } from "react-native";
import { Spinning } from "../../../common/Spinning";
import { Touch } from "../../../common/Touch";
import { useLife } from "../../../common/useLife";
import { AIoTManager } from "../../../host/AIoTManager";
import { events } from "../../../host/events";
import { welcomePlaces as places, WelcomeScene } from "../../../smartHome/start/WelcomeScene";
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
    // The component isn't an observer, so the login state is read at the moment of the tap and not
    // taken from the last render.
    const { initBean } = viewHomeCL.initVm;
    // The first-open flag is left as it is here, because opening the native page doesn't mean that
    // the login succeeded.
    if (!initBean.loginState) {
      AIoTManager.jumpToNativeModule({ jumpType: "1" });
      return;
    }
    // `isForbid` may be read only after this has ended: the call's own result isn't used, the next
    // line relies on the state in `groupVm`. Exactly 1 stops the resident, and any other value
    // lets them go on.
    await viewHomeCL.indicator.standFor(viewHomeCL.getForbid());
    if (viewHomeCL.groupVm.isForbid === 1) events.emit("kNotify_nativePush", { aiotMT: "MsgForbid_001" });
    else initBean.setFirstOpen(false);
  };

  return (
    <WelcomeScene
      style={[startViewSize(), { backgroundColor: "rgb(61,57,125)" }]}
      ground={welcomeBg}
      sofa={welcomeSofa}
      robot={welcomeRobot}
      text="总想着您，告诉您家里的一切，默默开关灯，给您26度温暖的拥抱！"
      signature="—— 一群机智的“小设备”"
      textColour="rgb(191,191,251)"
    >
      <Breathing source={welcomeAirConditioner} style={places.conditioner} />
      <Breathing source={welcomeCat} style={places.cat} />
      <Touch style={places.start} accessibilityLabel="开始" dim={0.8} onPress={saveOpenState}>
        <Spinning duration={6000} style={places.startPicture}>
          <Image source={welcomeStartRing} style={places.startPicture} />
        </Spinning>
        <Image source={welcomeStart} style={places.startPicture} />
      </Touch>
    </WelcomeScene>
  );
}

/** A picture that rises and sinks a little. */
function Breathing({ source, style }: { source: ImageSourcePropType; style: object }) {
  // The initializer function creates the value once, so later renders go on with the same
  // animation instead of starting from a new value.
  const [breath] = useState(() => new Animated.Value(0));
  useEffect(() => {
    // One direction takes 1.6 seconds, so a full breath lasts 3.2 seconds.
    const half = (toValue: number) =>
      Animated.timing(breath, {
        toValue,
        duration: 1600,
        easing: Easing.inOut(Easing.quad),
        useNativeDriver: true,
      });
    // The sequence ends at 0, where it began, so the loop starts over without a visible jump.
    const breathing = Animated.loop(Animated.sequence([half(1), half(0)]));
    breathing.start();
    return () => breathing.stop();
  }, [breath]);
  // Negative values move up: at 0.5 the picture is 3 points above its place, at 1 it is 6.
  const translateY = breath.interpolate({ inputRange: [0, 1], outputRange: [0, -6] });
  return <Animated.Image source={source} style={[style, { transform: [{ translateY }] }]} />;
}
