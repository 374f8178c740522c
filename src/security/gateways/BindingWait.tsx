/*
 * Counts ticks from the moment it is mounted, and derives the moving dots, the progress bar and
 * the timeout from that one counter. When the time is used up it calls onTimeout; the parent then
 * has to show something else, which also ends the timer.
 */
import { useEffect, useState } from "react";
import { Image, Text, View } from "react-native";
import { colours } from "../../common/colours";
import { makeStyles } from "../../common/perDevice";
import { SecurityStyle } from "../../common/styles/SecurityStyle";
import gatewayDevice from "./images/gatewayDevice.png";
import gatewayWifi from "./images/gatewayWifi.png";

/** How long a gateway gets to join, and how often the picture moves, in milliseconds. */
const LIMIT = 60_000;
const TICK = 500;

/**
 * Their number must match the 4 in the opacity below. At count 0 the dots have 0.8 at place 1 and
 * 0.2 at place 0; at count 1 the 0.8 is at place 2.
 */
const dots = [0, 1, 2, 3];

interface Props {
  onTimeout(): void;
}

/** The wait for a gateway to join the Wi-Fi. It begins anew each time that this view is shown. */
export function BindingWait({ onTimeout }: Props) {
  const [refreshCount, setRefreshCount] = useState(0);
  // After 60 ticks 60000 - 60 * 500 = 30000 is left, and the bar is half full.
  const waitTime = LIMIT - refreshCount * TICK;

  useEffect(() => {
    // The effect runs once, so it must count from the value it is handed: refreshCount would stay
    // 0 in here.
    const timer = setInterval(() => setRefreshCount(count => count + 1), TICK);
    return () => clearInterval(timer);
  }, []);
  useEffect(() => {
    // The time goes on falling below 0, so a parent that keeps this view is called again at each
    // tick.
    if (waitTime <= 0) onTimeout();
  }, [waitTime, onTimeout]);

  return (
    <View style={styles.view}>
      <Text style={SecurityStyle.mainMsg}>正在连接无线网络</Text>
      <View style={[SecurityStyle.horizontalContainer, styles.path]}>
        <Image source={gatewayDevice} style={styles.end} />
        {dots.map(dot => (
          // The brightest one moves on towards the Wi-Fi.
          <View
            key={dot}
            style={[
              SecurityStyle.smallCircle,
              styles.dot,
              { opacity: ((refreshCount + 4 - dot) % 4) * 0.2 + 0.2 },
            ]}
          />
        ))}
        <Image source={gatewayWifi} style={styles.end} />
      </View>
      <View
        accessibilityRole="progressbar"
        accessibilityLabel="连接进度"
        accessibilityValue={{ min: 0, max: LIMIT / 1000, now: (LIMIT - waitTime) / 1000 }}
        style={styles.bar}
      >
        <View style={[styles.filled, { width: `${(1 - waitTime / LIMIT) * 100}%` }]} />
      </View>
    </View>
  );
}

const styles = makeStyles(() => ({
  view: { flex: 1, paddingTop: 60, backgroundColor: "white" },
  path: { height: 64, marginTop: 40 },
  end: { width: 64, height: 64 },
  dot: { backgroundColor: colours.green },
  bar: {
    height: 6,
    marginTop: 40,
    marginHorizontal: 72,
    borderRadius: 3,
    overflow: "hidden",
    backgroundColor: colours.lineSoft,
  },
  filled: { height: 6, backgroundColor: colours.green },
}));
