import { runInAction } from "mobx";
import { makeStore } from "../../../common/makeStore";
import { NewestAnswer } from "../../../common/NewestAnswer";
import type { Answer } from "../../../common/Requests";
import type { HouseRecord } from "../../../host/HouseRecord";
import { whileInHouse } from "../../../smartHome/FB";
import { FeebiRequestCode } from "../FeebiRequestCode";
import type { FeebiAlarmMessage } from "../records";
import { feibitRequest } from "../requests/feibitRequest";
import { sameHouse } from "../requests/sameHouse";
import { sdkRequest } from "../requests/sdkRequest";
import { underIndicator } from "../requests/underIndicator";
import { memberRefusal } from "../rights";
import { FeebiHouseBean } from "./FeebiHouseBean";
import { gatewayConnection } from "./GatewayConnection";
import { askOfGateways, setAlarms, silence } from "./heardGateways";

interface HouseCheck {
  feibitGateway?: { account: string; pwd: string } | null;
  camera?: boolean;
  currentUserStatus?: number | string;
}

/** The house that the home shows, its gateway, and what the resident may do there. */
export class FeebiHouseVm {
  readonly houseBean = new FeebiHouseBean();
  /** The server has told who may do what in this house. */
  isChecked = false;
  isRefresh = false;
  /** The resident may apply or leave while the server is asked. */
  private readonly standings = new NewestAnswer();

  constructor() {
    makeStore(this, { plain: ["houseBean", "standings"] });
  }

  setHouseDialogState(open: boolean): void {
    this.houseBean.isShowHouseList = open;
  }

  setaddDeviceDialogState(open: boolean): void {
    this.houseBean.isShowAddDeviceView = open;
  }

  setRefresh(isRefresh: boolean): void {
    this.isRefresh = isRefresh;
  }

  setJoinHouseState(state: number): void {
    this.houseBean.joinHouseState = state;
  }

  setHouseAlarmMessage({ content, uuid, From }: FeebiAlarmMessage): void {
    const alarm = { alarmMessage: content, alarmDeviceUid: uuid, alarmAccount: From };
    Object.assign(this.houseBean, { isShowAlarmMessage: true, ...alarm });
  }

  removeAlarmMessage(): void {
    const none = { alarmMessage: undefined, alarmDeviceUid: undefined, alarmAccount: undefined };
    Object.assign(this.houseBean, { isShowAlarmMessage: false, ...none });
  }

  enter(house: HouseRecord | undefined): void {
    this.houseBean.house = house;
  }

  /** The house has got a gateway or lost its own: what the server told before doesn't hold any more. */
  forgetCheck(): void {
    this.isChecked = false;
  }

  /**
   * Asks the server what the house has and who the resident is there; answers whether it told. A phone that has just woken
   * may reach nobody yet: what was told before holds until then.
   */
  async checkIsBindGateway(): Promise<boolean> {
    const knowsStanding = this.standings.ask();
    const counts = askOfGateways();
    const request = feibitRequest<HouseCheck | undefined>("checkgateway", {}, { muteHost: true });
    const answer = await whileInHouse(request);
    runInAction(() => {
      if (answer.ok) {
        this.take(answer.data, knowsStanding(true), counts);
        this.isChecked = true;
      } else if (!this.isChecked) this.forgetGateway();
    });
    return answer.ok;
  }

  private take(
    found: HouseCheck | null | undefined,
    knowsStanding: boolean,
    counts: ReturnType<typeof askOfGateways>,
  ): void {
    if (!found) return;
    const { houseBean } = this;
    const { feibitGateway: gateway, camera, currentUserStatus } = found;
    const isExitCamera = Boolean(camera);
    const { username: before } = houseBean;
    if (before && before !== gateway?.account) setAlarms(before, 0, counts);
    if (!gateway && !isExitCamera) {
      this.resetData();
      return;
    }
    houseBean.isAddMaster = Boolean(gateway);
    houseBean.username = gateway?.account ?? "";
    houseBean.pwd = gateway?.pwd ?? "";
    houseBean.isExitCamera = isExitCamera;
    if (knowsStanding) houseBean.joinHouseState = Number(currentUserStatus ?? 0);
    // Whoever only looks at a house hears nothing of it.
    if (gateway) setAlarms(gateway.account, memberRefusal(houseBean) ? 0 : 1, counts);
  }

  /** Answers whether the gateway is connected. `onLost` hears when that doesn't hold any more. */
  bindGateway(onLost: () => void): Promise<boolean> {
    const { username: account, pwd } = this.houseBean;
    return gatewayConnection.open({ account, onLost }, pwd);
  }

  /** The SDK wants this asked before it lists devices. */
  async getGatewayInfo(): Promise<boolean> {
    const { ok } = await whileInHouse(sdkRequest(FeebiRequestCode.GET_GATEWAY_INFO));
    return ok;
  }

  /** Applies to join the house's gateway home. */
  applyFamily(): Promise<Answer<unknown>> {
    return this.changeStanding("user/apply", 1);
  }

  async quitFamily(): Promise<Answer<unknown>> {
    const { username } = this.houseBean;
    const answer = await this.changeStanding("user/quit", 0);
    // Also when they look at another house by now.
    silence(username, answer);
    return answer;
  }

  private async changeStanding(ending: string, state: number): Promise<Answer<unknown>> {
    const isHere = sameHouse();
    const answer = await underIndicator(feibitRequest(ending, {}, { muteHost: true }));
    if (answer.ok && isHere()) {
      this.standings.outdate();
      this.setJoinHouseState(state);
    }
    return answer;
  }

  /** Forgets all but the house itself. */
  resetData(): void {
    this.forgetGateway();
    this.removeAlarmMessage();
  }

  /** Nobody knows what the house has. An alarm that has come from there holds all the same. */
  private forgetGateway(): void {
    const nothing = { isAddMaster: false, isExitCamera: false, username: "", pwd: "", joinHouseState: 0 };
    Object.assign(this.houseBean, nothing);
    this.isChecked = false;
  }

  /** The same, and the SDK lets go of the gateway. */
  clearAll(): void {
    this.releaseGateway();
    this.resetData();
  }

  releaseGateway(): void {
    gatewayConnection.release();
    this.houseBean.isShowAddDeviceView = false;
  }
}
