/*
 * Shows the seconds that are left and a way to cancel. It keeps no state and no timer: the page
 * passes the seconds, and takes the overlay away when the try ends. With accessibilityViewIsModal,
 * VoiceOver on iOS ignores the views beside it.
 */
import { ActivityIndicator, StyleSheet, Text, View } from "react-native";
import { colours } from "../../../common/colours";
import { makeStyles } from "../../../common/perDevice";
import { Touch } from "../../../common/Touch";

interface Props {
  seconds: number;
  onCancel(): void;
}

/** Lies over the screen while the repeater waits for a key. The way back stays free. */
export const MatchingOverlay = ({ seconds, onCancel }: Props) => (
  <View accessibilityViewIsModal style={styles.layer}>
    <View style={styles.box}>
      <View style={styles.line}>
        <ActivityIndicator size="small" color={colours.green} />
        <Text style={styles.text}> 努力匹配中</Text>
      </View>
      <Text style={styles.text}>{seconds}s</Text>
      <Touch hitSlop={8} style={styles.cancel} onPress={onCancel}>
        <Text style={styles.cancelText}>取消</Text>
      </Touch>
    </View>
  </View>
);

/**
 * The layer fills its parent and dims it slightly. The box is sized by the screen's width in both
 * directions: at a width of 400 it is 200 wide and 160 high.
 */
const styles = makeStyles(({ width }) => ({
  layer: {
    ...StyleSheet.absoluteFill,
    justifyContent: "center",
    alignItems: "center",
    backgroundColor: "rgba(0,0,0,0.2)",
  },
  box: {
    width: width / 2,
    height: 0.4 * width,
    justifyContent: "space-evenly",
    alignItems: "center",
    borderRadius: 8,
    backgroundColor: "white",
  },
  line: { flexDirection: "row", alignItems: "center" },
  text: { fontSize: 16, color: colours.ink },
  cancel: { paddingHorizontal: 20, paddingVertical: 4 },
  cancelText: { fontSize: 16, color: colours.green },
}));
