/*
 * Draws a title with a switch, a retry text or nothing beside it, all from the PushOption it is
 * given. The switch appears once a state is known, the retry text after a failed request, and the
 * space stays empty while the answer is awaited.
 */
import { observer } from "mobx-react";
import { Text, View } from "react-native";
import { colours } from "../../../common/colours";
import { makeStyles } from "../../../common/perDevice";
import { RowLine } from "../../../common/rows/RowLine";
import { Touch } from "../../../common/Touch";
import { ImageSwitch } from "../../../common/widgets/ImageSwitch";
import type { PushOption } from "./PushOption";

const TITLE = "开锁提醒和门锁报警消息推送";

/** Whether the phone hears of a door lock. */
export const PushRow = observer(function PushRow({ option }: { option: PushOption }) {
  // Pressing doesn't flip the switch by itself: it follows `doorLockState`, which changes when
  // setSensorConditioned has its answer. The state may be 1 or "1", hence the Number below.
  const { doorLockState, hasFailed } = option;
  return (
    <View style={styles.row}>
      <View style={styles.content}>
        <Text style={styles.title}>{TITLE}</Text>
        {doorLockState !== undefined ? (
          <ImageSwitch
            accessibilityLabel={TITLE}
            switchState={Number(doorLockState) === 1}
            onSwitchStateListener={option.setSensorConditioned}
          />
        ) : (
          hasFailed && (
            <Touch hitSlop={10} onPress={option.getSensorConditionedState}>
              <Text style={styles.retry}>点击重试</Text>
            </Touch>
          )
        )}
      </View>
      <RowLine start={15} />
    </View>
  );
});

const styles = makeStyles(() => ({
  row: { height: 48 },
  content: { flex: 1, flexDirection: "row", alignItems: "center", paddingHorizontal: 15 },
  title: { flex: 1, marginRight: 10, fontSize: 16, color: colours.ink },
  retry: { fontSize: 14, color: colours.grey },
}));
