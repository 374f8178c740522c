/*
 * Plays a video from a file that downloadToCache has fetched, or straight from a blob address.
 * Until there is a file nothing is drawn, and a download that yields none is told through onError.
 */
import { useEffect, useRef, useState } from "react";
import { StyleSheet } from "react-native";
import { downloadToCache } from "./fileCache";
import type { VideoViewProps } from "./VideoView";

export function VideoView({ source, style, sound = false, paused, onReady, onEnd, onError }: VideoViewProps) {
  const [file, setFile] = useState<string>();
  const player = useRef<HTMLVideoElement>(null);
  const failed = useRef(onError);
  // Lets the download's effect depend on the source alone, so a new onError doesn't fetch the
  // video again.
  failed.current = onError;

  useEffect(() => {
    let shown = true;
    // Simulated servers answer `fetch` alone: for the browser's own loading they don't exist.
    const loading = source.startsWith("blob:") ? Promise.resolve(source) : downloadToCache(source, "");
    loading.then(found => {
      if (shown && found) setFile(found);
      else if (shown) failed.current?.();
    });
    // An answer for an earlier source, or one after unmounting, is then ignored.
    return () => {
      shown = false;
    };
  }, [source]);

  useEffect(() => {
    if (paused) player.current?.pause();
    else player.current?.play().catch(() => {});
  }, [paused]);

  if (!file) return null;
  return (
    <video
      ref={player}
      src={file}
      autoPlay
      muted={!sound}
      playsInline
      style={{ ...(StyleSheet.flatten(style) as object), objectFit: "fill" }}
      onLoadedData={onReady}
      onEnded={({ currentTarget }) => {
        // A looping video element fires no ended event, so each next round is started by hand.
        onEnd?.();
        currentTarget.play().catch(() => {});
      }}
      onError={onError}
    />
  );
}
