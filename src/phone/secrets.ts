import {
  ACCESSIBLE,
  getGenericPassword,
  resetGenericPassword,
  setGenericPassword,
} from "react-native-keychain";

/** Passwords and login tokens: kept in the phone's keychain, never in the ordinary key-value store. */
export const secrets = {
  async read(name: string): Promise<string | null> {
    const found = await getGenericPassword({ service: name });
    return found ? found.password : null;
  },
  async keep(name: string, secret: string): Promise<void> {
    await setGenericPassword(name, secret, {
      service: name,
      accessible: ACCESSIBLE.WHEN_UNLOCKED_THIS_DEVICE_ONLY,
    });
  },
  async forget(name: string): Promise<void> {
    await resetGenericPassword({ service: name });
  },
};
