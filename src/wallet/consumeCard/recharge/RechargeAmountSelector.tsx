import { View } from "react-native";
import { CardStyles } from "../CardStyles";
import { FreeAmountField, MoneySelectButton } from "./MoneySelectButton";

const presets = ["50", "100", "200", "300", "500"];
/** The choice that lets the resident type an amount. */
export const FREE = "输入";

interface Props {
  /** A preset, or `FREE`. */
  chosen: string;
  /** What stands in the free field; it is kept while a preset is chosen. */
  typed: string;
  choose(button: string): void;
  type(text: string): void;
}

/** The amounts to recharge. */
export const RechargeAmountSelector = ({ chosen, typed, choose, type }: Props) => (
  <View style={CardStyles.amounts}>
    {presets.map(preset => (
      <MoneySelectButton key={preset} text={preset} chosen={chosen === preset} onPress={choose} />
    ))}
    {chosen === FREE ? (
      <FreeAmountField placeholder={FREE} text={typed} onChangeText={type} />
    ) : (
      <MoneySelectButton text={FREE} onPress={choose} />
    )}
  </View>
);
