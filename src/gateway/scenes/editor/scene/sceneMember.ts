import { isAndroid } from "../../../../phone/device";
import type { FeebiDevice, FeebiSceneMember } from "../../../base/records";

/** What a colour lamp shows, each value 0 to 255. */
export interface LampLight {
  luminance: number;
  hue: number;
  saturation: number;
}

/** The state that a device takes in a scene, as the gateway is to keep it. */
export function sceneMember(
  { uId, deviceId, zoneType, deviceName }: FeebiDevice,
  isOn: boolean,
  scene: Pick<FeebiSceneMember, "senceName" | "isEmptySence">,
  light?: LampLight,
): FeebiSceneMember {
  const device = { uID: uId, deviceID: deviceId, zoneType, deviceName };
  return { ...device, state: isOn ? 1 : 0, ...scene, ...(light && lampFields(light)) };
}

// The gateway's SDK has other names for a lamp's values on an iPhone.

const lampFields = ({ luminance, hue, saturation }: LampLight) =>
  isAndroid()
    ? { data2: luminance, data3: hue, data4: saturation }
    : { level: luminance, color: hue, huesat: saturation };

export function lampLight({ data2, data3, data4, level, color, huesat }: FeebiSceneMember): LampLight {
  const values = isAndroid() ? [data2, data3, data4].map(unsigned) : [level, color, huesat];
  const [luminance = 0, hue = 0, saturation = 0] = values;
  return { luminance, hue, saturation };
}

/** Android may hand on signed bytes. */
const unsigned = (byte = 0): number => (byte < 0 ? byte + 256 : byte);
