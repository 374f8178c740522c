import { ScreenLife } from "../../common/ScreenLife";
import { AIoTManager } from "../../host/AIoTManager";
import { HomeChange } from "../../host/events";
import { LocationModel } from "../base/start/LocationModel";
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
    /** The current group is gone for this resident: what is open would act on another one. */
    private readonly onLost: () => void,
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
    const { initVm } = this.viewHomeCL;
    const informed = await attempt.until(initVm.getBaseInfo());
    const found = informed && initVm.initBean.loginState && (await attempt.until(this.findGroups()));
    const contents = found ? this.refreshGroup() : undefined;
    initVm.completeInit();
    await contents;
  }

  private async findGroups(): Promise<boolean> {
    if (!(await this.viewHomeCL.getUserId())) return false;
    this.location.syncPosition();
    return this.viewHomeCL.getAllGroupList(this.onLost);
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
    initVm.initBean.setLoginState(loggedIn);
    if (!loggedIn) {
      initVm.endLogin();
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

  async reloadGroups(): Promise<void> {
    await this.life.until(this.viewHomeCL.getAllGroupList(this.onLost));
    this.refreshGroup();
  }

  /**
   * The resident was taken out of the current group. Until another one is there nothing can be pressed. Answers whether the
   * groups arrived.
   */
  async leaveGroup(): Promise<boolean> {
    const settled = this.viewHomeCL.getAllGroupList(this.onLost);
    this.viewHomeCL.indicator.standFor(settled, true);
    const haveArrived = await this.life.until(settled);
    this.refreshGroup();
    return haveArrived;
  }

  /** Loads what belongs to a group that may have become the current one just now. */
  refreshGroup(): Promise<void> {
    this.viewHomeCL.loads.rights.renew();
    return this.refreshInfo();
  }

  /** Loads the current group's devices, rooms and scenes side by side. */
  private async refreshInfo(): Promise<void> {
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
