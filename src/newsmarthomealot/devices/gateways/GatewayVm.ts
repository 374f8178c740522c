import { settle } from "../../../common/callbacks";
import { makeStore } from "../../../common/makeStore";
import { post } from "../../../common/Requests";
import { listFrom } from "../../../common/replies";
import { ServiceUrlTable } from "../../../shell/network/ServiceUrlTable";
import { userInGroup } from "../../../smartHome/FB";
import type { AIoTDeviceRecord } from "../../../smartHome/records";
import { AIoTDeviceType } from "../../base/deviceTypes/AIoTDeviceType";
import { saying, toasting } from "../../base/toasts";

const { DEVICE_URL } = ServiceUrlTable;
/** A gateway as a group of the expandable list. */
interface GatewayGroupRow {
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

  constructor() {
    makeStore(this, { ref: ["gatewayList"] });
  }

  queryGatewayList(): Promise<void> {
    const body = { ...userInGroup(), deviceType: AIoTDeviceType.ID_GATEWAY };
    return settle<AIoTDeviceRecord[] | null>(
      post(DEVICE_URL.deviceList, body),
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
    const request = post(DEVICE_URL.deviceDelete, { ...userInGroup(), deviceId });
    return settle(request, saying("删除成功", ok), toasting());
  }

  modifyGatewayName(gateway: AIoTDeviceRecord, deviceName: string, ok: () => void): Promise<void> {
    const body = { ...userInGroup(), deviceId: gateway.deviceId ?? "", deviceName };
    return settle(
      post(DEVICE_URL.deviceUpdateName, body),
      saying("修改成功", () => {
        gateway.deviceName = deviceName;
        ok();
      }),
      toasting(),
    );
  }
}
