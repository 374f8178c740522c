import { AirKey, AirMode, airData } from "../../remote/airData";
import type { CodeSetKey } from "../../remote/records";

interface MatchingKeys {
  /** What each of the two checks sends. */
  checks: [first: CodeSetKey, second: CodeSetKey];
  /** What the remote is bound to its code set with. */
  binding: CodeSetKey;
  remoteName: string;
}

const keys = (first: number, second: number, binding: number, remoteName: string): MatchingKeys => ({
  checks: [{ serialNumber: first }, { serialNumber: second }],
  binding: { serialNumber: binding },
  remoteName,
});

const airKey = (key: AirKey): CodeSetKey => ({
  serialNumber: 0,
  funcode: airData({ status: true, temperature: 27, mode: AirMode.COOL }, key),
});

const television = keys(5, 6, 5, "电视遥控器");

/** In the order of the kinds of remotes. */
const kinds: MatchingKeys[] = [
  {
    checks: [airKey(AirKey.POWER), airKey(AirKey.MODE)],
    binding: airKey(AirKey.POWER),
    remoteName: "空调遥控器",
  },
  keys(1, 0, 0, "风扇遥控器"),
  television,
  keys(16, 14, 5, "机顶盒遥控器"),
  keys(9, 7, 5, "IPTV遥控器"),
];

export const matchingKeys = (index: number): MatchingKeys => kinds[index] ?? television;
