/*
 * Draws the bar of a statement: a box for everything, the sum and the pay button. It keeps no
 * state of its own; the values come in as props, and presses go out through two callbacks. The
 * bottom padding is asked of ScreenUtil at each render.
 */
import { StyleSheet, Text, View } from "react-native";
import { colours } from "../../../common/colours";
import { ScreenUtil } from "../../../common/ScreenUtil";
import { Touch } from "../../../common/Touch";
import { ChoiceMark } from "../../../common/widgets/ChoiceMark";

interface Props {
  /**
   * Drawn as it comes, right after the currency sign, so the caller has to format it.
   */
  sum: string;
  /**
   * The number in the brackets of the pay button, not the amount. With 3 the button reads 缴费(3);
   * with 0 it is dimmed and can't be pressed.
   */
  sumNum: number;
  allChecked: boolean;
  /**
   * Gets no argument, so the owner has to tell from its own state whether to choose everything or
   * nothing.
   */
  onToggleAll(): void;
  onPay(): void;
}

/** What is chosen of a statement, and the way to pay it. */
export const StatementBar = ({ sum, sumNum, allChecked, onToggleAll, onPay }: Props) => (
  <View style={[styles.bar, { paddingBottom: ScreenUtil.getTabBarBottom() }]}>
    <Touch
      style={styles.all}
      accessibilityRole="checkbox"
      accessibilityState={{ checked: allChecked }}
      onPress={onToggleAll}
    >
      <ChoiceMark checked={allChecked} />
      <Text style={styles.text}>全选</Text>
    </Touch>
    <Text numberOfLines={1} adjustsFontSizeToFit style={[styles.text, styles.total]}>
      合计：￥<Text style={styles.sum}>{sum}</Text>
    </Text>
    <Touch
      style={[styles.pay, sumNum === 0 && styles.inert]}
      accessibilityState={{ disabled: sumNum === 0 }}
      disabled={sumNum === 0}
      onPress={onPay}
    >
      <Text style={styles.payText}>缴费({sumNum})</Text>
    </Touch>
  </View>
);

const styles = StyleSheet.create({
  bar: {
    flexDirection: "row",
    borderTopWidth: StyleSheet.hairlineWidth,
    borderColor: colours.line,
    backgroundColor: "white",
  },
  all: { minHeight: 50, flexDirection: "row", alignItems: "center", gap: 6, paddingHorizontal: 15 },
  text: { fontSize: 14, color: colours.ink },
  total: { flex: 1, alignSelf: "center", marginRight: 10, textAlign: "right" },
  sum: { fontSize: 17, color: colours.red },
  pay: {
    minWidth: 100,
    alignItems: "center",
    justifyContent: "center",
    paddingHorizontal: 10,
    backgroundColor: colours.green,
  },
  inert: { opacity: 0.5 },
  payText: { fontSize: 16, color: "white" },
});
