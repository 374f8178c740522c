import { type Answer, post } from "../../common/Requests";
import { DeviceCategory } from "../../newsmarthomealot/base/deviceTypes/DeviceCategory";
import { ServiceUrlTable } from "../../shell/network/ServiceUrlTable";
import type { userInGroup } from "../../smartHome/FB";

/** A camera on its way from the Wi-Fi to its settings. */
export interface XmCameraRecord {
  /** The SDK's serial. */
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

/** Makes a camera of the SDK known to the cloud, which calls it "XM-ID" with its serial. */
export function registerCamera(
  home: ReturnType<typeof userInGroup>,
  category: number,
  sn: string,
): Promise<Answer<{ deviceId: string }[] | null>> {
  const uuid = `XM-ID${sn}`;
  const devices = [{ uuid, productKey: productKeys[category], desc: { sn: uuid } }];
  return post(ServiceUrlTable.DEVICE_URL.createVirtualDev, { ...home, devices });
}
