/*
 * Answers with the simulated device's system and with fixed texts otherwise.
 */
import { device } from "./device";

export const identity = {
  system: () => (device().os === "android" ? `Android ${device().apiLevel}` : "iOS"),
  model: () => "Browser phone",
  uniqueId: async () => "browser-phone",
};
