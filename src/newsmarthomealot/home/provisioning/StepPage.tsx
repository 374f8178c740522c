import type { ReactNode } from "react";
import { Text, View } from "react-native";
import { AboveKeyboard } from "../../../common/layers/AboveKeyboard";
import { Touch } from "../../../common/Touch";
import { FormScroll } from "../../../common/views/FormScroll";
import { AIoTAddIRStyle as styles } from "./AIoTAddIRStyle";

interface Props {
  children: ReactNode;
  /** Stands right above the button. */
  foot?: ReactNode;
  button: string;
  /** False while something is missing, when the button does nothing. */
  ready?: boolean;
  onPress(): unknown;
}

/** A step's content with the button that leads on, at the screen's foot. */
export function StepPage({ children, foot, button, ready = true, onPress }: Props) {
  return (
    // The title bar stands in the same view as this, and `AboveKeyboard` would count it twice.
    <View style={styles.screen}>
      <AboveKeyboard>
        <FormScroll contentContainerStyle={styles.page}>
          {children}
          <View style={styles.space} />
          {foot}
          <Touch disabled={!ready} style={[styles.button, !ready && styles.unready]} onPress={onPress}>
            <Text style={styles.buttonText}>{button}</Text>
          </Touch>
        </FormScroll>
      </AboveKeyboard>
    </View>
  );
}
