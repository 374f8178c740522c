/*
 * Creates a remote, lets the blaster listen for a fixed time and then asks the cloud which code
 * set it has recognised. `match` runs this chain once the page is mounted. A failure on the way
 * sets `hasFailed`, which puts a retry line in place of the waiting text and so leads back into
 * `match`. Success keeps the remote and opens its detail page.
 */
import type { ReactNode } from "react";
import { Image, ScrollView, Text } from "react-native";
import { colours } from "../../../common/colours";
import { AIoTBasePage } from "../../../common/pages/AIoTBasePage";
import { makeStyles } from "../../../common/perDevice";
import { NO_REPLY, type Refused } from "../../../common/Requests";
import { RetryLine } from "../../../common/views/RetryLine";
import { events, HomeChange } from "../../../host/events";
import ownRemote from "../../images/irOwnRemote.png";
import { matchedKind } from "../remote/IrRemoteKind";
import { confirmMatch, listenForCodeSet } from "../remote/remoteRequests";
import { type MatchingParams, remoteToMatch } from "./MatchingParams";

/** For so long the blaster listens to the appliance's own remote, in milliseconds. */
const LISTENING = 30_000;

/** Finds the code set of an appliance by its own remote, which the resident points at the blaster. */
export class MatchingControllerPage extends AIoTBasePage<MatchingParams, { hasFailed: boolean }> {
  override titleLabel = { title: "正在尝试匹配" };
  override state = { hasFailed: false };
  private readonly remote = remoteToMatch(this);

  override componentDidMount(): void {
    super.componentDidMount();
    this.match();
  }

  /**
   * An arrow property, so that `onRetry` can call it without losing `this`.
   */
  private readonly match = async (): Promise<void> => {
    // Takes the retry line away first, so that it can't start a second chain beside this one.
    this.setState({ hasFailed: false });
    // A retry goes on with the remote that an earlier try has created, so two tries still leave
    // one.
    const device = this.remote.device ?? (await this.life.until(this.remote.create()));
    if (!device) {
      this.setState({ hasFailed: true });
      return;
    }
    const { productKey } = matchedKind(this.params.index);
    const listening = await this.life.until(listenForCodeSet(productKey, device.deviceId));
    if (!listening.ok) return this.fail(listening);
    // The whole time passes even if the signal comes at once: the cloud is asked only at the end.
    await this.life.pause(LISTENING);
    const found = await this.life.until(confirmMatch(device.deviceId));
    if (!found.ok) return this.fail(found);
    // Must come before the page can close, since closing discards a remote that isn't kept.
    this.remote.keep();
    this.showToast("匹配成功");
    events.emit("updateMain", HomeChange.devices);
    await this.inFront();
    this.openScreen("AIoTDevicesDetailPage", { device, isAdd: true });
  };

  private fail(refused: Refused): void {
    this.tell(refused, { otherwise: "匹配失败", lost: NO_REPLY });
    this.setState({ hasFailed: true });
  }

  override renderView(): ReactNode {
    return (
      <ScrollView style={styles.page}>
        <Image source={ownRemote} style={styles.picture} />
        <Text style={styles.text}>请如上图所示，使用您的原设备遥控器对着红外宝按下开关按键</Text>
        {this.state.hasFailed ? (
          <RetryLine text="匹配失败" onRetry={this.match} />
        ) : (
          <Text style={styles.text}>正在匹配...</Text>
        )}
      </ScrollView>
    );
  }
}

const styles = makeStyles(({ width }) => ({
  page: { flex: 1, backgroundColor: "white" },
  picture: { width, height: width * 0.6 },
  text: {
    marginTop: 25,
    marginHorizontal: 30,
    fontSize: 16,
    lineHeight: 24,
    color: colours.greyDeep,
    textAlign: "center",
  },
}));
