/*
 * Draws the tiles of the amount picker: a button that acts as a radio choice, and the field for a
 * typed amount. Neither keeps state; the parent passes in what is shown and hears of presses and
 * typing.
 */
import { Text, TextInput, View } from "react-native";
import { colours } from "../../../common/colours";
import { Touch } from "../../../common/Touch";
import { CardStyles } from "../CardStyles";

interface ButtonProps {
  text: string;
  chosen?: boolean;
  /**
   * Gets the button's own label, so one handler serves a whole row: pressing "100" calls it with
   * "100".
   */
  onPress(text: string): void;
}

export const MoneySelectButton = ({ text, chosen = false, onPress }: ButtonProps) => (
  <Touch
    accessibilityRole="radio"
    accessibilityState={{ checked: chosen }}
    style={[CardStyles.amountButton, chosen && CardStyles.chosenButton]}
    onPress={() => onPress(text)}
  >
    <Text style={[CardStyles.amountText, chosen && CardStyles.chosenText]}>{text}</Text>
  </Touch>
);

interface FieldProps {
  placeholder: string;
  /**
   * The parent's value, which may differ from what was just typed: CardRechargeCenter empties it
   * when the input isn't numeric.
   */
  text: string;
  onChangeText(text: string): void;
}

/** Takes the place of its button once that is chosen. */
export const FreeAmountField = ({ placeholder, text, onChangeText }: FieldProps) => (
  <View style={[CardStyles.amountButton, CardStyles.chosenButton]}>
    <TextInput
      autoFocus
      accessibilityLabel="充值金额"
      style={[CardStyles.amountText, CardStyles.chosenText, CardStyles.freeField]}
      value={text}
      placeholder={placeholder}
      placeholderTextColor={colours.greenSoft}
      keyboardType="numeric"
      maxLength={7}
      onChangeText={onChangeText}
    />
  </View>
);
