import { Loaded } from "../../../common/Loaded";
import { PagedList } from "../../../common/lists/PagedList";
import { makeStore } from "../../../common/makeStore";
import type { Answer, Refused } from "../../../common/Requests";
import { shared } from "../../../common/shared";
import { FB } from "../../../smartHome/FB";
import { withRooms } from "../../base/devices/deviceKey";
import { kindOf } from "../../base/devices/deviceState";
import { FeebiUtils } from "../../base/devices/FeebiUtils";
import { houseKnown } from "../../base/houseKnown";
import { DEFAULT_ROOM, type FeebiDevice, type FeebiServerDevice } from "../../base/records";
import { getManagedCameras } from "../../base/requests/cameraList";
import { gatewayDevices, serverDevices } from "../../base/requests/houseLists";
import type { FeebiIrRemote } from "../../ir/remotes/FeebiIrRemote";

/** Stands for a remote, which is managed on its repeater's own screen. */
export const PLACEHOLDER: FeebiDevice = {};

const isRemote = (device: FeebiDevice): boolean => FeebiUtils.isFbIrControl(kindOf(device));

/** All devices of the house with their rooms: those that the host lists, and then the gateway's. */
export class ManagedDevices {
  readonly list = new PagedList<FeebiDevice>(() => this.load(), { whole: true });
  private readonly ofHost = this.part(getManagedCameras);
  private readonly ofGateway = this.part(gatewayDevices);
  private readonly register = this.part(serverDevices);

  /** `refused` tells the resident of a part that didn't arrive. */
  constructor(private readonly refused: (answer: Refused) => void) {
    makeStore(this, { plain: ["list", "ofHost", "ofGateway", "register", "refused"] });
  }

  private part<T>(ask: () => Promise<Answer<T>>): Loaded<T> {
    return new Loaded(ask, refused => this.list.isWaiting && this.refused(refused));
  }

  /** Something behind the rows didn't arrive. What had arrived before stays. */
  get isIncomplete(): boolean {
    return [this.ofHost, this.ofGateway, this.register].some(({ hasFailed }) => hasFailed);
  }

  private async load(): Promise<FeebiDevice[] | undefined> {
    const { ofHost, ofGateway, register } = this;
    await houseKnown();
    // Until the server has told, there may be one.
    const hasGateway = FB().isAddMaster !== false;
    await Promise.all([ofHost.load(), hasGateway && ofGateway.load(), register.load()]);
    const devices = [...(ofHost.data ?? []), ...((hasGateway && ofGateway.data) || [])];
    if (devices.length === 0 && this.isIncomplete) return undefined;
    const rows = (register.data ? inRooms(devices, register.data) : devices).map(device =>
      isRemote(device) ? PLACEHOLDER : shared(device),
    );
    // Those that were added from here stay for as long as the house has them.
    const isThere = ({ id }: FeebiDevice) => devices.some(device => isRemote(device) && device.id === id);
    return [...rows, ...this.list.listDataSource.filter(row => isRemote(row) && isThere(row))];
  }

  onAddIr(remote: FeebiIrRemote): void {
    this.list.listDataSource = [...this.list.listDataSource, shared(remote)];
  }

  onUpdateIrDevice({ deviceType, id, deviceName }: FeebiIrRemote): void {
    const row = this.list.listDataSource.find(known => known.deviceType === deviceType && known.id === id);
    if (row) row.deviceName = deviceName;
  }
}

/** The host may know the room of a device that the register lacks. */
const inRooms = (devices: FeebiDevice[], register: FeebiServerDevice[]): FeebiDevice[] =>
  withRooms(devices, register, { last: true }).map(({ roomName, ...device }, place) => ({
    ...device,
    roomName: device.roomId === DEFAULT_ROOM.roomId ? devices[place].roomName || roomName : roomName,
  }));
