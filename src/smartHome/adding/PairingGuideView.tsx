/*
 * Lays out one `DeviceGuide` as a page: picture, texts, an optional link to help, the caller's
 * children and the start button. Which parts appear depends on the guide's texts alone, as an
 * empty one leaves its part out. The only state is whether the help dialog is open; adding the
 * device is left to `onStart`.
 */
import { type ReactNode, useState } from "react";
import { Image, ScrollView, Text, View } from "react-native";
import { LayoutButton } from "../../common/buttons/LayoutButton";
import { colours } from "../../common/colours";
import { ModalFrame } from "../../common/layers/ModalFrame";
import { makeStyles } from "../../common/perDevice";
import { Touch } from "../../common/Touch";
import type { DeviceGuide } from "./deviceGuides";

interface Props {
  guide: DeviceGuide;
  /**
   * Runs on each press of the start button. Its result may be anything, a promise too, and this
   * view makes no use of it.
   */
  onStart(): unknown;
  /** Stands above the button. */
  children?: ReactNode;
}

/** How a device is made ready to be found, with more help in a dialog, and the button that starts adding it. */
export function PairingGuideView({ guide, onStart, children }: Props) {
  // Kept apart from the guide: if another guide comes in while the dialog is open, its contents
  // change but it stays open until "知道了" is pressed.
  const [isHelpOpen, setHelpOpen] = useState(false);
  // The default steps in only where `modalImg` is undefined, and then the dialog repeats the
  // page's picture.
  const { img, title, content, hint, modalHint, modalImg = img } = guide;
  // An empty text gets no element at all, since even an empty `Text` would leave its margin of 15.
  // A title without content is centred, as for the lamps; with content both are aligned alike, so
  // that steps 1 and 2 start at the same edge.
  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.content}>
      <View style={styles.area}>
        <Image source={img} resizeMode="contain" style={styles.picture} />
      </View>
      {title !== "" && <Text style={[styles.text, !content && styles.centred]}>{title}</Text>}
      {content !== "" && <Text style={styles.text}>{content}</Text>}
      {hint !== "" && (
        <Touch style={styles.hint} onPress={() => setHelpOpen(true)}>
          <Text style={styles.hintText}>{hint}</Text>
        </Touch>
      )}
      {children}
      <LayoutButton
        customStyles={{ container: styles.start, text: styles.startText }}
        titleArray={["开始添加"]}
        onPress={onStart}
      />
      <ModalFrame visible={isHelpOpen} dim={colours.shadeLight} animationType="fade">
        <View style={styles.help}>
          <Image source={modalImg} resizeMode="contain" style={styles.helpPicture} />
          {modalHint !== "" && <Text style={styles.helpText}>{modalHint}</Text>}
          <Touch onPress={() => setHelpOpen(false)}>
            <Text style={styles.known}>知道了</Text>
          </Touch>
        </View>
      </ModalFrame>
    </ScrollView>
  );
}

/**
 * On a screen of 360 by 640 the area is 288 high, the smaller of 360 and 0.45 × 640, and the
 * picture in it 320 by 248. On one of 360 by 800 both limits are 360.
 */
const styles = makeStyles(({ width, height }) => ({
  page: { flex: 1, backgroundColor: "white" },
  content: { alignItems: "center" },
  // On a short phone the button would lie below its edge.
  area: { height: Math.min(width, 0.45 * height), justifyContent: "center" },
  picture: { width: width - 40, height: Math.min(width, 0.45 * height) - 40 },
  text: { width: width - 30, marginTop: 15, fontSize: 15, lineHeight: 23, color: colours.greyDeep },
  centred: { textAlign: "center" },
  hint: { maxWidth: width - 30, paddingVertical: 15 },
  hintText: { fontSize: 15, color: colours.green },
  start: {
    width: width - 30,
    height: 40,
    marginVertical: 15,
    justifyContent: "center",
    alignItems: "center",
    borderWidth: 1,
    borderColor: colours.green,
    borderRadius: 4,
  },
  startText: { fontSize: 16, color: colours.green },
  help: { width: width - 30, alignItems: "center", borderRadius: 10, backgroundColor: "white" },
  helpPicture: { width: width - 80, height: width - 80 },
  helpText: { marginHorizontal: 15, fontSize: 15, lineHeight: 23, color: colours.greyDeep },
  known: { paddingVertical: 30, paddingHorizontal: 40, fontSize: 17, color: colours.green },
}));
