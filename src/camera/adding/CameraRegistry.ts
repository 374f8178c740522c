import { Creation } from "../../common/Creation";
import { type Answer, post } from "../../common/Requests";
import { devicesIn } from "../../newsmarthomealot/base/devices/devicesIn";
import { DeviceCategory } from "../../newsmarthomealot/base/deviceTypes/DeviceCategory";
import { ServiceUrlTable } from "../../shell/network/ServiceUrlTable";
import type { userInGroup } from "../../smartHome/FB";
import type { AIoTDeviceRecord } from "../../smartHome/records";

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

/** Makes cameras of the SDK known to the cloud, each by the serial that it has there. */
export class CameraRegistry {
  /** An earlier try may have registered a camera, though no answer came. */
  private readonly creation = new Creation<AIoTDeviceRecord>(
    () => devicesIn(this.home),
    ({ deviceId }) => deviceId,
  );

  constructor(
    private readonly home: ReturnType<typeof userInGroup>,
    private readonly category: number,
  ) {}

  async register(sn: string): Promise<Answer<AIoTDeviceRecord | undefined>> {
    const uuid = `XM-ID${sn}`;
    const devices = [{ uuid, productKey: productKeys[this.category], desc: { sn: uuid } }];
    // What the home has already comes from no lost try. When it doesn't tell, the camera waits for the next one.
    const known = await devicesIn(this.home);
    if (!known.ok) return { ok: false, desc: known.desc };
    return this.creation.make(
      async () => {
        const answer = await post<AIoTDeviceRecord[] | null>(ServiceUrlTable.DEVICE_URL.createVirtualDev, {
          ...this.home,
          devices,
        });
        return answer.ok ? { ...answer, data: answer.data?.[0] } : answer;
      },
      device => device.sn === uuid,
      known.data,
    );
  }
}
