import { post, type ServerReply } from "../../common/Requests";
import { shared } from "../../common/shared";
import { ServiceUrlTable } from "../../shell/network/ServiceUrlTable";
import { userInGroup } from "../home/base/FB";
import type { AIoTDeviceRecord } from "../home/base/records";

interface NewDevice {
  /** What the device answered when it was told the home's Wi-Fi. */
  deviceSign: string;
  longitude: string;
  latitude: string;
  altitude: string;
  detailedAddr: string;
}

/** Binds a Wi-Fi device to the current family group. Neither callback is called when no reply comes. */
export async function bindGateway(
  { deviceSign, longitude, latitude, altitude, detailedAddr }: NewDevice,
  success: (device: AIoTDeviceRecord) => void,
  /** The reply has a `msg` that can be shown. */
  failure: (reply: ServerReply) => void,
): Promise<void> {
  const place = { longitude, latitude, altitude, detailedAddr };
  const body = { deviceSign, ...place, ...userInGroup(), dataType: 1 };
  const answer = await post<AIoTDeviceRecord>(ServiceUrlTable.DEVICE_URL.bindGateway, body);
  if (answer.ok) success(shared(answer.data));
  else if (answer.reply) failure({ ...answer.reply, msg: answer.desc });
}
