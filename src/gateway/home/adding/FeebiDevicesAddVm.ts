import { makeStore } from "../../../common/makeStore";
import { type Answer, NO_REPLY } from "../../../common/Requests";
import { listFrom } from "../../../common/replies";
import { shared } from "../../../common/shared";
import { GatewayChange, markChanged } from "../../../smartHome/gatewayChanges";
import { FeebiRequestCode } from "../../base/FeebiRequestCode";
import type { FeebiDevice } from "../../base/records";
import { feibitRequest, type houseIds } from "../../base/requests/feibitRequest";
import { sdkRequest } from "../../base/requests/sdkRequest";
import { encrypted } from "../../base/requests/vendorCloud";

export const AddStep = { EXPLAIN: 1, SEARCH: 2, SCAN: 3, RESULT: 4 } as const;

/** A gateway stays open for new devices for longer than any other request takes. In milliseconds. */
const SEARCH_LIMIT = 5 * 60_000;

/** The house that something is added to: the home may show another one by the time of the answer. */
type HouseIds = ReturnType<typeof houseIds>;

/** The password is the gateway's own, in plain text. */
interface GatewayLogin extends HouseIds {
  account: string;
  pwd: string;
}

/** What a search has brought in. The gateway may list itself. */
interface JoinedDevice extends FeebiDevice {
  isHost?: boolean | number;
}

/** The steps of adding a gateway to a house, or devices to a gateway. */
export class FeebiDevicesAddVm {
  /** An `AddStep`. */
  addPageStatus: number = AddStep.EXPLAIN;
  /** What the last search has brought into the home. */
  devicesAdd: JoinedDevice[] = [];

  constructor() {
    makeStore(this, { ref: ["devicesAdd"] });
  }

  setDevicesAddPageStatus(step: number): void {
    this.addPageStatus = step;
  }

  /** The SDK logs in to a gateway, which tells its serial number. */
  connectGateway(login: GatewayLogin): Promise<Answer<{ gatewaySnid?: string } | null>> {
    return sdkRequest(FeebiRequestCode.DEVICE_ADD_GATEWAY, login);
  }

  /** The server gets the password as cipher text alone. */
  async bindGateway(body: GatewayLogin & { gatewayNo: string }): Promise<Answer<unknown>> {
    const pwd = await encrypted(body.pwd);
    if (!pwd) return { ok: false, desc: NO_REPLY };
    const answer = await feibitRequest("bindgateway", { ...body, pwd }, { way: "1", muteHost: true });
    if (answer.ok) this.finish([]);
    return answer;
  }

  /** Opens the gateway for new devices. A search that has found none has failed. */
  async searchDevices(): Promise<Answer<JoinedDevice[]>> {
    const limit = { timeLimit: SEARCH_LIMIT };
    const answer = await sdkRequest<JoinedDevice[]>(FeebiRequestCode.DEVICE_JOIN_GATEWAY, {}, limit);
    if (!answer.ok) return answer;
    const devices = listFrom(answer.data).map(shared);
    if (devices.length === 0) return { ok: false, desc: "" };
    markChanged(GatewayChange.devices);
    this.finish(devices);
    return { ...answer, data: devices };
  }

  private finish(devicesAdd: JoinedDevice[]): void {
    this.devicesAdd = devicesAdd;
    this.addPageStatus = AddStep.RESULT;
  }

  deviceSendToServer(body: HouseIds): void {
    feibitRequest("device/add", body, { way: "1" });
  }
}
