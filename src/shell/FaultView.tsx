/*
 * Draws the page that takes the place of a broken screen: a message, a retry button and, if
 * `onBack` is given, a way back. It holds no state; what retrying means is up to the caller.
 */
import { StyleSheet, Text, View } from "react-native";
import { BackButton } from "../common/bars/BackButton";
import { colours } from "../common/colours";
import { ScreenUtil } from "../common/ScreenUtil";
import { Touch } from "../common/Touch";

interface Props {
  /**
   * Has to clear the fault itself, as the `retry` of FaultBoundary does.
   */
  onRetry(): void;
  /** Draws a back button, below the phone's status bar. */
  onBack?(): void;
}

/** Stands in for a screen that couldn't be drawn. */
export const FaultView = ({ onRetry, onBack }: Props) => (
  <View style={[styles.page, onBack && { paddingTop: ScreenUtil.getTopHeight() }]}>
    {onBack && <BackButton goBack={onBack} />}
    <View style={styles.middle}>
      <Text style={styles.title}>页面出错了</Text>
      <Text style={styles.text}>其他功能不受影响，您可以重试或返回</Text>
      <Touch style={styles.button} onPress={onRetry}>
        <Text style={styles.retry}>重试</Text>
      </Touch>
    </View>
  </View>
);

/**
 * The page brings its own white, since the cards of CommunityStackNavigator are transparent and
 * would let through what lies behind.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: "white" },
  middle: { alignItems: "center", paddingTop: 120, gap: 10 },
  title: { fontSize: 18, color: colours.ink },
  text: { fontSize: 14, color: colours.grey },
  button: {
    minWidth: 140,
    marginTop: 20,
    paddingVertical: 10,
    alignItems: "center",
    borderWidth: 1,
    borderRadius: 4,
    borderColor: colours.green,
  },
  retry: { fontSize: 16, color: colours.green },
});
