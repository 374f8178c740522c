/*
 * Shows the name of the chosen ring and passes a tap on to its owner. The label is read from the
 * store while rendering, so an answer from the server, or a choice made on another screen with the
 * same store, redraws the row.
 */
import { observer } from "mobx-react";
import { Image, Text, View } from "react-native";
import { colours } from "../../../../common/colours";
import { makeStyles } from "../../../../common/perDevice";
import { Touch } from "../../../../common/Touch";
import bell from "../../../images/alarmRing.png";
import arrow from "../../../images/close_more.png";
import type { AlarmSoundStore } from "./AlarmSoundStore";

interface Props {
  store: AlarmSoundStore;
  /**
   * Also called when the label says that loading failed and asks for a tap; the row doesn't tell
   * the two cases apart, but `store.state` does.
   */
  onPress(): unknown;
}

/** The ring of a sensor's alarms, which a tap lets the resident change. */
export const RingRow = observer(function RingRow({ store, onPress }: Props) {
  return (
    <Touch style={styles.row} onPress={onPress}>
      <Image source={bell} />
      <View style={styles.texts}>
        <Text style={styles.text}>发生报警后推送消息到App的提示音</Text>
        <Text style={styles.label}>{store.label}</Text>
      </View>
      <Image source={arrow} />
    </Touch>
  );
});

const styles = makeStyles(() => ({
  row: { flexDirection: "row", alignItems: "center", paddingHorizontal: 15, paddingVertical: 12 },
  texts: { flex: 1, marginHorizontal: 10 },
  text: { fontSize: 14, color: colours.ink },
  label: { marginTop: 4, fontSize: 12, color: colours.red },
}));
