/*
 * Lists the scenes that can be bound and lets the resident mark one. A press only changes the id
 * in the state; the scene itself is handed to the opener when the button in the bar is pressed.
 * Scenes can be added from the empty list, which gives its own `reload` to the screen it opens.
 */
import type { ReactNode } from "react";
import { PagedList } from "../../../../common/lists/PagedList";
import { PagedListView } from "../../../../common/lists/PagedListView";
import type { Params } from "../../../../common/Navigation";
import { CommunityBasePage } from "../../../../common/pages/CommunityBasePage";
import noScene from "../../../../newsmarthomealot/images/no_scene.png";
import { askGatewayIfAny } from "../../../base/houseKnown";
import type { FeebiScene } from "../../../base/records";
import { NoDevicesView } from "../../../base/views/NoDevicesView";
import { getCanBindSceneList } from "../../editor/grid/SceneList";
import { FeebiTaskSenceRow } from "./FeebiTaskSenceRow";

interface SceneParams extends Params {
  /** Of the scene that counts so far. */
  senceId: FeebiScene["senceID"];
  getSelectedSence(scene: FeebiScene): void;
}

/** Chooses the scene that an automation runs. */
export class FeebiTaskSence extends CommunityBasePage<SceneParams, Pick<SceneParams, "senceId">> {
  override titleLabel = { title: "联动场景" };
  override rightButton1 = { title: "完成" };
  /** Held by its id: a list that is loaded anew marks it again. */
  override state = { senceId: this.params.senceId };
  private readonly list = new PagedList<FeebiScene>(
    () => askGatewayIfAny(() => this.rowsOf(getCanBindSceneList(), scenes => scenes)),
    { whole: true },
  );

  override componentDidMount(): void {
    super.componentDidMount();
    this.list.reload();
  }

  private isChosen({ senceID }: FeebiScene): boolean {
    // Compared as text, since an id may be a number in one place and a string in another: 4 and
    // "4" are the same scene.
    return String(senceID) === String(this.state.senceId);
  }

  override _rightBtnPress1(): void {
    // Looked up in the list as it is now, so an id whose scene is no longer there, or the opener's
    // -999 for none, leads to the toast and leaves the page open.
    const chosen = this.list.listDataSource.find(scene => this.isChosen(scene));
    if (!chosen) {
      this.showToast("请选择联动场景");
      return;
    }
    this.closeScreen();
    // The whole scene goes back, not just its id, because the editor shows its name as well.
    this.params.getSelectedSence(chosen);
  }

  private readonly addScene = (): void =>
    this.openScreen("FeebiSceneManagePage", { getSceneRefresh: this.list.reload });

  override renderView(): ReactNode {
    return (
      <PagedListView
        list={this.list}
        keyExtractor={({ senceID }) => String(senceID)}
        row={scene => (
          <FeebiTaskSenceRow
            scene={scene}
            selected={this.isChosen(scene)}
            onPress={() => this.setState({ senceId: scene.senceID })}
          />
        )}
        empty={
          <NoDevicesView picture={noScene} start="还没有可联动场景哦" link="添加" onAdd={this.addScene} />
        }
        end=""
      />
    );
  }
}
