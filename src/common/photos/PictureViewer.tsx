/*
 * Lays the pictures side by side in a strip that is moved by whole screen widths, and turns
 * gestures into moves of the strip or of the zoom. A pinch goes to the zoom; a drag goes there
 * only while the picture is enlarged, and otherwise pulls the strip. One zoom serves all pages,
 * which works because the page changes only while the picture is whole. Photos are rendered just
 * for the current page and its neighbours.
 */
import { useState } from "react";
import { Animated, type ImageURISource, Text, View } from "react-native";
import {
  GestureDetector,
  useCompetingGestures,
  usePanGesture,
  usePinchGesture,
  useTapGesture,
} from "react-native-gesture-handler";
import { device } from "../../phone/device";
import { colours } from "../colours";
import { makeStyles } from "../perDevice";
import { ScreenUtil } from "../ScreenUtil";
import { Photo } from "./Photo";
import { Zoom } from "./Zoom";

interface Props {
  pictures: readonly ImageURISource[];
  /** The index of the picture shown first. */
  first: number;
  onTap(): void;
}

/** Pictures over the whole screen: swiped one by one, enlarged with two fingers, dragged when enlarged. */
export function PictureViewer({ pictures, first, onTap }: Props) {
  const { width, height } = device();
  const [page, setPage] = useState(first);
  // Page n is in view at -n * width: starting at index 2 on a screen 400 wide, the strip stands at
  // -800.
  const [strip] = useState(() => new Animated.Value(-first * width));
  const [zoom] = useState(() => new Zoom(width, height));

  const tap = useTapGesture({ testID: "tap", onActivate: onTap });
  const pinch = usePinchGesture({
    testID: "pinch",
    onActivate: () => zoom.begin(),
    // The focal point counts from the top left corner, but the zoom counts from the middle: on 400
    // by 800, (300, 400) becomes (100, 0).
    onUpdate: ({ scale, focalX, focalY }) =>
      zoom.pinch(scale, { x: focalX - width / 2, y: focalY - height / 2 }),
  });
  const drag = usePanGesture({
    testID: "drag",
    maxPointers: 1,
    // Translations are totals since the gesture began, so the zoom must first note where the
    // picture stands.
    onActivate: () => zoom.begin(),
    onUpdate: ({ translationX: dx, translationY: dy }) => {
      if (zoom.enlarged) zoom.drag(dx, dy);
      else strip.setValue(dx - page * width);
    },
    onDeactivate: ({ translationX: dx, velocityX, canceled }) => {
      if (zoom.enlarged) return;
      // A tenth of the speed is added, so a short flick can turn the page: -60 at a speed of -900
      // gives -150, more than a third of 390, and leads one page on. A cancelled drag aims at 0
      // and slides back.
      const aim = canceled ? 0 : dx + velocityX / 10;
      const step = Math.abs(aim) > width / 3 ? -Math.sign(aim) : 0;
      // Past either end the page stays, and the strip slides back to it. With no pictures this
      // gives 0.
      const next = Math.max(0, Math.min(pictures.length - 1, page + step));
      Animated.timing(strip, { toValue: -next * width, duration: 200, useNativeDriver: true }).start();
      setPage(next);
    },
  });
  // The first gesture to activate cancels the others, so a drag doesn't also count as a tap.
  const gestures = useCompetingGestures(tap, pinch, drag);

  return (
    <GestureDetector gesture={gestures}>
      <View
        accessible
        accessibilityRole="button"
        accessibilityLabel="关闭"
        accessibilityActions={[{ name: "activate" }]}
        onAccessibilityAction={onTap}
        style={styles.screen}
      >
        <Animated.View style={[styles.strip, { transform: [{ translateX: strip }] }]}>
          {pictures.map((picture, index) => (
            <Animated.View key={index} style={[styles.page, index === page && zoom.style]}>
              {Math.abs(index - page) < 2 && <Photo whole source={picture} />}
            </Animated.View>
          ))}
        </Animated.View>
        {pictures.length > 0 && (
          <Text style={styles.number}>
            {page + 1}/{pictures.length}
          </Text>
        )}
      </View>
    </GestureDetector>
  );
}

/**
 * Pages are exactly as wide as the screen, which the strip's offsets rely on.
 */
const styles = makeStyles(({ width }) => ({
  screen: { flex: 1, backgroundColor: "black", overflow: "hidden" },
  strip: { flex: 1, flexDirection: "row" },
  page: { width },
  number: {
    position: "absolute",
    top: ScreenUtil.getTopHeight() + 12,
    alignSelf: "center",
    paddingHorizontal: 12,
    paddingVertical: 4,
    borderRadius: 14,
    backgroundColor: colours.shadeLight,
    fontSize: 16,
    color: "white",
  },
}));
