import {
  layeredCopy,
  type Navigation,
  type Params,
  type ParamsOf,
  type RouteName,
} from "../../../common/Navigation";
import type { FeebiDevice } from "../../base/records";

/** What stands in for a device in lists: the gateway itself, and the cameras. */
const GATEWAY = -1;
const CAMERA = -2;

/** Ways into the management screens for whoever holds a navigator and is no screen. Without one nothing happens. */
export const JumpPageUtil = {
  jumpToMyHomeManager: (navigator: Navigation | undefined, params: Params): void =>
    jump(navigator, "FeebiHomeManagePage", params),

  jumpToAddsence: (navigator: Navigation | undefined, params: Params): void =>
    jump(navigator, "FeebiSceneManagePage", params, { senceName: "", senceID: "" }),

  jumpToAddDevice: (navigator: Navigation | undefined, params: Params): void =>
    jump(navigator, "FeebiDevicesAddPage", params),

  jumpToAddRoom: (navigator: Navigation | undefined, params: Params): void =>
    jump(navigator, "FeebiRoomManagePage", params),

  jumpToPageByDeviceType(
    navigator: Navigation | undefined,
    params: Params,
    { deviceType }: Pick<FeebiDevice, "deviceType">,
  ): void {
    const kind = Number.parseInt(String(deviceType), 10);
    if (kind === GATEWAY)
      jump(navigator, "FeebiDevicesAddDetail", params, { pageType: 0, pageTitle: "智能主机" });
    if (kind === CAMERA) jump(navigator, "XMAddCameraPage", params, { pageType: 0, pageTitle: "智能摄像头" });
  },
};

/** From the new screen back leads to the one before, also where the host has opened that. */
const jump = <Name extends RouteName>(
  navigator: Navigation | undefined,
  route: Name,
  params: Params,
  added: ParamsOf<Name> = {},
): void => navigator?.push(route, { ...layeredCopy(params), keyPage: null, ...added });
