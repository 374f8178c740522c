/*
 * Shows whether a door lock can be opened from afar, and leads to its keypad and to the help. The
 * view model holds that state: it asks the gateway when the screen is seen again, and the answer
 * comes back as an event.
 */
import type { ReactNode } from "react";
import type { Params } from "../../../../common/Navigation";
import { CommunityBasePage } from "../../../../common/pages/CommunityBasePage";
import { whenSeenAgain } from "../../../../common/whenSeenAgain";
import { DevovuVazaroz } from "../../../../host/DevovuVazaroz";
import { LockFace } from "../../../../smartHome/lock/LockFace";
import type { FeebiDevice } from "../../../base/records";
import { FeebiLockVm } from "./FeebiLockVm";

export interface LockParams extends Params {
  device: FeebiDevice;
}

/** A door lock: whether it may be opened from afar now, and the way to its keypad. */
export class FeebiLockMainPage extends CommunityBasePage<LockParams> {
  override titleLabel = { title: "智能门锁" };
  private readonly lockVm = new FeebiLockVm(this.params.device);

  override componentDidMount(): void {
    super.componentDidMount();
    // Has to stand before the first question, as its answer comes by this event and by no return
    // value.
    this.life.listen("onLockControlState", this.lockVm.followLock);
    this.life.whenClosed(() => DevovuVazaroz.clearDelegate("doorLock"));
    whenSeenAgain(this.life, this.props.navigation, this.lockVm.getLockControlState);
  }

  private readonly openHelp = (): void => this.openScreen("FeebiDoorLockTypeList");

  private readonly openKeypad = (): void => {
    // The keypad calls sleep after an opening, detached from its object, so it has to stay bound
    // to this view model. The keypad has a view model of its own, which this screen doesn't see.
    const { device, isControl, sleep } = this.lockVm;
    if (isControl) this.openScreen("FeebiDoorLockInputPage", { device, getStateRefresh: sleep });
    else this.showToast("门锁尚未激活");
  };

  override renderView(): ReactNode {
    return <LockFace isActive={this.lockVm.isControl} onHelp={this.openHelp} onOpen={this.openKeypad} />;
  }
}
