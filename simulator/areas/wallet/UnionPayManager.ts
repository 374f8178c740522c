/*
 * Stands in for the host's UnionPay module, answering through callbacks that take an error first
 * and JSON text second.
 */
import type {
  UnionPayDeviceInfo,
  UnionPayManagerModule,
  UnionPayUserInfo,
} from "../../../src/host/UnionPayManager";
import type { Host, HostModule } from "../../host/Host";
import { sealed } from "./sealedPasswords";

const NOT_LOGGED_IN = JSON.stringify({ code: "-1", desc: "请先登录" });

export function unionPayManager({ account, handset }: Host): UnionPayManagerModule & HostModule {
  // Reads the place anew at each call, so an answer follows the handset when it moves.
  const device = (): string => {
    const { longitude: lng, latitude: lat } = handset.place;
    return JSON.stringify({ deviceID: "handset-1001", lng, lat } satisfies UnionPayDeviceInfo);
  };
  return {
    obtainUserInfo(answer) {
      const { userId = "", userPhone: tel = "" } = account.baseInfo;
      const user: UnionPayUserInfo = { data: { userId, tel } };
      // Without a user id the caller gets the error alone, and no user data.
      if (userId) answer(null, JSON.stringify(user));
      else answer(NOT_LOGGED_IN);
    },
    getUUID: answer => answer(null, device()),
    // Hands over the device as a third argument, beside the sealed text.
    payPasswordRsaEncryptString: (json, answer) => answer(null, sealed(json), device()),
  };
}
