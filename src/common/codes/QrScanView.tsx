/*
 * Shows the camera frame with a title bar over it and lets one code through at a time. A text from
 * `ScanFrame` goes to `take`, which shuts the gate and calls `scanResult`; the gate opens again
 * when the holder redraws with `continueScan` true.
 */
import { Component } from "react";
import { Image, Text, View } from "react-native";
import backIcon from "../../images/leftWhiteIcon.png";
import { makeStyles } from "../perDevice";
import { ScreenUtil } from "../ScreenUtil";
import { Touch } from "../Touch";
import { ScanFrame } from "./ScanFrame";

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
   * True from a code handed over until the next is wanted. It is no state, as nothing drawn
   * depends on it.
   */
  private doScanResult = false;

  /**
   * Runs after every redraw, so a holder that leaves `continueScan` true opens the gate each time
   * it redraws.
   */
  override componentDidUpdate(): void {
    if (this.props.continueScan) this.doScanResult = false;
  }

  private readonly take = (text: string): void => {
    if (this.doScanResult) return;
    // Set before the call: if the holder redraws at once with `continueScan`, that must have the
    // last word.
    this.doScanResult = true;
    this.props.scanResult(text);
  };

  override render() {
    const { titleStr = "扫一扫", handleBackPress } = this.props;
    return (
      <View style={styles.page}>
        <ScanFrame onCode={this.take} />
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

/**
 * The title leaves 50 free on each side, so that, centred, it stays clear of the back button's 44.
 */
const styles = makeStyles(({ width }) => ({
  page: { flex: 1 },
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
