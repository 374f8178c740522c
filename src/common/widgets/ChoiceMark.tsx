import { Image } from "react-native";
import chosen from "../../images/checkBoxSelect.png";
import unchosen from "../../images/checkBoxUnselect.png";

export const ChoiceMark = ({ checked }: { checked?: boolean }) => (
  <Image source={checked ? chosen : unchosen} />
);
