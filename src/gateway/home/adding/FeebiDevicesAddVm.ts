import { makeAutoObservable, observableRef, runInAction } from "mobx";
import type { Answer } from "../../../common/Requests";
import { listFrom } from "../../../common/replies";
import { shared } from "../../../common/shared";
import { GatewayChange, markChanged } from "../../../newsmarthomealot/gatewayChanges";
import {
  type FeebiAddTypeEntry,
  getDevicesAddLightingTypeList,
  getDevicesAddSensorTypeList,
  getDevicesAddTypeList,
} from "./catalogue";
import { AddStep, FeebiAddPageBean } from "./FeebiAddPageBean";
import { FeebiDevicesAddModel, type HouseIds, type JoinedDevice } from "./FeebiDevicesAddModel";

const lists = [getDevicesAddTypeList, getDevicesAddSensorTypeList, getDevicesAddLightingTypeList];

type Body<Request extends "connectGateway" | "bindGateway"> = Parameters<FeebiDevicesAddModel[Request]>[0];

/** What can be added, and the road of adding it. Each screen has a store of its own. */
export class FeebiDevicesAddVm {
  devicesType: FeebiAddTypeEntry[] = [];
  /** What the last search has brought into the home. */
  devicesAdd: JoinedDevice[] = [];
  readonly bean = new FeebiAddPageBean();
  private readonly model = new FeebiDevicesAddModel();

  constructor() {
    makeAutoObservable<this, "model">(
      this,
      {
        devicesType: observableRef,
        devicesAdd: observableRef,
        bean: false,
        model: false,
      },
      { autoBind: true },
    );
  }

  /** 0: everything, 1: sensors, 2: lamps. */
  getDeviceAddType(kind: number): void {
    this.devicesType = lists[kind]?.() ?? this.devicesType;
  }

  setDevicesAddPageStatus(step: number): void {
    this.bean.addPageStatus = step;
  }

  connectGateway(login: Body<"connectGateway">) {
    return this.model.connectGateway(login);
  }

  async bindGateway(body: Body<"bindGateway">): Promise<Answer<unknown>> {
    const answer = await this.model.bindGateway(body);
    if (answer.ok) this.finish([]);
    return answer;
  }

  /** Opens the gateway for new devices. A search that has found none has failed. */
  async searchDevices(): Promise<Answer<JoinedDevice[]>> {
    const answer = await this.model.searchDevices();
    if (!answer.ok) return answer;
    const devices = listFrom(answer.data).map(shared);
    if (devices.length === 0) return { ok: false, desc: "" };
    markChanged(GatewayChange.devices);
    this.finish(devices);
    return { ...answer, data: devices };
  }

  private finish(devicesAdd: JoinedDevice[]): void {
    runInAction(() => {
      this.devicesAdd = devicesAdd;
      this.setDevicesAddPageStatus(AddStep.RESULT);
    });
  }

  deviceSendToServer(body: HouseIds): void {
    this.model.deviceSendToServer(body);
  }
}
