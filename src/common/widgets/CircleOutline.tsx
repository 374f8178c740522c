/*
 * Draws a bordered box with rounded corners and centres its children in it. Equal sides make it a
 * circle; `CircleBadge` uses it that way.
 */
import type { ReactNode } from "react";
import { type ColorValue, View } from "react-native";
import { colours } from "../colours";

interface Props {
  width?: number;
  height?: number;
  borderColor?: ColorValue;
  /** 0 counts as 1. */
  borderWidth?: number;
  children?: ReactNode;
}

/** A thin ring over the top left corner of its holder. */
export function CircleOutline({
  width = 60,
  height = 60,
  borderColor = colours.line,
  borderWidth = 0.5,
  children,
}: Props) {
  const ring = borderWidth || 1;
  // 60 by 60 gives a radius of 30, a full circle. 60 by 40 with a ring of 0.5 gives 40 - 1 = 39
  // and a radius of 19.5.
  const size = width > height ? height - 2 * ring : width;
  return (
    <View
      style={{
        position: "absolute",
        top: 0,
        left: 0,
        width,
        height,
        justifyContent: "center",
        alignItems: "center",
        borderRadius: size / 2,
        borderWidth: ring,
        borderColor,
      }}
    >
      {children}
    </View>
  );
}
