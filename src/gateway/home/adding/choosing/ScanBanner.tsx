/*
 * Draws the strip that starts scanning and hands the press to its owner, which does the checks
 * before the scanner opens.
 */
import { Image, StyleSheet, Text } from "react-native";
import { ThrottledTouchable } from "../../../../common/buttons/ThrottledTouchable";
import ground from "../images/rozire_scan_des_bg.png";
import scanIcon from "../images/sacnIcon_white.png";

/** Leads to the scanner, over the list of what can be added. */
export const ScanBanner = ({ onPress }: { onPress(): unknown }) => (
  <ThrottledTouchable pressInterval={1} touchType="TouchableOpacity" style={styles.banner} onPress={onPress}>
    <Image source={ground} resizeMode="cover" style={styles.ground} />
    <Image source={scanIcon} />
    <Text style={styles.text}>扫描二维码添加设备</Text>
  </ThrottledTouchable>
);

/**
 * The ground is taken out of the row's layout and fills the banner; as the first child it lies
 * behind the icon and text, and `overflow` cuts off what sticks out.
 */
const styles = StyleSheet.create({
  banner: {
    height: 70,
    flexDirection: "row",
    justifyContent: "center",
    alignItems: "center",
    gap: 10,
    overflow: "hidden",
  },
  ground: { ...StyleSheet.absoluteFill, width: "100%", height: "100%" },
  text: { fontSize: 17, color: "white" },
});
