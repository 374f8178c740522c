import type { HostMessage } from "../../src/host/hostModule";
import type { Host } from "./Host";

/** What two modules of the host offer alike: its loading indicators, its toast and the way back. */
export const screenCalls = (host: Host) => ({
  showLoading: () => host.setLoading("blocking"),
  startLoading: () => host.setLoading("open"),
  closeLoading: () => host.setLoading("none"),
  logErrorMsg: (message: HostMessage) => host.showToast(message?.desc || "操作失败"),
  backToPrevious: () => host.close(),
});
