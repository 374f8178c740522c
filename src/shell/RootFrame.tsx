import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { ClearOfSystem } from "../common/layers/ClearOfSystem";
import { isAndroid } from "../phone/device";
import { WindowEdges } from "../phone/WindowEdges";

/** Between the host's window and the screens of a root. On an iPhone screens lift by themselves what the keyboard would hide. */
export const RootFrame = ({ children }: { children: ReactNode }) => (
  <WindowEdges>
    {isAndroid() ? <ClearOfSystem>{children}</ClearOfSystem> : <View style={styles.root}>{children}</View>}
  </WindowEdges>
);

const styles = StyleSheet.create({ root: { flex: 1 } });
