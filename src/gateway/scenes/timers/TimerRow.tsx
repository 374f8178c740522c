/*
 * Draws one timer of the list: 7:05 with `workMode` 31 and `data1` 1 reads "07:05" above "开  工作日".
 * The gateway's numbers may come as text, so `data1` is converted before it is compared.
 */
import { Text } from "react-native";
import { colours } from "../../../common/colours";
import { makeStyles } from "../../../common/perDevice";
import { Touch } from "../../../common/Touch";
import { timeText, workModeText } from "../time/weekdays";
import type { FeebiTimer } from "./FeebiTimer";

interface Props {
  timer: FeebiTimer;
  onPress(): void;
}

/** When a device is turned on or off. */
export const TimerRow = ({ timer, onPress }: Props) => (
  <Touch style={styles.row} onPress={onPress}>
    <Text style={styles.time}>{timeText(timer)}</Text>
    <Text style={styles.detail}>
      {Number(timer.data1) === 1 ? "开" : "关"}
      {"  "}
      {workModeText(timer.workMode)}
    </Text>
  </Touch>
);

const styles = makeStyles(() => ({
  row: { marginBottom: 15, paddingHorizontal: 15, paddingVertical: 12, backgroundColor: "white" },
  time: { fontSize: 30, color: colours.ink },
  detail: { marginTop: 4, fontSize: 14, color: colours.grey },
}));
