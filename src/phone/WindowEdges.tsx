import { type ReactNode, useState } from "react";
import { SafeAreaProvider, useSafeAreaFrame, useSafeAreaInsets } from "react-native-safe-area-context";
import { learnWindow } from "./device";

/** Around a root: its content is first drawn once the phone has told the window's edges, since sizes follow from them. */
export const WindowEdges = ({ children }: { children: ReactNode }) => (
  <SafeAreaProvider>
    <Learnt>{children}</Learnt>
  </SafeAreaProvider>
);

function Learnt({ children }: { children: ReactNode }): ReactNode {
  const frame = useSafeAreaFrame();
  const insets = useSafeAreaInsets();
  useState(() => learnWindow({ frame, insets }));
  return children;
}
