import { fromHost, type HostAnswer } from "../../../../common/Requests";
import { DevovuVazaroz } from "../../../../host/DevovuVazaroz";

/** Asks the host who the resident is; the result is a `HostBaseInfo`. */
export class FeebiInitModel {
  getInitInfo(): Promise<HostAnswer> {
    return fromHost(answer => DevovuVazaroz.getInitInfo({}, answer));
  }
}
