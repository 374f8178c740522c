/*
 * Fills the shared HouseCard frame with a success picture, a fixed green line of text and the
 * caller's offer. It keeps no state: the button's label and press handler pass straight through to
 * the frame.
 */
import { Image, StyleSheet, Text } from "react-native";
import { colours } from "../../../common/colours";
import successPicture from "../../images/add_device_success.png";
import { HouseCard } from "./HouseCard";

interface Props {
  /** What the house opens the way to. */
  offer: string;
  button: string;
  onPress(): void;
}

/** The good news that the home has its house. */
export const HouseBoundCard = ({ offer, button, onPress }: Props) => (
  <HouseCard button={button} buttonColour={colours.green} onPress={onPress}>
    <Image source={successPicture} resizeMode="contain" style={styles.picture} />
    <Text style={styles.success}>绑定成功</Text>
    <Text style={styles.offer}>{`${offer}\n享受家居社区一体化服务`}</Text>
  </HouseCard>
);

/**
 * The offer's `flex: 1` takes up the height left in the fixed-height card, which keeps the button
 * at its bottom edge.
 */
const styles = StyleSheet.create({
  picture: { width: 90, height: 64, marginTop: 14 },
  success: { marginTop: 6, fontSize: 16, color: colours.green },
  offer: { flex: 1, marginTop: 6, fontSize: 13, lineHeight: 20, color: colours.grey, textAlign: "center" },
});
