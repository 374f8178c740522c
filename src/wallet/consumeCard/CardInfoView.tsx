/*
 * Draws one row of the consume card's screens, the value taking the width that its label leaves.
 */
import { Text, View } from "react-native";
import { CardStyles } from "./CardStyles";

interface Props {
  leftText: string;
  rightText: string;
}

/** A label and its value. */
export const CardInfoView = ({ leftText, rightText }: Props) => (
  <View style={CardStyles.line}>
    <Text style={CardStyles.quiet}>{leftText}</Text>
    <Text style={CardStyles.value}>{rightText}</Text>
  </View>
);
