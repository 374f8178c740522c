/*
 * Fills a sliding modal with a title, a still picture and, a second after opening, a video in the
 * picture's place. Three flags steer it: one for being open, one for the change from picture to
 * video, and one that briefly pauses the player when the app comes back to the front. The arrow,
 * the back key and the button at the bottom all end in the same `hide`, which also tells the
 * owner.
 */
import { useEffect, useState } from "react";
import { Image, Text, View } from "react-native";
import { ActionButton } from "../../../../common/buttons/ActionButton";
import { colours } from "../../../../common/colours";
import { ModalFrame } from "../../../../common/layers/ModalFrame";
import { makeStyles } from "../../../../common/perDevice";
import { Touch } from "../../../../common/Touch";
import { useLife } from "../../../../common/useLife";
import { AIoTManager } from "../../../../host/AIoTManager";
import { isAndroid } from "../../../../phone/device";
import { settings } from "../../../../shell/network/Settings";
import { CachedVideo } from "../../../components/CachedVideo";
import arrowDown from "../../../images/arrowDown.png";
import still from "../../../images/ic_scene_4.png";

/** Shows in a video what scenes are good for. It is open as soon as it is drawn. */
export function SceneIntroVideoModal({ closeVideoModal }: { closeVideoModal?(): void }) {
  const [visible, setVisible] = useState(true);
  const [isVideo, setIsVideo] = useState(false);
  const [paused, setPaused] = useState(false);
  useLife(life => {
    // Until then the picture stands alone. It is handed to the player as its child afterwards, so
    // the same element serves in both phases.
    life.after(1000, () => setIsVideo(true));
    // A player that stopped with the app only goes on after a pause of its own.
    life.listen("nativeEventNotify", ({ nativeEventNotifyType }) => {
      if (nativeEventNotifyType === "appBecomeActive") setPaused(true);
    });
  });
  // Takes the pause back right after the render that carried it. The player thus sees paused go
  // from false to true to false; setting both in one step would leave it with no change to react
  // to.
  useEffect(() => {
    if (paused) setPaused(false);
  }, [paused]);

  // The modal keeps its own visibility, so it closes even where no `closeVideoModal` was given.
  const hide = () => {
    setVisible(false);
    closeVideoModal?.();
  };
  const picture = <Image source={still} resizeMode="cover" style={styles.video} />;
  return (
    <ModalFrame visible={visible} animationType="slide" onBackKey={hide} style={styles.page}>
      <Touch accessibilityLabel="关闭" style={styles.close} onPress={hide}>
        <Image source={arrowDown} resizeMode="contain" style={styles.arrow} />
      </Touch>
      <Text style={styles.title}>创建智能场景</Text>
      <Text style={styles.line}>激发您的生活灵感</Text>
      <View style={styles.video}>
        {isVideo ? (
          <CachedVideo
            address={`${settings.APP_MEDIA_HOST}aiotcloud/video/SmartSceneShowV29_480.mov`}
            storeKey="aiotVideo_sceneGuide"
            style={styles.video}
            sound
            paused={paused}
            onReady={() => !isAndroid() && AIoTManager.openTheSpeaker()}
          >
            {picture}
          </CachedVideo>
        ) : (
          picture
        )}
      </View>
      <ActionButton outlined text="立即尝试" style={styles.start} onPress={hide} />
    </ModalFrame>
  );
}

/**
 * The video keeps 640 to 360 within the page's side padding of 15 each: a width of 375 gives 345
 * by about 194.
 */
const styles = makeStyles(({ width }) => ({
  page: {
    justifyContent: "flex-start",
    alignItems: "stretch",
    paddingTop: 40,
    paddingHorizontal: 15,
    backgroundColor: "white",
  },
  close: { width: 30, height: 30, alignSelf: "flex-end", justifyContent: "center", alignItems: "center" },
  arrow: { width: 20, height: 20 },
  title: { marginTop: 20, fontSize: 30, color: colours.ink },
  line: { marginTop: 10, marginBottom: 30, fontSize: 14, color: colours.grey },
  video: { width: width - 30, height: ((width - 30) * 360) / 640 },
  start: { width: 145, height: 34, marginTop: 60, alignSelf: "center", borderRadius: 17 },
}));
