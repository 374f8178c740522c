/*
 * Builds the native modules through which the app hears from doors and shares visitor codes.
 */
import { reaction } from "mobx";
import type { RTModuleOperations, SharedText } from "../../../../src/host/RTModule";
import { isAndroid } from "../../../../src/phone/device";
import type { Host, HostModule } from "../../../host/Host";

/** Hands a door's word on to the screens. An iPhone's module is silent until somebody listens. */
export function remoteOpenDoorEmitter(host: Host): HostModule {
  let listeners = 0;
  // Runs on a change of the report, not at the start. `Doors` makes a new object for each report,
  // so two in a row from the same door are both passed on. A report without a listener on an
  // iPhone is dropped, not kept for later.
  reaction(
    () => host.estate.state.doors.report,
    report => {
      if (report && (isAndroid() || listeners > 0)) host.emit("ReceiveRemoteOpenDoorSucceedMessage", report);
    },
  );
  return {
    addListener(_: string) {
      listeners += 1;
    },
    removeListeners(count: number) {
      listeners -= count;
    },
  };
}

export function rtModule(host: Host): RTModuleOperations & HostModule {
  async function share({ content }: SharedText): Promise<void> {
    // Without a chosen way there is no toast.
    const way = await host.offer("分享访客码", ["微信", "短信"], content);
    if (way) host.showToast(`已通过${way}发送`);
  }
  // Both ways of sharing lead to the same function.
  return { openDoorSuccess: () => {}, showShareView: share, showPasswordOpenDoorShareView: share };
}
