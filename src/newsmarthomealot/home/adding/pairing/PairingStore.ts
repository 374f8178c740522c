import { makeStore } from "../../../../common/makeStore";
import { post } from "../../../../common/Requests";
import { listFrom } from "../../../../common/replies";
import { shared } from "../../../../common/shared";
import { ServiceUrlTable } from "../../../../shell/network/ServiceUrlTable";
import { userInGroup } from "../../../../smartHome/FB";
import type { AIoTDeviceRecord } from "../../../../smartHome/records";
import { controlRequest } from "../../../base/devices/controlRequest";
import { AIoTDeviceType } from "../../../base/deviceTypes/AIoTDeviceType";
import type { GatewayRecord } from "./GatewayRecord";

const { DEVICE_URL } = ServiceUrlTable;

/** Seconds between two polls of a search. */
export const POLL_INTERVAL = 10;

interface Found {
  obtainNewDeviceOverviews?: AIoTDeviceRecord[] | null;
}

/** Adding a device: the gateways to search through, and what was found. */
export class PairingStore {
  /** What the screen shows. */
  addPageStatus?: number = undefined;
  /** Missing until they have arrived. */
  gatewayData?: GatewayRecord[] = undefined;
  /** What the latest poll of a search reported. */
  devicesAdd: AIoTDeviceRecord[] = [];
  private gatewayQuery?: Promise<boolean> = undefined;
  /** A search goes on in its home, also while an alarm of another one lies over it. */
  private readonly home = userInGroup();

  /** `tell` says to the resident why something was refused. */
  constructor(private readonly tell: (reason: string) => void) {
    makeStore(this, { plain: ["tell", "gatewayQuery", "home"], ref: ["gatewayData", "devicesAdd"] });
  }

  setDevicesAddPageStatus(status: number): void {
    this.addPageStatus = status;
  }

  /** Asks once; after a failure the next call asks again. Answers whether the gateways are there. */
  loadGateways(): Promise<boolean> {
    this.gatewayQuery ??= this.queryGateways();
    return this.gatewayQuery;
  }

  private async queryGateways(): Promise<boolean> {
    const body = { ...this.home, deviceType: AIoTDeviceType.ID_GATEWAY };
    const answer = await post<GatewayRecord[] | null>(DEVICE_URL.deviceList, body);
    if (answer.ok) this.takeGateways(listFrom(answer.data));
    else {
      this.tell(answer.desc);
      this.gatewayQuery = undefined;
    }
    return answer.ok;
  }

  private takeGateways(gateways: GatewayRecord[]): void {
    this.gatewayData = gateways.map((gateway, place) => shared({ ...gateway, selected: place === 0 }));
  }

  selectGateway(gateway: GatewayRecord): void {
    for (const one of this.gatewayData ?? []) one.selected = one === gateway;
  }

  /** Has a gateway look for new devices; answers whether it does. */
  async searchDevices(gateway: GatewayRecord): Promise<boolean> {
    const command = controlRequest(gateway, "ScanDevice", { status: true });
    const answer = await post(DEVICE_URL.searchDevices, command);
    if (!answer.ok)
      this.tell(answer.reply?.code === "02004" ? "网关离线，请检查网关后，再尝试添加设备" : answer.desc);
    return answer.ok;
  }

  /** Asks what the search has found, for the so-manieth time. A failure changes nothing: the next poll asks again. */
  async findDevice(requestNumber: number): Promise<AIoTDeviceRecord | undefined> {
    const body = { ...this.home, requestNumber, requestInterval: POLL_INTERVAL };
    const answer = await post<Found | null>(DEVICE_URL.getNewDevices, body);
    if (!answer.ok) return undefined;
    this.takeFound(listFrom(answer.data?.obtainNewDeviceOverviews));
    return this.devicesAdd[0];
  }

  private takeFound(devices: AIoTDeviceRecord[]): void {
    this.devicesAdd = devices.map(shared);
  }
}
