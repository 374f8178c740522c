import type { ReactNode } from "react";
import { emptyNavBar } from "../../../common/bars/NavBarModel";
import { LockKeypad } from "../../../smartHome/lock/keypad/LockKeypad";
import { isOpening, whileOpening } from "../../../smartHome/lock/openings";
import { DevicePanelPage, type PanelParams } from "../../../smartHome/panel/DevicePanelPage";
import { AloTDoorLockVm } from "../lock/AloTDoorLockVm";
import { openDoorResultMsgs } from "../lock/openDoorResultMsgs";

interface KeypadParams extends PanelParams {
  /** The store of the lock's screen, whose poll goes on beneath this one. */
  lockVM?: AloTDoorLockVm;
  /** The door has been opened. */
  getStateRefresh?(): void;
}

/** Takes a gateway lock's password, and opens the door with it. */
export class AloTDoorLockPasswordInputPage extends DevicePanelPage<unknown, KeypadParams> {
  override titleLabel = { title: "智能门锁" };
  override rightButton1 = emptyNavBar().rightButton1;
  private readonly lockVM = this.params.lockVM ?? new AloTDoorLockVm(this.params);

  private readonly open = async (password: string): Promise<void> => {
    if (isOpening(this.device.deviceId)) {
      this.showToast("开锁中");
      return;
    }
    // The resident hears of their door also when they have left this screen.
    const opening = this.lockVM.requestSetDoorLockState(password).then(verdict => {
      this.showToast(verdict);
      return verdict;
    });
    const verdict = await this.waitFor(whileOpening(this.device.deviceId, opening), false);
    if (verdict !== openDoorResultMsgs.opened) return;
    // Awaited, so that the key takes no second press before the keypad has gone.
    await this.life.pause(700);
    const { navigation } = this.props;
    if (navigation.isFocused()) navigation.popToTop();
    this.params.getStateRefresh?.();
  };

  override renderView(): ReactNode {
    return <LockKeypad onOpen={this.open} showToast={this.showToast} />;
  }
}
