import type { ParamsOf, RouteName } from "../../../../common/Navigation";
import { toNumber } from "../../../base/devices/kinds";
import { DeviceType } from "../../../base/FeebiConstants";
import type { FeebiDevice } from "../../../base/records";

/** A screen's name, and what that screen is opened with. */
type Opening = { [Name in RouteName]: [page: Name, added: ParamsOf<Name>] }[RouteName];

/** The screen on which a device of the gateway is used; nothing for one that its row switches on and off. */
export function deviceScreen(device: FeebiDevice): Opening | undefined {
  switch (toNumber(device.deviceId)) {
    case DeviceType.ID_CURTAIN:
      return ["FeebiCurtains", { pageType: 0, pageTitle: "窗帘", device }];
    case DeviceType.ID_LIGHT_RGB_IN_LP:
      return ["FeebiLampControlPage", { pageType: 0, pageTitle: "彩灯", device }];
    case DeviceType.ID_IR_CONTROL:
    case DeviceType.ID_IR_CONTROL_FEEBI:
      return ["FeebiModifyDeviceInfo", { pageTitle: "修改设备信息", device }];
    case DeviceType.ID_DOOR_LOCK:
      return ["FeebiLockMainPage", { device }];
    case DeviceType.ID_SENSOR_THTB:
      return ["FeebiHumitureDetail", { device }];
    case DeviceType.ID_SENSOR_ZLL:
      return ["FeebiDefenseManagePage", {}];
    default:
      return undefined;
  }
}
