/*
 * Shows one curtain of the gateway and passes the resident's presses on to it. One view model,
 * made from the device in the route's parameters, is both what `CurtainView` draws and what sends
 * the commands. The state is asked for through `whenSeenAgain`, so the picture catches up after an
 * absence.
 */
import type { ReactNode } from "react";
import type { Params } from "../../../common/Navigation";
import { CommunityBasePage } from "../../../common/pages/CommunityBasePage";
import { whenSeenAgain } from "../../../common/whenSeenAgain";
import type { CurtainCommand } from "../../../smartHome/curtain/CurtainControls";
import { CurtainView } from "../../../smartHome/curtain/CurtainView";
import type { FeebiDevice } from "../../base/records";
import { FeebiCurtainsVm } from "./FeebiCurtainsVm";

interface CurtainParams extends Params {
  device: FeebiDevice;
  /** As the home calls the screen, which has a title of its own. */
  pageTitle?: string;
  pageType?: number;
}

/** Opens, stops and closes a curtain of the gateway. */
export class FeebiCurtains extends CommunityBasePage<CurtainParams> {
  override titleLabel = { title: "窗帘" };
  private readonly curtainsVm = new FeebiCurtainsVm(this.params.device);

  override componentDidMount(): void {
    super.componentDidMount();
    const ask = () => this.afterOpening(() => this.curtainsVm.getcurtainsState());
    whenSeenAgain(this.life, this.props.navigation, ask);
  }

  /**
   * An arrow function, as `CurtainView` calls it without the page. The toast is for a command that
   * failed.
   */
  private readonly control = (command: CurtainCommand): void =>
    void this.curtainsVm.controlCurtains(command, () => this.showToast("网络异常，操作失败"));

  override renderView(): ReactNode {
    return <CurtainView curtain={this.curtainsVm} onPress={this.control} />;
  }
}
