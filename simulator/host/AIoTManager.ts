/*
 * Answers the screens' calls by acting on the simulated host or reading from it; some calls are
 * accepted without any effect. Operations written here replace those of the same name from
 * `screenCalls`.
 */
import type { AIoTManagerModule } from "../../src/host/AIoTManager";
import { ColourWheel } from "./ColourWheel";
import type { Host, HostModule } from "./Host";
import { screenCalls } from "./screenCalls";

export function aiotManager(host: Host): AIoTManagerModule & HostModule {
  // Kept between calls: a request with `isCreate` 1 stores the diameter by which later points are
  // divided.
  const wheel = new ColourWheel();
  return {
    ...screenCalls(host),
    showTabbar: () => host.setTabbar(true),
    hideTabbar: () => host.setTabbar(false),
    getInitInfo: (_, answer) => answer(null, JSON.stringify(host.account.baseInfo)),
    jumpToNativeModule: _ => host.showPage({ kind: "login" }),
    setMobclickEvent: (_, __) => {},
    setJpushTag: _ => {},
    playNotifyRing: ring => host.notify({ text: `♪ ${ring}`, open: () => host.notify(null) }),
    openTheSpeaker: () => {},
    isSmartHomePage: answer => answer(host.opening?.keyPage === "smartHome" && !host.page),
    isInstallTB: (_, answer) => answer(false),
    locationPermission: answer => answer(null, host.handset.locatable),
    getClickLocationColor: (request, answer) => wheel.tell(request, answer),
  };
}
