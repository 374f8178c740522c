import { makeAutoObservable, observableRef } from "mobx";
import { listFrom } from "../../../common/replies";
import { AIoTDeviceType } from "../../home/base/devices/AIoTDeviceType";
import { userInGroup } from "../../home/base/FB";
import type { AIoTDeviceRecord } from "../../home/base/records";
import { saying, toasting } from "../../home/base/toasts";
import { AIoTDevicesManageModel } from "../management/AIoTDevicesManageModel";

/** A gateway as a group of the expandable list. */
export interface GatewayGroupRow {
  groupHeaderData: { title: string };
  groupListData: [AIoTDeviceRecord];
}

/** What residents read where a gateway has no name. */
export const nameOf = ({ deviceName }: AIoTDeviceRecord): string => deviceName || "智能网关";

/** The gateways of the current family group. */
export class GatewayVm {
  /** Missing until they have first arrived. */
  gatewayList?: GatewayGroupRow[] = undefined;
  /** They didn't arrive when they were last asked for. */
  hasFailed = false;
  private readonly model = new AIoTDevicesManageModel();

  constructor() {
    makeAutoObservable<this, "model">(this, { gatewayList: observableRef, model: false }, { autoBind: true });
  }

  queryGatewayList(): Promise<void> {
    return this.model.requestQueryDeviceList(
      { ...userInGroup(), deviceType: AIoTDeviceType.ID_GATEWAY },
      gateways => {
        this.hasFailed = false;
        this.gatewayList = listFrom(gateways).map((gateway, place) => ({
          groupHeaderData: { title: `主机NO.${place + 1}名称` },
          groupListData: [gateway],
        }));
      },
      toasting(() => {
        this.hasFailed = true;
      }),
    );
  }

  deleteGateway(deviceId: string, ok: () => void): Promise<void> {
    return this.model.requestDeviceDelete({ ...userInGroup(), deviceId }, saying("删除成功", ok), toasting());
  }

  modifyGatewayName(gateway: AIoTDeviceRecord, deviceName: string, ok: () => void): Promise<void> {
    return this.model.requestDeviceUpdateName(
      { ...userInGroup(), deviceId: gateway.deviceId ?? "", deviceName },
      saying("修改成功", () => {
        gateway.deviceName = deviceName;
        ok();
      }),
      toasting(),
    );
  }
}
