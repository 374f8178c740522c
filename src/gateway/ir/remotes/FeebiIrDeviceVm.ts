import { runInAction } from "mobx";
import { aside } from "../../../common/indicator";
import { makeStore } from "../../../common/makeStore";
import { listFrom } from "../../../common/replies";
import { events } from "../../../host/events";
import type { IrAnswer, IrFailure } from "./FeebiIrBaseModel";
import { FeebiIrDeviceModel } from "./FeebiIrDeviceModel";
import type { FeebiIrRemote } from "./FeebiIrRemote";
import { tell, tellOutcome } from "./tellOutcome";

/** A view that hears how the store's requests end, also after it has closed. */
export interface FeebiIrDeviceCallback {
  onGetIrDevicesSuccess?(deviceNo: string, remotes: FeebiIrRemote[]): void;
  onGetIrDevicesFailure?(deviceNo: string, failure: IrFailure): void;
  onAddIrDeviceSuccess?(remote: FeebiIrRemote): void;
  onAddIrDeviceFailure?(remote: FeebiIrRemote, failure: IrFailure): void;
  onUpdateIrDeviceNameSuccess?(remote: FeebiIrRemote, name: string): void;
  onUpdateIrDeviceNameFailure?(remote: FeebiIrRemote, failure: IrFailure): void;
  onDeleteIrDeviceSuccess?(remote: FeebiIrRemote): void;
  onDeleteIrDeviceFailure?(remote: FeebiIrRemote, failure: IrFailure): void;
}

/** The virtual remotes of repeaters. One request runs at a time; only a deletion doesn't wait for the others. */
export class FeebiIrDeviceVm {
  private running = 0;
  /** What the resident is told to wait for. */
  operatingHint = "";
  private readonly model = new FeebiIrDeviceModel();

  constructor(
    _: unknown,
    private readonly viewCallback: FeebiIrDeviceCallback,
  ) {
    makeStore(this, { plain: ["model", "viewCallback"] });
  }

  get operating(): boolean {
    return this.running > 0;
  }

  async getIrDevices(deviceNo: string): Promise<void> {
    if (this.isOperating()) return;
    const answer = await this.run("加载遥控器中，请稍后", this.model.getIrDevices(deviceNo));
    if (answer.ok) this.viewCallback.onGetIrDevicesSuccess?.(deviceNo, listFrom(answer.data));
    else this.viewCallback.onGetIrDevicesFailure?.(deviceNo, answer);
  }

  /** `learnType` "1": its keys are learned one by one. */
  async addIrDevice(remote: FeebiIrRemote, learnType: string): Promise<void> {
    if (this.isOperating()) return;
    const answer = await this.change(
      "添加遥控器中，请稍后",
      this.model.addIrDevice(remote, learnType),
      "添加成功",
    );
    if (!answer.ok) {
      this.viewCallback.onAddIrDeviceFailure?.(remote, answer);
      return;
    }
    // A number, as the server lists it.
    runInAction(() => Object.assign(remote, { id: answer.data, learnType: Number(learnType) }));
    this.viewCallback.onAddIrDeviceSuccess?.(remote);
  }

  /** The record itself gets the name, so it shows wherever the record is shown. */
  async updateIrDeviceName(remote: FeebiIrRemote, name: string): Promise<void> {
    if (this.isOperating()) return;
    const request = this.model.updateIrDeviceName(remote, name);
    const answer = await this.change("修改名称中，请稍后", request, "修改名称成功");
    if (!answer.ok) {
      this.viewCallback.onUpdateIrDeviceNameFailure?.(remote, answer);
      return;
    }
    runInAction(() => {
      remote.deviceName = name;
    });
    this.viewCallback.onUpdateIrDeviceNameSuccess?.(remote, name);
  }

  async customDeleteIrDevice(remote: FeebiIrRemote): Promise<void> {
    const answer = await this.change("删除遥控器中，请稍后", this.model.deleteIrDevice(remote), "删除成功");
    if (answer.ok) this.viewCallback.onDeleteIrDeviceSuccess?.(remote);
    else this.viewCallback.onDeleteIrDeviceFailure?.(remote, answer);
  }

  /** Tells the resident to wait while a request runs. */
  isOperating(): boolean {
    if (this.operating) tell(this.operatingHint);
    return this.operating;
  }

  /** The server may have the change without an answer, and refuses it where somebody was faster: all lists load anew. */
  private async change<T>(hint: string, request: Promise<IrAnswer<T>>, done: string): Promise<IrAnswer<T>> {
    const answer = await this.run(hint, request, done);
    // Nobody should be held up once more by the same connection.
    if (!answer.ok) aside(() => events.emit("refreshDeviceListener", true));
    return answer;
  }

  private async run<T>(hint: string, request: Promise<IrAnswer<T>>, done?: string): Promise<IrAnswer<T>> {
    this.operatingHint = hint;
    this.running += 1;
    const answer = await tellOutcome(request, done);
    runInAction(() => {
      this.running -= 1;
    });
    return answer;
  }
}
