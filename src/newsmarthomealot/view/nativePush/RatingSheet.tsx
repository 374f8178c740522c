/*
 * Shows one of two faces of a bottom sheet, chosen by the store's `hasCommit`: the stars with a
 * submit button, or the thanks. Stars go to the store through `rate`, the store's score and
 * wording come back through the observer, and `commit` sends them. The sheet never closes itself;
 * it asks the parent through its callbacks.
 */
import { observer } from "mobx-react";
import { Image, StyleSheet, Text, View } from "react-native";
import { colours } from "../../../common/colours";
import { Touch } from "../../../common/Touch";
import { Stars } from "../../../common/widgets/Stars";
import successIcon from "../../images/successIcon.png";
import type { RatingStore } from "./RatingStore";

interface Props {
  rating: RatingStore;
  /**
   * Serves the cancel link on both faces and the "好的" button after a score of 3 or more, so the
   * caller has to look at `hasCommit` to tell giving up from being done.
   */
  onCancel(): void;
  /** After a low rating the resident wants to say more. */
  onFeedback(): void;
}

/** The question how satisfied the resident is, and the thanks for the answer. */
export const RatingSheet = observer(function RatingSheet({ rating, onCancel, onFeedback }: Props) {
  // Reading the fields during render is what makes the observer redraw on their changes. `commit`
  // is later called without its store in front, so it has to be bound to the store.
  const { score, satisfyStatus, hasCommit, commit } = rating;
  return (
    <View style={styles.sheet}>
      <View style={styles.head}>
        <Touch onPress={onCancel} hitSlop={10}>
          <Text style={styles.cancel}>取消</Text>
        </Touch>
      </View>
      {hasCommit ? (
        <View style={styles.body}>
          <Image source={successIcon} style={styles.success} />
          <Text style={styles.question}>评价提交成功，感谢您的评价</Text>
          <SheetButton
            text={score < 3 ? "进一步反馈问题" : "好的"}
            onPress={score < 3 ? onFeedback : onCancel}
          />
        </View>
      ) : (
        <View style={styles.body}>
          <Text style={styles.question}>请问您对Corvane智能家居产品满意吗?</Text>
          <View style={styles.stars}>
            <Stars score={score} onRate={rating.rate} />
          </View>
          <Text style={styles.status}>{satisfyStatus}</Text>
          <SheetButton text="提交" onPress={commit} />
        </View>
      )}
    </View>
  );
});

/**
 * The `unknown` result lets the asynchronous `commit` be passed as it is; nobody waits for its
 * promise here.
 */
const SheetButton = ({ text, onPress }: { text: string; onPress(): unknown }) => (
  <Touch style={styles.button} onPress={onPress}>
    <Text style={styles.buttonText}>{text}</Text>
  </Touch>
);

/**
 * The status line keeps its height of 20 whatever its text, so the submit button stays put while
 * stars are chosen.
 */
const styles = StyleSheet.create({
  sheet: { width: "100%", paddingBottom: 34, backgroundColor: "white" },
  head: {
    height: 46,
    justifyContent: "center",
    alignItems: "flex-start",
    paddingLeft: 15,
    backgroundColor: colours.ground,
  },
  cancel: { fontSize: 16, color: colours.green },
  body: { minHeight: 220, paddingTop: 26, alignItems: "center" },
  question: { fontSize: 16, color: colours.ink },
  stars: { marginTop: 26 },
  status: { height: 20, marginTop: 14, fontSize: 14, color: colours.grey },
  success: { width: 60, height: 60, marginBottom: 14 },
  button: {
    minWidth: 160,
    height: 40,
    marginTop: 22,
    paddingHorizontal: 20,
    borderWidth: 1,
    borderRadius: 20,
    borderColor: colours.green,
    justifyContent: "center",
    alignItems: "center",
  },
  buttonText: { fontSize: 16, color: colours.green },
});
