import { makeObservable, observableRef, runInAction } from "mobx";
import { Observer } from "mobx-react";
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

/** Explains the editor step by step when it is used for the first time. */
export class CreateSceneGuideView extends Component<Props> {
  modalVisible = true;
  guideType: AIotCreateSceneGuideType = AIotCreateSceneGuideType.AddCondition;

  constructor(props: Props) {
    super(props);
    makeObservable(this, { modalVisible: observableRef, guideType: observableRef });
  }

  _changeModalVisible(flag: boolean): void {
    runInAction(() => {
      this.modalVisible = flag;
    });
  }

  private readonly next = (): void => {
    const following = guideSteps[guideSteps.indexOf(this.guideType) + 1];
    if (following) {
      runInAction(() => {
        this.guideType = following;
      });
      return;
    }
    this._changeModalVisible(false);
    LocalStore.saveData(GUIDE_SEEN, true);
  };

  override render() {
    return <Observer>{() => this.renderStep()}</Observer>;
  }

  private renderStep() {
    const { modalVisible, guideType } = this;
    const place = this.samplePlace();
    const isLast = guideType === AIotCreateSceneGuideType.EditSceneName;
    const isBelow = isLast || guideType === AIotCreateSceneGuideType.AddCondition;
    const words = [
      <CoachPointer key="pointer" style={isLast ? styles.lastPointer : styles.pointer} />,
      <CoachText key="text">{guideTexts[guideType]}</CoachText>,
      <CoachButton
        key="button"
        text={isLast ? "我知道了，马上试试" : "下一步"}
        style={[styles.button, isLast && styles.lastButton]}
        onPress={this.next}
      />,
    ];
    return (
      <CoachMark visible={modalVisible}>
        <View aria-hidden style={[styles.sample, place]}>
          <GuideSample step={guideType} />
        </View>
        {isBelow ? (
          <View style={[styles.words, { top: place.top + place.height + GAP }]}>{words}</View>
        ) : (
          <View style={[styles.words, styles.above, { height: place.top - GAP }]}>{words.reverse()}</View>
        )}
      </CoachMark>
    );
  }

  private samplePlace(): { left: number; top: number; width: number; height: number } {
    const { left, top } = this.props;
    const { width } = device();
    switch (this.guideType) {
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
