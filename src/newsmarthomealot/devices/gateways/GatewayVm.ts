import { makeAutoObservable, observableRef } from "mobx";
import type { AIoTDeviceRecord } from "../../home/records";
import { type Failed, saying, toasting } from "../settle";
import { AIoTHostModel } from "./AIoTHostModel";

/** A gateway as a group of the expandable list. */
export interface GatewayGroupRow {
  groupHeaderData: { title: string };
  groupListData: [AIoTDeviceRecord];
}

/** The gateways of the current family group. */
export class GatewayVm {
  gatewayList: GatewayGroupRow[] = [];
  private readonly model = new AIoTHostModel();

  constructor() {
    makeAutoObservable<this, "model">(this, { gatewayList: observableRef, model: false }, { autoBind: true });
  }

  queryGatewayList(body: object): Promise<void> {
    return this.model.requestGatewayList(
      body,
      gateways => {
        this.gatewayList = (gateways ?? []).map((gateway, place) => ({
          groupHeaderData: { title: `主机NO.${place + 1}名称` },
          groupListData: [gateway],
        }));
      },
      toasting(),
    );
  }

  deleteGateway(body: object, onSuccess: () => void, onFailure: Failed): Promise<void> {
    return this.model.requestDeleteGateway(body, saying("删除成功", onSuccess), toasting(onFailure));
  }

  modifyGatewayName(body: object, onSuccess: () => void): Promise<void> {
    return this.model.requestDeviceUpdateName(body, saying("修改成功", onSuccess), toasting());
  }
}
