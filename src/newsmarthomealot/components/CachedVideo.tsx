import { type ReactNode, useEffect, useRef, useState } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { LocalStore, stored } from "../../common/LocalStore";
import { downloadToCache } from "../../phone/fileCache";
import { VideoView, type VideoViewProps } from "../../phone/VideoView";

interface Props extends Pick<VideoViewProps, "sound" | "paused" | "onReady"> {
  address: string;
  /** The key under which the path of the phone's own copy is stored. */
  storeKey: string;
  style: StyleProp<ViewStyle>;
  /** Covers the video's box until it plays, and stays where it doesn't. */
  children: ReactNode;
}

/** A video that is fetched once and played from the phone later. The first time it comes from its address. */
export function CachedVideo({ address, storeKey, style, children, onReady, ...playing }: Props) {
  const [source, setSource] = useState<string | null>(null);
  const [isShown, setShown] = useState(false);
  const copy = useRef<string | null>(null);

  useEffect(() => {
    LocalStore.inquireData<string>(storeKey, async value => {
      copy.current = stored(value);
      setSource(copy.current ?? address);
      if (copy.current) return;
      copy.current = await downloadToCache(address, "mov");
      if (copy.current) LocalStore.saveData(storeKey, copy.current);
    });
  }, [address, storeKey]);

  const fail = () => {
    setShown(false);
    if (source === address) {
      setSource(null);
      return;
    }
    // Phones clear their caches, and an update may move them.
    copy.current = null;
    LocalStore.multiRemove([storeKey]);
    setSource(address);
  };

  return (
    <>
      {source && (
        <VideoView
          {...playing}
          source={source}
          style={style}
          onReady={() => {
            setShown(true);
            onReady?.();
          }}
          onEnd={() => copy.current && setSource(copy.current)}
          onError={fail}
        />
      )}
      {!isShown && <View style={StyleSheet.absoluteFill}>{children}</View>}
    </>
  );
}
