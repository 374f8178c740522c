/*
 * Lists the automations that can be added as an action of the one being edited. They are asked for
 * once the screen is mounted and filtered before they are shown. A tap puts the chosen one into
 * the editor's store and closes the screen, so the store carries the result back and no callback
 * is needed.
 */
import type { ReactNode } from "react";
import { FlatList, StyleSheet, View } from "react-native";
import { Loaded } from "../../../common/Loaded";
import type { Params } from "../../../common/Navigation";
import { AIoTBasePage } from "../../../common/pages/AIoTBasePage";
import type { Answer } from "../../../common/Requests";
import { listFrom } from "../../../common/replies";
import { EmptyRecordView } from "../../../common/views/EmptyRecordView";
import { LoadedView } from "../../../common/views/LoadedView";
import { userInGroup } from "../../../smartHome/FB";
import { isAllowed } from "../../base/isAllowed";
import type { SceneEditorStore } from "../automation/SceneEditorStore";
import { ChoiceRow } from "../deviceChoice/ChoiceRow";
import { type AutomationListItem, SceneService } from "../SceneService";

interface AutomationSelectParams extends Params {
  /** The editor's store, which gets the choice. */
  sceneManageVm: SceneEditorStore;
  /** The one that was chosen last. */
  lastAutomaticId?: string | null;
  /** The one that is being edited. */
  currentAutomaticId?: string | null;
}

/** The automations that another one can run. */
export class AIoTSceneAutomationSelectPage extends AIoTBasePage<AutomationSelectParams> {
  override titleLabel = { title: "选择需要触发的场景" };
  override bottomLine = { hidden: true };

  private readonly service = new SceneService();
  /**
   * `ask` brings the list and `tell` gets a refusal. `renderView` hands the same object to
   * `LoadedView`, so the list needs no state of its own here.
   */
  private readonly automations = new Loaded(
    () => this.ask(),
    refused => this.tell(refused),
  );

  override componentDidMount(): void {
    super.componentDidMount();
    this.automations.load();
  }

  /** Those that the user may use, but for the one chosen last and the one that is edited. */
  private async ask(): Promise<Answer<AutomationListItem[]>> {
    const { lastAutomaticId, currentAutomaticId } = this.params;
    // Ids are compared as text, since one side may hold a number and the other a string. A missing
    // id becomes "undefined" or "null", which leaves out no automation with an ordinary id.
    const leftOut = [lastAutomaticId, currentAutomaticId].map(String);
    const answer = await this.service.queryScenes(userInGroup());
    // A refusal is passed on as it is; only a successful answer has its list filtered.
    if (!answer.ok) return answer;
    const offered = listFrom(answer.data).filter(
      one => isAllowed(one) && !leftOut.includes(String(one.automaticId)),
    );
    return { ...answer, data: offered };
  }

  /**
   * An arrow function in a field keeps `this` when a row calls it later. The focus check comes
   * before the store is touched: two quick taps would otherwise add the automation twice and close
   * a second screen.
   */
  private readonly choose = (automation: AutomationListItem): void => {
    // A second tap may still reach a screen that slides away.
    if (!this.props.navigation.isFocused()) return;
    this.params.sceneManageVm.addActionTempAutomatic(automation);
    this.closeScreen();
  };

  override renderView(): ReactNode {
    return (
      <View style={styles.page}>
        <LoadedView of={this.automations} empty={<EmptyRecordView text="暂无场景" />}>
          {automations => (
            <FlatList
              data={automations}
              keyExtractor={({ automaticId }) => String(automaticId)}
              renderItem={({ item }) => (
                <ChoiceRow text={item.automaticName} onPress={() => this.choose(item)} />
              )}
            />
          )}
        </LoadedView>
      </View>
    );
  }
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: "white" } });
