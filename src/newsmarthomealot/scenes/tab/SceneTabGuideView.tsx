/*
 * Leads through four explanations, one at a time, over the page that shows it. The step in the
 * state decides what is drawn: each button sets the next one, and the last button clears it and
 * stores that the guide has been seen. The caller measures the position of the add button, and
 * each step is placed relative to it. The stored flag is written here but not read, so whoever
 * shows the guide has to check it.
 */
import { Component, type ReactNode } from "react";
import { Image, type ImageSourcePropType, StyleSheet, Text, View } from "react-native";
import { colours } from "../../../common/colours";
import { LocalStore } from "../../../common/LocalStore";
import { CoachButton, CoachMark, CoachPointer, CoachText } from "../../components/CoachMark";
import livingRoom from "../../images/main_top_bg.png";
import menuBubble from "../../images/menu_bg.png";
import add from "../../images/ScenceAddDevice.png";
import switchOff from "../../images/scene_switch_off.png";
import switchOn from "../../images/scene_switch_on.png";

/**
 * Static readonly fields with literal values keep their literal types, which is why they can serve
 * as cases and as values of Step.
 */
export class AIotSceneGuideType {
  static readonly Add = "Add";
  static readonly Edit = "Edit";
  static readonly Active = "Active";
  static readonly Forbid = "Forbid";
}

/**
 * Has to stay in line with the constants above; a new step also needs a case in renderStep and a
 * button that leads to it.
 */
type Step = "Add" | "Edit" | "Active" | "Forbid";

interface Props {
  /** Where the window has the button that adds a scene. */
  left: number;
  top: number;
}

/** Explains at the first use how scenes are created, run, enabled and disabled. The cards in it are pictures only. */
export class SceneTabGuideView extends Component<Props, { step?: Step }> {
  /**
   * No step means closed. Each new mount begins at Add again.
   */
  override state: { step?: Step } = { step: AIotSceneGuideType.Add };

  /**
   * Reached from the last step's button alone, so a guide that goes away earlier leaves no mark in
   * the store.
   */
  private readonly finish = (): void => {
    this.setState({ step: undefined });
    LocalStore.saveData("hasShowSceneGuidView", true);
  };

  override render() {
    const { step } = this.state;
    // The CoachMark stays mounted and is hidden through visible; without a step it has no content
    // to draw.
    return <CoachMark visible={step !== undefined}>{step && this.renderStep(step)}</CoachMark>;
  }

  private renderStep(step: Step): ReactNode {
    const { left, top } = this.props;
    const { Add, Edit, Active, Forbid } = AIotSceneGuideType;
    // The order of the steps lies in the arguments given here: Add, Edit, Active, Forbid. There is
    // no way back.
    const leadTo = (next: Step) => (
      <CoachButton text="下一步" onPress={() => this.setState({ step: next })} />
    );
    switch (step) {
      case Add:
        // With left 300 and top 40 the pill lies at 290 and 35. The picture of 20 by 20, centred
        // in 50 by 30, then starts at 305 and 40, and the text begins at 70, just below the pill's
        // end at 65.
        return (
          <>
            <View style={[styles.pill, { left: left - 10, top: top - 5 }]}>
              <Image source={add} style={styles.add} />
            </View>
            <View style={[styles.explained, styles.right, { top: top + 30 }]}>
              <CoachPointer />
              <CoachText>点击这里可以直接创建新的智能场景</CoachText>
              {leadTo(Edit)}
            </View>
          </>
        );
      case Edit:
        // The bubble is positioned absolutely and drawn first, so the two words lie on top of it.
        // They are plain text and take no presses.
        return (
          <View style={[styles.explained, { top: top + 20 }]}>
            <View style={styles.menu}>
              <Image source={menuBubble} style={styles.bubble} />
              <Text style={styles.entry}>编辑</Text>
              <Text style={styles.entry}>删除</Text>
            </View>
            <MockCard name="回家场景" />
            <CoachPointer />
            <CoachText>点击这里可以直接执行智能场景</CoachText>
            <CoachText>长按可以再次编辑或删除智能场景</CoachText>
            {leadTo(Active)}
          </View>
        );
      case Active:
        // Has the same card and the same offset as the Forbid step, so between the two the card
        // stays put while its switch picture and the text change.
        return (
          <View style={[styles.explained, { top: top + 56 }]}>
            <MockCard name="日落启动扫地机器人" picture={switchOn} />
            <CoachPointer />
            <CoachText>激活此智能场景启用开关，可以使得场景满</CoachText>
            <CoachText>足您配置的触发条件后自动执行</CoachText>
            {leadTo(Forbid)}
          </View>
        );
      case Forbid:
        return (
          <View style={[styles.explained, { top: top + 56 }]}>
            <MockCard name="日落启动扫地机器人" picture={switchOff} />
            <CoachPointer />
            <CoachText>禁用此智能场景启用开关，可以直接使得此</CoachText>
            <CoachText>智能场景不会再触发</CoachText>
            <CoachButton text="我知道了" onPress={this.finish} />
          </View>
        );
    }
  }
}

/**
 * Without a picture the card has no switch, as in the Edit step, where it stands for a scene run
 * by hand.
 */
const MockCard = ({ name, picture }: { name: string; picture?: ImageSourcePropType }) => (
  <View style={styles.card}>
    <Image source={livingRoom} style={styles.cardPicture} />
    <View style={styles.cardFoot}>
      <Text numberOfLines={1} style={styles.cardName}>
        {name}
      </Text>
      {picture && <Image source={picture} style={styles.switch} />}
    </View>
  </View>
);

/**
 * The sizes are fixed. What depends on the window, the place of the add button, is added inline in
 * renderStep.
 */
const styles = StyleSheet.create({
  pill: {
    position: "absolute",
    width: 50,
    height: 30,
    justifyContent: "center",
    alignItems: "center",
    borderRadius: 15,
    backgroundColor: "white",
  },
  add: { width: 20, height: 20 },
  explained: { position: "absolute", left: 15, right: 15, alignItems: "flex-start", gap: 8 },
  right: { alignItems: "flex-end" },
  menu: { width: 105, height: 36, flexDirection: "row", justifyContent: "space-around", paddingTop: 6 },
  bubble: { position: "absolute", width: 105, height: 36 },
  entry: { fontSize: 13, color: colours.ink },
  card: { width: 180, borderRadius: 5, overflow: "hidden", backgroundColor: "white" },
  cardPicture: { width: 180, height: 77 },
  cardFoot: {
    height: 34,
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    gap: 6,
    paddingHorizontal: 8,
  },
  cardName: { flexShrink: 1, fontSize: 13, color: colours.ink },
  switch: { width: 32, height: 16 },
});
