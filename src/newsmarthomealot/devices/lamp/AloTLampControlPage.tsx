/*
 * Puts the control screen of a colour lamp together from shared lamp parts. One store is made with
 * the page, and the face and its three buttons all receive that same instance, so they act on one
 * state. The store sends the commands and asks for the lamp's values; the page itself only starts
 * the loading and lays out the view.
 */
import type { ReactNode } from "react";
import { View } from "react-native";
import { colours } from "../../../common/colours";
import { makeStyles } from "../../../common/perDevice";
import { whenSeenAgain } from "../../../common/whenSeenAgain";
import { LampFace } from "../../../smartHome/lamp/LampFace";
import { LoopButton, SwitchButton, WhiteButton } from "../../../smartHome/lamp/lampButtons";
import { DevicePanelPage } from "../../../smartHome/panel/DevicePanelPage";
import { OfflineNotice } from "../../../smartHome/panel/OfflineNotice";
import { LampControlStore } from "./LampControlStore";

/** Controls a colour lamp. */
export class AloTLampControlPage extends DevicePanelPage {
  override titleLabel = { title: "智能照明" };
  /**
   * Field initialisers run after the base constructor, so the inherited `device` can already be
   * read here.
   */
  readonly lampVm = new LampControlStore(this.device, this.showToast);

  protected override begin(): void {
    whenSeenAgain(this.life, this.props.navigation, () => this.lampVm.load());
    this.lampVm.prepareWheel();
  }

  override renderView(): ReactNode {
    const { lampVm } = this;
    return (
      <View style={styles.page}>
        <OfflineNotice device={this.device} />
        <LampFace controls={lampVm}>
          <LoopButton controls={lampVm} />
          <SwitchButton controls={lampVm} label="开灯" />
          <WhiteButton controls={lampVm} />
        </LampFace>
      </View>
    );
  }
}

const styles = makeStyles(() => ({ page: { flex: 1, backgroundColor: colours.ground } }));
