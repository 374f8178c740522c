import type { StyleProp, ViewStyle } from "react-native";
import Video from "react-native-video";

export interface VideoViewProps {
  /** An address of the web, or the path of a file on the phone. */
  source: string;
  style?: StyleProp<ViewStyle>;
  sound?: boolean;
  paused?: boolean;
  /** The first picture can be seen. */
  onReady?(): void;
  /** One round is over; the next begins by itself. */
  onEnd?(): void;
  onError?(): void;
}

/** A video that fills its box and plays by itself, over and over, and silently unless told otherwise. */
export function VideoView({ source, style, sound = false, paused, onReady, onEnd, onError }: VideoViewProps) {
  return (
    <Video
      source={{ uri: source.startsWith("/") ? `file://${source}` : source }}
      style={style}
      resizeMode="stretch"
      muted={!sound}
      paused={paused}
      repeat
      disableFocus={!sound}
      onReadyForDisplay={onReady}
      onEnd={onEnd}
      onError={onError}
    />
  );
}
