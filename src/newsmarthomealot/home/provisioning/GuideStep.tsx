/*
 * Shows how to ready the device and keeps the button disabled until the resident ticks the
 * confirmation. The tick lives in the store, so `observer` draws the step again when
 * `toggleConfirm` flips it, and `StepPage` gets the new value as `ready`. The picture keeps its
 * own state, so its change to a video leaves the tick alone.
 */
import { observer } from "mobx-react";
import { useState } from "react";
import { Image, Text, View } from "react-native";
import { Touch } from "../../../common/Touch";
import { useLife } from "../../../common/useLife";
import { ChoiceMark } from "../../../common/widgets/ChoiceMark";
import { CachedVideo } from "../../components/CachedVideo";
import type { PairingGuide } from "../adding/PairingGuide";
import { AIoTAddIRStyle as styles } from "./AIoTAddIRStyle";
import { StepPage } from "./StepPage";
import type { WiFiAddingStore } from "./WiFiAddingStore";

interface Props {
  guide: PairingGuide;
  store: WiFiAddingStore;
  onNext(): unknown;
}

/** How the device is made ready. The resident confirms that it is. */
export const GuideStep = observer(function GuideStep({ guide, store, onNext }: Props) {
  // `toggleConfirm` is handed to `Touch` without its store, yet it reads `this`. It works only as
  // long as `makeStore` binds the store's methods.
  const { confirmState, toggleConfirm } = store;
  return (
    <StepPage
      button="下一步"
      ready={confirmState}
      onPress={onNext}
      foot={
        <>
          {guide.title !== "" && <Text style={styles.text}>{guide.title}</Text>}
          {guide.content !== "" && <Text style={styles.text}>{guide.content}</Text>}
          {guide.hint !== "" && <Text style={styles.hint}>{guide.hint}</Text>}
          <Touch
            accessibilityRole="checkbox"
            accessibilityState={{ checked: confirmState }}
            style={styles.confirm}
            onPress={toggleConfirm}
          >
            <ChoiceMark checked={confirmState} />
            <Text style={styles.confirmText}>已确认上述操作</Text>
          </Touch>
        </>
      }
    >
      <GuidePicture guide={guide} />
    </StepPage>
  );
});

function GuidePicture({ guide: { img, video } }: { guide: PairingGuide }) {
  // False at first, so a guide with a video also starts with its still picture.
  const [isVideo, setIsVideo] = useState(false);
  useLife(life => life.after(1000, () => setIsVideo(true)));
  // Built once for both branches below: it stands alone, or goes into `CachedVideo` as its child.
  const picture = (
    <View style={styles.pictureGround}>
      <Image source={img} resizeMode="contain" style={styles.picture} />
    </View>
  );
  // Both conditions count: a guide without a video keeps its picture after the second has passed.
  return (
    <View style={styles.pictureArea}>
      {isVideo && video ? (
        <CachedVideo address={video} storeKey={video} style={styles.video}>
          {picture}
        </CachedVideo>
      ) : (
        picture
      )}
    </View>
  );
}
