/*
 * Lists the scene pictures in a layer that slides up, and writes the index of the tapped one into
 * the editor's store. Two states are kept apart: whether the layer is shown lives here and is
 * switched by the holder through the ref, while the choice lives in the store as an index into
 * scenePictures. A tap goes from the row to setSceneImageIndex, and the observer then draws the
 * rows from sceneImageIndex again. The order of scenePictures thus gives the stored number its
 * meaning.
 */
import { observer } from "mobx-react";
import { type Ref, useImperativeHandle, useState } from "react";
import { Image, ScrollView, StyleSheet, Text, View } from "react-native";
import { colours } from "../../../common/colours";
import { ModalFrame } from "../../../common/layers/ModalFrame";
import { makeStyles } from "../../../common/perDevice";
import { ScreenUtil } from "../../../common/ScreenUtil";
import { Touch } from "../../../common/Touch";
import { scenePictures } from "../../base/pictures/scenePictures";
import down from "../../images/sheetDown.png";
import type { SceneEditorStore } from "../automation/SceneEditorStore";
import { ScenePictureRow } from "./ScenePictureRow";

/** What its holder calls. */
export interface ScenePicturePicker {
  show(): void;
  hide(): void;
}

interface Props {
  /**
   * Holds the only copy of the choice, so the picker marks whatever the store says each time it is
   * drawn.
   */
  sceneManageVm: SceneEditorStore;
  ref?: Ref<ScenePicturePicker>;
}

/** Chooses the scene's picture. Each tap counts at once; closing takes nothing back. */
export const ScenePicturePicker = observer(function ScenePicturePicker({ sceneManageVm, ref }: Props) {
  const [isShown, setShown] = useState(false);
  const hide = () => setShown(false);
  // The empty dependency list is enough, because both functions use only setShown, which React
  // keeps the same for as long as the component lives.
  useImperativeHandle(ref, () => ({ show: () => setShown(true), hide: () => setShown(false) }), []);

  return (
    <ModalFrame visible={isShown} animationType="slide" style={styles.layer} onBackKey={hide}>
      <View style={styles.page}>
        <Touch accessibilityLabel="关闭" hitSlop={8} style={styles.close} onPress={hide}>
          <Image source={down} style={styles.arrow} />
        </Touch>
        <Text style={styles.title}>选择场景的背景图片</Text>
        <ScrollView contentContainerStyle={styles.pictures}>
          {scenePictures.map((picture, index) => (
            <ScenePictureRow
              key={picture.desc}
              picture={picture}
              selected={index === sceneManageVm.sceneImageIndex}
              onPress={() => sceneManageVm.setSceneImageIndex(index)}
            />
          ))}
        </ScrollView>
      </View>
    </ModalFrame>
  );
});

const styles = makeStyles(() => ({
  layer: { alignItems: "stretch" },
  page: {
    ...StyleSheet.absoluteFill,
    paddingTop: ScreenUtil.getAiotStatusBarOffset(),
    backgroundColor: "white",
  },
  close: { alignSelf: "flex-end", padding: 15 },
  arrow: { width: 30, height: 30 },
  title: { marginLeft: 15, marginBottom: 20, fontSize: 18, color: colours.ink },
  pictures: { paddingHorizontal: 15, paddingBottom: 20 + ScreenUtil.getTabbarSafeHeight() },
}));
