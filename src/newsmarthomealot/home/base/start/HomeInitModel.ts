/*
 * Turns the host's single answer into one of two callbacks, so a caller never handles both
 * outcomes.
 */
import { fromHost } from "../../../../common/Requests";
import { AIoTManager } from "../../../../host/AIoTManager";
import type { HostBaseInfo } from "../../../../host/HostBaseInfo";
import type { HostMessage } from "../../../../host/hostModule";

/** Asks the host who the user is. */
export class HomeInitModel {
  async getBaseInfo(
    onSuccess: (info: HostBaseInfo) => void,
    onFailure: (error: HostMessage) => void,
  ): Promise<void> {
    const { error, result } = await fromHost(answer => AIoTManager.getInitInfo({}, answer));
    // A missing result still counts as success: onSuccess gets an empty object, whose fields are
    // undefined.
    if (error) onFailure(error);
    else onSuccess((result ?? {}) as HostBaseInfo);
  }
}
