import type { ReactNode } from "react";
import { ScrollView, Text, View } from "react-native";
import { Touch } from "../../../common/Touch";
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
    <ScrollView contentContainerStyle={styles.page} keyboardShouldPersistTaps="handled">
      {children}
      <View style={styles.space} />
      {foot}
      <Touch disabled={!ready} style={[styles.button, !ready && styles.unready]} onPress={onPress}>
        <Text style={styles.buttonText}>{button}</Text>
      </Touch>
    </ScrollView>
  );
}
