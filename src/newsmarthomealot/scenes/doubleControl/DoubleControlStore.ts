import { makeAutoObservable, observableRef, observableShallow, runInAction } from "mobx";
import { type Failed, settle } from "../../../common/callbacks";
import { Loaded } from "../../../common/Loaded";
import type { Answer, Refused } from "../../../common/Requests";
import { listFrom } from "../../../common/replies";
import { DeviceTypeCatalog } from "../../home/base/devices/DeviceTypeCatalog";
import { userInGroup } from "../../home/base/FB";
import { isAllowed } from "../../home/base/isAllowed";
import type { AIoTDeviceRecord } from "../../home/base/records";
import { toasting } from "../../home/base/toasts";
import type { RoomChoice } from "../deviceChoice/RoomTabLabel";
import { DoubleControlModel } from "./DoubleControlModel";
import {
  type DoubleControlPair,
  getTriggerDevAttrs,
  type PairedDevice,
  withDevice,
} from "./DoubleControlPair";

const noDevices = (): DoubleControlPair => ({ devList: [{}, {}] });

/** The pairs of a family group, and the devices that can still join one. */
export class DoubleControlStore {
  readonly doubleControlData: Loaded<DoubleControlPair[]>;
  /** The pair that the resident is putting together. */
  doubleControlAdd = noDevices();

  groupData: RoomChoice[] = [];
  deviceData: AIoTDeviceRecord[] = [];
  groupDeviceData: AIoTDeviceRecord[] = [];

  private readonly model = new DoubleControlModel();

  /** `refused` tells the resident that the pairs didn't arrive. */
  constructor(refused?: (answer: Refused) => void) {
    this.doubleControlData = new Loaded(() => this.loadPairs(), refused);
    makeAutoObservable<this, "model">(
      this,
      {
        doubleControlData: false,
        model: false,
        doubleControlAdd: observableRef,
        deviceData: observableShallow,
        groupDeviceData: observableShallow,
      },
      { autoBind: true },
    );
  }

  get doubleControlList(): DoubleControlPair[] {
    return this.doubleControlData.data ?? [];
  }

  /** The devices that are taken. What is left of a pair without its second device is free for another one. */
  get doubleControlDevices(): PairedDevice[] {
    return this.doubleControlList.flatMap(({ devList }) => (devList.length < 2 ? [] : devList.slice(0, 2)));
  }

  get groupList(): RoomChoice[] {
    return this.groupData;
  }

  get groupDeviceList(): AIoTDeviceRecord[] {
    return this.groupDeviceData;
  }

  /** After a change: the former pairs are wrong now, so none are shown when the new ones don't arrive. */
  async reloadPairs(): Promise<void> {
    const { doubleControlData } = this;
    await doubleControlData.load();
    if (doubleControlData.hasFailed) runInAction(() => (doubleControlData.data = undefined));
  }

  /** Puts a device into the new pair, or takes it out again. */
  setNewDevice(slot: number, device: PairedDevice): void {
    this.doubleControlAdd = withDevice(this.doubleControlAdd, slot, device);
  }

  clearNewPair(): void {
    this.doubleControlAdd = noDevices();
  }

  createDoubleControl(pair: DoubleControlPair): Promise<Answer<unknown>> {
    return this.model.requestCreateDoubleControl({ ...userInGroup(), ...devicesOf(pair) });
  }

  updateDoubleControl(pair: DoubleControlPair): Promise<Answer<unknown>> {
    return this.model.requestUpdateDoubleControl({ ...idOf(pair), ...devicesOf(pair) });
  }

  deleteDoubleControl(pair: DoubleControlPair): Promise<Answer<unknown>> {
    return this.model.requestDeleteDoubleControl(idOf(pair));
  }

  /** Starts a stopped pair, and stops a running one. */
  updateDoubleControlStatus(pair: DoubleControlPair): Promise<Answer<unknown>> {
    const automaticState = pair.automaticState ? 0 : 1;
    return this.model.requestUpdateDoubleControlStatus({ ...idOf(pair), automaticState });
  }

  queryGroupList(body: ReturnType<typeof userInGroup>, done: () => void, failed: Failed): Promise<void> {
    return settle(
      this.model.requestGroupList(body),
      rooms => {
        const choices = listFrom(rooms).map(({ groupId, groupName }) => ({
          groupId,
          groupName,
          isSelect: false,
        }));
        this.groupData = [{ groupName: "全部", isSelect: true }, ...choices];
        done();
      },
      toasting(failed),
    );
  }

  queryDeviceList(body: ReturnType<typeof userInGroup>, done: () => void, failed: Failed): Promise<void> {
    return settle(
      this.model.requestQueryDeviceList(body),
      devices => {
        this.deviceData = listFrom(devices);
        done();
      },
      toasting(failed),
    );
  }

  /** Offers the devices of one room, or of all, that can be paired and aren't yet. */
  getgroupDeviceList(
    groupId: RoomChoice["groupId"],
    otherDevice: PairedDevice,
    doubleControlDevices: PairedDevice[],
  ): void {
    const taken = new Set([otherDevice, ...doubleControlDevices].map(({ deviceId }) => deviceId));
    this.groupDeviceData = this.deviceData.filter(
      device =>
        (groupId === undefined || String(device.groupId) === String(groupId)) &&
        DeviceTypeCatalog.getDoubleControlShowDeviceList(device) &&
        isAllowed(device) &&
        !taken.has(device.deviceId),
    );
  }

  private async loadPairs(): Promise<Answer<DoubleControlPair[]>> {
    const answer = await this.model.requestDoubleControlList(userInGroup());
    if (!answer.ok) return answer;
    const data = listFrom(answer.data).map(pair => ({ ...pair, devList: listFrom(pair.devList) }));
    return { ...answer, data, reply: { ...answer.reply, data } };
  }
}

const idOf = ({ automaticId }: DoubleControlPair) => ({ ...userInGroup(), automaticId });

const devicesOf = (pair: DoubleControlPair) => ({
  deviceIds: pair.devList.map(({ deviceId }) => deviceId),
  triggerDevAttrs: getTriggerDevAttrs(pair),
});
