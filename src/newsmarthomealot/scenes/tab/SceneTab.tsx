import type { ReactNode } from "react";
import { FlatList, StyleSheet } from "react-native";
import { CustomAlertView } from "../../../common/dialogs/CustomAlertView";
import { Touch } from "../../../common/Touch";
import { LazyTabPage, type TabPageProps } from "../../home/base/tabs/LazyTabPage";
import { TabNotice } from "../../home/base/tabs/TabNotice";
import nothing from "../../images/empyt_view.png";
import type { SceneListStore } from "../SceneListStore";
import type { SceneHome } from "./SceneHome";
import { SceneTileRow } from "./SceneTileRow";

interface Props extends TabPageProps {
  viewHomeCL: SceneHome;
  sceneVm?: SceneListStore;
}

/** The family group's scenes and automations, to run and to enable. */
export class SceneTab extends LazyTabPage<Props> {
  _sceneSwitchAlert: CustomAlertView | null = null;

  override viewWillAppear(): void {
    this.reload();
  }

  override viewDidLoad(): void {
    this.life.listen("updatefamilyGroupNotify", this.reload);
  }

  private readonly reload = (): void => {
    this.props.viewHomeCL.getAllScene();
  };

  override renderView(): ReactNode {
    const { viewHomeCL, sceneVm = viewHomeCL.sceneVm } = this.props;
    return (
      <>
        <FlatList
          data={sceneVm.smartHomeSceneList.slice()}
          numColumns={2}
          keyExtractor={scene => String(scene.automaticId)}
          renderItem={({ item, index }) => (
            <SceneTileRow rowData={item} rowID={index} viewHomeCL={viewHomeCL} context={this} />
          )}
          contentContainerStyle={styles.grid}
          ListEmptyComponent={
            <Touch
              disabled={!sceneVm.hasFailed}
              onPress={() => viewHomeCL.indicator.standFor(viewHomeCL.getAllScene())}
            >
              <TabNotice picture={nothing} text={sceneVm.hasFailed ? "加载失败，点击重试" : "暂无场景"} />
            </Touch>
          }
        />
        <CustomAlertView
          ref={alert => {
            this._sceneSwitchAlert = alert;
          }}
        />
      </>
    );
  }
}

const styles = StyleSheet.create({ grid: { paddingHorizontal: 7.5, paddingVertical: 5 } });
