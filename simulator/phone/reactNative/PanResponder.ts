import type { PanResponderStatic } from "react-native";
import { PanResponder as BrowserPanResponder } from "react-native-web";

const ignore = (click: Event) => click.stopPropagation();

/** A mouse clicks wherever it is released. When that ends a slide nothing is pressed, as under a finger. */
export const PanResponder: PanResponderStatic = {
  create: callbacks =>
    BrowserPanResponder.create({
      ...callbacks,
      onPanResponderRelease(event, gesture) {
        window.addEventListener("click", ignore, true);
        setTimeout(() => window.removeEventListener("click", ignore, true));
        callbacks.onPanResponderRelease?.(event, gesture);
      },
    }),
};
