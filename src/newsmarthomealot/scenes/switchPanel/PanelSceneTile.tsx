/*
 * Draws an automation's tile and works out its size from the window's width. The grid shows it as
 * the real tile, while the menu and the guide lay a copy of it over the dimmed screen, so a change
 * here shows in all three. As an observer it redraws by itself when the store flips `isBound`.
 */
import { observer } from "mobx-react";
import { Image, Text, View } from "react-native";
import { colours } from "../../../common/colours";
import { makeStyles, perDevice } from "../../../common/perDevice";
import { AIoTUtils } from "../../base/devices/AIoTUtils";
import tick from "../../images/checkBoxSelect.png";
import type { PanelScene } from "./PanelSceneStore";

/** An automation on the scene-switch panel's screen, veiled and ticked while the panel runs it. */
export const PanelSceneTile = observer(function PanelSceneTile({ scene }: { scene: PanelScene }) {
  return (
    <View style={styles.tile}>
      <Image source={AIoTUtils.getDefaultPic(scene.icon).image} style={styles.picture} />
      <Text numberOfLines={1} style={styles.name}>
        {scene.automaticName}
      </Text>
      {scene.isBound && (
        <View accessibilityRole="image" accessibilityLabel="已关联" style={styles.veil}>
          <Image source={tick} style={styles.tick} />
        </View>
      )}
    </View>
  );
});

/** Two stand side by side. */
export const panelTileSize = perDevice(({ width: window }) => {
  // The 45 are the grid's two side paddings and the gap between the tiles, 15 each. A window of
  // 375 gives tiles 165 wide.
  const width = (window - 45) / 2;
  // The picture takes 0.44 of the width and the name a line of 36, as in the styles below; these
  // must change together. A width of 165 gives a height of 108.6.
  return { width, height: 0.44 * width + 36 };
});

const styles = makeStyles(() => ({
  tile: {
    ...panelTileSize,
    borderRadius: 8,
    backgroundColor: "white",
    boxShadow: "0 2px 6px rgba(0,0,0,0.12)",
  },
  picture: {
    width: panelTileSize.width,
    height: 0.44 * panelTileSize.width,
    borderTopLeftRadius: 8,
    borderTopRightRadius: 8,
  },
  name: { paddingHorizontal: 8, fontSize: 14, lineHeight: 36, color: colours.ink, textAlign: "center" },
  veil: {
    position: "absolute",
    top: 0,
    right: 0,
    bottom: 0,
    left: 0,
    borderRadius: 8,
    backgroundColor: "rgba(0,0,0,0.2)",
  },
  tick: { position: "absolute", top: 8, right: 8, width: 20, height: 20 },
}));
