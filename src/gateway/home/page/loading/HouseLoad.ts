import { NewestAnswer } from "../../../../common/NewestAnswer";
import type { HouseRecord } from "../../../../host/HouseRecord";
import { FB, type LoginRecord, replaceFB, whileInHouse } from "../../../../smartHome/FB";
import { SessionBag } from "../../../../smartHome/SessionBag";
import { setHouseLoading } from "../../../base/houseKnown";
import { getCameraList, loginXMAccount } from "../../../base/requests/cameraList";
import { memberRefusal } from "../../../base/rights";
import type { HomeStores } from "../stores/HomeStores";

/** A gateway takes a while to list a large house: it isn't asked again right away. In milliseconds. */
const REST = 8000;
let lastGatewayLoadTime = 0;

export const isGatewayRested = (): boolean => Date.now() - lastGatewayLoadTime >= REST;

/**
 * Loads a house into the home's stores, step by step. Each load begins a login record of its own. All that is still on
 * its way for an earlier one ends there: residents change houses faster than gateways answer.
 */
export class HouseLoad {
  private readonly cameraLists = new NewestAnswer();
  /** The login record of the latest load, until the home leaves its house. */
  private login?: LoginRecord;

  constructor(
    private readonly stores: HomeStores,
    /**
     * Closes what is open. It would act on another house than the one that it was opened for, or on one that the resident
     * doesn't belong to any more.
     */
    private readonly onOther: () => void,
    /** Tells the resident that something couldn't be loaded. */
    readonly failed: () => void,
  ) {}

  async init(house: HouseRecord): Promise<void> {
    const { houseVm, deviceVm, senceVm, groupVm, initVm, taskVm } = this.stores;
    // Unless the resident has pulled, they haven't asked for the house that is on screen already.
    const isQuiet = !this.enter(house) && !houseVm.isRefresh;
    const login = FB();
    const loadAnew = () => FB() === login && this.init(house);
    const isTold = await houseVm.checkIsBindGateway();
    if (memberRefusal(houseVm.houseBean)) this.onOther();
    const { isAddMaster, isExitCamera } = houseVm.houseBean;
    FB().isAddMaster = houseVm.isChecked ? isAddMaster : undefined;
    if (isTold && isAddMaster) {
      setHouseLoading("gateway");
      const isReached = await houseVm.bindGateway(loadAnew);
      if ((!(await houseVm.getGatewayInfo()) || !isReached) && !isQuiet) this.failed();
      lastGatewayLoadTime = Date.now();
    }
    houseVm.setRefresh(false);
    setHouseLoading();
    if (!isTold) {
      // A quiet look tells nothing.
      if (isQuiet) deviceVm.setState("failed");
      this.fail();
      return;
    }
    if (!isAddMaster) this.leaveGateway();
    if (!isAddMaster && !isExitCamera) deviceVm.setState("loaded");
    this.loadDevices();
    senceVm.getSceneList();
    if (isAddMaster) groupVm.getGroupList();
    if (initVm.currentP === 1) taskVm.getTaskList();
  }

  /**
   * While the same house loads again its rows stay. Nothing that held in another one holds there. Answers whether it is
   * another one.
   */
  enter(house: HouseRecord): boolean {
    const { houseVm, initVm, deviceVm } = this.stores;
    const { houseBean } = houseVm;
    // Another opening of the home may have turned to a house of its own since.
    const isOther = houseBean.house?.rid !== house.rid || FB().roomCode !== house.rid;
    if (isOther) this.stores.clearAll();
    deviceVm.setState("loading");
    setHouseLoading("server");
    houseVm.enter(house);
    const { xid, unitId } = initVm.iBean;
    // Until the server has told, screens that need a gateway ask for it.
    const isAddMaster = houseVm.isChecked ? houseBean.isAddMaster : undefined;
    this.login = { ...FB(), xid, unitId, roomCode: house.rid, isAddMaster };
    replaceFB(this.login);
    SessionBag.houseId = house.rid;
    if (isOther) this.onOther();
    return isOther;
  }

  /** What belonged to a gateway goes with it. The cameras stay while there are any. */
  leaveGateway(): void {
    const { houseVm, deviceVm, senceVm, groupVm, taskVm } = this.stores;
    houseVm.releaseGateway();
    if (houseVm.houseBean.isExitCamera) deviceVm.forgetGateway();
    else deviceVm.clearAll();
    for (const list of [senceVm, groupVm, taskVm]) list.clearAll();
  }

  /** There is no house to show any more. What is on its way for the last one ends, and what is open for it closes. */
  leave(): void {
    const { houseVm } = this.stores;
    replaceFB({ ...FB(), unitId: undefined, roomCode: undefined, isAddMaster: undefined });
    setHouseLoading();
    this.stores.clearAll();
    houseVm.enter(undefined);
    houseVm.setRefresh(false);
    this.onOther();
  }

  /** Nothing is known of the house. Who reads that already isn't told again, unless they have pulled. */
  fail(): void {
    const { houseVm, deviceVm } = this.stores;
    if (houseVm.isRefresh || deviceVm.state !== "failed") this.failed();
    houseVm.setRefresh(false);
    deviceVm.setState("failed");
    this.stores.senceVm.fail();
  }

  /** The gateway's devices, and then what the host lists. Other screens may have changed them meanwhile. */
  async loadDevices(): Promise<void> {
    const { deviceVm, houseVm } = this.stores;
    if (houseVm.houseBean.isAddMaster) await deviceVm.getDevices();
    await this.loadCameras(loginXMAccount);
  }

  /** `prepare` does what the host wants done before it lists them; answers whether it did. */
  async loadCameras(prepare = async () => true): Promise<void> {
    const counts = this.cameraLists.ask();
    const list = (await whileInHouse(prepare())) ? await whileInHouse(getCameraList()) : undefined;
    if (!counts(Boolean(list?.ok))) return;
    if (list?.ok) this.stores.deviceVm.takeOfHost(list.data);
    this.settle(list?.ok ? "loaded" : "failed");
  }

  /** Only without a gateway do the cameras tell whether the house is empty. */
  private settle(state: "loaded" | "failed"): void {
    const { isAddMaster, isExitCamera } = this.stores.houseVm.houseBean;
    if (!isAddMaster && isExitCamera) this.stores.deviceVm.setState(state);
    else if (state === "failed") this.stores.deviceVm.missHost(isExitCamera);
  }

  /** Drops all that is on its way. A home that has opened since then has begun a load of its own. */
  end(): void {
    if (FB() !== this.login) return;
    replaceFB({ ...FB() });
    setHouseLoading();
  }
}
