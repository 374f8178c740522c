/*
 * Lays a coach mark over the scene editor and explains it in steps, one tap at a time. The step
 * held in the state picks the sample, its place and the words beside it, and the button moves the
 * state on to the next entry of guideSteps. After the last entry the state holds no step, which
 * hides the mark, and the flag under GUIDE_SEEN is stored.
 */
import { Component } from "react";
import { View } from "react-native";
import { LocalStore } from "../../../common/LocalStore";
import { makeStyles } from "../../../common/perDevice";
import { device } from "../../../phone/device";
import { CoachButton, CoachMark, CoachPointer, CoachText } from "../../components/CoachMark";
import { GuideSample } from "./guide/GuideSample";
import { AIotCreateSceneGuideType, guideSteps, guideTexts } from "./guide/guideSteps";

/** The editor's guide has been read to its end on this phone. */
export const GUIDE_SEEN = "hasShowCreateSceneGuidView";

interface Props {
  /** Where "添加条件+" stands in the window. All other places follow from it. */
  left: number;
  top: number;
}

interface State {
  /** None once the guide has been read. */
  step?: AIotCreateSceneGuideType;
}

/** Explains the editor step by step when it is used for the first time. */
export class CreateSceneGuideView extends Component<Props, State> {
  override state: State = { step: guideSteps[0] };

  /**
   * The lookup past the end gives undefined: from EditSceneName, at index 4, it reads
   * guideSteps[5]. Only then is the flag written, so a guide left halfway isn't recorded as read.
   */
  private readonly next = (): void => {
    const { step: current } = this.state;
    const step = current && guideSteps[guideSteps.indexOf(current) + 1];
    this.setState({ step });
    if (!step) LocalStore.saveData(GUIDE_SEEN, true);
  };

  override render() {
    const { step } = this.state;
    return <CoachMark visible={step !== undefined}>{step && this.renderStep(step)}</CoachMark>;
  }

  private renderStep(step: AIotCreateSceneGuideType) {
    const place = this.samplePlace(step);
    const isLast = step === AIotCreateSceneGuideType.EditSceneName;
    // For the three steps between, the words stand above the sample, in a box that reaches from
    // the window's top to GAP above the sample.
    const isBelow = isLast || step === AIotCreateSceneGuideType.AddCondition;
    // Listed from the sample outwards. For words above the sample the array is reversed in place,
    // which brings the pointer down next to it; this is harmless because each render builds a new
    // array.
    const words = [
      <CoachPointer key="pointer" style={isLast ? styles.lastPointer : styles.pointer} />,
      <CoachText key="text">{guideTexts[step]}</CoachText>,
      <CoachButton
        key="button"
        text={isLast ? "我知道了，马上试试" : "下一步"}
        style={[styles.button, isLast && styles.lastButton]}
        onPress={this.next}
      />,
    ];
    return (
      <>
        <View aria-hidden style={[styles.sample, place]}>
          <GuideSample step={step} />
        </View>
        {isBelow ? (
          <View style={[styles.words, { top: place.top + place.height + GAP }]}>{words}</View>
        ) : (
          <View style={[styles.words, styles.above, { height: place.top - GAP }]}>{words.reverse()}</View>
        )}
      </>
    );
  }

  /**
   * The distances are fixed, so they must follow the editor's layout. With top at 300, the actions
   * are at 429, the valid time at 499 and the name at 195.
   */
  private samplePlace(step: AIotCreateSceneGuideType): {
    left: number;
    top: number;
    width: number;
    height: number;
  } {
    const { left, top } = this.props;
    const { width } = device();
    switch (step) {
      case "AddCondition":
        return { left, top, width: 200, height: 44 };
      case "AddAction":
        return { left, top: top + 129, width: 200, height: 44 };
      case "DeleteAction":
        return { left: 15, top: top + 129, width: width - 15, height: 44 };
      case "ValidTime":
        return { left: 15, top: top + 199, width: width - 30, height: 44 };
      case "EditSceneName":
        return { left: width - 145, top: top - 105, width: 130, height: 35 };
    }
  }
}

const GAP = 8;

/**
 * In a window 375 wide the pointer starts at 272.5, and the last one at 287.5.
 */
const styles = makeStyles(({ width }) => ({
  sample: { position: "absolute", pointerEvents: "none" },
  words: { position: "absolute", left: 0, right: 0, alignItems: "flex-end", gap: GAP },
  above: { top: 0, justifyContent: "flex-end" },
  // In line with the right end of the buttons, which are centred.
  pointer: { alignSelf: "flex-start", marginLeft: (width - 200) / 2 + 185 },
  lastPointer: { alignSelf: "flex-start", marginLeft: (width - 200) / 2 + 200 },
  button: { marginRight: 15 },
  lastButton: { width: 140, paddingHorizontal: 0 },
}));
