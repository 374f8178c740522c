import { ActivityIndicator, StyleSheet, Text, View } from "react-native";
import { colours } from "../../../../common/colours";
import { HoldLabel } from "./HoldLabel";
import { holdPlace } from "./holdPlace";
import type { TrialTexts } from "./trialTexts";

interface Props {
  texts: TrialTexts;
  progress: [number: number, count: number];
}

/**
 * Lies over the screen while the blaster sends. It belongs to the screen's own window: in one of its own, as dialogs
 * have, a phone may end the press that goes on beneath.
 */
export const TrialOverlay = ({ texts, progress }: Props) => (
  <View accessibilityViewIsModal style={styles.layer}>
    <View style={styles.bubble}>
      <Text style={styles.hint}>{texts.hint}</Text>
      <Text style={styles.text}>正在尝试匹配指令</Text>
      <View style={styles.progress}>
        <ActivityIndicator color={colours.green} />
        <Text style={styles.text}>{`第${progress.join("/")}套指令`}</Text>
      </View>
    </View>
    <View style={styles.tip} />
    <HoldLabel text={texts.heldButton} />
    <View style={holdPlace.beneath} />
  </View>
);

const TIP = 16;

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, justifyContent: "flex-end", backgroundColor: colours.shadeDeep },
  bubble: { marginHorizontal: 30, padding: 20, gap: 12, borderRadius: 10, backgroundColor: "white" },
  hint: { fontSize: 18, lineHeight: 26, color: colours.ink, textAlign: "center" },
  text: { fontSize: 16, color: colours.greyDeep, textAlign: "center" },
  progress: { flexDirection: "row", justifyContent: "center", alignItems: "center", gap: 10 },
  // Half of this square looks out of the bubble, towards the button.
  tip: {
    alignSelf: "center",
    width: TIP,
    height: TIP,
    marginTop: -TIP / 2,
    marginBottom: 14,
    backgroundColor: "white",
    transform: [{ rotate: "45deg" }],
  },
});
