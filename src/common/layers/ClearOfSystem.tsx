import type { ReactNode } from "react";
import { KeyboardAvoidingView, StyleSheet, View } from "react-native";
import { device } from "../../phone/device";

/**
 * Fills a window down to Android's buttons, or to its keyboard: since Android 15 windows reach behind both. An iPhone's
 * screens make room for its home bar and its keyboard themselves, since their colours go on behind them.
 */
export function ClearOfSystem({ children }: { children: ReactNode }): ReactNode {
  const { os, bottomBarHeight } = device();
  if (os === "ios") return <View style={styles.fill}>{children}</View>;
  return (
    <View style={[styles.fill, { paddingBottom: bottomBarHeight }]}>
      <KeyboardAvoidingView behavior="padding" style={styles.fill}>
        {children}
      </KeyboardAvoidingView>
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
