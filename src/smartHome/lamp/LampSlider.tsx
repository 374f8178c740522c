/*
 * Puts a slider between two icons and under a label, which also names it for the screen reader.
 * `value`, `disabled` and `onSlidingComplete` go on to the slider untouched, so the caller does
 * the scaling.
 */
import { Image, type ImageSourcePropType, Text, View } from "react-native";
import { makeStyles } from "../../common/perDevice";
import { THEME } from "../../common/Theme";
import { Slider } from "../../common/widgets/Slider";

interface Props {
  label: string;
  low: ImageSourcePropType;
  high: ImageSourcePropType;
  value?: number;
  disabled: boolean;
  onSlidingComplete(value: number): void;
}

/** A slider between the icons of its ends, under its name. */
export function LampSlider({ label, low, high, ...slider }: Props) {
  // The 70 taken from the window's width are the box's margins, twice 15, and the two icons, twice
  // 20.
  return (
    <View style={styles.box}>
      <Text style={styles.label}>{label}</Text>
      <View style={styles.row}>
        <Image source={low} style={styles.icon} />
        <Slider accessibilityLabel={label} width={THEME.space.wWidth - 70} {...slider} />
        <Image source={high} style={styles.icon} />
      </View>
    </View>
  );
}

const styles = makeStyles(() => ({
  box: { marginTop: 10, marginHorizontal: 15 },
  label: { fontSize: 14, color: THEME.colorStyle.textColor },
  row: { flexDirection: "row", alignItems: "center" },
  icon: { width: 20, height: 20 },
}));
