/*
 * Posts the questions and the switch for the security service and hands each outcome to one of two
 * callbacks. The user's ids are read from the login record at the moment of the call, except for
 * the switch, whose body brings its own.
 */
import { type Failed, type Found, settle } from "../../../../common/callbacks";
import { post } from "../../../../common/Requests";
import { ServiceUrlTable } from "../../../../shell/network/ServiceUrlTable";
import { aiotUserId, FB } from "../FB";

const { GRUOP_URL, COMMUNITY_URL } = ServiceUrlTable;

export interface ServiceSwitch {
  userId: string;
  groupId: string;
  /** "0" starts the service, "1" ends it. */
  isAllow: "0" | "1";
}

/** The requests about the estate's security service, one operation each. */
export class SecurityServiceModel {
  requestIsRunning(groupId: string, ok: Found<{ runningStatus?: number | string } | null>, fail: Failed) {
    return settle(post(GRUOP_URL.findIsRunning, { userId: aiotUserId(), groupId }), ok, fail);
  }

  runService(body: ServiceSwitch, ok: Found<unknown>, fail: Failed) {
    return settle(post(GRUOP_URL.isRunService, body), ok, fail);
  }

  /**
   * The data, its config and the number can each be missing in a successful reply, so callers must
   * check them.
   */
  getPropertyInfo(
    unitId: string,
    ok: Found<{ config?: { mMngTelephone?: string | null } } | null>,
    fail: Failed,
  ) {
    return settle(post(COMMUNITY_URL.queryunit, { xid: FB().xid, unitId }), ok, fail);
  }
}
