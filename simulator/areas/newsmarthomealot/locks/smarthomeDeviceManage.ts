import { answering, type Service } from "../../../estate/service";

/** Wi-Fi locks. */
export const smarthomeDeviceManage: Service = app => {
  const { get } = answering(app, "/tessel-smarthome-device-manage/app/v1.0");
  // "0": the host may not skip choosing a Wi-Fi.
  get("/device/skipWifi", () => "0");
};
