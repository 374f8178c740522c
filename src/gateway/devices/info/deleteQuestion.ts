import { FeebiUtils } from "../../base/devices/FeebiUtils";
import { toNumber } from "../../base/devices/kinds";
import { DeviceType } from "../../base/FeebiConstants";
import type { FeebiDevice } from "../../base/records";

const PANEL = "这是一个情景面板开关，删除后，该面板的其他按键开关也会被删除，请确认是否删除？";
const REPEATER = "这是一个红外转发器，设备删除后，与此红外转发器关联的遥控器也将会被删除，请确认是否删除？";

type Addressed = FeebiDevice & { shortAdr?: number };

/** The keys of one wall switch share it. Where the host doesn't tell it, the low 16 bits of the number do. */
const addressOf = ({ shortAdr, uId }: Addressed): number => shortAdr || Number(uId) & 0xffff;

/** What the resident is asked before a device is deleted. `devices` are those that the opener lists. */
export function deleteQuestion(device: Addressed, devices: readonly Addressed[] = []): string {
  const kind = toNumber(device.deviceId);
  if (kind === DeviceType.ID_SWITCH) {
    const keys = devices.filter(other => addressOf(other) === addressOf(device)).length;
    if (keys > 1) return `这是一个${keys}路开关,设备删除后,与此开关关联的灯也将被删除,请确认是否删除?`;
  }
  if (kind === DeviceType.ID_SWITCH_SCENE) return PANEL;
  return FeebiUtils.isRrReperter(kind) ? REPEATER : "确定删除当前设备？";
}
