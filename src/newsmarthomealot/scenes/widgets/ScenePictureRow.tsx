/*
 * Draws one picture as a card that can be tapped, with its name across the foot and a mark at the
 * right. It keeps no state: the parent decides whether the row is selected and what a press does.
 */
import { Image, type ImageSourcePropType, StyleSheet, Text, View } from "react-native";
import { colours } from "../../../common/colours";
import { makeStyles } from "../../../common/perDevice";
import { Touch } from "../../../common/Touch";
import { ChoiceMark } from "../../../common/widgets/ChoiceMark";

interface Props {
  picture: { image: ImageSourcePropType; desc: string };
  selected: boolean;
  onPress(): void;
}

export function ScenePictureRow({ picture, selected, onPress }: Props) {
  // Later children lie over earlier ones, so the name and the mark stay clear of the green veil
  // that tints the picture.
  return (
    <Touch
      accessibilityRole="radio"
      accessibilityState={{ checked: selected }}
      dim={0.8}
      style={styles.row}
      onPress={onPress}
    >
      <Image source={picture.image} style={styles.picture} />
      {selected && <View style={styles.veil} />}
      <Text style={styles.name}>{picture.desc}</Text>
      <ChoiceMark checked={selected} style={styles.mark} />
    </Touch>
  );
}

const styles = makeStyles(({ width }) => {
  // Leaves 15 at either side and keeps the ratio of 345 to 150. A width of 375 gives 345 by 150,
  // and the mark, 20 high, then starts at 150 / 2 - 10 = 65, in the middle.
  const size = { width: width - 30, height: ((width - 30) * 150) / 345 };
  return {
    row: { ...size, marginBottom: 15, borderRadius: 5, overflow: "hidden" },
    picture: size,
    name: {
      position: "absolute",
      left: 0,
      right: 0,
      bottom: 0,
      paddingVertical: 6,
      fontSize: 16,
      color: "white",
      textAlign: "center",
      // Many pictures are bright where the name stands.
      backgroundColor: colours.shade,
    },
    veil: { ...StyleSheet.absoluteFill, backgroundColor: colours.green, opacity: 0.31 },
    mark: { position: "absolute", right: 10, top: size.height / 2 - 10, width: 20, height: 20 },
  };
});
