import { useState } from "react";
import { Image, type ImageSourcePropType, type ImageStyle, type StyleProp } from "react-native";
import { useLife } from "../../../../common/useLife";

interface Props {
  frames: readonly ImageSourcePropType[];
  /** How long each frame stays, in milliseconds. */
  every: number;
  style?: StyleProp<ImageStyle>;
}

/** Plays still pictures one after the other, without end. */
export function AnimatedPicture({ frames, every, style }: Props) {
  const [shown, setShown] = useState(0);
  useLife(life => life.every(every, () => setShown(now => (now + 1) % frames.length)));
  return <Image source={frames[shown]} style={style} />;
}
