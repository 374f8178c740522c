import { type ReactElement, useEffect, useState } from "react";
import { StyleSheet, View } from "react-native";
import type { Navigation } from "../common/Navigation";

/** By then the second of two quick taps has come, in milliseconds. */
export const DOUBLE_TAP = 400;

interface Props {
  navigation: unknown;
  children: ReactElement;
}

/**
 * Keeps touches from a screen that another one covers, and for a moment after that has closed. The second of two
 * quick taps would otherwise press whatever lies beneath.
 */
function ReturnShield({ navigation, children }: Props) {
  const [covered, setCovered] = useState(false);
  useEffect(() => {
    const { addListener } = navigation as Navigation;
    let timer: ReturnType<typeof setTimeout> | undefined;
    const endings = [
      addListener("blur", () => {
        clearTimeout(timer);
        setCovered(true);
      }),
      addListener("focus", () => {
        timer = setTimeout(() => setCovered(false), DOUBLE_TAP);
      }),
      () => clearTimeout(timer),
    ];
    return () => {
      for (const end of endings) end();
    };
  }, [navigation]);
  return (
    <>
      {children}
      {covered && <View style={StyleSheet.absoluteFill} />}
    </>
  );
}

export const screenLayout = (props: Props) => <ReturnShield {...props} />;
