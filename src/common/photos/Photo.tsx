import { useState } from "react";
import { Image, type ImageURISource, StyleSheet } from "react-native";
import placeholder from "../../images/default_image.png";

interface Props {
  source: ImageURISource;
  /** Shows all of the photo; otherwise it covers its place and is cut at the sides. */
  whole?: boolean;
}

/** A photo over the whole of its parent. A placeholder stands there until it is loaded. */
export function Photo({ source, whole }: Props) {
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
