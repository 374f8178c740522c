/*
 * Puts together the host's network module from the shared screen calls, the requests and the
 * payments, and adds what concerns houses, permissions and the page itself. Entries written out
 * here come after the spreads, so they win over spread ones of the same name.
 */
import type { NetworkManagerModule } from "../../../src/host/NetworkManager";
import { device, isAndroid } from "../../../src/phone/device";
import type { Host, HostModule } from "../Host";
import { screenCalls } from "../screenCalls";
import { payments } from "./payments";
import { requests } from "./requests";

export function networkManager(host: Host): NetworkManagerModule & HostModule {
  const { account } = host;
  const calls = screenCalls(host);
  // Carries the plate from `saveCurrentCarNumber` to a later `openSwitch`. While it is empty,
  // `trim` removes the space before the function's name.
  let plate = "";
  return {
    ...calls,
    ...requests(host),
    ...payments(host),
    logMsg: _ => {},
    backToHomePage: _ => host.close(),
    closeCurrentPage: _ => host.close(),
    fecthRoomList: (_, answer) => answer(null, JSON.stringify(account.houses)),
    fetchRoomListAsync: async ({ currentUnit }) =>
      JSON.stringify(currentUnit ? account.housesHere : account.houses),
    jumpToHouseIdentification: () => host.identifyHouse(),
    // Android gets the setting as it stands, without a question to the resident.
    isOpenCameraPermission: answer =>
      isAndroid()
        ? answer(null, host.handset.camera === "granted" ? "1" : "0")
        : calls.getCameraPermissions(answer),
    async isOpenPhotoPermission(answer) {
      // From API level 33 on, the left side settles it and `askForPhotos` is never called.
      const isOpen = device().apiLevel >= 33 || (await host.askForPhotos()) === "granted";
      answer(null, isOpen ? "1" : "0");
    },
    gotoAppSysDetailActivity: calls.gotoSysSettingActivity,
    keepScreenOn: () => {},
    cancelKeepScreenOn: () => {},
    clearAlarmNotification: async _ => host.notify(null),
    saveCurrentCarNumber(chosen) {
      plate = chosen;
    },
    openSwitch(functionName) {
      host.close();
      host.showToast(`${plate} ${functionName}`.trim());
    },
    dismissSwitchVC: () => host.close(),
  };
}
