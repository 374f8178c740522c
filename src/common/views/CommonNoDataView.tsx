/*
 * Draws a page with a picture over one centred sentence, put together from up to three texts. The
 * middle part is drawn as a link, and left out when it has no text; since it is nested in the
 * sentence's own Text, the three run on and wrap as one.
 */
import { Image, type ImageSourcePropType, Text, View } from "react-native";
import house from "../../images/accountDefault.png";
import { colours } from "../colours";
import { makeStyles } from "../perDevice";

interface Props {
  /**
   * Whatever `Image` takes as its source, not just an address.
   */
  imageuRL?: ImageSourcePropType;
  /** The sentence's three parts; the middle one can be tapped. */
  startText?: string;
  middleText?: string;
  endText?: string;
  /**
   * Without it the link is still drawn, but a tap does nothing.
   */
  middleTextClick?(): void;
  backgroundColor?: string;
}

/** An empty page whose sentence may lead on: "您当前暂无家庭组，快去" "创建" "吧". */
export function CommonNoDataView({
  imageuRL = house,
  startText,
  middleText,
  endText,
  middleTextClick,
  backgroundColor,
}: Props) {
  return (
    <View style={[styles.page, backgroundColor ? { backgroundColor } : null]}>
      <Image source={imageuRL} style={styles.picture} />
      <Text style={styles.sentence}>
        {startText}
        {middleText ? (
          <Text accessibilityRole="link" style={styles.link} onPress={() => middleTextClick?.()}>
            {middleText}
          </Text>
        ) : null}
        {endText}
      </Text>
    </View>
  );
}

const styles = makeStyles(({ height }) => ({
  page: { height: height - 64, alignItems: "center", backgroundColor: colours.groundSoft },
  picture: { width: 100, height: 100, marginTop: 65 },
  sentence: {
    marginTop: 20,
    marginHorizontal: 15,
    fontSize: 16,
    lineHeight: 35,
    color: colours.greySoft,
    textAlign: "center",
  },
  link: { color: colours.green },
}));
