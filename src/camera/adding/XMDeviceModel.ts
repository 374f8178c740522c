import { answerReply } from "../../common/callbacks";
import { callBackKey, post, type ServerReply } from "../../common/Requests";
import { CatEyeWifiManager } from "../../host/CatEyeWifiManager";
import { CatEyeXMManager } from "../../host/CatEyeXMManager";
import type { HostCallback } from "../../host/hostModule";
import { XMRequestCode, type XMRequestId } from "../../host/XMRequestCode";
import { DeviceCategory } from "../../newsmarthomealot/home/base/devices/DeviceCategory";
import { userInGroup } from "../../newsmarthomealot/home/base/FB";
import { SessionBag } from "../../newsmarthomealot/SessionBag";
import { ServiceUrlTable } from "../../shell/network/ServiceUrlTable";

/** A camera on its way from the Wi-Fi to its settings. `sn` is the SDK's serial; the cloud knows it as "XM-ID" with that. */
export interface XmCameraRecord {
  sn: string;
  deviceName: string;
  deviceId?: string;
}

/** By kind. A door bell shares its key with the wired ones. */
const productKeys: Record<number, string | undefined> = {
  [DeviceCategory.XM_WIFI_CAMERA]: "b8829840kse79493qc58pi4ynq2k59mg",
  [DeviceCategory.CAT_EYE]: "i0981351trt71548jb19jo6zsp0m70qn",
  [DeviceCategory.DOOR_BELL]: "c6744830gpk03313wc56zr7fdo7u53ze",
};

/** Cameras, cat-eyes and Wi-Fi door bells in the host's SDK, and their registration in the cloud. */
export class XMDeviceModel {
  getWifiSSID(callback?: (name?: string | null) => void): void {
    CatEyeWifiManager.getWifiSSID((_, name) => callback?.(name));
  }

  requestAddXmDeviceInSdk(password: string, callback: HostCallback): void {
    this.request(XMRequestCode.ADD_XMDEVICE, { password, usedType: SessionBag.usedType }, callback);
  }

  requestModifyXmDeviceNameInSdk(newName: string, sn: string | undefined, callback: HostCallback): void {
    this.request(XMRequestCode.UPDATE_DEVICENAME, { newName, sn }, callback);
  }

  requestDeleteXmDeviceInSdk(sn: string | undefined, callback: HostCallback): void {
    this.request(XMRequestCode.DELETE_XMDEVICE, { sn, usedType: SessionBag.usedType }, callback);
  }

  private request(requestId: XMRequestId, parameters: Record<string, unknown>, callback: HostCallback): void {
    CatEyeXMManager.request({ requestId, callBackKey: callBackKey(), parameters }, callback);
  }

  stopQuickSetting(): void {
    CatEyeXMManager.stopQuickSetting();
  }

  /** Any reply of the cloud counts as one: its `code` tells the caller how it went. */
  createVirtualDev(
    category: number,
    sn: string,
    name: string,
    callback: (
      sn: string,
      name: string,
      error: ServerReply | null,
      reply: ServerReply<{ deviceId: string }[]> | null,
    ) => void,
  ): Promise<void> {
    const uuid = `XM-ID${sn}`;
    const devices = [{ uuid, productKey: productKeys[category], desc: { sn: uuid } }];
    const request = post<{ deviceId: string }[]>(
      ServiceUrlTable.DEVICE_URL.createVirtualDev,
      { ...userInGroup(), devices },
      () => true,
    );
    return answerReply(request, (error, reply) => callback(sn, name, error, reply));
  }
}
