// What the browser phone gives for "react-native": the browser's build of it, and what that build lacks.
import { useEffect } from "react";
import type { ModalProps } from "react-native";
// biome-ignore lint/correctness/noUnresolvedImports: the browser's build has the names of the phone's
import { Modal as BrowserModal } from "react-native-web";
import type { HostModule } from "../host/Host";

export * from "react-native-web";
export { RefreshControl } from "./RefreshControl";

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

type BackKeyHandler = () => boolean | null | undefined;
const backKeyHandlers: BackKeyHandler[] = [];

/** The Android back key: offered to the latest handler first, until one takes it. */
export const BackHandler = {
  addEventListener(_: "hardwareBackPress", handler: BackKeyHandler) {
    backKeyHandlers.push(handler);
    return {
      remove() {
        const place = backKeyHandlers.indexOf(handler);
        if (place >= 0) backKeyHandlers.splice(place, 1);
      },
    };
  },
  exitApp() {},
};

export const pressBackKey = (): boolean => [...backKeyHandlers].reverse().some(handler => handler());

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
