import { actionBound, computed, makeObservable, observable, observableRef, runInAction } from "mobx";
import { NewestAnswer } from "../../../common/NewestAnswer";
import { type Answer, any200, get, post, type Refused } from "../../../common/Requests";
import { listFrom } from "../../../common/replies";
import { AIoTManager } from "../../../host/AIoTManager";
import { ServiceUrlTable } from "../../../shell/network/ServiceUrlTable";
import { settings } from "../../../shell/network/Settings";
import { toast } from "../../base/toasts";
import { AloTDoorLockVm, type LockProps } from "./AloTDoorLockVm";
import {
  isOn,
  type LockSession,
  type LockState,
  LockStateEnum,
  numberOf,
  TempPasswordValidity,
  type WifiLockUser,
} from "./lockRecords";
import { openDoorResultMsgs } from "./openDoorResultMsgs";
import { XorUtil } from "./XorUtil";

const { DEVICE_URL } = ServiceUrlTable;

/** An awake lock is kept awake with every tenth answer of the poll, and this often before it may sleep. */
const KEEP_AWAKE = { every: 10, times: 4 };

const NO_DEVICE = "找不到设备Id，请联系管理员";

export interface WifiLockProps extends LockProps {
  /** Where no device is known but its id, as from a pushed message. */
  deviceId?: string;
}

/**
 * A door lock that reaches the cloud by itself. All its screens share one: state, opening, users and passwords. The
 * administrator's commands are sessions: `runLockSession` waits for their outcome.
 */
export class AIoTWifiLockVM extends AloTDoorLockVm {
  lockState: LockStateEnum = LockStateEnum.prepared;
  /** Percent. */
  battery = 0;
  /** Milliseconds before the lock sleeps. */
  sleepTime = 0;
  /** Of the next temporary password. */
  validTime: TempPasswordValidity = TempPasswordValidity.onceInOneDay;
  /** The last temporary password, in plain. */
  tempPassCode = "";
  /** The lock's users, as last read. A list that can't be read leaves them. */
  dataSource: WifiLockUser[] = [];

  readonly deviceId?: string;
  private readonly userLists = new NewestAnswer();
  /** How often the lock has been kept awake since it last slept. */
  resetCount = 0;
  override readonly openDoorCode = "RemoteUnlock";
  private ticks = 0;

  constructor(props: WifiLockProps = {}) {
    super(props);
    this.deviceId = props.deviceId || this.device?.deviceId;
    makeObservable(this, {
      lockState: observable,
      battery: observable,
      sleepTime: observable,
      validTime: observable,
      tempPassCode: observable,
      dataSource: observableRef,
      batteryText: computed,
      sleepTimerText: computed,
      sleepTimerNumberString: computed,
      formattedData: computed,
      setLockState: actionBound,
    });
  }

  get batteryText(): string {
    return this.isControl ? `电量${this.battery ?? 0}%` : "";
  }

  get sleepTimerText(): string {
    return this.isControl
      ? `节能休眠倒计时：${this.sleepTimerNumberString}`
      : "门锁休眠中，请触摸门锁键盘唤醒";
  }

  get sleepTimerNumberString(): string {
    return `${this.sleepTime / 1000 || 0}s`;
  }

  /** The users with their places. */
  get formattedData(): WifiLockUser[] {
    return this.dataSource.map((user, rowIndex) => Object.assign(user, { rowIndex }));
  }

  setLockState(state: LockStateEnum): void {
    this.lockState = state;
  }

  override startTimer(): void {
    this.ticks = 0;
    super.startTimer();
  }

  protected override follow(state?: LockState): void {
    super.follow(state);
    const isDue = this.ticks % KEEP_AWAKE.every === 0 && this.resetCount < KEEP_AWAKE.times;
    if (isDue && this.isControl) {
      this.requestResetSleepTimer(settings.APP_LOCK_SESSION);
      this.resetCount += 1;
    }
    this.ticks += 1;
  }

  protected override takeState(state?: LockState): void {
    this.isControl = isOn(state?.online) && numberOf(state?.isAllowControl) === 1;
    this.lockState = this.isControl ? LockStateEnum.awaked : LockStateEnum.sleeping;
    if (!state) return;
    this.sleepTime = state.SleepTime ?? 0;
    this.battery = state.battery ?? 0;
  }

  protected override sent(password: string): string {
    return XorUtil.encode(password);
  }

  protected override verdictOf({ online, isAllowControl, isDoorOpen }: LockState): string | undefined {
    const outcome = numberOf(isDoorOpen);
    if ((outcome === 0 || outcome === 1) && this.isControl) {
      this.lockState = LockStateEnum.opened;
      AIoTManager.playNotifyRing("doorUnlockVoic.mp3");
      return openDoorResultMsgs.opened;
    }
    if (!isOn(online)) return openDoorResultMsgs.offline;
    if (!isOn(isAllowControl)) return openDoorResultMsgs.notAwake;
    return outcome === 2 ? openDoorResultMsgs.wrongPassword : undefined;
  }

  /** Keeps the lock awake. */
  requestResetSleepTimer(sessionId: string): Promise<Answer<unknown>> {
    const request = this.getControlRequestParams("ResetSleepTimer", { SessionID: sessionId });
    return request ? this.model.requestShadowUpdate(request) : Promise.resolve(missing());
  }

  async requestChangeManagerPwd(
    oldPwd: string,
    newPwd: string,
    deviceId = this.deviceId,
  ): Promise<Answer<LockSession>> {
    if (!deviceId) return missing(NO_DEVICE);
    return get(DEVICE_URL.wifiLockRemoteModifyPwW, {
      origiPW: XorUtil.encode(oldPwd),
      newPW: XorUtil.encode(newPwd),
      deviceId,
    });
  }

  async requestUserList(deviceId = this.deviceId): Promise<Answer<WifiLockUser[]>> {
    if (!deviceId) return missing(NO_DEVICE);
    const counts = this.userLists.ask();
    const answer = await get<WifiLockUser[]>(DEVICE_URL.wifiLockUserList, { deviceId });
    if (!answer.ok) return answer;
    const users = listFrom(answer.data).map(user => ({ ...user, userName: user.userName ?? "" }));
    if (counts(true)) this.setUsers(users);
    return { ...answer, data: users };
  }

  /** What the administrator has changed is newer than a list that is still on its way. */
  changeUsers(change: (users: WifiLockUser[]) => WifiLockUser[]): void {
    this.userLists.outdate();
    this.setUsers(change(this.dataSource));
  }

  private setUsers(users: WifiLockUser[]): void {
    runInAction(() => {
      this.dataSource = users;
    });
  }

  async requestAddUserCheckPwd(password: string): Promise<Answer<LockSession>> {
    const { deviceId } = this;
    if (!deviceId) return missing(NO_DEVICE);
    return post(DEVICE_URL.wifiLockAddUser, { doorPW: XorUtil.encode(password), deviceId });
  }

  requestDeleteUser(userId: WifiLockUser["userId"], password: string): Promise<Answer<LockSession>> {
    return post(DEVICE_URL.wifiLockDeleteUserById, {
      doorPW: XorUtil.encode(password),
      deviceId: this.deviceId,
      deleteUserID: userId,
    });
  }

  requestEditUser(userId: WifiLockUser["userId"], userName: string): Promise<Answer<unknown>> {
    return get(DEVICE_URL.wifiLockUpdateUserById, { userId, userName, deviceId: this.deviceId });
  }

  /** Creates a temporary password, which `tempPassCode` then holds; it serves once the session has succeeded. */
  async requestTempPassCode(password: string): Promise<Answer<LockSession & { tempPW?: string }>> {
    this.setTempPassCode("");
    const answer = await post<LockSession & { tempPW?: string }>(
      DEVICE_URL.wifiLockGetTempPassword,
      { doorPW: XorUtil.encode(password), deviceId: this.deviceId, PWValidity: this.validTime },
      any200,
    );
    if (answer.ok) this.setTempPassCode(XorUtil.decode(answer.data?.tempPW ?? ""));
    return answer.ok && answer.data?.sessionId && !this.tempPassCode ? missing() : answer;
  }

  requestInvalidAllTempPassCode(password: string): Promise<Answer<LockSession>> {
    this.setTempPassCode("");
    const query = { doorPW: XorUtil.encode(password), deviceId: this.deviceId };
    return get(DEVICE_URL.wifiLockInvalidTempPassword, query, any200);
  }

  /** A `LockControlResultCode`, or anything else while the lock hasn't decided. */
  async requestGetControlResult(sessionId: string): Promise<Answer<unknown>> {
    if (!sessionId) return missing("找不到会话Id，请联系管理员");
    return get(DEVICE_URL.wifiLockGetControlResult, { sessionId });
  }

  private setTempPassCode(code: string): void {
    runInAction(() => {
      this.tempPassCode = code;
    });
  }
}

/** What stands for the answer to a request that can't be sent. */
function missing(text?: string): Refused {
  if (text) toast(text);
  return { ok: false, desc: text ?? "" };
}
