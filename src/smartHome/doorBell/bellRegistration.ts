import { deviceFix } from "../devicePlace";
import type { userInGroup } from "../FB";

/** The smart home's video door bells, whoever made them; the maker shows in the serial number. */
const VIDEO_BELL = "c6744830gpk03313wc56zr7fdo7u53ze";

/** The serial number under which the smart home knows a wired bell. */
export const serialOf = (bellId: string): string => `KXT-${bellId}`;

export type BellRegistration = ReturnType<typeof bellRegistration>;

/** Takes a bell into a family group. Its password goes along, so that every member's phone can reach it. */
export function bellRegistration(home: ReturnType<typeof userInGroup>, bellId: string, password: string) {
  const sn = serialOf(bellId);
  const desc = {
    sn,
    ip: "",
    mac: "",
    port: "",
    description: password,
    productVersion: "",
    firmwareVersion: "",
    ...deviceFix(),
  };
  return { ...home, devices: [{ uuid: sn, productKey: VIDEO_BELL, desc }] };
}
