/*
 * Joins the cameras to the simulator: their state, the host modules that work on it and their
 * section of the control panel.
 */
import type { Area } from "../Area";
import { CameraControls } from "./CameraControls";
import { CameraSdk } from "./CameraSdk";
import { cameraXMManager, catEyeWifiManager, catEyeXMManager, smartHomeManager } from "./cameraModules";

declare module "../../estate/state" {
  interface EstateState {
    cameras: CameraSdk;
  }
}

/** Wi-Fi cameras, cat-eyes and door bells, on both sides of the smart home. */
export const camera: Area = {
  // Every household starts with the same cameras, in an SDK of its own.
  state: () => ({ cameras: new CameraSdk() }),
  modules: host => ({
    CameraXMManager: cameraXMManager(host),
    CatEyeXMManager: catEyeXMManager(host),
    CatEyeWifiManager: catEyeWifiManager(host),
    SmartHomeManager: smartHomeManager(host),
  }),
  controls: [CameraControls],
};
