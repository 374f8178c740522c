/*
 * Bundles the state, services, timed work, acts and panel of the infrared remotes into one area.
 */
import type { Area } from "../../Area";
import { acts } from "./acts";
import { Infrared } from "./Infrared";
import { RemoteControls } from "./RemoteControls";
import { infraredControl, remoteManagement } from "./remoteServices";

declare module "../../../estate/state" {
  interface EstateState {
    infrared: Infrared;
  }
}

/** Infrared blasters and their remotes. */
export const remotes: Area = {
  state: () => ({ infrared: new Infrared() }),
  services: [remoteManagement, infraredControl],
  // Turns a press that was heard into a learned key once its time has come.
  goOn: ({ infrared }) => infrared.goOn(),
  acts,
  controls: [RemoteControls],
};
