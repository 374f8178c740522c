// What the browser phone gives for "react-native": the browser's build of it, and what that build lacks.
import { useEffect } from "react";
import type { ModalProps } from "react-native";
import { Modal as BrowserModal } from "react-native-web";
import type { HostModule } from "../host/Host";
import { BackHandler } from "./backKey";

export * from "react-native-web";
export { Alert } from "./Alert";
export { Animated } from "./Animated";
export { BackHandler } from "./backKey";
export { PanResponder } from "./PanResponder";
export { RefreshControl } from "./RefreshControl";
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

/** A modal window keeps the back key from the screens behind it. */
export function Modal(props: ModalProps) {
  const { visible = true, onRequestClose } = props;
  useEffect(() => {
    if (!visible) return undefined;
    const handler = BackHandler.addEventListener("hardwareBackPress", () => {
      onRequestClose?.({} as never);
      return true;
    });
    return () => handler.remove();
  }, [visible, onRequestClose]);
  return <BrowserModal {...props} />;
}
