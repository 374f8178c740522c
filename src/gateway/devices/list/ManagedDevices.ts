import { runInAction } from "mobx";
import { LatestQuestion } from "../../../common/LatestQuestion";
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

/** All devices of the house with their rooms: those that the host lists, and then the gateway's. */
export class ManagedDevices {
  readonly list = new PagedList<FeebiDevice>(() => this.load(), { whole: true });
  /** Something behind the rows didn't arrive. */
  isIncomplete = false;
  private readonly questions = new LatestQuestion();

  /** `refused` tells the resident of a part that didn't arrive. */
  constructor(private readonly refused: (answer: Refused) => void) {
    makeStore(this, { plain: ["list", "questions", "refused"] });
  }

  private async load(): Promise<FeebiDevice[] | undefined> {
    const isLatest = this.questions.ask();
    await houseKnown();
    const [ofHost, ofGateway, register] = await Promise.all([
      this.rowsOf(getManagedCameras()),
      // Until the server has told, there may be one.
      FB().isAddMaster === false ? [] : this.rowsOf(gatewayDevices()),
      this.rowsOf(serverDevices()),
    ]);
    const isIncomplete = !(ofHost && ofGateway && register);
    if (isLatest())
      runInAction(() => {
        this.isIncomplete = isIncomplete;
      });
    const devices = [...(ofHost ?? []), ...(ofGateway ?? [])];
    if (devices.length === 0 && isIncomplete) return undefined;
    return (register ? inRooms(devices, register) : devices).map(device =>
      FeebiUtils.isFbIrControl(kindOf(device)) ? PLACEHOLDER : shared(device),
    );
  }

  private async rowsOf<T>(request: Promise<Answer<T>>): Promise<T | undefined> {
    const answer = await request;
    if (answer.ok) return answer.data;
    this.refused(answer);
    return undefined;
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
