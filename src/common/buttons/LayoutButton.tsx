import {
  type GestureResponderEvent,
  Image,
  type ImageSourcePropType,
  type ImageStyle,
  type ImageURISource,
  Text,
  View,
  type ViewStyle,
} from "react-native";
import placeholder from "../../images/iconDevice.png";
import { isAndroid } from "../../phone/device";
import { Touch } from "../Touch";
import type { LayoutStyles } from "./CustomStyles";
import { LayoutEnum } from "./LayoutEnum";

interface Props {
  /** The whole look, as a rule made from one of `CustomStyles`. */
  customStyles: LayoutStyles;
  /** One text line each. */
  titleArray: readonly string[];
  source?: ImageSourcePropType;
  disabled?: boolean;
  /** Colours the titles on an iPhone and the button's ground on Android. */
  color?: string;
  /** The most lines that each title may take; 0 sets no limit. */
  textNumberOfLines?: number;
  accessibilityLabel?: string;
  testID?: string;
  onPress?(event: GestureResponderEvent): void;
}

const directions: Partial<Record<LayoutEnum, ViewStyle["flexDirection"]>> = {
  [LayoutEnum.titleLeft]: "row",
  [LayoutEnum.titleRight]: "row-reverse",
  [LayoutEnum.titleTop]: "column",
  [LayoutEnum.TitleBtm]: "column-reverse",
};

/** A button of title lines, a picture, or both. An unknown layout draws nothing. */
export function LayoutButton({
  customStyles,
  titleArray,
  source,
  color,
  textNumberOfLines,
  ...touch
}: Props) {
  const { layout = LayoutEnum.titleOnly, container, button, text, textList, image } = customStyles;
  const onlyOne = layout === LayoutEnum.titleOnly || layout === LayoutEnum.picOnly;
  const flexDirection = directions[layout];
  if (!onlyOne && !flexDirection) return null;
  const buttonStyle = [
    button,
    isAndroid() && color ? { backgroundColor: color } : null,
    touch.disabled && customStyles.buttonDisabled,
    flexDirection && { flexDirection },
  ];
  const textStyle = [
    text,
    !isAndroid() && color ? { color } : null,
    touch.disabled && customStyles.textDisabled,
  ];
  return (
    <Touch
      {...touch}
      style={container}
      dim={0.85}
      android_ripple={layout === LayoutEnum.titleOnly ? undefined : { borderless: false }}
    >
      <View style={buttonStyle}>
        {layout !== LayoutEnum.picOnly && (
          <View style={textList}>
            {titleArray.map((title, line) => (
              <Text key={line} style={textStyle} numberOfLines={textNumberOfLines}>
                {title}
              </Text>
            ))}
          </View>
        )}
        {layout !== LayoutEnum.titleOnly && source && <Picture source={source} style={image} />}
      </View>
    </Touch>
  );
}

/** A picture from a server, whose size isn't known before, shows a device's outline until it is loaded. */
function Picture({ source, style }: { source: ImageSourcePropType; style?: ImageStyle }) {
  const known = Image.resolveAssetSource(source).width;
  return (
    <Image
      source={source}
      defaultSource={known ? undefined : (placeholder as ImageURISource)}
      style={style}
    />
  );
}
