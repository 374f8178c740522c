import { compareShallow, reaction, runInAction } from "mobx";
import { makeStore } from "../../../../common/makeStore";
import { NewestAnswer } from "../../../../common/NewestAnswer";
import type { ScreenLife } from "../../../../common/ScreenLife";
import { inRoom } from "../../../base/devices/deviceKey";
import { FeebiUtils } from "../../../base/devices/FeebiUtils";
import type { FeebiDevice, FeebiServerDevice, FeebiServerRoom } from "../../../base/records";
import { serverDevices } from "../../../base/requests/houseLists";
import type { FeebiHomeDeviceVm } from "../stores/FeebiHomeDeviceVm";

/** Not a room, but the whole house. */
export const WHOLE_HOUSE: FeebiServerRoom = { id: -1, name: "全部" };

/** The devices of one room, out of those of the house. */
export class RoomDeviceVm {
  devices: FeebiDevice[] = [];
  /** The server tells which devices stand in a room. */
  state: "loading" | "loaded" | "failed" = "loading";

  private register?: FeebiServerDevice[] = undefined;
  private readonly answers = new NewestAnswer();

  constructor(
    private readonly roomId: FeebiServerRoom["id"],
    private readonly home: Pick<FeebiHomeDeviceVm, "devices" | "state" | "loads">,
  ) {
    makeStore(this, { plain: ["roomId", "home", "register", "answers"], ref: ["devices"] });
  }

  get getDataLength(): number {
    return this.devices.length;
  }

  /** Follows the house's list for as long as the room is shown. */
  begin(life: ScreenLife): void {
    const { home } = this;
    const list = () => [home.devices, this.isHouseEmpty];
    life.whenClosed(reaction(list, this.show, { equals: compareShallow, fireImmediately: true }));
    if (this.isWholeHouse) return;
    this.load();
    // Whatever moves a device has the house's load anew, also while they are on their way.
    life.whenClosed(reaction(() => home.loads, this.load));
  }

  private get isWholeHouse(): boolean {
    return Number(this.roomId) === WHOLE_HOUSE.id;
  }

  private get isHouseEmpty(): boolean {
    return this.home.state === "loaded" && this.home.devices.length === 0;
  }

  /** Asks what stands in the room. */
  async load(): Promise<void> {
    const counts = this.answers.ask();
    this.register = undefined;
    this.state = "loading";
    const answer = await serverDevices({ roomId: this.roomId });
    if (!counts(answer.ok)) return;
    runInAction(() => {
      if (answer.ok) {
        this.register = answer.data;
        this.show();
      } else this.state = "failed";
    });
  }

  private show(): void {
    const { devices } = this.home;
    if (this.isHouseEmpty) this.setDeviceList([]);
    // Until the house's own list is there, the rows from before stay.
    else if (devices.length === 0) return;
    else if (this.isWholeHouse) this.setDeviceList(devices);
    else if (this.register) this.setDeviceList(inRoom(this.roomId, devices, this.register));
  }

  private setDeviceList(devices: readonly FeebiDevice[]): void {
    this.state = "loaded";
    this.devices = FeebiUtils.getHomeShowDeviceList(devices);
  }

  /** A new remote shows at once, before the house's list has come anew. */
  onAddIr(remote: FeebiDevice): void {
    this.devices = [...this.devices, remote];
  }
}
