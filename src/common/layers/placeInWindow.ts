import type { View } from "react-native";

interface PlaceInWindow {
  x: number;
  y: number;
  width: number;
  height: number;
}

/** Tells where a view stands, for what a layer shows there. Android up to 14 leaves its status bar out of `measureInWindow`. */
export const placeInWindow = (view: View | null | undefined, tell: (place: PlaceInWindow) => void): void =>
  view?.measure((_x, _y, width, height, x, y) => tell({ x, y, width, height }));
