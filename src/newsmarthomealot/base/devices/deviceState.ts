import { post } from "../../../common/Requests";
import { ServiceUrlTable } from "../../../shell/network/ServiceUrlTable";
import type { AIoTDeviceRecord } from "../../../smartHome/records";

/** The current properties of each device that was asked for. */
export interface DeviceStateReply {
  deviceStates: { state: Record<string, unknown> }[];
}

/** The current properties of one device; none before it has told any, nothing where they can't be had. */
export async function deviceState({
  gatewayId,
  deviceId,
}: AIoTDeviceRecord): Promise<Record<string, unknown> | undefined> {
  const body = { gatewayId, deviceIds: [deviceId] };
  const answer = await post<DeviceStateReply | null>(ServiceUrlTable.DEVICE_URL.acquireDeviceState, body);
  return answer.ok ? (answer.data?.deviceStates?.[0]?.state ?? {}) : undefined;
}
