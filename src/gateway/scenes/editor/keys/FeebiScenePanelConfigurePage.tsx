/*
 * Lists the gateway's scenes and binds the chosen one to a single key of a scene panel. The scenes
 * load once the screen has opened; a tap in the grid sends a changed copy of the key through the
 * device view model, and success closes the screen. With no scenes to choose from, the empty view
 * leads to the scene manager, which gets this page's load to call back.
 */
import type { ReactNode } from "react";
import { Loaded } from "../../../../common/Loaded";
import type { Params } from "../../../../common/Navigation";
import { CommunityBasePage } from "../../../../common/pages/CommunityBasePage";
import type { Answer } from "../../../../common/Requests";
import { CommonNoDataView } from "../../../../common/views/CommonNoDataView";
import { LoadedView } from "../../../../common/views/LoadedView";
import noScene from "../../../../newsmarthomealot/images/no_scene.png";
import type { FeebiDevice, FeebiScene } from "../../../base/records";
import { FeebiDeviceManageVm } from "../../../devices/FeebiDeviceManageVm";
import { FeebiSceneGridItem } from "../grid/FeebiSceneGridItem";
import { getCanBindSceneList } from "../grid/SceneList";

interface KeyParams extends Params {
  /** A key of a scene panel. */
  sceneDevice: FeebiDevice;
  /** The key runs another scene now, or perhaps. */
  refreshKeyState?(scene: FeebiScene): void;
}

/** Chooses the scene that a key of a scene panel runs. */
export class FeebiScenePanelConfigurePage extends CommunityBasePage<KeyParams> {
  override titleLabel = { title: "选择场景" };
  private readonly scenes = new Loaded(getCanBindSceneList);
  private readonly deviceVm = new FeebiDeviceManageVm();

  override componentDidMount(): void {
    super.componentDidMount();
    this.afterOpening(this.load);
  }

  private readonly load = (): Promise<void> => this.waitFor(this.scenes.load(), false);

  private readonly bind = (scene: FeebiScene): Promise<unknown> => {
    // The copy leaves the opener's device object as it was. The key's field is `senceId`, the
    // scene's is `senceID`.
    const { sceneDevice, refreshKeyState } = this.params;
    const key = { ...sceneDevice, senceId: scene.senceID };
    // The view model answers through a callback. The promise resolves with whatever answer comes,
    // so a refusal reaches `submit` as an answer and not as a rejection.
    const bound = new Promise<Answer<unknown>>(resolve => {
      this.deviceVm.modifySceneSwitchZCL(key, (_, answer) => resolve(answer));
    });
    const done = () => this.closeScreen();
    const reload = () => refreshKeyState?.(scene);
    return this.submit(bound, { text: "绑定失败", done, reload, lookAgain: this.load });
  };

  private readonly manage = (): void =>
    this.openScreen("FeebiSceneManagePage", { getSceneRefresh: this.load });

  override renderView(): ReactNode {
    const none = (
      <CommonNoDataView
        imageuRL={noScene}
        startText="您当前暂无智能场景，快去"
        middleText="场景管理"
        endText="新建吧"
        middleTextClick={this.manage}
      />
    );
    return (
      <LoadedView of={this.scenes} empty={none}>
        {scenes => <FeebiSceneGridItem scenes={scenes} onChoose={this.bind} />}
      </LoadedView>
    );
  }
}
