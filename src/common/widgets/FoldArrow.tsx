import { Image, type ImageStyle, type StyleProp, StyleSheet } from "react-native";
import arrow from "../../images/arrowDown.png";

interface Props {
  open: boolean;
  style?: StyleProp<ImageStyle>;
}

/** At the end of a head that a tap opens and closes: it points up over what is open. */
export const FoldArrow = ({ open, style }: Props) => (
  <Image source={arrow} style={[style, open && styles.up]} />
);

const styles = StyleSheet.create({ up: { transform: [{ rotate: "180deg" }] } });
