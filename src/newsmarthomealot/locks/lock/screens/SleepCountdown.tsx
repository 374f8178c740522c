import { observer } from "mobx-react";
import { Text } from "react-native";
import { colours } from "../../../../common/colours";
import { makeStyles } from "../../../../common/perDevice";
import type { AIoTWifiLockVM } from "../AIoTWifiLockVM";

/** The seconds before a Wi-Fi lock sleeps, in a round badge. */
export const SleepCountdown = observer(function SleepCountdown({ lockVM }: { lockVM: AIoTWifiLockVM }) {
  const { sleepTimerNumberString } = lockVM;
  return (
    <Text
      adjustsFontSizeToFit
      numberOfLines={1}
      accessibilityLabel={`距离门锁休眠${sleepTimerNumberString}`}
      style={styles.badge}
    >
      {sleepTimerNumberString}
    </Text>
  );
});

const styles = makeStyles(() => ({
  badge: {
    width: 50,
    height: 50,
    lineHeight: 50,
    borderRadius: 25,
    overflow: "hidden",
    // A lock may count in milliseconds: "28.655s".
    fontSize: 12,
    textAlign: "center",
    color: "white",
    backgroundColor: colours.grey,
  },
}));
