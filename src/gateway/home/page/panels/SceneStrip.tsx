import { observer } from "mobx-react";
import { Image, ScrollView } from "react-native";
import { makeStyles } from "../../../../common/perDevice";
import { Touch } from "../../../../common/Touch";
import { RetryLine } from "../../../../common/views/RetryLine";
import { WaitingView } from "../../../../common/views/WaitingView";
import type { FeebiScene } from "../../../base/records";
import type { GatewayHome } from "../stores/GatewayHome";
import { asManager, asMember } from "./allowed";
import add from "./images/smartAddSence.png";
import { SceneTile } from "./SceneTile";

/** The house's scenes side by side, and the way to a new one. */
export const SceneStrip = observer(function SceneStrip({ home }: { home: GatewayHome }) {
  const { sceneList, hasFailed } = home.senceVm;

  const edit = (scene?: FeebiScene) =>
    asManager(home, () =>
      home.openScreen("FeebiSceneConfigurePage", {
        senceName: scene?.senceName ?? "",
        senceID: "",
        senceArray: sceneList,
        ...(scene && { id: scene.id }),
      }),
    );
  const run = async ({ senceID }: FeebiScene) => {
    const isDone = await home.senceVm.setScene(senceID);
    home.showToast(isDone ? "设置成功" : "设置失败");
    // Somebody else may have deleted it.
    if (!isDone) home.reloadScenes();
    // Also after a failure: a slow gateway may have run it all the same.
    home.deviceVm.followCommand();
  };
  /** What the gateway doesn't know yet has to be set up first. */
  const setSence = (scene: FeebiScene) =>
    scene.id === undefined ? asMember(home, () => run(scene)) : edit(scene);

  if (hasFailed && sceneList.length === 0) {
    return <RetryLine text="场景加载失败" onRetry={home.reloadScenes} />;
  }
  if (hasFailed === undefined) return <WaitingView />;
  return (
    <ScrollView
      horizontal
      nestedScrollEnabled
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={styles.tiles}
    >
      {hasFailed && <RetryLine text="部分场景加载失败" onRetry={home.reloadScenes} />}
      {sceneList.map((scene, place) => (
        <SceneTile key={place} scene={scene} place={place} onPress={setSence} />
      ))}
      <Touch accessibilityLabel="添加场景" onPress={() => edit()}>
        <Image source={add} style={styles.add} />
      </Touch>
    </ScrollView>
  );
});

const styles = makeStyles(({ width }) => ({
  tiles: { gap: 10, paddingHorizontal: 15, paddingVertical: 15 },
  add: { width: 0.27 * width, height: 0.27 * width },
}));
