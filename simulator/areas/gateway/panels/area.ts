import type { Area } from "../../Area";
import { acts } from "./acts";
import { CloudRecords } from "./CloudRecords";
import { vendorHistory } from "./vendorHistory";

declare module "../../../estate/state" {
  interface EstateState {
    cloudRecords: CloudRecords;
  }
}

/** What the ZigBee gateways' devices report, and the cloud that keeps it. */
export const gatewayPanels: Area = {
  state: () => ({ cloudRecords: new CloudRecords() }),
  services: [vendorHistory],
  acts,
};
