/*
 * Answers the host's camera modules from the `CameraSdk` in the estate's state. A request waits as
 * long as `durationOf` says, then `outcome` performs it and turns the result or an `SdkError` into
 * the callback's arguments. Pairing goes its own way, since the SDK times it and calls back
 * itself. Device lists are answered at once, without the SDK.
 */
import type { CameraXMManagerModule } from "../../../src/host/CameraXMManager";
import type { CatEyeWifiManagerModule } from "../../../src/host/CatEyeWifiManager";
import type { CatEyeXMManagerModule } from "../../../src/host/CatEyeXMManager";
import type { NativeSdkModule } from "../../../src/host/NativeSdk";
import { XMRequestCode } from "../../../src/host/XMRequestCode";
import { isAndroid } from "../../../src/phone/device";
import { ROOM } from "../../estate/home/people";
import type { Host, HostModule } from "../../host/Host";
import { listedDevices } from "../gateway/sdk/listedDevices";
import type { CameraSdk } from "./CameraSdk";
import { perform, SdkError } from "./cameraOperations";

type Quick = Pick<CatEyeXMManagerModule, "stopQuickSetting">;

/** What both flavours of the smart home ask of the SDK alike. */
function cameraRequests(host: Host): NativeSdkModule & Quick {
  // Looked up at each call, so that a request meets the cameras that the state holds then.
  const sdk = () => host.estate.state.cameras;
  return {
    request({ requestId, parameters }, answer) {
      const texts = parameters as Record<string, string>;
      // The wait is fixed when the request comes, but the operation runs only after it: a camera
      // that is removed or locked in between is judged as it is at the end.
      if (requestId === XMRequestCode.ADD_XMDEVICE)
        sdk().startQuickSetting(host.handset.wifi, texts.password, texts.houseId, answer);
      else setTimeout(() => answer(...outcome(sdk(), requestId, texts)), durationOf(sdk(), requestId, texts));
    },
    stopQuickSetting: () => sdk().stopQuickSetting(),
  };
}

function durationOf(sdk: CameraSdk, requestId: string, { sn, deviceSN }: Record<string, string>): number {
  // This comes first, so a late camera takes 8 s even for formatting, which otherwise takes 2 s.
  // An unknown or absent serial gets the usual 300 ms.
  if (sdk.find(sn ?? deviceSN)?.reach === "late") return 8000;
  return requestId === XMRequestCode.FORMAT_STORAGE ? 2000 : 300;
}

function outcome(...request: Parameters<typeof perform>): [error: string | null, result?: string] {
  try {
    return [null, JSON.stringify(perform(...request))];
  } catch (error) {
    // Only errors of the SDK become answers. Others are thrown on, so that a mistake in the
    // simulator doesn't pass for a camera's refusal.
    if (error instanceof SdkError) return [JSON.stringify({ desc: error.message })];
    throw error;
  }
}

export const catEyeXMManager = (host: Host): CatEyeXMManagerModule & HostModule => ({
  ...cameraRequests(host),
  jumpToXMDoorBellNative: ({ sn }) => host.showDevicePage("WiFi可视门铃", sn),
  jumpToCatEyeNative: ({ sn }) => host.showDevicePage("智能猫眼", sn),
  jumpToWifiCameraNative: ({ sn }) => host.showDevicePage("摄像头", sn),
});

export function cameraXMManager(host: Host): CameraXMManagerModule & HostModule {
  const cameras = cameraRequests(host);
  const listed = (roomCode: string) => listedDevices(host, roomCode);
  /** The list that is asked for without a house is that of the house asked for last. */
  let house = ROOM;
  return {
    ...cameras,
    request(request, answer) {
      // This request names no house, so it relies on `requestCameraList` having set one; before
      // that it is `ROOM`.
      if (request.requestId !== XMRequestCode.GET_DEVLIST) cameras.request(request, answer);
      // An iPhone's SDK wraps the list.
      else answer(null, JSON.stringify(isAndroid() ? listed(house) : { data: listed(house) }));
    },
    hideTabbar: () => host.setTabbar(false),
    refreshCameraList: () => {},
    requestCameraList({ roomCode = ROOM }, answer) {
      house = roomCode;
      answer(null, JSON.stringify(listed(house)));
    },
    // The callback emits "1", which the control panel calls closing "to the home".
    jumpToCameraNative: deviceNo =>
      host.showDevicePage("摄像机", deviceNo, () => host.emit("refreshCameraState", { message: "1" })),
  };
}

export const catEyeWifiManager = (host: Host): CatEyeWifiManagerModule & HostModule => ({
  getWifiSSID: answer => answer(null, host.handset.wifi),
});

/** The rest of this module belongs to the alarm gateways. */
export const smartHomeManager = (host: Host): HostModule => ({
  // Takes an object before the callback, unlike the method of the same name in
  // `catEyeWifiManager`.
  getWifiSSID: (_: object, answer: (error: null, name: string) => void) => answer(null, host.handset.wifi),
});
