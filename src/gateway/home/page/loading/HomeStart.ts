import { NewestAnswer } from "../../../../common/NewestAnswer";
import { listFrom, parsed } from "../../../../common/replies";
import type { HouseRecord } from "../../../../host/HouseRecord";
import type { FeebiAlarmMessage } from "../../../base/records";
import { feibitRequest } from "../../../base/requests/feibitRequest";
import type { HomeStores } from "../stores/HomeStores";
import { type HouseLoad, isGatewayRested } from "./HouseLoad";

/** Learns who the resident is, and finds the house to show: the one chosen last, one chosen now, or that of an alarm. */
export class HomeStart {
  private readonly lookups = new NewestAnswer();

  constructor(
    private readonly stores: HomeStores,
    private readonly load: HouseLoad,
    /** The alarm that the home was opened with, or whose house couldn't be asked for, until that is found. */
    public launchAlarm?: FeebiAlarmMessage,
  ) {}

  /** An account without an id is asked for a second time: the host may still be logging in. */
  async getInitInfo(isSecond = false): Promise<void> {
    const { initVm, houseVm } = this.stores;
    if (!(await initVm.getInitInfo())) return;
    const { isAdmitted, xid, chooseFeebiHouseId } = initVm.iBean;
    if (!isAdmitted) this.leave();
    else if (!xid && !isSecond) {
      this.getInitInfo(true);
      return;
    } else if (!xid) this.load.fail();
    else if (this.launchAlarm) this.filtrateAlarmHouse(this.launchAlarm);
    else this.initHouseData(houseVm.houseBean.house?.rid ?? chooseFeebiHouseId);
    initVm.completeInit();
  }

  initHouseData(roomCode?: string): void {
    const { houseList = [], xid } = this.stores.initVm.iBean;
    if (!xid) {
      this.getInitInfo(true);
      return;
    }
    const known = roomCode ? houseList.find(({ rid }) => String(rid) === String(roomCode)) : houseList[0];
    const house = known ?? houseList.at(-1);
    if (house) this.load.init(house);
    else this.leave();
  }

  /** The resident turns to a house, also to the same again. */
  onSelectResult({ rid }: HouseRecord): void {
    const { initVm, houseVm } = this.stores;
    this.forgetLookup();
    this.launchAlarm = undefined;
    initVm.rememberHouse(rid);
    this.stores.clearAll();
    initVm.showPage(0);
    houseVm.setHouseDialogState(false);
    this.initHouseData(rid);
  }

  /** Shows the house of an alarm, and the alarm with it. */
  async filtrateAlarmHouse(alarm: FeebiAlarmMessage): Promise<void> {
    const { initVm, houseVm } = this.stores;
    const { isAdmitted, xid, unitId } = initVm.iBean;
    if (!isAdmitted || !xid) return;
    const counts = this.lookups.ask();
    const waiting = this.launchAlarm;
    const answer = await feibitRequest<{ account: string; roomCode: string }[]>(
      "gateways",
      {},
      { ids: { xid, unitId } },
    );
    const homes = answer.ok ? listFrom(answer.data) : [];
    const roomCode = homes.find(({ account }) => account === alarm.From)?.roomCode;
    // The resident may have got the house since.
    if (roomCode && !this.has(roomCode)) await initVm.getInitInfo();
    const isTheirs = this.has(roomCode);
    // An alarm of a house that they have left holds up no other one.
    if (!counts(isTheirs)) return;
    // Another look has found the house already.
    if (waiting === alarm && this.launchAlarm !== alarm) return;
    if (!answer.ok) {
      const isTold = this.launchAlarm === alarm && !houseVm.isRefresh;
      this.launchAlarm = alarm;
      if (houseVm.houseBean.house) {
        if (!isTold) this.load.failed();
        houseVm.setRefresh(false);
      } else this.load.fail();
      return;
    }
    // Nor does it take them out of another house.
    if (!isTheirs && waiting !== alarm) return;
    // One that has come since, and couldn't be looked for, still waits.
    if (this.launchAlarm === waiting) this.launchAlarm = undefined;
    if (!isTheirs) {
      this.initHouseData(houseVm.houseBean.house?.rid ?? initVm.iBean.chooseFeebiHouseId);
      return;
    }
    initVm.rememberHouse(roomCode);
    this.initHouseData(roomCode);
    houseVm.setHouseAlarmMessage(alarm);
  }

  private has(roomCode?: string): boolean {
    return Boolean(this.stores.initVm.iBean.houseList?.some(({ rid }) => String(rid) === String(roomCode)));
  }

  /** An alarm waits out a house that loads anew, but takes nobody away from a house that they have chosen since. */
  private forgetLookup(): void {
    this.lookups.outdate();
  }

  private leave(): void {
    this.forgetLookup();
    this.load.leave();
  }

  /** Loads what is on screen anew. */
  reload(): void {
    const { house } = this.stores.houseVm.houseBean;
    if (house) this.load.init(house);
    else this.getInitInfo();
  }

  /** The resident has pulled the home down. */
  refresh(): void {
    const { initVm, houseVm, taskVm } = this.stores;
    if (houseVm.isRefresh || !isGatewayRested()) return;
    houseVm.setRefresh(true);
    houseVm.removeAlarmMessage();
    houseVm.setaddDeviceDialogState(false);
    taskVm.clearAll();
    initVm.showPage(0);
    this.getInitInfo();
  }

  /** The resident's houses have changed: JSON text of the list. */
  refreshHouse(text?: string): void {
    const { initVm, houseVm } = this.stores;
    const list = parsed(text);
    if (!Array.isArray(list)) return;
    const houses = listFrom<HouseRecord>(list);
    initVm.setHouseList(houses);
    if (!initVm.iBean.isAdmitted) return;
    const { house } = houseVm.houseBean;
    this.initHouseData(houses.find(({ rid }) => rid === house?.rid)?.rid);
  }

  /** The community offers the gateways' home from now on, or no longer. */
  followPermission(isOffered: boolean): void {
    const { initVm, houseVm } = this.stores;
    initVm.setSmartPermission(isOffered);
    if (!isOffered) this.leave();
    else if (initVm.iBean.isAdmitted && !houseVm.houseBean.house)
      this.initHouseData(initVm.iBean.chooseFeebiHouseId);
  }

  /** Another resident has logged in, or nobody is logged in any more. */
  followLogin(isLoggedIn: boolean): void {
    const { initVm } = this.stores;
    // While the home starts, the host may still be logging in the resident who has tapped the alarm.
    if (initVm.initCompelete) this.launchAlarm = undefined;
    this.leave();
    initVm.followLogin(isLoggedIn);
    if (!isLoggedIn || !initVm.initCompelete) return;
    initVm.completeInit(false);
    // What is still on its way tells of the resident before.
    initVm.forgetQuestion();
    this.getInitInfo();
  }

  /** The home has closed, or another one lies over it: nothing that comes now is for anybody. */
  end(): void {
    this.forgetLookup();
    this.stores.initVm.forgetQuestion();
    this.load.end();
  }

  /** It turns back to its house at once, and then learns what has changed meanwhile: the resident, too, or their houses. */
  showAgain(): void {
    const { house } = this.stores.houseVm.houseBean;
    if (house) this.load.enter(house);
    this.getInitInfo();
  }
}
