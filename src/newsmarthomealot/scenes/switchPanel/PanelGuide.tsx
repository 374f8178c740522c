/*
 * Explains the panel in two steps: first beside a copy of the automation's tile, then on a card
 * about the physical key. A local flag leads from the first step to the second. Only the button of
 * the second step stores `GUIDE_SHOWN`, which the panel's screen reads before it opens the guide,
 * so a guide left halfway can appear again.
 */
import { useState } from "react";
import { Image, Text, View } from "react-native";
import { colours } from "../../../common/colours";
import { LocalStore } from "../../../common/LocalStore";
import { ModalFrame } from "../../../common/layers/ModalFrame";
import { makeStyles } from "../../../common/perDevice";
import { Touch } from "../../../common/Touch";
import { CoachButton, CoachMark, CoachPointer, CoachText } from "../../components/CoachMark";
import pressedKey from "../../images/scene_guide_modal.png";
import type { Place } from "./PanelSceneMenu";
import type { PanelScene } from "./PanelSceneStore";
import { PanelSceneTile, panelTileSize } from "./PanelSceneTile";

/** Set once the guide has been read to its end. */
export const GUIDE_SHOWN = "isShowSceneSwitchGuide";

interface Props {
  /** The first automation, and where its tile is. */
  scene: PanelScene;
  /**
   * Measured in the window, so that the copy of the tile lies exactly over the real one.
   */
  place: Place;
  onClose(): void;
}

/** Explains at the first use how a panel comes to run an automation. */
export function PanelGuide({ scene, place, onClose }: Props) {
  // Goes from true to false once; there is no way back to the first step while the guide stays
  // mounted.
  const [isFirst, setFirst] = useState(true);
  const finish = () => {
    // The write isn't awaited: the guide closes at once.
    LocalStore.saveData(GUIDE_SHOWN, true);
    onClose();
  };
  // The tile drawn here has no press handler, so touching it explains the gesture without binding
  // anything.
  if (isFirst)
    return (
      <CoachMark visible>
        <View style={[styles.explained, { left: place.x, top: place.y }]}>
          <PanelSceneTile scene={scene} />
          <CoachPointer style={styles.pointer} />
          <CoachText>第一步：单击图标将物理按键关联智能场景</CoachText>
          <CoachText>长按可查看场景详情或运行场景</CoachText>
          <CoachButton text="下一步" onPress={() => setFirst(false)} />
        </View>
      </CoachMark>
    );
  return (
    <ModalFrame visible dim={colours.shade}>
      <View style={styles.card}>
        <Image source={pressedKey} />
        <Text style={styles.second}>第二步：关联成功后，用手触摸对应的物理按键，即可直接触发该场景</Text>
        <Touch hitSlop={12} onPress={finish}>
          <Text style={styles.done}>知道了</Text>
        </Touch>
      </View>
    </ModalFrame>
  );
}

/**
 * The pointer starts at half the tile's width, which puts its left edge under the tile's middle.
 */
const styles = makeStyles(({ width }) => ({
  explained: { position: "absolute", alignItems: "flex-start", gap: 8 },
  pointer: { marginLeft: panelTileSize.width / 2 },
  card: {
    width: Math.min(width - 60, 300),
    alignItems: "center",
    gap: 18,
    padding: 20,
    borderRadius: 8,
    backgroundColor: "white",
  },
  second: { fontSize: 14, lineHeight: 21, color: colours.ink },
  done: { fontSize: 16, color: colours.green },
}));
