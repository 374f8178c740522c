import { listFrom } from "../../../../common/replies";
import { shared } from "../../../../common/shared";
import { FeebiRequestCode } from "../../../base/FeebiRequestCode";
import type { FeebiDevice } from "../../../base/records";
import { loadRoomsOf } from "../../../base/requests/loadRoomsOf";
import { APP_NUMBER } from "../../../base/requests/pushOption";
import { sdkRequest } from "../../../base/requests/sdkRequest";
import { askVendor, type GatewayAccount } from "../../../base/requests/vendorCloud";
import type { SecuritySensor } from "./SecuritySensor";

/** Which devices' news the cloud sends, and to which apps. Numbers may come as texts. */
interface PushOptions {
  total?: number | string;
  item?: { uid: number | string; appsn: number | string; pushoption: number | string }[];
}

const integer = (number: unknown): number => Number.parseInt(String(number), 10);

export class FeebiDefenseModel {
  /** The gateway's security sensors with their rooms; nothing when they, or their arming, can't be learned. */
  async getDeviceList(gateway: GatewayAccount): Promise<SecuritySensor[] | undefined> {
    const answer = await sdkRequest<FeebiDevice[]>(FeebiRequestCode.GET_SENSOR_LIST);
    if (!answer.ok) return undefined;
    const sensors = listFrom(answer.data);
    if (sensors.length === 0) return [];
    const [options, inRooms] = await Promise.all([
      askVendor<PushOptions>("c2/jpush.php", gateway),
      loadRoomsOf(sensors),
    ]);
    const armed = options && armedIn(options);
    if (!armed) return undefined;
    return inRooms.map(sensor => shared({ ...sensor, isConditioned: armed.has(integer(sensor.uId)) }));
  }
}

/**
 * The numbers of the armed devices; nothing where the cloud doesn't list those that it counts. Where it tells of one more
 * than once its last word counts.
 */
function armedIn({ total, item }: PushOptions): Set<number> | undefined {
  const armed = new Set<number>();
  if (!(integer(total) > 0)) return armed;
  if (!item) return undefined;
  for (const { uid, appsn, pushoption } of listFrom(item)) {
    if (Number(appsn) !== APP_NUMBER) continue;
    if (Number(pushoption)) armed.add(integer(uid));
    else armed.delete(integer(uid));
  }
  return armed;
}
