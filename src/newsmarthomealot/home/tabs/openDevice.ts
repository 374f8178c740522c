/*
 * Decides what a tap on a device opens. The catalog is asked first, and a page found there opens
 * through the caller's navigation; otherwise bells, cat eyes and cameras go to the host's native
 * pages. hasPage asks the same two questions beforehand, so a new host page has to be added both
 * to its list and to openDevice.
 */
import type { OpenScreen } from "../../../common/Navigation";
import { CatEyeXMManager } from "../../../host/CatEyeXMManager";
import { DoorBellManager } from "../../../host/DoorBellManager";
import { aiotUserId, currentGroupId } from "../../../smartHome/FB";
import type { AIoTDeviceRecord } from "../../../smartHome/records";
import { AIoTUtils } from "../../base/devices/AIoTUtils";
import { reportedStatus } from "../../base/devices/reportedStatus";
import { AIoTDeviceType } from "../../base/deviceTypes/AIoTDeviceType";
import { DeviceTypeCatalog } from "../../base/deviceTypes/DeviceTypeCatalog";
import type { SecurityDevice } from "../../security/sensors/SecurityDevice";

/**
 * Types whose page belongs to the host; hasPage counts them although the catalog names no screen
 * for them.
 */
const pagesOfHost = [AIoTDeviceType.ID_DOOR_BELL, AIoTDeviceType.ID_CAT_EYE, AIoTDeviceType.ID_CAMERA];

/** Sockets and gateways, for instance, have no page. */
export const hasPage = (device: AIoTDeviceRecord): boolean =>
  Boolean(DeviceTypeCatalog.getControlComponment(device)) ||
  pagesOfHost.some(type => type === device.deviceType);

/** Opens a device's page: a screen of the smart home, or the host's own page of a camera or bell. */
export function openDevice(device: AIoTDeviceRecord, openFromHome: OpenScreen): void {
  // The order matters: a bell opens even without a serial, so it stands before the check for one,
  // which the cat eye and the camera need.
  const { deviceType, sn } = device;
  const page = DeviceTypeCatalog.getControlComponment(device);
  if (page) {
    // For other devices the spread of false adds no deviceAlarmInfo key at all.
    const sensor = AIoTUtils.isSensor(deviceType);
    openFromHome(page, { device, ...(sensor && { deviceAlarmInfo: alarmInfo(device) }) });
  } else if (deviceType === AIoTDeviceType.ID_DOOR_BELL) openDoorBell(sn);
  else if (!sn) return;
  else if (deviceType === AIoTDeviceType.ID_CAT_EYE) CatEyeXMManager.jumpToCatEyeNative({ sn: serial(sn) });
  else if (deviceType === AIoTDeviceType.ID_CAMERA)
    CatEyeXMManager.jumpToWifiCameraNative({
      sn: serial(sn),
      userId: aiotUserId(),
      familyGroup: currentGroupId(),
    });
}

/**
 * Takes what follows "-ID": "XM-ID31be" gives "31be".
 */
const serial = (sn: string): string => sn.split("-ID")[1];

/**
 * "XM-ID7a21" goes to the XM page with "7a21", and "KXT-8001" to the other with "8001". Without a
 * serial that page opens with no number.
 */
function openDoorBell(sn: AIoTDeviceRecord["sn"]): void {
  if (sn?.startsWith("XM")) CatEyeXMManager.jumpToXMDoorBellNative({ sn: serial(sn) });
  else DoorBellManager.jumpToDoorBellNative(sn ? { deviceNo: sn.split("-")[1] } : {});
}

/** A sensor as the security screens know it. */
function alarmInfo(device: AIoTDeviceRecord): SecurityDevice {
  // A state of 0, "0" or none becomes false, and any other is passed on unchanged. An empty
  // automaticName gives way to the device's name as well, hence || and not ??.
  const { automaticState, automaticName, deviceName } = device;
  return {
    ...device,
    automaticState: Number(automaticState ?? 0) === 0 ? false : automaticState,
    automaticName: automaticName || deviceName,
    battery: reportedStatus(device, "battery"),
    online: reportedStatus(device, "online"),
  };
}
