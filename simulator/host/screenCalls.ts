/*
 * Maps the app's calls for loading signs, toasts, phone calls, camera permission and settings onto
 * the simulated host, whose state they share.
 */
import type { HostMessage, PlainCallback, YesCallback } from "../../src/host/hostModule";
import type { Host } from "./Host";

/** What two modules of the host offer alike. */
export const screenCalls = (host: Host) => ({
  showLoading: () => host.setLoading("blocking"),
  startLoading: () => host.setLoading("open"),
  closeLoading: () => host.setLoading("none"),
  // The fallback text serves a missing message as well as an empty `desc`.
  logErrorMsg: (message: HostMessage) => host.showToast(message?.desc || "操作失败"),
  backToPrevious: (_: string) => host.close(),
  async phoneCall(number: string) {
    if ((await host.ask(`拨打 ${number}？`, ["取消", "呼叫"])) === "呼叫")
      host.showToast(`正在呼叫 ${number}`);
  },
  async getCameraPermissions(answer: PlainCallback) {
    answer(null, (await host.askForCamera()) === "granted" ? "1" : "0");
  },
  // Unlike `getCameraPermissions`, this and the next one don't ask the resident: they read the
  // present state and answer with a bare boolean.
  hasCameraPermission: (_: string, answer: YesCallback) => answer(host.handset.camera === "granted"),
  ensureRequestCameraPermission: (_: string, answer: YesCallback) =>
    answer(host.handset.camera === "granted"),
  gotoSysSettingActivity: () => host.showPage({ kind: "settings" }),
});
