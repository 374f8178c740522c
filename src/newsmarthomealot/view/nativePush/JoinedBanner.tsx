/*
 * Lays a touch area over the whole screen that dismisses, and above it a pill that opens. One
 * animated value drives the slide and starts when the banner mounts, so a second banner slides in
 * only if it is mounted anew, which the parent brings about with a changed `key`.
 */
import { useEffect, useState } from "react";
import { Animated, Easing, Image, StyleSheet, Text, View } from "react-native";
import { colours } from "../../../common/colours";
import { makeStyles } from "../../../common/perDevice";
import { THEME } from "../../../common/Theme";
import { Touch } from "../../../common/Touch";
import bellWhite from "../../images/bellWhite.png";

interface Props {
  name: string;
  onOpen(): void;
  onDismiss(): void;
}

/** A pill that slides in from the right and tells who has joined the family group. */
export function JoinedBanner({ name, onOpen, onDismiss }: Props) {
  // The initialiser runs on the first render only, so later renders keep the same value and the
  // slide doesn't start over.
  const [animatedValue] = useState(() => new Animated.Value(0));
  useEffect(() => {
    Animated.timing(animatedValue, {
      toValue: 1,
      duration: 1000,
      easing: Easing.out(Easing.linear),
      useNativeDriver: true,
    }).start();
  }, [animatedValue]);
  // Turns progress into distance: were the width 375, 0 gives 375, 0.5 gives 187.5 and 1 gives 0,
  // the pill's resting place.
  const translateX = animatedValue.interpolate({ inputRange: [0, 1], outputRange: [THEME.space.wWidth, 0] });
  return (
    <View style={StyleSheet.absoluteFill}>
      <Touch accessibilityLabel="关闭" dim={1} style={StyleSheet.absoluteFill} onPress={onDismiss} />
      <Animated.View style={[styles.place, { transform: [{ translateX }] }]}>
        <Touch dim={1} style={styles.pill} onPress={onOpen}>
          <Image source={bellWhite} style={styles.bell} />
          <Text numberOfLines={1} style={styles.text}>
            {name}已加入组
          </Text>
        </Touch>
      </Animated.View>
    </View>
  );
}

const styles = makeStyles(() => ({
  place: { position: "absolute", right: 0, bottom: 96, maxWidth: "100%" },
  pill: {
    height: 45,
    flexDirection: "row",
    alignItems: "center",
    paddingHorizontal: 18,
    borderTopLeftRadius: 22.5,
    borderBottomLeftRadius: 22.5,
    backgroundColor: colours.green,
  },
  bell: { width: 20, height: 20, marginRight: 8 },
  text: { flexShrink: 1, fontSize: 14, color: "white" },
}));
