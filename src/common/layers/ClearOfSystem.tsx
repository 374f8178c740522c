import { observer } from "mobx-react";
import type { ReactNode } from "react";
import { KeyboardAvoidingView, StyleSheet, View } from "react-native";
import { device } from "../../phone/device";

/**
 * Fills a window down to Android's buttons, or to the keyboard: since Android 15 windows reach behind both, as on an
 * iPhone. What lies at the bottom makes room for an iPhone's home bar itself, since its colour goes on behind it.
 */
export const ClearOfSystem = observer(function ClearOfSystem({ children }: { children: ReactNode }) {
  const { os, bottomBarHeight } = device();
  return (
    <View style={[styles.fill, os === "android" && { paddingBottom: bottomBarHeight }]}>
      <KeyboardAvoidingView behavior="padding" style={styles.fill}>
        {children}
      </KeyboardAvoidingView>
    </View>
  );
});

const styles = StyleSheet.create({ fill: { flex: 1 } });
