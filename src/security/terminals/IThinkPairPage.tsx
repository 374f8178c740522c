/*
 * Runs a one-minute countdown in which the gateway is told several times to pair with the siren,
 * then opens the test screen. The countdown view keeps the time: its ticks come back through
 * onTimeRefresh, which shows the seconds and sends a request when one is due, and its end comes
 * through onTimeout. isPairing chooses the button that is drawn and tells whether there is a
 * pairing to end.
 */
import { createRef, type ReactNode } from "react";
import { ScrollView, Text } from "react-native";
import { ActionButton } from "../../common/buttons/ActionButton";
import { colours } from "../../common/colours";
import { makeStyles } from "../../common/perDevice";
import { ScreenUtil } from "../../common/ScreenUtil";
import { NetworkManager } from "../../host/NetworkManager";
import { SecurityBasePage } from "../SecurityBasePage";
import { SHRequestCode } from "../SHRequestCode";
import { securityRequest } from "../securityRequest";
import { BindingAnimView } from "./BindingAnimView";
import { SettableText } from "./SettableText";
import type { SirenParams } from "./SirenParams";

/** In seconds: how long the gateway and the siren get, … */
const DURATION = 60;
/** … how often the gateway is told to look for the siren, … */
const EVERY = 5;
/** … and how many are left when it is told no more. */
const QUIET = 30;

/** Pairs a siren with its gateway. Whether they have found each other only the siren's own lights and sounds tell. */
export class IThinkPairPage extends SecurityBasePage<SirenParams, { isPairing: boolean }> {
  override state = { isPairing: false };
  override titleLabel = { title: "手动配对" };
  override rightButton1 = { title: "如何配对" };
  private readonly countdown = createRef<BindingAnimView>();
  private readonly seconds = createRef<SettableText>();

  override componentDidMount(): void {
    super.componentDidMount();
    // Leaving in the middle of a countdown must end the hold on the screen too. The check keeps it
    // to one cancelKeepScreenOn for a pairing, since a cancel or a timeout has set isPairing to
    // false by then.
    this.life.whenClosed(() => this.state.isPairing && this.endPairing());
  }

  override _rightBtnPress1(): void {
    this.openFresh("IThinkPairHelpPage");
  }

  private readonly startPairing = (): void => {
    NetworkManager.keepScreenOn();
    // The countdown starts in the callback, when the seconds text is mounted: startAnim ticks at
    // once, and earlier the ref would still be null and the first "59s" lost.
    this.setState({ isPairing: true }, () => this.countdown.current?.startAnim());
  };

  private readonly endPairing = (): void => {
    NetworkManager.cancelKeepScreenOn();
    this.countdown.current?.stopAnim();
    this.setState({ isPairing: false });
  };

  private readonly onTimeRefresh = (left: number): void => {
    this.seconds.current?.setText(`${left}s`);
    // The first tick comes with 59 left, hence the 1 that is added. Requests go out at 59, 54, 49,
    // 44, 39 and 34; 29 is below QUIET, so the last half minute sends none.
    if (left < QUIET || (left + 1) % EVERY !== 0) return;
    const { gatewayId, currDevice } = this.params;
    securityRequest(SHRequestCode.PAIR_TERMINAL, { gatewayId, code: currDevice.code, sn: currDevice.sn });
  };

  private readonly onTimeout = (): void => {
    // Ended before the next screen opens, so that this page offers its start button again to a
    // resident who comes back to it.
    this.endPairing();
    const { gatewayId, currDevice } = this.params;
    this.openFresh("IThinkPairTestPage", { gatewayId, currDevice });
  };

  override renderView(): ReactNode {
    return (
      <ScrollView style={styles.page} contentContainerStyle={styles.content}>
        <BindingAnimView
          ref={this.countdown}
          duration={DURATION}
          onTimeRefresh={this.onTimeRefresh}
          onTimeout={this.onTimeout}
        />
        {this.state.isPairing ? (
          <>
            <SettableText ref={this.seconds} textStyle={styles.seconds} />
            <Text style={styles.text}>正在配对中，请耐心等待</Text>
            {/* Not where the other button was: a double tap there would end what it began. */}
            <ActionButton outlined text="取消" style={styles.cancel} onPress={this.endPairing} />
          </>
        ) : (
          <>
            <Text style={styles.text}>请先查看右上角“如何配对”帮助页面，并按照页面步骤进行配对操作</Text>
            <ActionButton outlined text="开始配对" style={styles.start} onPress={this.startPairing} />
          </>
        )}
      </ScrollView>
    );
  }
}

const styles = makeStyles(({ height }) => ({
  page: { flex: 1, backgroundColor: "white" },
  content: {
    flexGrow: 1,
    alignItems: "center",
    padding: 15,
    paddingTop: height <= 480 ? 5 : height > 640 ? 80 : 40,
    paddingBottom: 15 + ScreenUtil.getTabbarSafeHeight(),
  },
  seconds: { marginTop: 20, fontSize: 24, color: colours.green },
  text: { marginVertical: 20, fontSize: 15, lineHeight: 23, textAlign: "center", color: colours.grey },
  start: { alignSelf: "stretch", marginTop: "auto" },
  cancel: { width: 160 },
}));
