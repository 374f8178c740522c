/*
 * Joins the curtain's store to its view within the common device panel. `begin` asks for the
 * present state, and a press goes through `control` to the store, whose changes the view draws. A
 * command that fails ends in a toast.
 */
import type { ReactNode } from "react";
import { events, HomeChange } from "../../../host/events";
import type { CurtainCommand } from "../../../smartHome/curtain/CurtainControls";
import { CurtainView } from "../../../smartHome/curtain/CurtainView";
import { DevicePanelPage } from "../../../smartHome/panel/DevicePanelPage";
import { OfflineNotice } from "../../../smartHome/panel/OfflineNotice";
import { CurtainStore } from "./CurtainStore";

/** Opens, stops and closes a curtain. */
export class AloTCurtains extends DevicePanelPage {
  override titleLabel = { title: "窗帘" };
  readonly curtainsVm = new CurtainStore(this.device);

  protected override begin(): void {
    // However the resident leaves, the home shows the curtain's new state.
    const { navigation } = this.props;
    // `addListener` returns the function that removes the listener, and `whenClosed` takes it for
    // the page's end.
    this.life.whenClosed(
      navigation.addListener("beforeRemove", () => events.emit("updateMain", HomeChange.devices)),
    );
    this.curtainsVm.getCurtainsState();
  }

  /**
   * An arrow field keeps `this` when the view calls it; `void` marks that nobody waits for the
   * promise.
   */
  private readonly control = (command: CurtainCommand): void =>
    void this.curtainsVm.controlCurtains(command, () => this.showToast("控制失败"));

  override renderView(): ReactNode {
    return (
      <>
        <OfflineNotice device={this.device} />
        <CurtainView curtain={this.curtainsVm} onPress={this.control} />
      </>
    );
  }
}
