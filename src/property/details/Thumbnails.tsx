import { View } from "react-native";
import type { Navigation } from "../../common/Navigation";
import { makeStyles } from "../../common/perDevice";
import { Photo } from "../../common/photos/Photo";
import { Touch } from "../../common/Touch";

interface Props {
  /** The addresses of all pictures, without empty ones. */
  pictures: readonly string[];
  navigation: Pick<Navigation, "navigate">;
}

/** The pictures of a record, three to a row; each opens them all over the whole screen. Without any it takes no room. */
export function Thumbnails({ pictures, navigation }: Props) {
  if (pictures.length === 0) return null;
  const open = (p: number) =>
    navigation.navigate("GalleryView", { p, data: pictures.map(path => ({ path })) });
  return (
    <View style={styles.rows}>
      {pictures.map((uri, place) => (
        <Touch
          key={place}
          accessibilityLabel={`照片${place + 1}`}
          style={styles.picture}
          onPress={() => open(place)}
        >
          <Photo source={{ uri }} />
        </Touch>
      ))}
    </View>
  );
}

const styles = makeStyles(({ width }) => ({
  rows: { flexDirection: "row", flexWrap: "wrap", gap: 9, marginTop: 15 },
  picture: { width: (width - 69) / 3, height: (width - 69) / 3, borderRadius: 6, overflow: "hidden" },
}));
