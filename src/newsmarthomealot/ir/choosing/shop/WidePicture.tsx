import { Image, type ImageSourcePropType } from "react-native";
import { device } from "../../../../phone/device";

/** A picture as wide as the window, or as told, at its own aspect ratio. */
export function WidePicture({
  source,
  width = device().width,
}: {
  source: ImageSourcePropType;
  width?: number;
}) {
  const own = Image.resolveAssetSource(source);
  return <Image source={source} style={{ width, height: (width * own.height) / own.width || undefined }} />;
}
