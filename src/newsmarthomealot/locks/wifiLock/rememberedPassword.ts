import { secrets } from "../../../phone/secrets";
import { aiotUserId } from "../../../smartHome/FB";

/**
 * The password that opened a lock last. It belongs to whoever is logged in now: an opening takes its time, and its
 * password must never be kept for the next resident. What the phone can't keep is asked for again.
 */
export function rememberedPassword(deviceId: string) {
  const name = `kWifiLockPwd_${deviceId}_${aiotUserId()}`;
  return {
    read: (): Promise<string | null> => secrets.read(name).catch(() => null),
    keep: (password: string): Promise<void> => secrets.keep(name, password).catch(() => {}),
    forget: (): Promise<void> => secrets.forget(name).catch(() => {}),
  };
}

export type RememberedPassword = ReturnType<typeof rememberedPassword>;
