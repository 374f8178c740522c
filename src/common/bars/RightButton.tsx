/*
 * Fits the title bar's `RightItem` with the shared `CommonBase` styles for use in a header, adding
 * only default colours and sizes, and so draws nothing without an image or a title.
 */
import type { ImageSourcePropType, ImageStyle, StyleProp, TextStyle } from "react-native";
import { colours } from "../colours";
import { CommonBase } from "./CommonBase";
import { RightItem } from "./NavBar";

interface Props {
  /** Wins over the title. */
  image?: ImageSourcePropType;
  imageSize?: StyleProp<ImageStyle>;
  title?: string;
  titleColor?: string;
  titleFontSize?: number;
  /**
   * Replaces `titleColor` and `titleFontSize` altogether.
   */
  navRightViewStyle1?: StyleProp<TextStyle>;
  /**
   * Falls back to the title, so an image without a title needs it.
   */
  accessibilityLabel?: string;
  callBackRightClick?(): unknown;
}

/** A button at the right of the stack's header: an icon, or else a text. */
export function RightButton(props: Props) {
  const { titleColor = colours.green, titleFontSize = 16 } = props;
  return (
    <RightItem
      icon={props.image}
      iconStyle={props.imageSize || CommonBase.NavRightImageStyle}
      title={props.title}
      label={props.accessibilityLabel}
      textStyle={props.navRightViewStyle1 ?? { color: titleColor, fontSize: titleFontSize }}
      style={CommonBase.navRightViewStyle1}
      onPress={props.callBackRightClick}
    />
  );
}
