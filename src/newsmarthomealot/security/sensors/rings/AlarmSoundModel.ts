import { type Answer, post } from "../../../../common/Requests";
import { ServiceUrlTable } from "../../../../shell/network/ServiceUrlTable";
import { userInGroup } from "../../../../smartHome/FB";
import type { RingKind } from "./rings";

const { DEVICE_URL } = ServiceUrlTable;

/** A device's rings, as far as they were chosen. */
export type DeviceRing = Partial<Record<RingKind["field"], string | null>>;

/** The requests about the rings of a device's pushed messages. */
export class AlarmSoundModel {
  requestQueryDeviceAlarmSound(deviceId: string): Promise<Answer<DeviceRing | null>> {
    return post(DEVICE_URL.queryDeviceAlarmSound, { ...userInGroup(), deviceId });
  }

  /** Changes only the ring that it gets. */
  requestSetDeviceAlarmSound(deviceId: string, ring: DeviceRing): Promise<Answer<unknown>> {
    return post(DEVICE_URL.setDeviceAlarmSocund, { ...userInGroup(), deviceId, ...ring });
  }
}
