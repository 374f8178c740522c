/*
 * Draws a battery as an outline with a bar laid over it and the percentage beside it; it keeps no
 * state and doesn't clamp `value`, so the range is the caller's duty.
 */
import { Image, type StyleProp, Text, type TextStyle, View } from "react-native";
import { makeStyles } from "../../../common/perDevice";
import { THEME } from "../../../common/Theme";
import outline from "../images/bg_electricity.png";
import fill from "../images/bg_electricity_find.png";

interface Props {
  /** From 0 to 100. */
  value?: number;
  valueStyle?: StyleProp<TextStyle>;
}

/** How full a device's battery is. */
export const BatteryGauge = ({ value = 0, valueStyle }: Props) => (
  <View style={styles.row}>
    <View>
      <Image source={outline} style={styles.outline} />
      <Image source={fill} resizeMode="stretch" style={[styles.fill, { width: (40 * value) / 100 }]} />
    </View>
    <Text style={[styles.value, valueStyle]}>{value}%</Text>
  </View>
);

/**
 * The bar starts 2.5 in and is 40 wide at 100, so it ends at 42.5, within the outline's 48; at 50
 * it is 20 wide. Another outline size needs another factor in the component.
 */
const styles = makeStyles(() => ({
  row: { flexDirection: "row", alignItems: "center" },
  outline: { width: 48, height: 14 },
  fill: { position: "absolute", left: 2.5, top: 2.5, height: 9 },
  value: {
    marginLeft: 5,
    fontSize: THEME.fontSizeStyle.small,
    color: THEME.colorStyle.unEditableTextColor,
  },
}));
