/*
 * Opens the host's device page under a title for each kind of device, with its `sn` as the detail.
 */
import type { CatEyeXMManagerModule } from "../../src/host/CatEyeXMManager";
import type { Host, HostModule } from "./Host";

export const catEyeXMManager = (host: Host): CatEyeXMManagerModule & HostModule => ({
  jumpToXMDoorBellNative: ({ sn }) => host.showDevicePage("WiFi可视门铃", sn),
  jumpToCatEyeNative: ({ sn }) => host.showDevicePage("智能猫眼", sn),
  jumpToWifiCameraNative: ({ sn }) => host.showDevicePage("摄像头", sn),
});
