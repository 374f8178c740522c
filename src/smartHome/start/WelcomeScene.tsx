/*
 * Paints a greeting over layered pictures and leaves the parts that move or can be pressed to
 * `children`. Later elements lie above earlier ones, so the ground comes first and the children
 * last. `welcomePlaces` and the scene's own styles both count in shares of the screen's height,
 * which keeps the children in step with the sofa and the robot.
 */
import type { ReactNode } from "react";
import {
  Image,
  type ImageSourcePropType,
  type StyleProp,
  StyleSheet,
  Text,
  View,
  type ViewStyle,
} from "react-native";
import { makeStyles } from "../../common/perDevice";
import { ScreenUtil } from "../../common/ScreenUtil";

interface Props {
  /** Gives the scene its size. */
  style: StyleProp<ViewStyle>;
  ground: ImageSourcePropType;
  sofa: ImageSourcePropType;
  robot: ImageSourcePropType;
  text: string;
  signature: string;
  textColour: string;
  /** What moves or can be pressed; `welcomePlaces` tells where it stands. */
  children: ReactNode;
}

/** A living room whose devices greet a new resident. */
export function WelcomeScene({ style, ground, sofa, robot, text, signature, textColour, children }: Props) {
  // Shared by the text and the signature; the title stays white whatever `textColour` is.
  const words = [styles.text, { color: textColour }];
  return (
    <View style={[styles.scene, style]}>
      <Image source={ground} style={styles.ground} resizeMode="cover" />
      <View style={styles.texts}>
        <Text style={styles.title}>欢迎来到 Lumora</Text>
        <Text style={words}>{text}</Text>
        <Text style={[words, styles.signature]}>{signature}</Text>
      </View>
      <Image source={sofa} style={styles.sofa} />
      <Image source={robot} style={styles.robot} />
      {children}
    </View>
  );
}

/**
 * These places count from the measures that `makeStyles` hands over, not from the size that
 * `style` gives the scene. A scene much smaller than the screen would cut them off, as it hides
 * what overflows.
 */
export const welcomePlaces = makeStyles(({ width, height }) => {
  // The side of the square start button. On a screen of 400 by 800 it is 136, and a `left` of 132
  // centres it.
  const start = 0.17 * height;
  return {
    conditioner: { position: "absolute", left: 10, top: 0.34 * height, width: 130, height: 100 },
    cat: { position: "absolute", left: width - 150, top: 0.5 * height, width: 56, height: 64 },
    start: {
      position: "absolute",
      left: (width - start) / 2,
      bottom: 0.11 * height,
      width: start,
      height: start,
      justifyContent: "center",
      alignItems: "center",
    },
    /** A picture that fills the button. */
    startPicture: { position: "absolute", width: start, height: start },
  };
});

/**
 * The larger top margin wins: at a height of 800 it is 77.6 without a safe offset, but 114 with
 * one of 44.
 */
const styles = makeStyles(({ height }) => ({
  scene: { overflow: "hidden" },
  ground: { ...StyleSheet.absoluteFill, width: "100%", height: "100%" },
  // The way back stands above them.
  texts: { marginTop: Math.max(0.097 * height, 70 + ScreenUtil.getSafeTopOffset()), paddingHorizontal: 30 },
  title: { fontSize: 24, color: "white" },
  text: { marginTop: 14, fontSize: 16, lineHeight: 24 },
  signature: { textAlign: "right" },
  sofa: { position: "absolute", right: 0, top: 0.57 * height, width: 168, height: 96 },
  robot: { position: "absolute", left: 24, top: 0.6 * height, width: 64, height: 64 },
}));
