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

  private get sceneVm(): SceneListStore {
    return this.props.sceneVm ?? this.props.viewHomeCL.sceneVm;
  }

  override viewWillAppear(): void {
    if (this.sceneVm.isLoaded) this.reload();
    else this.loadVisibly();
  }

  override viewDidLoad(): void {
    this.life.listen("updatefamilyGroupNotify", this.reload);
  }

  private readonly reload = (): void => {
    this.props.viewHomeCL.getAllScene();
  };

  private readonly loadVisibly = (): Promise<void> => {
    const { viewHomeCL } = this.props;
    return viewHomeCL.indicator.standFor(viewHomeCL.getAllScene());
  };

  override renderView(): ReactNode {
    const { viewHomeCL } = this.props;
    const { smartHomeSceneList, isLoaded, hasFailed } = this.sceneVm;
    return (
      <>
        <FlatList
          data={smartHomeSceneList.slice()}
          numColumns={2}
          keyExtractor={scene => String(scene.automaticId)}
          renderItem={({ item, index }) => (
            <SceneTileRow rowData={item} rowID={index} viewHomeCL={viewHomeCL} context={this} />
          )}
          contentContainerStyle={styles.grid}
          ListEmptyComponent={
            isLoaded || hasFailed ? (
              <Touch disabled={!hasFailed} onPress={this.loadVisibly}>
                <TabNotice picture={nothing} text={hasFailed ? "加载失败，点击重试" : "暂无场景"} />
              </Touch>
            ) : null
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
