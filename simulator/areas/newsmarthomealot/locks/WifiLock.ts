import { LockControlResultCode as Result } from "../../../../src/newsmarthomealot/locks/lock/lockRecords";
import { settings } from "../../../../src/shell/network/Settings";
import { type Device, nextNumber, type SmartHome } from "../../../estate/home/SmartHome";
import { Refusal } from "../../../estate/service";
import { DoorLock } from "./DoorLock";
import { passwordIn } from "./lockText";

/** What the service answers while the lock is at work. */
const AT_WORK = "0";

/** How the next command of an administrator ends. */
export const endings = {
  own: "depends on the password",
  refused: "6: refused",
  unchanged: "9: password not changed",
  endless: "never",
};

export type Ending = keyof typeof endings;

const ordered = { refused: Result.failed, unchanged: Result.passwordNotChanged, endless: AT_WORK };

interface Session {
  sessionId: string;
  result: string;
  /** How many more times it is asked in vain. */
  waits: number;
}

interface TemporaryPassword {
  password: string;
  /** 0: once, within a day. 1: as often as wanted, for three days. */
  validity: number;
}

/** Until the new user has put their finger on the lock, in milliseconds. */
const FINGER = 6000;

/** A lock with a Wi-Fi of its own, whose administrator manages fingerprints and passwords from afar. */
export class WifiLock extends DoorLock {
  adminPassword = "888888";
  users: { userId: string; userName: string }[];
  temporaryPasswords: TemporaryPassword[] = [];
  /** `atPoll`: at which question the result is there. */
  nextResult: { ending: Ending; atPoll: number } = { ending: "own", atPoll: 2 };
  readonly sessions: Session[] = [];
  private finger: { session: Session; at: number } | null = null;

  constructor(home: SmartHome, device: Device) {
    super(home, device, { mayOpen: "isAllowControl", outcome: "isDoorOpen", staysAwake: 30_000 });
    // A lock that the app has just taken into the home knows nobody yet.
    const names = device.boundAt ? [] : ["林晓", "陈默"];
    this.users = names.map((userName, place) => ({ userId: String(place + 1), userName }));
  }

  override command(code: string, wish: Record<string, unknown>): void {
    if (code === "RemoteUnlock") this.open(passwordIn(String(wish.doorPW)));
    if (code === "ResetSleepTimer") this.keepAwake(String(wish.SessionID));
  }

  override report() {
    // It counts in whole seconds.
    return { ...super.report(), SleepTime: Math.ceil(this.sleepTime / 1000) * 1000 };
  }

  override goOn(): void {
    super.goOn();
    if (!this.finger || Date.now() < this.finger.at) return;
    // A session brings one user.
    this.finger.at = Number.POSITIVE_INFINITY;
    if (this.sleepTime === 0) return;
    const number = Math.max(0, ...this.users.map(({ userId }) => Number(userId))) + 1;
    this.users.push({ userId: String(number), userName: `用户${number}` });
  }

  /** Once the lock waits for a finger, the session's own command keeps it waiting until the finger has come. */
  private keepAwake(sessionId: string): void {
    const session = this.sessions.find(known => known.sessionId === sessionId);
    if (!session && sessionId !== settings.APP_LOCK_SESSION) throw new Refusal("404", "会话不存在");
    if (this.sleepTime === 0) return;
    this.stayAwake();
    if (session?.result !== Result.awaitingFinger || session.waits > 0) return;
    if (this.finger?.session !== session) this.finger = { session, at: Date.now() + FINGER };
  }

  addUser(adminPassword: string): string {
    return this.begin(adminPassword, () => Result.awaitingFinger);
  }

  deleteUser(adminPassword: string, userId: string): string {
    return this.begin(adminPassword, () => {
      this.users = this.users.filter(user => user.userId !== userId);
      return Result.userDeleted;
    });
  }

  changeAdminPassword(adminPassword: string, wanted: string): string {
    return this.begin(adminPassword, () => {
      if (!wanted || wanted === this.openPassword) return Result.passwordNotChanged;
      this.adminPassword = wanted;
      return Result.passwordChanged;
    });
  }

  createPassword(adminPassword: string, created: TemporaryPassword): string {
    return this.begin(adminPassword, () => {
      this.temporaryPasswords.push(created);
      return Result.tempPasswordCreated;
    });
  }

  invalidatePasswords(adminPassword: string): string {
    return this.begin(adminPassword, () => {
      this.temporaryPasswords = [];
      return Result.tempPasswordsInvalid;
    });
  }

  /** Sends the lock an administrator's command, and answers the session that will tell how it went. */
  private begin(adminPassword: string, carryOut: () => string): string {
    if (this.sleepTime === 0) throw new Refusal("02004", "门锁休眠中");
    this.stayAwake();
    const { ending, atPoll } = this.nextResult;
    this.nextResult = { ending: "own", atPoll: 2 };
    const own = () => (adminPassword === this.adminPassword ? carryOut() : Result.failed);
    const sessionId = String(700_000 + nextNumber(this.home));
    this.sessions.push({ sessionId, result: ending === "own" ? own() : ordered[ending], waits: atPoll });
    return sessionId;
  }
}

/** What the lock says of a session now. */
export function resultOf(session: Session): string {
  if (session.waits > 0) session.waits -= 1;
  return session.waits > 0 ? AT_WORK : session.result;
}
