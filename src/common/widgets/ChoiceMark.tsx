/*
 * Shows the ticked or the unticked picture as `checked` says, with undefined as unticked. It holds
 * no state and handles no press; both are up to its holder.
 */
import { Image, type ImageStyle, type StyleProp } from "react-native";
import chosen from "../../images/checkBoxSelect.png";
import unchosen from "../../images/checkBoxUnselect.png";

interface Props {
  checked?: boolean;
  style?: StyleProp<ImageStyle>;
}

export const ChoiceMark = ({ checked, style }: Props) => (
  <Image source={checked ? chosen : unchosen} style={style} />
);
