/*
 * Joins one shared `Repeaters` store, the service for virtual remotes, the acts and the panel into
 * an area.
 */
import type { Area } from "../../Area";
import { acts } from "./acts";
import { RepeaterControls } from "./RepeaterControls";
import { Repeaters } from "./Repeaters";
import { remoteService } from "./remoteService";

/**
 * Tells the type of the state about `repeaters`; the value itself comes from `state` below.
 */
declare module "../../../estate/state" {
  interface EstateState {
    repeaters: Repeaters;
  }
}

/** The infrared repeaters of the ZigBee gateways. */
export const gatewayRemotes: Area = {
  state: () => ({ repeaters: new Repeaters() }),
  services: [remoteService],
  acts,
  controls: [RepeaterControls],
};
