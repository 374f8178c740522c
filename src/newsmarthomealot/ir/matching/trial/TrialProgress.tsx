/*
 * Shows one of four things, read from the CodeSetTrial: a retry line, a spinner, a notice that
 * nothing fits, or the count with a restart button. Nothing is kept here; the taps call the trial,
 * and its changes redraw the view.
 */
import { observer } from "mobx-react";
import { ActivityIndicator, Image, StyleSheet, Text, View } from "react-native";
import { colours } from "../../../../common/colours";
import { Touch } from "../../../../common/Touch";
import { RetryLine } from "../../../../common/views/RetryLine";
import startAgain from "../../../images/irStartAgain.png";
import { type CodeSetTrial, UNSUPPORTED } from "./CodeSetTrial";
import { holdPlace } from "./holdPlace";

interface Props {
  trial: CodeSetTrial;
}

/** Tells beneath the hold button how far the trial has come, or why it can't begin. */
export const TrialProgress = observer(function TrialProgress({ trial }: Props) {
  return (
    <View style={holdPlace.beneath}>
      <Progress trial={trial} />
    </View>
  );
});

const Progress = observer(function Progress({ trial }: Props) {
  // Has to come before the next test: while something is missing `isReady` is false too, and the
  // spinner would hide the retry.
  if (trial.hasFailed) return <RetryLine text="加载失败" onRetry={trial.retry} />;
  if (!trial.isReady) return <ActivityIndicator accessibilityLabel="加载中" color={colours.green} />;
  // An empty answer still counts as ready, so a brand without code sets ends here.
  if (trial.deviceData.length === 0) return <Text style={styles.text}>{UNSUPPORTED}</Text>;
  return (
    <>
      <Text style={styles.text}>{trial.progress.join("/")}</Text>
      <Touch accessibilityLabel="重新开始" style={styles.again} onPress={trial.restart}>
        <Image source={startAgain} style={styles.icon} />
      </Touch>
    </>
  );
});

const styles = StyleSheet.create({
  text: { fontSize: 16, color: colours.greyDeep },
  again: { padding: 12 },
  icon: { width: 20, height: 20 },
});
