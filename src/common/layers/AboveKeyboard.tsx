import type { ReactNode } from "react";
import { KeyboardAvoidingView, StyleSheet } from "react-native";
import { isAndroid } from "../../phone/device";
import { ScreenUtil } from "../ScreenUtil";

/**
 * Lifts the foot of a screen over an iPhone's keyboard, behind which the foot's room for the home bar then lies. Android's
 * window ends above the keyboard by itself. What scrolls over the foot is a `FormScroll`.
 */
export const AboveKeyboard = ({ children }: { children: ReactNode }) => (
  <KeyboardAvoidingView
    behavior={isAndroid() ? undefined : "padding"}
    keyboardVerticalOffset={ScreenUtil.getNavHeight() - ScreenUtil.getTabBarBottom()}
    style={styles.fill}
  >
    {children}
  </KeyboardAvoidingView>
);

const styles = StyleSheet.create({ fill: { flex: 1 } });
