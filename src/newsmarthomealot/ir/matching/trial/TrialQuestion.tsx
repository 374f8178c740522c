/*
 * Shows a sheet at the foot of the screen with a question and its two answers. It holds no state
 * of its own: the buttons just call their handlers, and the sheet stays until the caller changes
 * `visible`.
 */
import { Text, View } from "react-native";
import { ActionButton } from "../../../../common/buttons/ActionButton";
import { colours } from "../../../../common/colours";
import { ModalFrame } from "../../../../common/layers/ModalFrame";
import { makeStyles } from "../../../../common/perDevice";
import { ScreenUtil } from "../../../../common/ScreenUtil";

interface Props {
  visible: boolean;
  question: string;
  onNo(): void;
  /**
   * `unknown` lets a handler return something, as `confirm` of CodeSetTrial returns a boolean.
   */
  onYes(): unknown;
}

/** Asks after each hold whether the appliance has reacted. Only an answer closes it. */
export const TrialQuestion = ({ visible, question, onNo, onYes }: Props) => (
  <ModalFrame visible={visible} dim={colours.shade} style={styles.layer}>
    <View style={styles.sheet}>
      <Text style={styles.question}>{question}</Text>
      <View style={styles.buttons}>
        <ActionButton outlined text="否" style={styles.button} onPress={onNo} />
        <ActionButton text="是" style={styles.button} onPress={onYes} />
      </View>
    </View>
  </ModalFrame>
);

/**
 * The safe height goes into the padding, so the buttons stand clear of the bottom edge while the
 * white still reaches it: a safe height of 34 gives 54.
 */
const styles = makeStyles(() => ({
  layer: { justifyContent: "flex-end", alignItems: "stretch" },
  // Larger letters may need more room.
  sheet: {
    minHeight: 150,
    padding: 20,
    paddingBottom: 20 + ScreenUtil.getTabbarSafeHeight(),
    justifyContent: "space-between",
    gap: 15,
    backgroundColor: "white",
  },
  question: { fontSize: 16, lineHeight: 22, color: colours.ink, textAlign: "center" },
  buttons: { flexDirection: "row", gap: 15 },
  button: { flex: 1 },
}));
