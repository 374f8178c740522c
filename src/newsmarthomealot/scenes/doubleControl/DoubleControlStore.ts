import { Loaded } from "../../../common/Loaded";
import { makeStore } from "../../../common/makeStore";
import type { Answer, Refused } from "../../../common/Requests";
import { listFrom } from "../../../common/replies";
import { userInGroup } from "../../../smartHome/FB";
import { DoubleControlModel } from "./DoubleControlModel";
import {
  type DoubleControlPair,
  getTriggerDevAttrs,
  type PairedDevice,
  withDevice,
} from "./DoubleControlPair";

const noDevices = (): DoubleControlPair => ({ devList: [{}, {}] });

/** The pairs of a family group. */
export class DoubleControlStore {
  readonly doubleControlData: Loaded<DoubleControlPair[]>;
  /** The pair that the resident is putting together. */
  doubleControlAdd = noDevices();

  private readonly model = new DoubleControlModel();

  /** `refused` tells the resident that the pairs didn't arrive. */
  constructor(refused?: (answer: Refused) => void) {
    this.doubleControlData = new Loaded(() => this.loadPairs(), refused);
    makeStore(this, { plain: ["doubleControlData", "model"], ref: ["doubleControlAdd"] });
  }

  get doubleControlList(): DoubleControlPair[] {
    return this.doubleControlData.data ?? [];
  }

  /** The devices that are taken. What is left of a pair without its second device is free for another one. */
  get doubleControlDevices(): PairedDevice[] {
    return this.doubleControlList.flatMap(({ devList }) => (devList.length < 2 ? [] : devList.slice(0, 2)));
  }

  /** Once they have changed the former pairs are wrong, so none are shown when the new ones don't arrive. */
  async reloadPairs(isChanged: boolean): Promise<void> {
    const { doubleControlData } = this;
    await doubleControlData.load();
    if (isChanged && doubleControlData.hasFailed) doubleControlData.take(undefined);
    // The new pair is among them where only the answer to it was lost.
    const taken = new Set(this.doubleControlDevices.map(({ deviceId }) => deviceId));
    if (this.doubleControlAdd.devList.some(({ deviceId }) => taken.has(deviceId))) this.clearNewPair();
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

  /** Somebody else may have replaced the other device since the pair was shown. */
  async replaceDevice(
    shown: DoubleControlPair,
    slot: number,
    device: PairedDevice,
  ): Promise<Answer<unknown>> {
    const pairs = await this.loadPairs();
    if (!pairs.ok) return pairs;
    const pair = pairs.data.find(({ automaticId }) => automaticId === shown.automaticId) ?? shown;
    const changed = withDevice(pair, slot, device);
    return this.model.requestUpdateDoubleControl({ ...idOf(pair), ...devicesOf(changed) });
  }

  deleteDoubleControl(pair: DoubleControlPair): Promise<Answer<unknown>> {
    return this.model.requestDeleteDoubleControl(idOf(pair));
  }

  /** Starts a stopped pair, and stops a running one. */
  updateDoubleControlStatus(pair: DoubleControlPair): Promise<Answer<unknown>> {
    const automaticState = pair.automaticState ? 0 : 1;
    return this.model.requestUpdateDoubleControlStatus({ ...idOf(pair), automaticState });
  }

  /** Starts or stops several pairs at once: the body says which. */
  updateAllDoubleControlStatus(body: object): Promise<Answer<unknown>> {
    return this.model.requestUpdateAllDoubleControlStatus(body);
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
