import { type Answer, NO_REPLY } from "../../../common/Requests";
import { FeebiRequestCode } from "../base/FeebiRequestCode";
import type { FeebiDevice } from "../base/records";
import { feibitRequest, type houseIds } from "../base/requests/feibitRequest";
import { sdkRequest } from "../base/requests/sdkRequest";
import { encrypted } from "../base/requests/vendorCloud";

/** A gateway stays open for new devices for longer than any other request takes. In milliseconds. */
const SEARCH_LIMIT = 5 * 60_000;

/** The house that something is added to: the home may show another one by the time of the answer. */
export type HouseIds = ReturnType<typeof houseIds>;

/** The password is the gateway's own, in plain text. */
export interface GatewayLogin extends HouseIds {
  account: string;
  pwd: string;
}

/** What a search has brought in. The gateway may list itself. */
export interface JoinedDevice extends FeebiDevice {
  isHost?: boolean | number;
}

/** The requests that add a gateway to a house, and devices to a gateway. */
export class FeebiDevicesAddModel {
  /** The SDK logs in to a gateway, which tells its serial number. */
  connectGateway(login: GatewayLogin): Promise<Answer<{ gatewaySnid?: string } | null>> {
    return sdkRequest(FeebiRequestCode.DEVICE_ADD_GATEWAY, login);
  }

  /** The server gets the password as cipher text alone. */
  async bindGateway(body: GatewayLogin & { gatewayNo: string }): Promise<Answer<unknown>> {
    const pwd = await encrypted(body.pwd);
    if (!pwd) return { ok: false, desc: NO_REPLY };
    return feibitRequest("bindgateway", { ...body, pwd }, { way: "1", muteHost: true });
  }

  searchDevices(): Promise<Answer<JoinedDevice[]>> {
    return sdkRequest(FeebiRequestCode.DEVICE_JOIN_GATEWAY, {}, { timeLimit: SEARCH_LIMIT });
  }

  deviceSendToServer(body: HouseIds): Promise<Answer<unknown>> {
    return feibitRequest("device/add", body, { way: "1" });
  }
}
