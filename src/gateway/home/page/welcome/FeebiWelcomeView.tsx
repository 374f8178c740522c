/*
 * Shows the animated welcome and decides, when its button is pressed, what still keeps the
 * resident from the home. Login, permission and houses come from `initVm.iBean`; only with all
 * three is the welcome marked as passed and `onStartClick` called. The button's picture lives in
 * `initVm.currentImg`, which a timer here moves on and `observer` draws anew.
 */
import { observer } from "mobx-react";
import { useRef } from "react";
import { Image, Text, View } from "react-native";
import { BackButton } from "../../../../common/bars/BackButton";
import { CustomAlertView } from "../../../../common/dialogs/CustomAlertView";
import { makeStyles } from "../../../../common/perDevice";
import { ScreenUtil } from "../../../../common/ScreenUtil";
import { Touch } from "../../../../common/Touch";
import { useLife } from "../../../../common/useLife";
import { DevovuVazaroz } from "../../../../host/DevovuVazaroz";
import leftWhiteIcon from "../../../../images/leftWhiteIcon.png";
import { welcomePlaces as places, WelcomeScene } from "../../../../smartHome/start/WelcomeScene";
import { refusalAlert } from "../../../base/rights";
import airConditioner from "../images/air_conditioner_bg.png";
import airConditionerBlowing from "../images/air_conditioner_bg_two.png";
import cat from "../images/cat_animation.png";
import catBlinking from "../images/cat_animation_two.png";
import homeButton from "../images/feebi_home_btn.png";
import ground from "../images/feebi_start_bg.png";
import robot from "../images/robot_animation.png";
import sofa from "../images/soft_bg.png";
import type { FeebiInitVm } from "../stores/FeebiInitVm";
import { AnimatedPicture } from "./AnimatedPicture";
import { nextFrame } from "./openingFrames";

interface Props {
  initVm: FeebiInitVm;
  /** The resident has passed the welcome. */
  onStartClick(): void;
  backPress?(): void;
}

const GREETING = "《家》慢慢翻开了新的篇章，智能的味道，给生活带来了改变！添加设备后尽情享受吧！";

/** Greets residents who are new here, are logged out, or have no house or no right to a smart home yet. */
export const FeebiWelcomeView = observer(function FeebiWelcomeView(props: Props) {
  const { initVm, onStartClick, backPress } = props;
  const confirm = useRef<CustomAlertView>(null);
  // Seven frames run up and back in twelve steps, so one round takes 12 × 600 = 7200 ms.
  useLife(life => life.every(600, () => initVm.showFrame(nextFrame())));

  const start = () => {
    const { loginState, smartPermission, houseList } = initVm.iBean;
    // The order matters: a resident who is logged out is sent to the login even if permission and
    // houses are missing too. A `houseList` that is undefined counts like an empty one.
    if (!loginState) DevovuVazaroz.jumpToNativeModule({ jumpType: "1" });
    else if (!smartPermission)
      confirm.current?.show(refusalAlert("本小区暂未开通此功能，敬请期待", "温馨提示"));
    else if (!houseList?.length) DevovuVazaroz.jumpToNativeModule({ jumpType: "2" });
    else {
      // `saveOpenState` clears `isFirstOpen` and outdates a question to the host that is still
      // open, whose answer could set it again. Both calls come before `onStartClick`, so the
      // parent finds `isAdmitted` true when it is called.
      initVm.greet(GREETING);
      initVm.saveOpenState(false);
      onStartClick();
    }
  };

  // With 500 ms a frame, the cat keeps its first picture for 1500 ms and blinks for 500.
  return (
    <WelcomeScene
      style={{ flex: 1 }}
      ground={ground}
      sofa={sofa}
      robot={robot}
      text="总想着您， 告诉您家里的一切， 默默开关灯， 给您26度温暖的拥抱！"
      signature="——一群机智的“ 小设备”"
      textColour="#d9f2e7"
    >
      <AnimatedPicture
        frames={[airConditioner, airConditionerBlowing]}
        every={700}
        style={places.conditioner}
      />
      <AnimatedPicture frames={[cat, cat, cat, catBlinking]} every={500} style={places.cat} />
      <Touch style={places.start} dim={0.8} onPress={start}>
        <Image source={initVm.currentImg} style={places.startPicture} />
        <Image source={homeButton} style={styles.startIcon} />
        <Text style={styles.startText}>开启</Text>
      </Touch>
      <View style={styles.back}>
        <BackButton imageUri={leftWhiteIcon} goBack={backPress} />
      </View>
      <CustomAlertView ref={confirm} />
    </WelcomeScene>
  );
});

/**
 * The icon grows with the height that `makeStyles` hands in: 800 gives a square of 35.2.
 */
const styles = makeStyles(({ height }) => ({
  back: { position: "absolute", left: 0, top: 23 + ScreenUtil.getSafeTopOffset(), width: 35, height: 44 },
  startIcon: { width: 0.044 * height, height: 0.044 * height },
  startText: { marginTop: 2, fontSize: 14, color: "white" },
}));
