/*
 * Draws the picture at the head of a linkage page, with the passer in the middle and the community
 * at the bottom. A community without a known name gets a general wording.
 */
import { ImageBackground, type ImageSourcePropType, StyleSheet, Text } from "react-native";
import { colours } from "../../../common/colours";

interface Props {
  picture: ImageSourcePropType;
  /**
   * Left out while it isn't known who passes; the picture and the community still show.
   */
  text?: string;
  /**
   * The largest font size: a longer text shrinks to stay on its one line.
   */
  size: number;
  /** The community's name, where it is known. */
  villageName: string | null;
}

/** Who passes the gates of which community. */
export const GateBanner = ({ picture, text, size, villageName }: Props) => (
  <ImageBackground source={picture} style={styles.banner}>
    <Text numberOfLines={1} adjustsFontSizeToFit style={[styles.text, { fontSize: size }]}>
      {text}
    </Text>
    <Text numberOfLines={1} style={styles.village}>
      {villageName === null ? "进出小区" : `进出【${villageName}】小区`}
    </Text>
  </ImageBackground>
);

const styles = StyleSheet.create({
  banner: { width: "100%", height: 164, justifyContent: "center", alignItems: "center" },
  text: { paddingHorizontal: 15, color: "white" },
  village: { position: "absolute", bottom: 16, paddingHorizontal: 15, fontSize: 14, color: colours.greySoft },
});
