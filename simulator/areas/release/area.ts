import strip from "@mdi/svg/svg/dolly.svg?raw";
import type { Area } from "../Area";
import { acts } from "./acts";
import { pastStrips } from "./pastStrips";
import type { ReleaseStrips } from "./ReleaseStrips";
import { StripControls } from "./StripControls";
import { stripService } from "./stripService";

declare module "../../estate/state" {
  interface EstateState {
    releaseStrips: ReleaseStrips;
  }
}

/** Strips let residents carry goods out of the estate, once the house's owner, the office and the gate agree. */
export const release: Area = {
  state: household => ({ releaseStrips: pastStrips(household) }),
  services: [stripService],
  tiles: {
    releaseStripList: { title: "放行条", icon: strip, colour: "#c98a3b", group: "物业服务" },
  },
  links: [
    {
      title: "家人的放行条待您审批",
      opening: { keyPage: "releaseStripDetail", params: { id: 60_012 } },
    },
  ],
  acts,
  controls: [StripControls],
};
