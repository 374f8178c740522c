import { makeAutoObservable } from "mobx";
import type { Failed, Found } from "../../../common/callbacks";
import { PanelState } from "../../devices/panel/PanelState";
import { controlRequest } from "../../home/base/devices/controlRequest";
import { aiotUserId, currentGroupId, userInGroup } from "../../home/base/FB";
import type { AIoTDeviceRecord } from "../../home/base/records";
import { AIoTIRModel } from "./AIoTIRModel";
import { AirMode } from "./airData";
import { learnedKind } from "./IrRemoteKind";
import type { IrButton, IrPanelState, IrVirtualDevice, KeyPress, NewRemoteEntry } from "./records";

/** Controls and trials name the family group otherwise than the management of devices does. */
const userInControl = () => ({ userId: aiotUserId(), groupId: currentGroupId() });

/** A code set is the server's own: it goes back as it came. */
const trial = (virtualDeviceId: string, groupIndex: unknown, serialNumber: number, funcode?: string) => ({
  ...userInControl(),
  virtualDeviceId,
  groupIndex,
  serialNumber,
  ...(funcode && { funcode }),
});

const startState = { temperature: 25, mode: AirMode.COOL as number };

/** One remote, as its screen shows it, and all that a blaster can be asked for. Every screen has a store of its own. */
export class IrRemoteStore {
  /** The appliance as it was last reported, and over that what has been pressed since the screen opened. */
  readonly panel = new PanelState<IrPanelState & typeof startState>(startState);
  /** What the last query of the state told. */
  state: IrPanelState = {};
  keyInfos: IrButton[] = [];
  readonly model = new AIoTIRModel();

  constructor() {
    makeAutoObservable(
      this,
      { panel: false, state: false, keyInfos: false, model: false },
      { autoBind: true },
    );
  }

  get status(): boolean | undefined {
    return this.panel.shown.status;
  }

  get temperature(): number {
    return this.panel.shown.temperature;
  }

  get mode(): number {
    return this.panel.shown.mode;
  }

  /** Shows what was last reported, beneath what has been pressed meanwhile. */
  showState(): void {
    const { status, temperature, mode } = this.state;
    this.panel.learn({
      status,
      temperature: temperature ?? startState.temperature,
      mode: mode ?? startState.mode,
    });
  }

  acquireDeviceState(device: AIoTDeviceRecord, ok?: Found<unknown>, fail?: Failed): Promise<void> {
    const body = { gatewayId: device.pDeviceId, deviceIds: [device.deviceId] };
    const take: Found<{ deviceStates?: { state: IrPanelState }[] } | null> = data => {
      const told = data?.deviceStates?.[0];
      if (told) this.state = told.state ?? {};
      ok?.(data);
    };
    return this.model.acquireDeviceState(body, take, fail);
  }

  virtualDeviceControl(
    device: AIoTDeviceRecord,
    state: KeyPress,
    ok?: Found<unknown>,
    fail?: Failed,
  ): Promise<void> {
    const press = controlRequest(device, "IrCtrl", state, Date.now());
    return this.model.virtualDeviceControl(press, ok, fail);
  }

  virtualDeviceReportState(
    { deviceId }: AIoTDeviceRecord,
    list: IrPanelState,
    ok?: Found<unknown>,
    fail?: Failed,
  ): Promise<void> {
    const body = { deviceId, timestamp: Date.now(), list };
    return this.model.virtualDeviceReportState(body, ok, fail);
  }

  getButtonsByDev(
    { deviceId }: AIoTDeviceRecord,
    ok?: Found<IrButton[] | null>,
    fail?: Failed,
  ): Promise<void> {
    const take: Found<IrButton[] | null> = buttons => {
      this.keyInfos = buttons ?? [];
      ok?.(buttons);
    };
    return this.model.getButtonsByDev({ ...userInGroup(), deviceId }, take, fail);
  }

  /** Lets the blaster send one key of a code set that is on trial. */
  manualMatch(
    virtualDeviceId: string,
    groupIndex: unknown,
    serialNumber: number,
    funcode?: string,
    ok?: Found<unknown>,
    fail?: Failed,
  ): Promise<void> {
    return this.model.manualMatch(trial(virtualDeviceId, groupIndex, serialNumber, funcode), ok, fail);
  }

  /** Binds a remote to the code set that its appliance obeys. */
  confirmControlCode(
    virtualDeviceId: string,
    groupIndex: unknown,
    serialNumber: number,
    funcode?: string,
    ok?: Found<unknown>,
    fail?: Failed,
  ): Promise<void> {
    return this.model.confirmControlCode(trial(virtualDeviceId, groupIndex, serialNumber, funcode), ok, fail);
  }

  createVirtualDev(
    roomId: string | null | undefined,
    productKey: string,
    gatewayId: string | undefined,
    devices: NewRemoteEntry[],
    ok?: Found<IrVirtualDevice[] | null>,
    fail?: Failed,
  ): Promise<void> {
    const body = { ...userInGroup(), productKey, groupId: roomId ?? null, gatewayId, devices };
    return this.model.createVirtualDev(body, ok, fail);
  }

  /** The blaster listens for one key of an appliance's own remote. */
  virtualDeviceStudy(deviceId: string, ok?: Found<unknown>, fail?: Failed): Promise<void> {
    return this.listen(learnedKind.productKey, { deviceId }, ok, fail);
  }

  /** The blaster listens to an appliance's own remote, and the cloud looks for its code set. */
  virtualDeviceMatching(
    productKey: string,
    deviceId: string,
    ok?: Found<unknown>,
    fail?: Failed,
  ): Promise<void> {
    return this.listen(productKey, { deviceId, type: "0" }, ok, fail);
  }

  private listen(
    productKey: string,
    { deviceId, ...more }: { deviceId: string; type?: string },
    ok?: Found<unknown>,
    fail?: Failed,
  ): Promise<void> {
    const controlParam = { code: "LearnIrCode", deviceId, timestamp: Date.now(), ...more };
    return this.model.virtualDeviceControl({ ...userInControl(), productKey, controlParam }, ok, fail);
  }

  confirmMatch(virtualDeviceId: string, ok?: () => void, fail?: Failed): Promise<void> {
    return this.model.confirmMatch(virtualDeviceId, ok, fail);
  }

  updateButtonName(
    deviceId: string,
    virId: string,
    buttonName: string,
    ok?: Found<unknown>,
    fail?: Failed,
  ): Promise<void> {
    const body = { ...userInGroup(), deviceId, virId, buttonName };
    return this.model.updateButtonName(body, ok, fail);
  }

  requestDeviceDelete(deviceId: string, ok?: Found<unknown>, fail?: Failed): Promise<void> {
    return this.model.requestDeviceDelete({ ...userInGroup(), deviceId }, ok, fail);
  }
}
