import { type Answer, isUnanswered } from "../../../common/Requests";
import type { ScreenLife } from "../../../common/ScreenLife";
import type { AIoTWifiLockVM } from "./AIoTWifiLockVM";
import { askEverySecond } from "./askEverySecond";
import { LockControlResultCode, type LockSession } from "./lockRecords";

/** A command that a Wi-Fi lock takes from its administrator, and how its outcome is told. */
export interface LockCommand {
  success: LockControlResultCode;
  failures: LockControlResultCode[];
  /** How many answers are waited for. */
  answers: number;
  /** The lock must stay awake for what the resident does at the door. */
  keepsAwake?: boolean;
  /** A question without any reply ends the session, rather than counting as undecided. */
  lostFails?: boolean;
}

const { failed, ...Code } = LockControlResultCode;

export const LockCommands = {
  changePassword: {
    success: Code.passwordChanged,
    failures: [Code.passwordNotChanged, failed],
    answers: 17,
    lostFails: true,
  },
  addUser: { success: Code.awaitingFinger, failures: [failed], answers: 17, keepsAwake: true },
  deleteUser: { success: Code.userDeleted, failures: [failed], answers: 16 },
  createTempPassword: {
    success: Code.tempPasswordCreated,
    failures: [failed],
    answers: 17,
    lostFails: true,
  },
  invalidateTempPasswords: {
    success: Code.tempPasswordsInvalid,
    failures: [failed],
    answers: 17,
    lostFails: true,
  },
} satisfies Record<string, LockCommand>;

/** Said of every command that fails, whatever the reason: the lock doesn't tell. */
export const ADMIN_FAILED = "管理员密码不正确，或设备已休眠。\n请重新尝试！";

type LockSessionEnd<Sent extends LockSession> =
  | { end: "done"; sent: Sent }
  | { end: "failed" }
  /** Undecided for too long, or never answered: the lock may have done it all the same. */
  | { end: "lost" }
  /** The command was taken, but nothing tells which session is its own. */
  | { end: "noSession" }
  | { end: "stopped" };

/** How long a lock needs before asking makes sense, in milliseconds. */
const EXECUTION = 3000;

/**
 * Waits for the outcome of a command that was sent. Once the screen has closed nothing more comes. Before the questions
 * begin, `onAsking` gets what stops them.
 */
export async function runLockSession<Sent extends LockSession>(
  life: ScreenLife,
  lockVM: AIoTWifiLockVM,
  command: LockCommand,
  sending: Promise<Answer<Sent>>,
  onAsking?: (stop: () => void) => void,
): Promise<LockSessionEnd<Sent>> {
  const answer = await life.until(sending);
  if (!answer.ok) return { end: isUnanswered(answer) ? "lost" : "failed" };
  const { sessionId } = answer.data ?? {};
  if (!sessionId) return { end: "noSession" };
  await life.pause(EXECUTION);
  if (command.keepsAwake) await life.until(lockVM.requestResetSleepTimer(sessionId));

  const asking = askEverySecond<Answer<unknown>, "done" | "failed" | "lost">(
    command.answers,
    () => lockVM.requestGetControlResult(sessionId),
    result => {
      if (!result.ok) return command.lostFails && !result.reply ? "lost" : undefined;
      const code = String(result.data);
      if (code === command.success) return "done";
      return command.failures.some(failure => failure === code) ? "failed" : undefined;
    },
  );
  let isStopped = false;
  onAsking?.(() => {
    isStopped = true;
    asking.stop();
  });
  life.whenClosed(asking.stop);
  const verdict = await life.until(asking.verdict);
  if (isStopped) return { end: "stopped" };
  return verdict === "done" ? { end: "done", sent: answer.data } : { end: verdict ?? "lost" };
}
