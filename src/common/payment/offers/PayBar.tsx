import { StyleSheet, Text, View } from "react-native";
import { colours } from "../../colours";
import { Touch } from "../../Touch";
import type { Yuan } from "../money";

interface Props {
  /** 实付, with the colon of that screen. */
  label: string;
  amount: Yuan;
  button: string;
  onPress(): unknown;
  height?: number;
  /** What a home indicator takes of the bottom. */
  lift?: number;
}

/** The sum to pay and the way on, at the bottom of a screen. */
export const PayBar = ({ label, amount, button, onPress, height = 61, lift = 0 }: Props) => (
  <View style={[styles.bar, { height: height + lift, paddingBottom: lift }]}>
    <Text style={styles.label}>{label}</Text>
    <Text numberOfLines={1} style={styles.amount}>
      ¥{amount}
    </Text>
    <Touch style={styles.button} onPress={onPress}>
      <Text style={styles.next}>{button}</Text>
    </Touch>
  </View>
);

const styles = StyleSheet.create({
  bar: {
    flexDirection: "row",
    alignItems: "center",
    paddingHorizontal: 15,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderColor: colours.line,
    backgroundColor: "white",
  },
  label: { fontSize: 15, color: colours.ink },
  amount: { flex: 1, fontSize: 20, color: colours.red },
  button: {
    minWidth: 110,
    height: 40,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: 20,
    backgroundColor: colours.green,
  },
  next: { fontSize: 16, color: "white" },
});
