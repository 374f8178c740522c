import { compareShallow, makeAutoObservable, observableRef, reaction } from "mobx";
import type { ScreenLife } from "../../../../common/ScreenLife";
import { LatestQuestion } from "../../../../newsmarthomealot/home/base/LatestQuestion";
import { FeebiUtils } from "../../base/devices/FeebiUtils";
import type { FeebiDevice, FeebiServerRoom } from "../../base/records";
import { FeebiDeviceModel } from "../../base/requests/FeebiDeviceModel";
import type { FeebiHomeDeviceVm } from "../stores/FeebiHomeDeviceVm";

/** Not a room, but the whole house. */
export const WHOLE_HOUSE: FeebiServerRoom = { id: -1, name: "全部" };

/** The devices of one room, out of those of the house. */
export class RoomDeviceVm {
  devices: FeebiDevice[] = [];
  /** The server tells which devices stand in a room. */
  state: "loading" | "loaded" | "failed" = "loading";

  private readonly model = new FeebiDeviceModel();
  private readonly questions = new LatestQuestion();

  constructor(
    private readonly roomId: FeebiServerRoom["id"],
    private readonly home: Pick<FeebiHomeDeviceVm, "devices" | "state">,
  ) {
    makeAutoObservable<this, "roomId" | "home" | "model" | "questions">(
      this,
      { devices: observableRef, roomId: false, home: false, model: false, questions: false },
      { autoBind: true },
    );
  }

  get getDataLength(): number {
    return this.devices.length;
  }

  /** Follows the house's list for as long as the room is shown. */
  begin(life: ScreenLife): void {
    const list = () => [this.home.devices, this.isHouseEmpty];
    life.whenClosed(
      reaction(list, () => void this.load(), { equals: compareShallow, fireImmediately: true }),
    );
  }

  private get isHouseEmpty(): boolean {
    return this.home.state === "loaded" && this.home.devices.length === 0;
  }

  async load(): Promise<void> {
    const { devices } = this.home;
    if (this.isHouseEmpty) this.setDeviceList([]);
    // Until the house's own list is there, the rows from before stay.
    else if (devices.length === 0) return;
    else if (Number(this.roomId) === WHOLE_HOUSE.id) this.setDeviceList(devices);
    else await this.getDevicesByRoomId(this.roomId, devices);
  }

  async getDevicesByRoomId(roomId: FeebiServerRoom["id"], devices: readonly FeebiDevice[]): Promise<void> {
    const isLatest = this.questions.ask();
    this.state = "loading";
    await this.model.getDevicesByRoomId(
      roomId,
      devices,
      found => isLatest() && this.setDeviceList(found),
      () => {
        if (isLatest()) this.state = "failed";
      },
    );
  }

  setDeviceList(devices: readonly FeebiDevice[]): void {
    this.questions.ask();
    this.state = "loaded";
    this.devices = FeebiUtils.getHomeShowDeviceList(devices);
  }

  /** A new remote shows at once, before the house's list has come anew. */
  onAddIr(remote: FeebiDevice): void {
    this.devices = [...this.devices, remote];
  }
}
