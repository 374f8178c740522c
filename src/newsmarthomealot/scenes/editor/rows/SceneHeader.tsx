/*
 * Draws the top of the scene editor: the scene's picture across the full width, a button to change
 * it and a label with the name. It keeps no state; both presses are handed to the owner, which
 * passes the new name or picture back in.
 */
import { Image, Text, View } from "react-native";
import { colours } from "../../../../common/colours";
import { makeStyles } from "../../../../common/perDevice";
import { Touch } from "../../../../common/Touch";
import { scenePictures } from "../../../base/pictures/scenePictures";
import changePicture from "../../../images/sceneChangePicture.png";
import rename from "../../../images/sceneRename.png";

interface Props {
  /**
   * An empty name counts as none, and the prompt to edit it is shown instead.
   */
  name?: string;
  /**
   * Index into scenePictures. One without an entry leaves the image without a source.
   */
  picture: number;
  onPicture(): void;
  onName(): void;
}

/** The scene's picture with its name, both to be changed. */
export const SceneHeader = ({ name, picture, onPicture, onName }: Props) => (
  <View style={styles.header}>
    <Image source={scenePictures[picture]?.image} style={styles.picture} />
    <Touch accessibilityLabel="更换场景图片" hitSlop={10} style={styles.change} onPress={onPicture}>
      <Image source={changePicture} style={styles.changeIcon} />
    </Touch>
    <Touch style={styles.name} onPress={onName}>
      <Text numberOfLines={1} style={styles.text}>
        {name || "编辑场景名称"}
      </Text>
      <Image source={rename} style={styles.rename} />
    </Touch>
  </View>
);

const styles = makeStyles(({ width }) => {
  // Keeps the proportions 375 to 164, so a window 750 wide gets a header 328 high.
  const height = (164 / 375) * width;
  // The name label grows with its text from 130 up to the width less 15 on either side. Its least
  // width, its height of 35 and its right margin are repeated in the guide's samplePlace, so they
  // have to change together.
  return {
    header: { width, height, backgroundColor: colours.lineSoft },
    picture: { width, height },
    change: { position: "absolute", top: 10, right: 15 },
    changeIcon: { width: 30, height: 30 },
    name: {
      position: "absolute",
      right: 15,
      bottom: 10,
      minWidth: 130,
      maxWidth: width - 30,
      height: 35,
      flexDirection: "row",
      justifyContent: "center",
      alignItems: "center",
      gap: 5,
      paddingHorizontal: 12,
      borderRadius: 17.5,
      backgroundColor: "rgba(255,255,255,0.8)",
    },
    text: { flexShrink: 1, fontSize: 14, color: colours.ink },
    rename: { width: 15, height: 15 },
  };
});
