import { useState } from "react";
import { Image, type ImageSourcePropType, type ImageURISource, StyleSheet } from "react-native";
import noPhoto from "../../images/default_image.png";

interface Props {
  source: ImageURISource;
  /** Shows all of the photo; otherwise it covers its place and is cut at the sides. */
  whole?: boolean;
  /** Stands there until the photo is loaded. */
  placeholder?: ImageSourcePropType;
}

/** A photo over the whole of its parent. */
export function Photo({ source, whole, placeholder = noPhoto }: Props) {
  const [loaded, setLoaded] = useState<string>();
  const { uri } = source;
  return (
    <>
      {(!uri || loaded !== uri) && (
        <Image source={placeholder} style={whole ? styles.middle : styles.photo} />
      )}
      {uri ? (
        <Image
          source={source}
          style={styles.photo}
          resizeMode={whole ? "contain" : "cover"}
          // In a list, photos in their full size would soon fill an Android phone's memory.
          resizeMethod={whole ? "auto" : "resize"}
          onLoad={() => setLoaded(uri)}
        />
      ) : null}
    </>
  );
}

const styles = StyleSheet.create({
  photo: { position: "absolute", width: "100%", height: "100%" },
  middle: { position: "absolute", width: 110, height: 110, top: "50%", marginTop: -55, alignSelf: "center" },
});
