import { Text, View } from "react-native";
import { ScreenUtil } from "../../../common/ScreenUtil";
import { Touch } from "../../../common/Touch";
import { LifeStyle as styles } from "./LifeStyle";

interface Props {
  label: string;
  amount: number;
  /** What is saved, if that is known. */
  discount?: number;
  button: string;
  onPress(): unknown;
}

/** The sum at the bottom of a screen, and the way on. */
export const PrepayBar = ({ label, amount, discount, button, onPress }: Props) => (
  <View style={[styles.bar, { paddingBottom: ScreenUtil.getTabbarSafeHeight() }]}>
    <View style={styles.sums}>
      <Text numberOfLines={1} adjustsFontSizeToFit style={styles.sumLabel}>
        {label}
        <Text style={styles.sum}>¥{amount}</Text>
      </Text>
      {discount !== undefined && <Text style={styles.saved}>优惠:¥{discount}</Text>}
    </View>
    <Touch style={styles.button} onPress={onPress}>
      <Text style={styles.buttonText}>{button}</Text>
    </Touch>
  </View>
);
