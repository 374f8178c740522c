/*
 * Centres a text or a picture in a square box and has `CircleOutline` draw the ring around it.
 * `mode` and the presence of `img` decide between the two, and the caller's styles come after the
 * defaults.
 */
import type { ReactNode } from "react";
import {
  type ColorValue,
  Image,
  type ImageSourcePropType,
  type ImageStyle,
  type StyleProp,
  Text,
  type TextStyle,
  View,
  type ViewStyle,
} from "react-native";
import { colours } from "../colours";
import { THEME } from "../Theme";
import { CircleOutline } from "./CircleOutline";

interface Props {
  diameter?: number;
  /** 2 shows the text, 1 the picture, 0 the picture when there is one and else the text. */
  mode?: 0 | 1 | 2;
  text?: string | number;
  textColor?: ColorValue;
  fontSize?: number;
  textStyle?: StyleProp<TextStyle>;
  img?: ImageSourcePropType;
  imgStyle?: StyleProp<ImageStyle>;
  borderColor?: ColorValue;
  borderWidth?: number;
  style?: StyleProp<ViewStyle>;
}

/** A text or a picture inside a thin ring. */
export function CircleBadge({
  diameter = 30,
  mode = 0,
  text,
  textColor = THEME.colorStyle.focusTextColor,
  fontSize = THEME.fontSizeStyle.larger,
  textStyle,
  img,
  imgStyle,
  borderColor = colours.greySoft,
  borderWidth = 1,
  style,
}: Props): ReactNode {
  // Mode 0 without `img` gives undefined, and the text shows. Mode 1 takes the picture even when
  // there is none, so a `text` passed along doesn't appear.
  const showsPicture = mode === 1 || (mode === 0 && img);
  // The ring takes no room, so the content is centred in the whole diameter and drawn over it.
  // `style` can resize the box, but the ring keeps to `diameter`.
  return (
    <View
      style={[{ width: diameter, height: diameter, justifyContent: "center", alignItems: "center" }, style]}
    >
      <CircleOutline width={diameter} height={diameter} borderColor={borderColor} borderWidth={borderWidth} />
      {showsPicture ? (
        <Image source={img} style={imgStyle} />
      ) : (
        <Text style={[{ color: textColor, fontSize }, textStyle]}>{text}</Text>
      )}
    </View>
  );
}
