/*
 * Draws a bar that shrinks as the lock's waking time runs out, with the store's own text on top.
 * It keeps no clock: as an observer it draws again whenever the values it reads from lockVM
 * change.
 */
import { observer } from "mobx-react";
import { Text, View } from "react-native";
import { colours } from "../../../common/colours";
import { makeStyles } from "../../../common/perDevice";
import { ScreenUtil } from "../../../common/ScreenUtil";
import type { AIoTWifiLockVM } from "../lock/AIoTWifiLockVM";

/** How long a lock that has just been touched stays awake, in milliseconds. */
const AWAKE = 30_000;

/** Counts down to a Wi-Fi lock's sleep. */
export const SleepBar = observer(function SleepBar({ lockVM }: { lockVM: AIoTWifiLockVM }) {
  const { isControl, sleepTime, sleepTimerText } = lockVM;
  // With 15000 ms left the bar is half full. More than 30000 is cut to 1, so it can't outgrow its
  // holder, and a lock that can't be controlled shows none.
  const share = isControl ? Math.min(sleepTime / AWAKE, 1) : 0;
  return (
    <View style={styles.bar}>
      <View style={[styles.fill, { width: `${100 * share}%` }]} />
      <Text style={styles.text}>{sleepTimerText}</Text>
    </View>
  );
});

const styles = makeStyles(() => ({
  bar: {
    height: 33,
    marginBottom: ScreenUtil.getTabbarSafeHeight(),
    justifyContent: "center",
    backgroundColor: colours.lineFaint,
  },
  fill: { position: "absolute", left: 0, top: 0, bottom: 0, backgroundColor: colours.greenSoft },
  text: { fontSize: 13, color: colours.greyDeep, textAlign: "center" },
}));
