import type { ReactNode } from "react";
import { Animated, Image, View } from "react-native";
import { makeStyles } from "../../../common/perDevice";
import { events, HomeChange } from "../../../host/events";
import closeIcon from "../../images/curtainClose.png";
import openIcon from "../../images/curtainOpen.png";
import stopIcon from "../../images/curtainStop.png";
import windowClosed from "../../images/curtainWindowClosed.png";
import windowOpen from "../../images/curtainWindowOpen.png";
import { DevicePanelPage } from "../panel/DevicePanelPage";
import { OfflineNotice } from "../panel/OfflineNotice";
import { CurtainButton } from "./CurtainButton";
import { Curtain, type CurtainCommand, CurtainStore } from "./CurtainStore";

/** A curtain's way from wall to wall, in milliseconds. */
const TRAVEL = 4000;

const buttons = [
  { label: "打开窗帘", icon: openIcon, status: Curtain.OPEN },
  { label: "停止", icon: stopIcon, status: Curtain.STOP },
  { label: "关闭窗帘", icon: closeIcon, status: Curtain.CLOSE },
];

/** Opens, stops and closes a curtain. */
export class AloTCurtains extends DevicePanelPage {
  override titleLabel = { title: "窗帘" };
  readonly curtainsVm = new CurtainStore(this.device);
  /** The last command that the curtain took. */
  private _status?: CurtainCommand;

  protected override begin(): void {
    // However the resident leaves, the home shows the curtain's new state.
    const { navigation } = this.props;
    this.life.whenClosed(
      navigation.addListener("beforeRemove", () => events.emit("updateMain", HomeChange.devices)),
    );
    this.curtainsVm.getCurtainsState(this.device, open => {
      // A command has moved the curtain since the question was put.
      if (this._status === undefined) this.curtainsVm.fade(open, 500);
    });
  }

  private control(status: CurtainCommand): void {
    const { curtainsVm, showToast } = this;
    curtainsVm.controlCurtains(status, accepted => {
      if (!accepted) {
        showToast("控制失败");
        return;
      }
      this._status = status;
      if (status === Curtain.STOP) curtainsVm.transparency.stopAnimation();
      else curtainsVm.fade(status === Curtain.OPEN, TRAVEL);
    });
  }

  override renderView(): ReactNode {
    const { transparency, isControl } = this.curtainsVm;
    return (
      <View style={styles.page}>
        <OfflineNotice device={this.device} />
        <View style={styles.window}>
          <Image source={windowOpen} style={styles.picture} />
          <Animated.Image source={windowClosed} style={[styles.picture, { opacity: transparency }]} />
        </View>
        <View style={styles.buttons}>
          {buttons.map(({ label, icon, status }) => (
            <CurtainButton
              key={status}
              label={label}
              icon={icon}
              waiting={isControl}
              onPress={() => this.control(status)}
            />
          ))}
        </View>
      </View>
    );
  }
}

const styles = makeStyles(({ width }) => ({
  page: { flex: 1, alignItems: "center" },
  window: { width: 210, height: 210, marginTop: 34 },
  picture: { position: "absolute", width: 210, height: 210 },
  buttons: { width: 0.78 * width, marginTop: 70, flexDirection: "row", justifyContent: "space-between" },
}));
