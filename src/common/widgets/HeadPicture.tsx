import { useState } from "react";
import { Image, type ImageSourcePropType, type ImageStyle, type StyleProp } from "react-native";
import headDefault from "../../images/headDefault.png";
import { isRealUrl } from "../isRealUrl";

interface Props {
  /** The address of the person's own picture. */
  address?: string | null;
  size: number;
  /** Stands in while there is none, or where it can't be loaded. */
  fallback?: ImageSourcePropType;
  style?: StyleProp<ImageStyle>;
}

/** A person's round picture. */
export function HeadPicture({ address, size, fallback = headDefault, style }: Props) {
  const [lost, setLost] = useState<string | null>();
  const own = isRealUrl(address) && address !== lost;
  return (
    <Image
      source={own ? { uri: String(address) } : fallback}
      onError={() => setLost(address)}
      style={[{ width: size, height: size, borderRadius: size / 2 }, style]}
    />
  );
}
