/*
 * Fills the screen with a camera, a dimmed frame with a moving line, and a title bar with a back
 * button. The camera's texts pass through a gate that lets one through to `scanResult` and drops
 * the rest until the parent gives `continueScan`. The line's movement is independent of the
 * scanning.
 */
import { Component, useEffect, useState } from "react";
import { Animated, Easing, Image, StyleSheet, Text, View } from "react-native";
import { colours } from "../../../../common/colours";
import { makeStyles } from "../../../../common/perDevice";
import { ScreenUtil } from "../../../../common/ScreenUtil";
import { Touch } from "../../../../common/Touch";
import { CodeCamera } from "../../../../phone/CodeCamera";
import backIcon from "../../../images/leftWhiteIcon.png";
import mask from "../../../images/scanBgImg.png";

interface Props {
  /** Has the scanner take the next code, each time it is given. */
  continueScan?: boolean;
  titleStr?: string;
  scanResult(text: string): void;
  handleBackPress(): void;
}

/** A scanner for QR and bar codes that fills the screen. It hands over one text, then waits for `continueScan`. */
export class QrScanView extends Component<Props> {
  /**
   * Starts open, so the first code needs no `continueScan`. As a plain field it takes effect at
   * once, without a redraw.
   */
  private doScanResult = false;

  override componentDidUpdate(): void {
    // Looks at the present value and not at a change: while the parent leaves it true, each update
    // opens the gate again. The parent has to lower it to keep further codes out.
    if (this.props.continueScan) this.doScanResult = false;
  }

  private readonly take = (text: string): void => {
    if (this.doScanResult) return;
    // Closed before the hand-over, so that a release given during the call is not overwritten
    // afterwards.
    this.doScanResult = true;
    this.props.scanResult(text);
  };

  override render() {
    const { titleStr = "扫一扫", handleBackPress } = this.props;
    return (
      <View style={styles.page}>
        <CodeCamera onCode={this.take} />
        <View style={styles.overlay}>
          <View style={styles.dimmed}>
            <Image source={mask} />
          </View>
          <ScanLine />
          <View style={styles.window}>
            <Text style={styles.caption}>将二维码/条形码放入框内，即可自动扫描</Text>
          </View>
        </View>
        <View style={styles.bar}>
          <Touch accessibilityLabel="返回" style={styles.back} onPress={() => handleBackPress()}>
            <Image source={backIcon} />
          </Touch>
          <Text accessibilityRole="header" numberOfLines={1} style={styles.title}>
            {titleStr}
          </Text>
        </View>
      </View>
    );
  }
}

/** Sweeps the window from top to bottom and back. */
function ScanLine() {
  // The initialiser runs once, so redraws keep the same animated value and don't disturb the
  // sweep.
  const [place] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const sweep = (toValue: number) =>
      Animated.timing(place, { toValue, duration: 2000, easing: Easing.linear, useNativeDriver: true });
    // One round takes 400 + 2000 + 500 + 2000 = 4900 milliseconds.
    const sweeping = Animated.loop(
      Animated.sequence([Animated.delay(400), sweep(1), Animated.delay(500), sweep(0)]),
    );
    sweeping.start();
    // Without this the loop would go on after the scanner has been unmounted.
    return () => sweeping.stop();
  }, [place]);
  // Moves the line from 120 above the centre to 120 below it, a path as long as the line is wide;
  // a quarter of the way down it is at -60.
  const translateY = place.interpolate({ inputRange: [0, 1], outputRange: [-120, 120] });
  return <Animated.View style={[styles.line, { transform: [{ translateY }] }]} />;
}

/** Reaches beyond any window; the mask alone covers a phone's. */
const EDGE = 1000;

/**
 * The overlay lets touches through. The caption ends 160 - 8 = 152 below the centre, lower than
 * the line ever gets. The title's limit leaves 50 on either side, enough to clear the back
 * button's 44.
 */
const styles = makeStyles(({ width }) => ({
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
  bar: {
    position: "absolute",
    top: 0,
    width,
    height: ScreenUtil.getStateBarHeight(),
    paddingTop: ScreenUtil.getTopHeight(),
    justifyContent: "center",
    alignItems: "center",
    backgroundColor: "rgba(70,74,78,0.9)",
  },
  back: {
    position: "absolute",
    left: 0,
    top: ScreenUtil.getTopHeight(),
    width: 44,
    height: 44,
    justifyContent: "center",
    alignItems: "center",
  },
  title: { maxWidth: width - 100, fontSize: 18, color: "white" },
}));
