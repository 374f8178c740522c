/*
 * Draws a picture with a line of text beneath it, both centred across the page and placed from its
 * top. The caller supplies picture and words, and neither has a fallback. Its styles come last in
 * each array, so they win over the ones here.
 */
import {
  Image,
  type ImageSourcePropType,
  type ImageStyle,
  type StyleProp,
  Text,
  type TextStyle,
  View,
} from "react-native";
import { colours } from "../colours";
import { makeStyles } from "../perDevice";
import { ScreenUtil } from "../ScreenUtil";

interface Props {
  image?: ImageSourcePropType;
  defaultName?: string;
  imageStyle?: StyleProp<ImageStyle>;
  textStyle?: StyleProp<TextStyle>;
}

/** An empty list on a screen whose title bar lies over it. */
export function CustomDefaultView({ image, defaultName, imageStyle, textStyle }: Props) {
  return (
    <View style={styles.page}>
      <Image source={image} style={[styles.picture, imageStyle]} />
      <Text style={[styles.text, textStyle]}>{defaultName}</Text>
    </View>
  );
}

/**
 * The page's margin keeps its ground below the title bar, so the picture starts 92 under the bar
 * and not under the screen's edge.
 */
const styles = makeStyles(() => ({
  page: {
    flex: 1,
    marginTop: ScreenUtil.getNavHeight(),
    alignItems: "center",
    backgroundColor: colours.lineFaint,
  },
  picture: { width: 100, height: 100, marginTop: 92 },
  text: {
    marginTop: 10,
    marginHorizontal: 15,
    fontSize: 14,
    color: colours.greySoft,
    textAlign: "center",
  },
}));
