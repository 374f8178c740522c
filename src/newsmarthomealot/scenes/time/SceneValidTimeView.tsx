/*
 * Shows the scene's days and hours in a sheet that slides up, with one row that leads to the
 * choice. Whether the sheet is open is this component's own state, which its holder changes
 * through `show` and `hide` on the ref. The text comes from the store, so hours and days saved on
 * the other pages appear here without being passed back.
 */
import { observer } from "mobx-react";
import { type Ref, useImperativeHandle, useState } from "react";
import { Image, StyleSheet, Text } from "react-native";
import { colours } from "../../../common/colours";
import { Touch } from "../../../common/Touch";
import arrowRight from "../../images/close_more.png";
import clock from "../../images/sceneClock.png";
import type { SceneEditorStore } from "../automation/SceneEditorStore";
import { SlideUpSheet } from "../widgets/SlideUpSheet";

/** What its holder calls. */
export interface SceneValidTimeView {
  show(): void;
  hide(): void;
}

interface Props {
  /**
   * `weekText` and `validTimeText` are read from it during the observed render, so a change to
   * either draws the row anew.
   */
  sceneManageVm: SceneEditorStore;
  /** Opens the choice of the hours and days. */
  selectValidTime(): void;
  ref?: Ref<SceneValidTimeView>;
}

/** Tells when the scene may run, and leads to the choice. */
export const SceneValidTimeView = observer(function SceneValidTimeView({
  sceneManageVm: { weekText, validTimeText },
  selectValidTime,
  ref,
}: Props) {
  const [isShown, setShown] = useState(false);
  // State setters never change, so one handle with no dependencies stays right.
  useImperativeHandle(ref, () => ({ show: () => setShown(true), hide: () => setShown(false) }), []);
  // Tapping the row leaves the sheet open, so it is still there on the way back.
  return (
    <SlideUpSheet
      visible={isShown}
      title="设置生效时间"
      hint="生效时间可以让您的场景仅在某些时间段内能被触发启动"
      onClose={() => setShown(false)}
    >
      <Touch style={styles.row} onPress={selectValidTime}>
        <Image source={clock} style={styles.clock} />
        <Text style={styles.name}>生效时间段</Text>
        <Text style={styles.time}>{`${weekText} ${validTimeText}`}</Text>
        <Image source={arrowRight} style={styles.arrow} />
      </Touch>
    </SlideUpSheet>
  );
});

const styles = StyleSheet.create({
  row: {
    minHeight: 60,
    marginHorizontal: 15,
    paddingHorizontal: 15,
    paddingVertical: 10,
    flexDirection: "row",
    alignItems: "center",
    borderRadius: 5,
    backgroundColor: colours.ground,
  },
  clock: { width: 20, height: 20 },
  name: { flex: 1, marginLeft: 10, fontSize: 16, color: colours.ink },
  time: { maxWidth: 100, fontSize: 14, color: colours.grey, textAlign: "right" },
  arrow: { width: 8, height: 14, marginLeft: 8 },
});
