/*
 * Lays a dimmed mask, a moving line and a caption over the camera's picture. Codes go straight
 * from the camera to `onCode`; `resting` affects the line alone and doesn't stop the camera. The
 * line runs in rounds, each started by the end of the one before, and a ref tells the running
 * round whether another may follow.
 */
import { useCallback, useEffect, useRef, useState } from "react";
import { Animated, Easing, Image, StyleSheet, Text, View } from "react-native";
import mask from "../../images/scanBgImg.png";
import { CodeCamera, type CodeCameraProps } from "../../phone/CodeCamera";
import { colours } from "../colours";

interface Props extends CodeCameraProps {
  /** A code is being dealt with: the line comes to rest. */
  resting?: boolean;
}

/** The camera's picture, with a frame in which a line looks for codes. */
export const ScanFrame = ({ resting = false, onCode }: Props) => (
  <View style={styles.page}>
    <CodeCamera onCode={onCode} />
    <View style={styles.overlay}>
      <View style={styles.dimmed}>
        <Image source={mask} />
      </View>
      <ScanLine resting={resting} />
      <View style={styles.window}>
        <Text style={styles.caption}>将二维码/条形码放入框内，即可自动扫描</Text>
      </View>
    </View>
  </View>
);

/** Sweeps the frame from top to bottom and back, and rests at the top only. */
function ScanLine({ resting }: { resting: boolean }) {
  const [place] = useState(() => new Animated.Value(0));
  // The end of a round calls a function made earlier, which would see an old `resting`; the ref
  // holds the current one.
  const shouldRest = useRef(resting);
  const sweeping = useRef<Animated.CompositeAnimation>(undefined);
  shouldRest.current = resting;

  const sweep = useCallback(() => {
    const move = (toValue: number) =>
      Animated.timing(place, { toValue, duration: 2000, easing: Easing.linear, useNativeDriver: true });
    // A round takes 400 + 2000 + 500 + 2000 = 4900 ms and ends at 0, the top, which is why the
    // line can only rest there.
    sweeping.current = Animated.sequence([Animated.delay(400), move(1), Animated.delay(500), move(0)]);
    sweeping.current.start(({ finished }) => {
      // Cleared before the next `sweep`, which puts its own animation here.
      sweeping.current = undefined;
      // `finished` is false when unmounting stops the animation, and then no new round may start.
      if (finished && !shouldRest.current) sweep();
    });
  }, [place]);

  // If `resting` comes and goes within one round, that round is still running and simply goes on;
  // a second one would fight over the same value.
  useEffect(() => {
    if (!resting && !sweeping.current) sweep();
  }, [resting, sweep]);
  useEffect(() => () => sweeping.current?.stop(), []);

  const translateY = place.interpolate({ inputRange: [0, 1], outputRange: [-120, 120] });
  return <Animated.View style={[styles.line, { transform: [{ translateY }] }]} />;
}

/** Reaches beyond any window; the mask alone covers a phone's. */
const EDGE = 1000;

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: "black" },
  overlay: {
    ...StyleSheet.absoluteFill,
    justifyContent: "center",
    alignItems: "center",
    overflow: "hidden",
    pointerEvents: "none",
  },
  dimmed: { position: "absolute", borderWidth: EDGE, borderColor: colours.shadeDeep },
  line: { position: "absolute", width: 240, height: 1, backgroundColor: "red" },
  window: { width: 320, height: 320, justifyContent: "flex-end", alignItems: "center", paddingBottom: 8 },
  caption: {
    paddingHorizontal: 10,
    paddingVertical: 4,
    borderRadius: 4,
    overflow: "hidden",
    fontSize: 13,
    color: "white",
    backgroundColor: colours.shade,
  },
});
