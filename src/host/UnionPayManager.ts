import { type HostCallback, hostModule } from "./hostModule";

/** The wallet's user. SMS codes go to `tel`. */
export interface UnionPayUserInfo {
  data: { userId: string; tel: string };
}

/** The phone and its place, which payments pass on as they are. */
export interface UnionPayDeviceInfo {
  deviceID: string;
  lng: string | number;
  lat: string | number;
}

/** The encrypted text is plain, the device is the JSON text of a `UnionPayDeviceInfo`. */
type EncryptedCallback = (error: string | null, encrypted?: string, device?: string) => void;

/** The host's wallet. */
export interface UnionPayManagerModule {
  /** Answers a `UnionPayUserInfo`. */
  obtainUserInfo(answer: HostCallback): void;
  /** Answers a `UnionPayDeviceInfo`. */
  getUUID(answer: HostCallback): void;
  /**
   * The only form in which a pay password may leave the script. Gets the JSON text of a record with `payPassword`, which
   * some services want between `userId` and `orderId`.
   */
  payPasswordRsaEncryptString(json: string, answer: EncryptedCallback): void;
}

export const UnionPayManager = hostModule<UnionPayManagerModule>("UnionPayManager");
