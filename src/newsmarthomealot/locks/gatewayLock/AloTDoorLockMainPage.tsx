/*
 * Polls the lock through one `AloTDoorLockVm` for as long as the screen lives, and shows its
 * `isControl`. The keypad is handed this same store, so both screens work on one state and no
 * second poll is needed.
 */
import type { ReactNode } from "react";
import { LockFace } from "../../../smartHome/lock/LockFace";
import { DevicePanelPage } from "../../../smartHome/panel/DevicePanelPage";
import { OfflineNotice } from "../../../smartHome/panel/OfflineNotice";
import { AloTDoorLockVm } from "../lock/AloTDoorLockVm";

/** A gateway lock: whether it may be opened from afar now, and the way to its keypad. */
export class AloTDoorLockMainPage extends DevicePanelPage {
  override titleLabel = { title: "智能门锁" };
  private readonly lockVM = new AloTDoorLockVm(this.params);

  protected override begin(): void {
    this.lockVM.startTimer();
    this.life.whenClosed(() => this.lockVM.clearTimer());
  }

  private readonly openKeypad = (): void => {
    const { device, lockVM } = this;
    if (!lockVM.isControl) {
      this.showToast("门锁尚未激活");
      return;
    }
    // The keypad calls this after the door has opened: the lock then counts as asleep, and the
    // keypad can't be reached again until the store finds it awake.
    const getStateRefresh = () => lockVM.setIsControl(false);
    this.openScreen("AloTDoorLockPasswordInputPage", { device, lockVM, getStateRefresh });
  };

  private readonly openHelp = (): void => this.openScreen("AloTDoorLockTypeList", { device: this.device });

  override renderView(): ReactNode {
    return (
      <LockFace isActive={this.lockVM.isControl} onHelp={this.openHelp} onOpen={this.openKeypad}>
        <OfflineNotice device={this.device} />
      </LockFace>
    );
  }
}
