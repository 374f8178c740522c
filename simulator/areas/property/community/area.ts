import door from "@mdi/svg/svg/door-open.svg?raw";
import code from "@mdi/svg/svg/key-variant.svg?raw";
import type { Area } from "../../Area";
import { DoorControls } from "./DoorControls";
import type { Doors } from "./Doors";
import { remoteOpenDoorEmitter, rtModule } from "./doorModules";
import { createDoors, doorService } from "./doorService";

declare module "../../../estate/state" {
  interface EstateState {
    doors: Doors;
  }
}

const group = "物业服务";

/** What residents of one estate share: its doors, and the votes on what becomes of it. */
export const community: Area = {
  state: () => ({ doors: createDoors() }),
  services: [doorService],
  modules: host => ({ RTModule: rtModule(host), RemoteOpenDoorEmitter: remoteOpenDoorEmitter(host) }),
  tiles: {
    doorVisitorOpenDoorEntry: { title: "远程开门", icon: door, colour: "#20bf7a", group, framed: true },
    DoorPasswordView: { title: "访客码", icon: code, colour: "#429bfa", group, framed: true },
  },
  Controls: DoorControls,
};
