/*
 * Shows the house's scenes as a grid and switches between opening them and deleting them.
 * SceneList holds the data; the page loads it on opening, again when it is seen anew, and after
 * each change. The editor gets refresh as its callback, so changes made there come back the same
 * way as deletions made here. The opener is told only when this page closes.
 */
import type { ReactNode } from "react";
import type { Params } from "../../../../common/Navigation";
import { CommunityBasePage } from "../../../../common/pages/CommunityBasePage";
import { RetryLine } from "../../../../common/views/RetryLine";
import { WaitingView } from "../../../../common/views/WaitingView";
import { whenSeenAgain } from "../../../../common/whenSeenAgain";
import { DevovuVazaroz } from "../../../../host/DevovuVazaroz";
import { FB } from "../../../../smartHome/FB";
import type { FeebiScene } from "../../../base/records";
import { scenesChanged } from "../scenesChanged";
import { FeebiSceneGridItem } from "./FeebiSceneGridItem";
import { SceneList } from "./SceneList";

interface GridParams extends Params {
  /** The opener shows scenes, too. */
  getSceneRefresh?(): void;
  /** The hub passes these two empty: no scene is chosen yet. */
  senceName?: "";
  senceID?: "";
}

/** The scenes of the house: to be made, changed and deleted. */
export class FeebiSceneManagePage extends CommunityBasePage<GridParams, { isEdit: boolean }> {
  override titleLabel = { title: "场景管理" };
  override state = { isEdit: false };
  private readonly list = new SceneList(refused => this.tell(refused, { text: "请求失败" }));

  override componentDidMount(): void {
    super.componentDidMount();
    this.life.whenClosed(() => DevovuVazaroz.clearDelegate("scene"));
    const ask = () => this.afterOpening(this.list.house.lookAgain);
    whenSeenAgain(this.life, this.props.navigation, ask);
  }

  private readonly load = (): Promise<void> => this.waitFor(this.list.house.load(), false);

  /** A scene has changed, or perhaps. */
  private readonly refresh = (): void => {
    scenesChanged();
    // Telling the opener is put off until closing, so several changes in a row don't reload its
    // scenes behind this page.
    this.life.whenClosed(this.tellOpener);
    this.load();
  };

  private readonly tellOpener = (): void => this.params.getSceneRefresh?.();

  private get scenes(): FeebiScene[] | undefined {
    // Undefined until a load has succeeded, which differs from an empty list: only the former
    // hides the edit button.
    return this.list.house.data?.scenes;
  }

  protected override bar() {
    // Whether there is a gateway is known when the scenes are, and nobody follows it by itself.
    const canEdit = this.scenes && FB().isAddMaster;
    return canEdit ? { rightButton1: { title: this.state.isEdit ? "完成" : "编辑" } } : {};
  }

  override _rightBtnPress1(): void {
    const { isEdit } = this.state;
    // Leaving edit mode is possible even after the last scene was deleted; entering it needs at
    // least one.
    if (isEdit || this.scenes?.length) this.setState({ isEdit: !isEdit });
    else this.showToast("没有可编辑的场景");
  }

  /**
   * A placeholder passes its id and an empty senceID, a gateway's scene its senceID and a null id,
   * and a new scene neither.
   */
  private readonly edit = (scene?: FeebiScene): void =>
    this.openScreen("FeebiSceneConfigurePage", {
      senceName: scene?.senceName ?? "",
      senceID: scene && scene.id === undefined ? scene.senceID : "",
      id: scene?.id ?? null,
      senceArray: this.scenes,
      getSceneRefresh: this.refresh,
    });

  /**
   * The list drops the scene as soon as the deletion succeeds; refresh then loads the rest, also
   * when the outcome is unclear.
   */
  private readonly delete = (scene: FeebiScene): Promise<unknown> =>
    this.submit(this.list.delete(scene), { done: this.refresh, lookAgain: this.refresh });

  override renderView(): ReactNode {
    const { data, hasFailed } = this.list.house;
    // Waits only while there is neither data nor a failure. Scenes loaded earlier stay visible
    // above the retry line when a later load fails.
    if (!data && !hasFailed) return <WaitingView />;
    // The two modes exclude each other, so a tap on a tile can't open a scene while badges are
    // shown. onAdd calls edit without a scene, which starts a new one.
    const tools = this.state.isEdit
      ? { onDelete: this.delete }
      : { onChoose: this.edit, onAdd: () => this.edit() };
    return (
      <FeebiSceneGridItem scenes={data?.scenes ?? []} {...tools}>
        {hasFailed && <RetryLine text="场景加载失败" onRetry={this.load} />}
        {!hasFailed && data?.isIncomplete && <RetryLine text="部分场景加载失败" onRetry={this.load} />}
      </FeebiSceneGridItem>
    );
  }
}
