import { makeStore } from "../../../../common/makeStore";

/** What can be known of a gateway beyond its version. */
export class FeebiHostBean {
  hostName?: string = undefined;
  hostIcon?: string = undefined;
  hostDeviceCount?: number = undefined;
  hostIPAddress?: string = undefined;
  hostMacAddress?: string = undefined;
  hostDeviceVersion?: string = undefined;

  constructor() {
    makeStore(this);
  }
}
