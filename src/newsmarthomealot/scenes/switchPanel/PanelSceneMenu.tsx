import { Image, Text, View } from "react-native";
import { colours } from "../../../common/colours";
import { ModalFrame } from "../../../common/layers/ModalFrame";
import { makeStyles } from "../../../common/perDevice";
import { Touch } from "../../../common/Touch";
import bubble from "../../images/ir_mate_modal.png";
import { AutomationType } from "../automation/AutomationRecord";
import type { PanelScene } from "./PanelSceneStore";
import { PanelSceneTile } from "./PanelSceneTile";

/** A place in the window. */
export interface Place {
  x: number;
  y: number;
}

interface Props {
  /** The automation whose tile was pressed long, and where that tile is. */
  scene: PanelScene;
  place: Place;
  onView(): void;
  onRun(): void;
  onClose(): void;
}

/** What can be done with an automation besides having the panel run it. */
export function PanelSceneMenu({ scene, place, onView, onRun, onClose }: Props) {
  const type = Number(scene.automaticType);
  // The arming of a sensor is made by the service: the editor would turn it into something else.
  const hasView = type !== AutomationType.SECURITY;
  const hasRun = type !== AutomationType.AUTOMATIC;
  return (
    <ModalFrame visible dim={colours.shade} onOutsideTap={onClose}>
      <View style={[styles.copy, { left: place.x, top: place.y }]}>
        <PanelSceneTile scene={scene} />
      </View>
      {/* Above a tile that is half scrolled away it still stays in the window. */}
      <View
        style={[styles.menu, { left: place.x + styles.menu.width - 50, top: Math.max(place.y - 40, 30) }]}
      >
        <Image source={bubble} resizeMode="stretch" style={styles.bubble} />
        {hasView && <Entry text="查看" onPress={onView} />}
        {hasView && hasRun && <View style={styles.divider} />}
        {hasRun && <Entry text="运行" onPress={onRun} />}
      </View>
    </ModalFrame>
  );
}

const Entry = ({ text, onPress }: { text: string; onPress(): void }) => (
  <Touch style={styles.entry} hitSlop={{ top: 8, bottom: 8 }} onPress={onPress}>
    <Text style={styles.text}>{text}</Text>
  </Touch>
);

const styles = makeStyles(({ width: window }) => {
  const width = 0.28 * window;
  return {
    copy: { position: "absolute", pointerEvents: "none" },
    menu: { position: "absolute", width, height: 36, flexDirection: "row", alignItems: "center" },
    bubble: { position: "absolute", width, height: 36 },
    entry: { flex: 1, height: 30, justifyContent: "center", alignItems: "center" },
    text: { fontSize: 14, color: colours.ink },
    divider: { width: 1, height: 14, marginBottom: 6, backgroundColor: colours.line },
  };
});
