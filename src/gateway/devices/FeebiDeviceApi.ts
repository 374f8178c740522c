import type { Answer } from "../../common/Requests";
import { recorded } from "../../common/replies";
import { whole } from "../../common/whole";
import { deviceKey } from "../base/devices/deviceKey";
import { isServerOnly } from "../base/devices/deviceState";
import { registrationOf } from "../base/devices/registration";
import { FeebiRequestCode } from "../base/FeebiRequestCode";
import type { FeebiDevice, FeebiScene, FeebiServerRoom } from "../base/records";
import { feibitRequest, houseIds } from "../base/requests/feibitRequest";
import { sdkRequest } from "../base/requests/sdkRequest";

/**
 * The devices of a house, one by one. The gateway has the last word about its own; the estate's server keeps a copy,
 * which follows in silence.
 */
export class FeebiDeviceApi {
  setDeviceRoom(device: FeebiDevice, roomId: FeebiServerRoom["id"]): Promise<Answer<unknown>> {
    return feibitRequest("device/add", { ...registrationOf(device), roomId });
  }

  modifyDeviceName(device: FeebiDevice, deviceName: string): Promise<Answer<unknown>> {
    const change = { ...serverKeyOf(device), deviceName };
    const tellServer = (ids: object) => feibitRequest("device/update", change, { ids, way: "1" });
    const renamed = { ...whole(device), deviceName, newName: deviceName };
    return this.change(device, () => sdkRequest(FeebiRequestCode.CHANGE_DEVICE_NAME, renamed), tellServer);
  }

  deleteDevice(device: FeebiDevice): Promise<Answer<unknown>> {
    const tellServer = ({ xid }: ReturnType<typeof houseIds>) =>
      feibitRequest("device/del", serverKeyOf(device), { ids: { xid }, way: "1" });
    return this.change(device, () => sdkRequest(FeebiRequestCode.DELETE_DEVICE, whole(device)), tellServer);
  }

  /** The home may have turned to another house by the time that the gateway answers. */
  private async change(
    device: FeebiDevice,
    tellGateway: () => Promise<Answer<unknown>>,
    tellServer: (house: ReturnType<typeof houseIds>) => Promise<Answer<unknown>>,
  ): Promise<Answer<unknown>> {
    const house = houseIds();
    if (isServerOnly(device)) return tellServer(house);
    const answer = await tellGateway();
    if (answer.ok) tellServer(house);
    return answer;
  }

  /** Has the gateway search for devices. */
  addDevice(): Promise<Answer<unknown>> {
    return sdkRequest(FeebiRequestCode.DEVICE_SEARCH_DEVICE);
  }

  /** The scene that a key of a scene panel runs. */
  getSceneDeviceKeyState({ uId }: FeebiDevice): Promise<Answer<Partial<FeebiScene>>> {
    // An unbound key may have nothing to tell.
    return recorded(sdkRequest<FeebiScene>(FeebiRequestCode.GET_ALL_SCENES_Switch_Detail, { uId }));
  }

  modifySceneSwitchZCL(key: FeebiDevice & { senceId: FeebiScene["senceID"] }): Promise<Answer<unknown>> {
    return sdkRequest(FeebiRequestCode.MODIFY_SWITCH_SCENE, whole(key));
  }
}

/** How the server finds a device. */
const serverKeyOf = (device: FeebiDevice) =>
  isServerOnly(device)
    ? { deviceNo: device.deviceNo, gatewayFlag: "false", srcType: "3" }
    : { deviceNo: deviceKey(device), gatewayFlag: "true" };
