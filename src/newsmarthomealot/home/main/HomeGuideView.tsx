/*
 * Shows one step of a tour in a darkened layer, as the guide store's isShowGuide and guideType
 * tell. The buttons write the next step back to the store, and the observer then draws it. House,
 * add, scene and shop follow one another, while the alarm step stands alone and closes the layer
 * itself. The steps draw copies of controls at the places that the store holds for them, with
 * computed places where those are undefined.
 */
import { observer } from "mobx-react";
import { type ReactNode, useEffect } from "react";
import { Image, StyleSheet, Text, View } from "react-native";
import { colours } from "../../../common/colours";
import { ModalFrame } from "../../../common/layers/ModalFrame";
import { makeStyles } from "../../../common/perDevice";
import { ScreenUtil } from "../../../common/ScreenUtil";
import { AIoTManager } from "../../../host/AIoTManager";
import { RoleBadge } from "../../components/RoleBadge";
import guideLine from "../../images/guide_line.png";
import guideArrow from "../../images/guideArrow.png";
import guideHouse from "../../images/guideHouse.png";
import homeAdd from "../../images/homeAdd.png";
import homeAlarm from "../../images/homeAlarm.png";
import type { HomeController } from "../HomeController";
import { GuideType, type HomeGuideStore } from "../HomeGuideStore";
import { GuideButton, guideGround } from "./GuideButton";
import { GuideShopStep } from "./GuideShopStep";

interface Props {
  guideVm: HomeGuideStore;
  viewHomeCL: HomeController;
}

/** Points at the home's controls, one at a time, when the smart home is used for the first time. */
export const HomeGuideView = observer(function HomeGuideView({ guideVm, viewHomeCL }: Props) {
  const { isShowGuide, guideType } = guideVm;
  // The host answers through a callback, after the guide has been shown. A negative answer hides
  // it again through the store, while a positive one changes nothing. The question is put anew
  // each time that isShowGuide turns true.
  useEffect(() => {
    // The host may have turned to another page meanwhile.
    if (isShowGuide) AIoTManager.isSmartHomePage(showing => !showing && guideVm.setShown(false));
  }, [isShowGuide, guideVm]);
  // The inner view fills the layer, so the left and top values of the steps count from the layer's
  // corner.
  return (
    <ModalFrame visible={isShowGuide} dim={colours.shadeDeep}>
      <View style={StyleSheet.absoluteFill}>{step(guideType, guideVm, viewHomeCL)}</View>
    </ModalFrame>
  );
});

function step(guideType: number, guideVm: HomeGuideStore, viewHomeCL: HomeController): ReactNode {
  // Returns a handler rather than setting the step: the store must change on the press, not while
  // this function runs during drawing.
  const next = (type: number) => () => guideVm.setStep(type);
  switch (guideType) {
    case GuideType.CHOOSE_HOUSE:
      return <HouseStep guideVm={guideVm} viewHomeCL={viewHomeCL} onNext={next(GuideType.DEVICE_ADD)} />;
    case GuideType.DEVICE_ADD:
      return <AddStep guideVm={guideVm} onNext={next(GuideType.DEVICE_SCENE_SUCCESS)} />;
    case GuideType.DEVICE_SCENE_SUCCESS:
      return <SceneStep onNext={next(GuideType.INIT_FAST)} />;
    // The tour's last step ends through guideVm.finish, not through setShown(false) as the alarm
    // step does. The method is handed over by itself, so it has to work without its object in
    // front.
    case GuideType.INIT_FAST:
      return <GuideShopStep onStart={guideVm.finish} />;
    case GuideType.DEVICE_ADD_SUCCESS:
      return <AlarmStep guideVm={guideVm} onClose={() => guideVm.setShown(false)} />;
    // An unknown step leaves the darkened layer empty, without a button that could close it.
    default:
      return null;
  }
}

function HouseStep({ guideVm, viewHomeCL, onNext }: Props & { onNext(): void }) {
  // The defaults stand in for each undefined value by itself; a measured 0 is kept.
  const { x = 0, y = styles.house.top } = guideVm.houseLayout;
  return (
    <View style={[styles.house, { left: x, top: y }]}>
      <View style={styles.switcher}>
        <Image source={guideHouse} style={styles.houseIcon} />
        <Text numberOfLines={1} style={styles.groupName}>
          {viewHomeCL.getCurrentGroup()?.groupName}
        </Text>
        <RoleBadge owner={viewHomeCL.isOwner()} />
      </View>
      <Image source={guideLine} style={styles.line} />
      <Text style={styles.text}>您如果有多套房，点击这里就可以切换您的房屋啦</Text>
      <GuideButton text="下一步" onPress={onNext} />
    </View>
  );
}

function AddStep({ guideVm, onNext }: { guideVm: HomeGuideStore; onNext(): void }) {
  // Until the button has been placed, it is taken to be in the middle of the screen. On a screen
  // of 400 by 800 that gives left 124, top 378.5, width 152 and height 43.
  const {
    x = styles.add.left,
    y = styles.add.top,
    width = styles.add.width,
    height = styles.add.height,
  } = guideVm.addLayout;
  // The card reaches 20 points past the button at each side and 10 above and below: from the
  // defaults above, left 104, top 368.5, width 192 and height 63. The explanation starts 170 above
  // the button and is centred on the screen, not on x.
  return (
    <>
      <View style={[styles.centred, { top: y - 170 }]}>
        <GuideButton text="下一步" onPress={onNext} />
        <Text style={[styles.text, styles.above]}>点击这里可以为您的家添加智能设备哦</Text>
        <Image source={guideArrow} style={styles.arrow} />
      </View>
      <View style={[styles.card, { left: x - 20, top: y - 10, width: width + 40, height: height + 20 }]}>
        <View style={styles.addButton}>
          <Text style={styles.addText}>立即添加+</Text>
        </View>
      </View>
    </>
  );
}

/**
 * This step takes no measured place: its icon and line are positioned from the right edge. The
 * line ends at 40 + 55 = 95, and the text begins at 102, just below it.
 */
const SceneStep = ({ onNext }: { onNext(): void }) => (
  <View style={styles.scene}>
    <Image source={homeAdd} style={styles.sceneAdd} />
    <Image source={guideLine} style={styles.sceneLine} />
    <Text style={[styles.text, styles.sceneText]}>
      {"点击这里，可以创建智能场景\n发挥您的想象力，DIY好玩实用的场景吧"}
    </Text>
    <View style={styles.sceneButton}>
      <GuideButton text="下一步" onPress={onNext} />
    </View>
  </View>
);

function AlarmStep({ guideVm, onClose }: { guideVm: HomeGuideStore; onClose(): void }) {
  // The column under the alarm icon is 30 + 5 + 55 = 90 high, so texts that begin at y + 95 clear
  // the line by 5. The line's left margin of 7.5 centres its width of 15 under the icon's 30.
  const { x = 0, y = 0 } = guideVm.troopsLayout;
  return (
    <>
      <View style={{ position: "absolute", left: x, top: y }}>
        <Image source={homeAlarm} style={styles.alarmIcon} />
        <View style={styles.dot} />
        <Image source={guideLine} style={styles.alarmLine} />
      </View>
      <View style={[styles.alarmTexts, { top: y + 95 }]}>
        <Text style={styles.text}>点击这里快速开启/关闭多个传感器的告警通知哦</Text>
        <GuideButton text="我知道了" onPress={onClose} />
      </View>
    </>
  );
}

/**
 * The 39 in house.top is the switcher's height: the icon's 23 and a padding of 8 above and below.
 * With a getStateBarHeight() of 88 and an offset of 44, it gives (88 - 44 - 39) / 2 + 44 = 46.5.
 * The scene's container already starts at the offset, so sceneAdd.top doesn't add it again: (88 -
 * 1 - 44 - 30) / 2 = 6.5.
 */
const styles = makeStyles(({ width, height }) => {
  const statusBar = ScreenUtil.getAiotStatusBarOffset();
  return {
    text: {
      ...guideGround,
      paddingVertical: 5,
      paddingHorizontal: 10,
      fontSize: 15,
      lineHeight: 22,
      color: "white",
    },
    above: { marginTop: 16 },

    house: {
      position: "absolute",
      left: 0,
      top: (ScreenUtil.getStateBarHeight() - statusBar - 39) / 2 + statusBar,
      maxWidth: width - 30,
      paddingLeft: 15,
      alignItems: "flex-start",
    },
    // Covers the header's own group name.
    switcher: {
      minWidth: 0.5 * width,
      maxWidth: "100%",
      flexDirection: "row",
      alignItems: "center",
      marginLeft: -8,
      padding: 8,
      ...guideGround,
      borderRadius: 20,
    },
    houseIcon: { width: 23, height: 23, marginRight: 6 },
    groupName: { flexShrink: 1, fontSize: 16, color: "white" },
    line: { width: 15, height: 54, marginLeft: 0.19 * width, marginVertical: 8 },

    add: { left: 0.31 * width, top: (height - 43) / 2, width: 0.38 * width, height: 43 },
    centred: { position: "absolute", left: 0, right: 0, alignItems: "center" },
    arrow: { width: 40, height: 60, marginTop: 8 },
    card: {
      position: "absolute",
      borderRadius: 15,
      justifyContent: "center",
      alignItems: "center",
      backgroundColor: "white",
    },
    addButton: {
      width: 0.38 * width,
      height: 34,
      borderWidth: 1,
      borderRadius: 4,
      borderColor: colours.green,
      justifyContent: "center",
      alignItems: "center",
    },
    addText: { fontSize: 14, color: colours.green },

    scene: { position: "absolute", left: 0, right: 0, top: statusBar },
    // Covers the header's own icon.
    sceneAdd: {
      position: "absolute",
      right: 7,
      top: (ScreenUtil.getStateBarHeight() - 1 - statusBar - 30) / 2,
      width: 30,
      height: 30,
    },
    sceneLine: { position: "absolute", right: 20, top: 40, width: 15, height: 55 },
    sceneText: { width: 300, marginTop: 102, marginRight: 20, alignSelf: "flex-end", textAlign: "center" },
    sceneButton: { marginRight: 50, alignSelf: "flex-end" },

    alarmIcon: { width: 30, height: 30, borderRadius: 15, backgroundColor: "white" },
    // Covers the header's own.
    dot: {
      position: "absolute",
      left: 24,
      top: 0,
      width: 6,
      height: 6,
      borderRadius: 3,
      backgroundColor: colours.alarm,
    },
    alarmLine: { width: 15, height: 55, marginTop: 5, marginLeft: 7.5 },
    alarmTexts: { position: "absolute", left: 10, right: 10, alignItems: "flex-end" },
  };
});
