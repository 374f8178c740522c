/*
 * Takes a password from the keypad, sends it through the lock's view model and tells how it went.
 * A second order for the same lock is turned away while the first still runs, even from a new
 * instance of this screen. After a success the screen that opened this one is told, and this one
 * closes.
 */
import type { ReactNode } from "react";
import { CommunityBasePage } from "../../../../common/pages/CommunityBasePage";
import { LOOK_AT_DOOR } from "../../../../common/refusals";
import { LockKeypad } from "../../../../smartHome/lock/keypad/LockKeypad";
import { isOpening, whileOpening } from "../../../../smartHome/lock/openings";
import type { LockParams } from "./FeebiLockMainPage";
import { FeebiLockVm } from "./FeebiLockVm";

interface KeypadParams extends LockParams {
  /** The door has opened. */
  getStateRefresh?(): void;
}

/** Takes a door lock's password, and opens the door with it. */
export class FeebiDoorLockInputPage extends CommunityBasePage<KeypadParams> {
  override titleLabel = { title: "智能门锁" };
  private readonly lockVm = new FeebiLockVm(this.params.device);

  private readonly open = async (password: string): Promise<void> => {
    // The uId as text is the key of a running opening; isOpening and whileOpening must get the
    // same one.
    const lock = String(this.params.device.uId);
    // Whoever has left and come back doesn't open the door twice.
    if (isOpening(lock)) {
      this.showToast("开锁中");
      return;
    }
    const done = () => {
      this.showToast("开锁成功");
      this.params.getStateRefresh?.();
      this.closeScreen();
    };
    const opening = whileOpening(lock, this.lockVm.setDoorLockState(password));
    await this.submit(opening, { text: "操作失败", lost: LOOK_AT_DOOR, done });
  };

  override renderView(): ReactNode {
    return <LockKeypad onOpen={this.open} showToast={text => this.showToast(text)} />;
  }
}
