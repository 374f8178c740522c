import { Image, type ImageSourcePropType, type StyleProp, Text, type ViewStyle } from "react-native";
import { releaseStyle } from "../../common/styles/releaseStyle";
import { Touch } from "../../common/Touch";

interface Props {
  sendImage: ImageSourcePropType;
  bottomTitle: string;
  /** While the promise that it returns is open, further taps are dropped. */
  onClick(): unknown;
  style?: StyleProp<ViewStyle>;
}

/** The one action at the foot of a strip's screens. */
export const ReleaseLogBottomView = ({ sendImage, bottomTitle, onClick, style }: Props) => (
  <Touch style={[releaseStyle.bottomContainer, style]} onPress={onClick}>
    <Image source={sendImage} style={releaseStyle.bottomImage} />
    <Text style={releaseStyle.bottomTitle}>{bottomTitle}</Text>
  </Touch>
);
