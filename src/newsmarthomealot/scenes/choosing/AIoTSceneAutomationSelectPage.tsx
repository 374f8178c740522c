import type { ReactNode } from "react";
import { ActivityIndicator, FlatList, StyleSheet, View } from "react-native";
import { colours } from "../../../common/colours";
import type { Params } from "../../../common/Navigation";
import { AIoTBasePage } from "../../../common/pages/AIoTBasePage";
import { NetworkErrorView } from "../../../common/views/NetworkErrorView";
import { userInGroup } from "../../home/base/FB";
import type { SceneEditorStore } from "../automation/SceneEditorStore";
import { ChoiceRow } from "../deviceChoice/ChoiceRow";
import type { AutomationListItem } from "../SceneService";

interface AutomationSelectParams extends Params {
  /** The editor's store, which gets the choice. */
  sceneManageVm: SceneEditorStore;
  /** The one that was chosen last. */
  lastAutomaticId?: string | null;
  /** The one that is being edited. */
  currentAutomaticId?: string | null;
}

interface State {
  list: "loading" | "failed" | "there";
}

/** The automations that another one can run. */
export class AIoTSceneAutomationSelectPage extends AIoTBasePage<AutomationSelectParams, State> {
  override titleLabel = { title: "选择需要触发的场景" };
  override bottomLine = { hidden: true };
  override state: State = { list: "loading" };

  override componentDidMount(): void {
    super.componentDidMount();
    this.load();
  }

  private readonly load = (): void => {
    const { sceneManageVm, lastAutomaticId, currentAutomaticId } = this.params;
    const show = (list: State["list"]) => this.life.whileOpen(() => this.setState({ list }));
    this.setState({ list: "loading" });
    sceneManageVm.queryAutomationList(
      userInGroup(),
      show("there"),
      show("failed"),
      lastAutomaticId,
      currentAutomaticId,
    );
  };

  private readonly choose = (automation: AutomationListItem): void => {
    // A second tap may still reach a screen that slides away.
    if (!this.props.navigation.isFocused()) return;
    this.params.sceneManageVm.addActionTempAutomatic(automation);
    this.closeScreen();
  };

  override renderView(): ReactNode {
    const { list } = this.state;
    if (list === "failed") return <NetworkErrorView _clickToRefresh={this.load} />;
    return (
      <View style={styles.page}>
        {list === "loading" ? (
          <ActivityIndicator accessibilityLabel="加载中" color={colours.green} style={styles.loading} />
        ) : (
          <FlatList
            data={this.params.sceneManageVm.automationList}
            keyExtractor={({ automaticId }) => String(automaticId)}
            renderItem={({ item }) => (
              <ChoiceRow text={item.automaticName} onPress={() => this.choose(item)} />
            )}
          />
        )}
      </View>
    );
  }
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: "white" },
  loading: { marginTop: 60 },
});
