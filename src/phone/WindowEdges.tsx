import { type ReactNode, useEffect, useLayoutEffect, useState } from "react";
import { Keyboard } from "react-native";
import { SafeAreaProvider, useSafeAreaFrame, useSafeAreaInsets } from "react-native-safe-area-context";
import { events } from "../host/events";
import { followWindow, isAndroid, learnWindow } from "./device";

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
  useLayoutEffect(() => followWindow({ frame, insets }), [frame, insets]);
  useEffect(() => endKeyboard, []);
  return children;
}

/**
 * On Android all roots hear that a keyboard comes up, but only from the one in which it did that it has gone. When that one
 * closes first, the others would make room for it for ever.
 */
function endKeyboard(): void {
  const at = Keyboard.metrics();
  if (at && isAndroid()) events.emit("keyboardDidHide", { endCoordinates: { ...at, height: 0 } });
}
