import { runInAction } from "mobx";
import { ScreenLife } from "../../common/ScreenLife";
import { AIoTManager } from "../../host/AIoTManager";
import { HomeChange } from "../../host/events";
import { LocationModel } from "./base/start/LocationModel";
import type { HomeController } from "./HomeController";

/** The analytics event about owning devices goes out once per run of the script. */
let deviceOwnerReported = false;

/** Learns who the resident is, and loads their family groups with what belongs to the current one. */
export class HomeStart {
  private readonly location = new LocationModel();
  /** Ends with a newer start, and with the login: answers that come later don't count. */
  private attempt = new ScreenLife();

  constructor(
    private readonly viewHomeCL: HomeController,
    private readonly life: ScreenLife,
    /** Runs whenever a group's contents are loaded. */
    private readonly onLoad: () => void,
  ) {
    life.whenClosed(() => this.end());
  }

  /** Starts from the beginning. What is on screen stays until more is known. */
  begin(blocking?: boolean): void {
    this.attempt.end();
    this.attempt = new ScreenLife();
    this.viewHomeCL.indicator.standFor(this.run(this.attempt), blocking);
  }

  private async run(attempt: ScreenLife): Promise<void> {
    const { initVm, groupVm } = this.viewHomeCL;
    const informed = await attempt.until(this.askHost());
    // Nothing is known of a user who has just logged in: they try again, and aren't asked to create a home.
    if (!informed && !initVm.isInitCompelete) runInAction(() => (groupVm.isNetworkWell = false));
    const found = informed && initVm.initBean.loginState && (await attempt.until(this.findGroups()));
    const contents = found ? this.refreshGroup() : undefined;
    initVm.completeInit();
    await contents;
  }

  private askHost(): Promise<boolean> {
    return new Promise(answer =>
      this.viewHomeCL.getBaseInfo({
        onRespondSuccess: () => answer(true),
        onRespondFailed: () => answer(false),
      }),
    );
  }

  private findGroups(): Promise<boolean> {
    return new Promise(answer =>
      this.viewHomeCL.getUserId((_, mapping) => {
        if (!mapping) {
          answer(false);
          return;
        }
        this.location.syncPosition();
        this.viewHomeCL.getAllGroupList(groups => answer(groups !== null));
      }),
    );
  }

  private end(): void {
    this.attempt.end();
    this.viewHomeCL.indicator.end();
  }

  /** Another resident has logged in, or nobody is logged in any more. */
  followLogin(loggedIn: boolean): void {
    const { viewHomeCL } = this;
    const { initVm } = viewHomeCL;
    this.end();
    viewHomeCL.clearAll();
    viewHomeCL.setLoginState(loggedIn);
    if (!loggedIn) {
      initVm.completeInit();
      return;
    }
    initVm.initBean.setFirstOpen(false);
    // Until this start has ended nothing is known of the user's homes: the view on screen stays.
    initVm.restartInit();
    this.begin(true);
  }

  /** A screen, or another resident, has changed the home. */
  readonly followChange = (changed: HomeChange): void => {
    if (changed === HomeChange.devices || changed === HomeChange.rooms) this.refreshInfo();
    if (changed === HomeChange.families) this.reloadGroups();
    if (changed === HomeChange.scenes) this.viewHomeCL.loads.scenes.renew();
  };

  reloadGroups(): void {
    this.viewHomeCL.getAllGroupList(this.life.whileOpen(() => this.refreshGroup()));
  }

  /** Loads what belongs to a group that may have become the current one just now. */
  refreshGroup(): Promise<void> {
    this.viewHomeCL.loads.rights.renew();
    return this.refreshInfo();
  }

  /** Loads the current group's devices, rooms and scenes side by side. */
  private async refreshInfo(): Promise<void> {
    this.onLoad();
    const { loads, homeDeviceVm } = this.viewHomeCL;
    let last = "";
    const load = async (kind: "devices" | "rooms" | "scenes") => {
      await loads[kind].renew();
      last = kind;
    };
    await Promise.all([load("devices"), load("rooms"), load("scenes")]);
    if (last !== "devices" || deviceOwnerReported || homeDeviceVm.devices.length === 0) return;
    deviceOwnerReported = true;
    AIoTManager.setMobclickEvent("CheckMyDevicesWhoOwningDevices", "");
  }
}
