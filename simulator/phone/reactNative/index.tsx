// What the browser phone gives for "react-native": the browser's build of it, and what that build lacks.
import { createContext, useEffect, useRef, useState } from "react";
import type { ModalProps } from "react-native";
import { Modal as BrowserModal } from "react-native-web";
import type { HostModule } from "../../host/Host";
import { BackHandler } from "./backKey";
import { oneWindow } from "./oneWindow";

export * from "react-native-web";
export { Alert } from "./Alert";
export { Animated } from "./Animated";
export { BackHandler } from "./backKey";
export { Keyboard } from "./Keyboard";
export { KeyboardAvoidingView } from "./KeyboardAvoidingView";
export { PanResponder } from "./PanResponder";
export { RefreshControl } from "./RefreshControl";
export { ScrollView } from "./ScrollView";
export { TextInput } from "./TextInput";

declare global {
  /** The host's native modules, as this script view sees them. */
  var hostModules: Record<string, HostModule> | undefined;
}

export const NativeModules = new Proxy({} as Record<string, HostModule | undefined>, {
  get: (_, name) => globalThis.hostModules?.[String(name)],
});

export const TurboModuleRegistry = {
  get: () => null,
  getEnforcing(name: string) {
    throw new Error(`The browser phone has no module "${name}"`);
  },
};

/** Libraries ask whether there is one. */
export const InteractionManager = undefined;

/** The host opens one function at a time here. */
export const RootTagContext = createContext(1);

/** A modal window keeps the back key from the screens behind it, and lies over those that came up before it. */
export const Modal = oneWindow(function Modal(props: ModalProps) {
  const { visible = true, onRequestClose } = props;
  const [shown, setShown] = useState({ visible, openings: 0 });
  if (shown.visible !== visible) setShown({ visible, openings: shown.openings + Number(visible) });
  // Drawn again, an older window must not come before a newer one.
  const close = useRef(onRequestClose);
  close.current = onRequestClose;
  useEffect(() => {
    if (!visible) return undefined;
    const handler = BackHandler.addEventListener("hardwareBackPress", () => {
      close.current?.({} as never);
      return true;
    });
    return () => handler.remove();
  }, [visible]);
  // The browser's one keeps the place in the page that it got when it was first drawn, open or not.
  return <BrowserModal key={shown.openings} {...props} />;
});
