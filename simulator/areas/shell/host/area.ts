import type { Area } from "../../Area";
import { imageUpload } from "./ImageUpload";
import { photoStore } from "./photoStore";
import { WalletControls } from "./WalletControls";

/** What the host brings to every function: photos, wallets. */
export const host: Area = {
  services: [photoStore],
  modules: host => ({ ImageUpload: imageUpload(host) }),
  controls: [WalletControls],
};
