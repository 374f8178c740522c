/*
 * Lets the resident pick the scene that runs when a gate is passed, or take that choice back.
 * Tapping an unmarked scene creates a linkage and then deletes the earlier one; tapping the marked
 * scene deletes its linkage. The mark in `state.chosen` may run ahead of the servers, while
 * `linked` keeps the last pair of ids known to hold. The opener hears of a success through
 * `reloadData`.
 */
import type { ReactNode } from "react";
import { FlatList, StyleSheet, View } from "react-native";
import { Loaded } from "../../../common/Loaded";
import type { Params } from "../../../common/Navigation";
import { AIoTBasePage } from "../../../common/pages/AIoTBasePage";
import type { Answer } from "../../../common/Requests";
import { listFrom } from "../../../common/replies";
import { LoadedView } from "../../../common/views/LoadedView";
import type { AutomationListItem } from "../../scenes/SceneService";
import { LinkedSceneRow } from "./LinkedSceneRow";
import { AIotCarDC } from "./passages/AIotCarDC";
import type { IoType } from "./passages/passages";

type Linked = Pick<SceneParams, "automaticId" | "newAutomaticId">;

interface SceneParams extends Params {
  /** The scene that the passage sets off now. */
  automaticId?: string;
  /** The linkage that runs it. */
  newAutomaticId?: string;
  ioType: IoType;
  /**
   * Decides which kind of linkage is created. The plate is passed on only for a car.
   */
  isCar?: boolean;
  carLicense?: string;
  /** Gets what has been unlinked, or nothing when a scene has been linked. */
  reloadData?(notice?: Linked & { isDeSelect: true; ioType: IoType }): void;
}

/** Has one of the home's scenes run when someone passes a gate. */
export class AIotCarScenePage extends AIoTBasePage<SceneParams, { chosen?: string }> {
  override titleLabel = { title: "选择联动场景" };

  private readonly dataController = new AIotCarDC();
  private readonly sceneList = new Loaded(
    () => this.askScenes(),
    refused => this.tell(refused, { otherwise: "获取场景列表失败" }),
  );
  /** What the servers know of. */
  private linked: Linked = this.params;
  /** The marked scene. */
  override state: { chosen?: string } = { chosen: this.params.automaticId };

  override componentDidMount(): void {
    super.componentDidMount();
    this.waitFor(this.sceneList.load(), false);
  }

  private async askScenes(): Promise<Answer<AutomationListItem[]>> {
    const answer = await this.dataController._requestGetAllScene();
    if (!answer.ok) return answer;
    const scenes = listFrom(answer.data);
    // The answer may come after the screen has been left, and then the message would turn up
    // somewhere else.
    if (scenes.length === 0 && !this.life.closed) this.showToast("暂无场景");
    return { ...answer, reply: {}, data: scenes };
  }

  private isChosen({ automaticId }: AutomationListItem): boolean {
    // Compared as text, so an id of 7 matches "7" whichever side holds the number.
    return String(automaticId) === String(this.state.chosen);
  }

  private readonly _itemClick = (scene: AutomationListItem): Promise<void> =>
    this.isChosen(scene) ? this.unlink() : this.link(scene);

  /**
   * The mark stays until the deletion has been accepted, so a refusal leaves the screen as it was.
   */
  private async unlink(): Promise<void> {
    const { ioType, reloadData } = this.params;
    // Both ids are taken before `linked` is emptied, because the opener is told which linkage has
    // gone.
    const { automaticId, newAutomaticId = "" } = this.linked;
    const done = () => reloadData?.({ isDeSelect: true, ioType, automaticId, newAutomaticId });
    const request = this.dataController._requestDeleteAutomatic(newAutomaticId);
    if (!(await this.submit(request, { otherwise: "取消失败", done }))) return;
    // With nothing linked any more, choosing another scene afterwards has no earlier linkage to
    // delete.
    this.linked = {};
    this.setState({ chosen: undefined });
  }

  private async link({ automaticId, automaticName }: AutomationListItem): Promise<void> {
    const { ioType, isCar, carLicense = "", reloadData } = this.params;
    const { dataController: dc, linked } = this;
    // The mark moves at once and goes back to the earlier scene if the request is refused.
    this.setState({ chosen: automaticId });
    const request = isCar
      ? dc._requestCreateCarScene(ioType, carLicense, automaticName, automaticId)
      : dc._requestCreateDoorScene(ioType, automaticName, automaticId);
    // Called without an argument: that is how the opener tells a new linkage from a removed one.
    const done = () => reloadData?.();
    // `replace` is part of the request, so the screen closes only after the earlier linkage has
    // been dealt with.
    const made = await this.submit(request.then(this.replace), { otherwise: "选择场景失败", done });
    if (made) this.closeScreen();
    else this.setState({ chosen: linked.automaticId });
  }

  /** Beside a new linkage the earlier one would run on unseen. */
  private readonly replace = async (made: Answer<unknown>): Promise<Answer<unknown>> => {
    const { newAutomaticId } = this.linked;
    // The earlier linkage goes only after the new one has been made. The other way round, a
    // refused creation would leave the passage with no linkage at all.
    if (made.ok && newAutomaticId) {
      const removed = await this.dataController._requestDeleteAutomatic(newAutomaticId);
      if (!removed.ok) this.tell(removed, { otherwise: "取消失败" });
    }
    // The answer about the creation counts even when the removal was refused: the new linkage
    // exists, so the choice has succeeded, and the refusal is only told.
    return made;
  };

  override renderView(): ReactNode {
    return (
      <View style={styles.page}>
        <LoadedView of={this.sceneList}>
          {scenes => (
            <FlatList
              data={scenes}
              keyExtractor={({ automaticId }) => String(automaticId)}
              extraData={this.state.chosen}
              renderItem={({ item }) => (
                <LinkedSceneRow scene={item} isSelect={this.isChosen(item)} onPress={this._itemClick} />
              )}
            />
          )}
        </LoadedView>
      </View>
    );
  }
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: "white" } });
