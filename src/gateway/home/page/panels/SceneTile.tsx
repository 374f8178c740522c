/*
 * Draws one scene as a coloured square with a short name and an icon, and hands a tap to its
 * owner. While the owner's `onPress` is pending, a spinner takes the place of the icon. What the
 * tap does is up to the owner.
 */
import { useState } from "react";
import { ActivityIndicator, Image, ImageBackground, Text } from "react-native";
import { makeStyles } from "../../../../common/perDevice";
import { Touch } from "../../../../common/Touch";
import { FeebiUtils } from "../../../base/devices/FeebiUtils";
import type { FeebiScene } from "../../../base/records";
import { shortSceneName } from "../../../base/scenes";
import blue from "./images/blue_bg.png";
import gray from "./images/gray_bg.png";
import green from "./images/green_bg.png";
import yellow from "./images/yellow_bg.png";

/**
 * Used in turn: place 5 gives 5 % 4 = 1, the blue one.
 */
const grounds = [green, blue, yellow, gray];

interface Props {
  scene: FeebiScene;
  /** Its place in the row, which gives the tile its colour. */
  place: number;
  /**
   * What it returns is awaited: a promise keeps the spinner up until it resolves, a plain value
   * ends it at once.
   */
  onPress(scene: FeebiScene): unknown;
}

/** A scene that one tap runs. */
export function SceneTile({ scene, place, onPress }: Props) {
  const { senceName, senceIconPath } = scene;
  // A gateway may take its time.
  const [isRunning, setRunning] = useState(false);
  const press = async () => {
    setRunning(true);
    await onPress(scene);
    setRunning(false);
  };
  return (
    <Touch accessibilityLabel={senceName} accessibilityState={{ busy: isRunning }} onPress={press}>
      <ImageBackground source={grounds[place % grounds.length]} style={styles.tile}>
        <Text numberOfLines={1} style={styles.name}>
          {shortSceneName(senceName)}
        </Text>
        {isRunning ? (
          <ActivityIndicator color="white" style={styles.icon} />
        ) : (
          <Image source={FeebiUtils.getSceneFocusedPic(senceIconPath)} style={styles.icon} />
        )}
      </ImageBackground>
    </Touch>
  );
}

/**
 * Sizes are shares of the phone's width: at 400 points the tile is 108 square and the icon 52. The
 * name is capped, so 0.037 * 400 = 14.8 becomes 14, while a width of 320 gives 11.84. The spinner
 * shares the icon's style, which keeps the name from moving when one replaces the other.
 */
const styles = makeStyles(({ width }) => ({
  tile: {
    width: 0.27 * width,
    height: 0.27 * width,
    justifyContent: "center",
    alignItems: "center",
    gap: 0.02 * width,
  },
  name: { fontSize: Math.min(14, 0.037 * width), color: "white" },
  icon: { width: 0.13 * width, height: 0.13 * width },
}));
