/*
 * Draws one round key as two circles, one inside the other, and hands its `tag` to `onClick` on a
 * press. The outer circle takes the touch, the inner one carries the title and changes colour
 * while pressed if an `underlayColor` is given. What a press means is left to the caller.
 */
import { type ColorValue, Text, View } from "react-native";
import { colours } from "../../../common/colours";
import { makeStyles } from "../../../common/perDevice";
import { Touch } from "../../../common/Touch";

interface Props {
  title?: string;
  titleColor?: ColorValue;
  /** Handed back when the key is pressed. */
  tag?: number;
  fontSize: number;
  outWidth: number;
  innerWidth: number;
  /** The colour while pressed. */
  underlayColor?: ColorValue;
  onClick(tag: number): unknown;
}

/**
 * Half the width as radius makes the square a circle: 62 gives 62 by 62 with a radius of 31.
 */
const round = (width: number) => ({ width, height: width, borderRadius: width / 2 });

/** A round key of a lock's keypad. */
export function KeypadKey({
  title = "",
  titleColor = colours.grey,
  tag = 0,
  fontSize,
  outWidth,
  innerWidth,
  underlayColor,
  onClick,
}: Props) {
  return (
    <Touch dim={1} style={[styles.outer, round(outWidth)]} onPress={() => onClick(tag)}>
      {({ pressed }) => (
        <View
          style={[
            styles.inner,
            round(innerWidth),
            pressed && underlayColor && { backgroundColor: underlayColor },
          ]}
        >
          <Text style={{ color: titleColor, fontSize }}>{title}</Text>
        </View>
      )}
    </Touch>
  );
}

const styles = makeStyles(() => ({
  outer: { justifyContent: "center", alignItems: "center", backgroundColor: "rgb(230,231,232)" },
  inner: {
    justifyContent: "center",
    alignItems: "center",
    borderWidth: 0.5,
    borderColor: colours.greySoft,
    backgroundColor: "white",
  },
}));
