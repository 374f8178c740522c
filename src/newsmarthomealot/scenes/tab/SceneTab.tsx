/*
 * Shows the recommendations above the group's automations, in sections, and turns presses into
 * commands or into opening the editor. The home loads the automations into the shared store, while
 * this tab asks for the recommendations itself: on appearing, when the group changes and when
 * devices change. Commands run through the home, and the text they return ends in the one alert of
 * this page. Loading, failure and emptiness are told apart by the store's isLoaded and hasFailed.
 */
import { reaction } from "mobx";
import type { ReactElement, ReactNode } from "react";
import { ActivityIndicator, Image, SectionList, Text, View } from "react-native";
import { ActionButton } from "../../../common/buttons/ActionButton";
import { colours } from "../../../common/colours";
import { CustomAlertView } from "../../../common/dialogs/CustomAlertView";
import { makeStyles } from "../../../common/perDevice";
import { RetryLine } from "../../../common/views/RetryLine";
import { AIoTManager } from "../../../host/AIoTManager";
import { HomeChange } from "../../../host/events";
import type { SceneItem } from "../../base/SceneItem";
import { LazyTabPage, type TabPageProps } from "../../base/tabs/LazyTabPage";
import noScene from "../../images/no_scene.png";
import type { SceneListStore } from "../SceneListStore";
import type { SceneTemplate } from "../SceneService";
import type { SceneHome } from "./SceneHome";
import { SceneRow } from "./SceneRow";
import { SceneTemplateCard } from "./SceneTemplateCard";
import { runScene, switchScene } from "./sceneCommands";

interface Props extends TabPageProps {
  viewHomeCL: SceneHome;
  sceneVm: SceneListStore;
}

/** The family group's automations, to run, to enable and to edit, below those that are recommended to it. */
export class SceneTab extends LazyTabPage<Props> {
  /**
   * Set by the ref while the page is rendered and null otherwise; a message that arrives then is
   * dropped.
   */
  private alert: CustomAlertView | null = null;

  override viewWillAppear(): Promise<void> {
    return this.refresh();
  }

  override viewDidLoad(): void {
    const { viewHomeCL } = this.props;
    // A reaction does not run for the value it starts with, so the first recommendations come from
    // viewWillAppear. It compares group ids, so a new record of the same group asks for nothing,
    // and neither does a missing group.
    const followGroup = reaction(
      () => viewHomeCL.getCurrentGroup()?.groupId,
      groupId => groupId && this.requestSceneTemplateList(),
    );
    // The disposer goes to the page's life; without it the reaction would go on making requests
    // after the page has closed.
    this.life.whenClosed(followGroup);
    this.life.listen("updateMain", change => {
      if (change === HomeChange.devices) this.requestSceneTemplateList();
    });
  }

  requestSceneTemplateList(): Promise<void> {
    return this.props.sceneVm.getSceneTemplateList();
  }

  /**
   * An arrow property, because it is passed on as onRetry and would otherwise lose its this.
   */
  private readonly refresh = async (): Promise<void> => {
    const { sceneVm, viewHomeCL } = this.props;
    // The home loads the list. Here its load is waited for, or tried again.
    const isMissing = !sceneVm.isLoaded || sceneVm.hasFailed;
    // The recommendations are asked for each time, the automations only when they are missing.
    // With a list that is loaded and has not failed, isMissing is false, and Promise.all takes
    // that as already settled.
    await Promise.all([this.requestSceneTemplateList(), isMissing && viewHomeCL.getAllScene()]);
  };

  /** Opens the editor: for an automation, with a template, or for a new one. */
  readonly onSceneItemClick = (scene: SceneItem | SceneTemplate | null): void => {
    AIoTManager.setMobclickEvent("EnterAddSmartHomeScene", "");
    this.props.openFromHome("AIoTSceneManagePage", { scene });
  };

  readonly doubleControlClick = (): void => this.props.openFromHome("AIoTDoubleControlPage");

  readonly onSceneControlClick = async (scene: SceneItem): Promise<void> => {
    // State 0 ends here without a request or a message, although the row's button can still be
    // pressed.
    if (scene.automaticState !== 0) this.showAlert(await runScene(this.props.viewHomeCL, scene));
  };

  readonly onSceneSwitchClick = async (scene: SceneItem): Promise<void> =>
    this.showAlert(await switchScene(this.props.viewHomeCL, scene));

  /**
   * Takes a command's result as it is: undefined or an empty text opens nothing.
   */
  showAlert(messText?: string): void {
    const buttons = [{ txt: "我知道了", txtStyle: { color: colours.ink } }];
    if (messText) this.alert?.show({ title: "", messText, buttons });
  }

  /**
   * SectionList looks for a section's rows under data, so each section is copied with its scenes
   * under that name. With no sections at all, renderEmpty fills the place of the rows.
   */
  override renderView(): ReactNode {
    return (
      <View style={styles.page}>
        <SectionList
          sections={this.props.sceneVm.sceneGroupData.map(section => ({ ...section, data: section.scenes }))}
          keyExtractor={scene => String(scene.automaticId)}
          stickySectionHeadersEnabled={false}
          renderSectionHeader={({ section }) => (
            <View style={styles.sectionHead}>
              <Text style={styles.sectionName}>{section.sectionName}</Text>
            </View>
          )}
          renderItem={({ item }) => (
            <View style={styles.row}>
              <SceneRow
                rowData={item}
                onItemClick={this.onSceneItemClick}
                onControlClick={this.onSceneControlClick}
                onSwitchClick={this.onSceneSwitchClick}
              />
            </View>
          )}
          renderSectionFooter={() => <View style={styles.sectionFoot} />}
          ListHeaderComponent={this.renderHead()}
          ListEmptyComponent={this.renderEmpty()}
          ListFooterComponent={<View style={styles.foot} />}
        />
        <CustomAlertView
          ref={alert => {
            // React passes null here on unmounting, which clears the field again.
            this.alert = alert;
          }}
        />
      </View>
    );
  }

  private renderHead(): ReactElement {
    // The retry line stands in the head only when there are scenes below it. With an empty list
    // renderEmpty shows it instead, so it does not appear twice.
    const { hasFailed, sceneGroupData } = this.props.sceneVm;
    return (
      <>
        <SceneTemplateCard
          sceneVm={this.props.sceneVm}
          onTemplate={this.onSceneItemClick}
          onDoubleControl={this.doubleControlClick}
          onRetry={this.refresh}
        />
        {hasFailed && sceneGroupData.length > 0 && this.renderRetry()}
      </>
    );
  }

  private renderRetry(): ReactNode {
    return <RetryLine text="加载失败" onRetry={this.refresh} />;
  }

  private renderEmpty(): ReactElement {
    const { isLoaded, hasFailed } = this.props.sceneVm;
    // Neither loaded nor failed means that the first answer is still awaited. After that a failure
    // offers a retry, and only a loaded, empty list is described as having no scenes.
    if (!isLoaded && !hasFailed)
      return <ActivityIndicator accessibilityLabel="加载中" color={colours.green} style={styles.empty} />;
    return (
      <View style={styles.empty}>
        <Image source={noScene} />
        {hasFailed ? this.renderRetry() : this.renderNoScene()}
      </View>
    );
  }

  private renderNoScene(): ReactNode {
    const { viewHomeCL } = this.props;
    // The notice needs both conditions: the owner gets the button whatever the setting, and for
    // anybody else the value 1 is what withholds it.
    if (!viewHomeCL.isOwner() && viewHomeCL.groupVm.allowAddAutomate === 1)
      return <Text style={styles.notice}>暂无场景</Text>;
    return (
      <ActionButton
        outlined
        text="立即添加+"
        style={styles.add}
        onPress={() => this.onSceneItemClick(null)}
      />
    );
  }
}

/**
 * Section head, rows and foot share the side margin of 15 and a white ground. With the upper
 * corners rounded on the head and the lower ones on the foot, they look like one card.
 */
const styles = makeStyles(() => ({
  page: { flex: 1, backgroundColor: colours.groundCool },
  sectionHead: {
    height: 44,
    justifyContent: "center",
    marginTop: 12,
    marginHorizontal: 15,
    paddingHorizontal: 15,
    borderTopLeftRadius: 8,
    borderTopRightRadius: 8,
    borderBottomWidth: 1,
    borderBottomColor: colours.lineFaint,
    backgroundColor: "white",
  },
  sectionName: { fontSize: 15, fontWeight: "bold", color: colours.ink },
  row: { marginHorizontal: 15 },
  sectionFoot: {
    height: 8,
    marginHorizontal: 15,
    borderBottomLeftRadius: 8,
    borderBottomRightRadius: 8,
    backgroundColor: "white",
  },
  foot: { height: 20 },
  empty: { alignItems: "center", gap: 12, paddingTop: 30 },
  notice: { fontSize: 14, color: colours.grey, textAlign: "center" },
  add: { width: 142, height: 34, borderRadius: 17 },
}));
