import type { FeebiScene } from "./records";

/** A scene that the gateway doesn't know. */
export const placeholder = (id: number | string, senceName: string): FeebiScene => ({
  senceID: -1,
  id,
  senceName,
});

/** What a house without a gateway could have. */
export const BUILT_IN_SCENES = ["回家", "离家", "起床", "睡眠"].map((name, index) =>
  placeholder(index + 1, name),
);

/** A scene's name as it fits on a tile. */
export function shortSceneName(name = ""): string {
  const letters = [...name];
  return letters.length > 6 ? `${letters.slice(0, 5).join("")}...` : name;
}
