import type { KeyboardEvent, KeyboardEventName } from "react-native";
import { Keyboard as BrowserKeyboard } from "react-native-web";
import { type Device, device } from "../../../src/phone/device";

type Listener = (event: KeyboardEvent) => void;

/** An iPhone's has room for the home bar, where there is one. */
const heightOn = ({ os, bottomBarHeight }: Device): number =>
  os === "android" ? 290 : bottomBarHeight > 0 ? 336 : 260;
/** Milliseconds until the keyboard stands, or has gone. */
const SLIDING = 250;
const FIELDS = "input:read-write, textarea:read-write";

const listeners = new Set<{ name: KeyboardEventName; listener: Listener }>();
let visible = false;

/**
 * The phone's soft keyboard. The computer's own types, but it covers as much as a real one: the phone around this view
 * draws it. It is up while a text field has the focus. Like a phone, only an iPhone tells what is about to happen.
 */
export const Keyboard = {
  ...BrowserKeyboard,
  isVisible: () => visible,
  addListener(name: KeyboardEventName, listener: Listener) {
    const entry = { name, listener };
    listeners.add(entry);
    return { remove: () => void listeners.delete(entry) };
  },
};

const opensKeyboard = (target: EventTarget | null): boolean =>
  target instanceof Element &&
  target.matches(FIELDS) &&
  target.getAttribute("virtualkeyboardpolicy") !== "manual";

globalThis.window?.addEventListener("focusin", ({ target }) => {
  if (opensKeyboard(target)) slide(true);
});
globalThis.window?.addEventListener("focusout", ({ relatedTarget }) => {
  if (!opensKeyboard(relatedTarget)) slide(false);
});
// A phone's field keeps the keyboard while something else is pressed. Without it the screen would move beneath the finger.
globalThis.window?.addEventListener("mousedown", event => {
  const pressed = event.target instanceof Element && event.target.closest("[tabindex='0']");
  if (visible && pressed && !opensKeyboard(pressed)) event.preventDefault();
});

function slide(up: boolean): void {
  if (visible === up) return;
  visible = up;
  window.parent.phoneSide?.showKeyboard(up ? heightOn(device()) : 0);
  if (device().os === "ios") tell(up ? "keyboardWillShow" : "keyboardWillHide");
  setTimeout(() => {
    if (visible === up) tell(up ? "keyboardDidShow" : "keyboardDidHide");
  }, SLIDING);
}

function tell(event: KeyboardEventName): void {
  const { width, height } = device();
  const taken = visible ? heightOn(device()) : 0;
  const endCoordinates = { screenX: 0, screenY: height - taken, width, height: taken };
  for (const { name, listener } of [...listeners])
    if (name === event) listener({ duration: SLIDING, easing: "keyboard", endCoordinates });
}
