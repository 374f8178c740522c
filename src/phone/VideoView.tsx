import type { StyleProp, ViewStyle } from "react-native";
import Video from "react-native-video";

export interface VideoViewProps {
  /** An address of the web, or the path of a file on the phone. */
  source: string;
  style?: StyleProp<ViewStyle>;
  /** The first picture can be seen. */
  onReady?(): void;
  /** One round is over; the next begins by itself. */
  onEnd?(): void;
  onError?(): void;
}

/** A video that fills its box and plays by itself, silently and over and over. */
export function VideoView({ source, style, onReady, onEnd, onError }: VideoViewProps) {
  return (
    <Video
      source={{ uri: source.startsWith("/") ? `file://${source}` : source }}
      style={style}
      resizeMode="stretch"
      muted
      repeat
      disableFocus
      onReadyForDisplay={onReady}
      onEnd={onEnd}
      onError={onError}
    />
  );
}
