import { runInAction } from "mobx";
import type { ImageSourcePropType } from "react-native";
import { makeStore } from "../../../../common/makeStore";
import { NewestAnswer } from "../../../../common/NewestAnswer";
import { DevovuVazaroz } from "../../../../host/DevovuVazaroz";
import type { HostBaseInfo } from "../../../../host/HostBaseInfo";
import type { HouseRecord } from "../../../../host/HouseRecord";
import { askWhoIsThere } from "../../../base/house/heardGateways";
import feebiOpen from "../images/feebi_open.png";
import { FeebiInitBean } from "./FeebiInitBean";

/** Who the resident is and which houses they have. Every screen of the gateway smart home gets this store. */
export class FeebiInitVm {
  /** The host has answered, well or not; until then the home shows no more than a way back. */
  initCompelete = false;
  /** The host's latest answer was a failure. */
  hasFailed = false;
  /** What lies behind the button of the welcome. */
  currentImg: ImageSourcePropType = feebiOpen;
  /** The home shows its scenes (0) or its automations (1). */
  currentP = 0;

  readonly iBean = new FeebiInitBean();
  private readonly answers = new NewestAnswer();

  constructor() {
    makeStore(this, { plain: ["iBean", "answers"], ref: ["currentImg"] });
  }

  /** Answers whether that counts: what comes after newer news is put away. */
  async getInitInfo(): Promise<boolean> {
    const counts = this.answers.ask();
    const { error, result } = await askWhoIsThere(false);
    if (!counts(!error)) return false;
    runInAction(() => {
      this.hasFailed = Boolean(error);
      if (!error) this.iBean.take((result ?? {}) as HostBaseInfo);
    });
    return true;
  }

  /** The home has dealt with the host's answer, or waits for another one. */
  completeInit(isComplete = true): void {
    this.initCompelete = isComplete;
  }

  saveOpenState(isFirstOpen: boolean): void {
    // What is still on its way knows nothing of it.
    this.forgetQuestion();
    this.iBean.isFirstOpen = isFirstOpen;
    DevovuVazaroz.saveFirstOPenState();
  }

  showFrame(frame: ImageSourcePropType): void {
    this.currentImg = frame;
  }

  showPage(index: number): void {
    this.currentP = index;
  }

  greet(text: string): void {
    this.iBean.chickenConten = text;
  }

  setHouseList(houses: HouseRecord[]): void {
    this.iBean.houseList = houses;
  }

  setSmartPermission(offered: boolean): void {
    this.iBean.smartPermission = offered;
  }

  /** The house to begin with next time. */
  rememberHouse(roomCode: string | undefined): void {
    // What is still on its way names the house before.
    this.forgetQuestion();
    this.iBean.chooseFeebiHouseId = roomCode;
    DevovuVazaroz.saveLastChooseHouse(roomCode ?? "");
  }

  /** Another resident has logged in, or nobody is logged in any more. */
  followLogin(loginState: boolean): void {
    this.clearAll();
    this.iBean.loginState = loginState;
    this.hasFailed = false;
    if (loginState) return;
    // What is still on its way tells of the resident who has left.
    this.forgetQuestion();
    this.initCompelete = true;
  }

  forgetQuestion(): void {
    this.answers.outdate();
  }

  clearAll(): void {
    Object.assign(this.iBean, { houseList: [], xid: "", unitId: "", chooseFeebiHouseId: "" });
    this.currentP = 0;
  }
}
