import { type Failed, type Found, settle } from "../../../common/callbacks";
import { codes, get, post } from "../../../common/Requests";
import { ServiceUrlTable } from "../../../shell/network/ServiceUrlTable";
import type { AIoTDeviceRecord, RoomRecord } from "../../home/base/records";

const { DEVICE_URL, GRUOP_URL, SCENE_URL } = ServiceUrlTable;

/** Whose request it is, and for which family group. */
export interface InGroup {
  userId: string;
  familyGroup: string;
}

export interface DeviceMove extends InGroup {
  /** The new room's id, or else its name: the servers then create it if need be. */
  groupId: string | number;
  groupName: string;
  deviceIds: (string | undefined)[];
  /** The room that the devices leave. */
  offGroupId: string | number;
}

/** A change of what one member may do; `groupId` is the family group. */
export interface PermissionChange {
  userId: string;
  groupId: string;
  numberUserId: string;
}

/** The requests about a family group's devices and rooms, and about what its members may do with them. */
export class AIoTDevicesManageModel {
  requestGroupList(body: InGroup, onSuccess: Found<RoomRecord[] | null>, onFailure: Failed): Promise<void> {
    return settle(post(DEVICE_URL.queryDevGroups, body), onSuccess, onFailure);
  }

  requestCreateDevGroup(
    body: InGroup & { groupName: string },
    onSuccess: Found<unknown>,
    onFailure: Failed,
  ): Promise<void> {
    return settle(post(DEVICE_URL.createDevGroup, body), onSuccess, onFailure);
  }

  requestUpdateDevGroup(body: object, onSuccess: Found<unknown>, onFailure: Failed): Promise<void> {
    return settle(post(DEVICE_URL.updateDevGroup, body), onSuccess, onFailure);
  }

  requestDeleteDevGroup(
    body: InGroup & { groupId: string | number },
    onSuccess: Found<unknown>,
    onFailure: Failed,
  ): Promise<void> {
    return settle(post(DEVICE_URL.deleteDevGroup, body), onSuccess, onFailure);
  }

  /** All devices, or those of one type. */
  requestQueryDeviceList(
    body: InGroup & { deviceType?: string },
    onSuccess: Found<AIoTDeviceRecord[] | null>,
    onFailure: Failed,
  ): Promise<void> {
    return settle(post(DEVICE_URL.deviceList, body), onSuccess, onFailure);
  }

  requestDeviceSetGroup(body: DeviceMove, onSuccess: Found<unknown>, onFailure: Failed): Promise<void> {
    return settle(post(DEVICE_URL.deviceSetGroup, body), onSuccess, onFailure);
  }

  requestDeviceUpdateName(
    body: InGroup & { deviceId: string; deviceName: string },
    onSuccess: Found<unknown>,
    onFailure: Failed,
  ): Promise<void> {
    return settle(post(DEVICE_URL.deviceUpdateName, body), onSuccess, onFailure);
  }

  requestDeviceDelete(
    body: InGroup & { deviceId: string },
    onSuccess: Found<unknown>,
    onFailure: Failed,
  ): Promise<void> {
    return settle(post(DEVICE_URL.deviceDelete, body), onSuccess, onFailure);
  }

  requestDeviceDetail(
    body: InGroup & { deviceId: string },
    onSuccess: Found<AIoTDeviceRecord | null>,
    onFailure: Failed,
  ): Promise<void> {
    return settle(post(DEVICE_URL.deviceDetail, body), onSuccess, onFailure);
  }

  setDevicePermission(
    body: PermissionChange & { devicePermissions: { deviceId?: string; allowUse: number }[] },
    onSuccess: Found<unknown>,
    onFailure: Failed,
  ): Promise<void> {
    return settle(post(DEVICE_URL.allotDevicePermission, body), onSuccess, onFailure);
  }

  /** The security sensors. This service answers "432" with a list too; a failure is told as a text alone. */
  requestSecurityList<Sensor>(
    body: InGroup,
    onSuccess: Found<Sensor[] | null>,
    onFailure: (msg: string) => void,
  ): Promise<void> {
    const request = post(SCENE_URL.securityList, body, codes("200", "432"));
    return settle(request, onSuccess, ({ msg }) => onFailure(msg));
  }

  /** What a member may add to the family group: 0 allowed, 1 not. */
  findMorePermissionInGroup(
    { userId, groupId }: Omit<PermissionChange, "numberUserId">,
    onSuccess: Found<{ allowAddDevice: number; allowAddAutomate: number } | null>,
    onFailure: Failed,
  ): Promise<void> {
    return settle(get(GRUOP_URL.findMorePermissionInGroup, { userId, groupId }), onSuccess, onFailure);
  }

  allotMorePermission(
    body: PermissionChange & ({ allowAddDevice: number } | { allowAddAutomate: number }),
    onSuccess: Found<unknown>,
    onFailure: Failed,
  ): Promise<void> {
    return settle(post(GRUOP_URL.allotMorePermission, body), onSuccess, onFailure);
  }

  allotAutomatePermission(
    body: PermissionChange & { automatePermissions: { automateId: string | number; allowUse: number }[] },
    onSuccess: Found<unknown>,
    onFailure: Failed,
  ): Promise<void> {
    return settle(post(GRUOP_URL.allotAutomatePermission, body), onSuccess, onFailure);
  }
}
