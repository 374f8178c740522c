import { type Failed, type Found, settle } from "../../../common/callbacks";
import { log } from "../../../common/log";
import { post } from "../../../common/Requests";
import { ServiceUrlTable } from "../../../shell/network/ServiceUrlTable";

/** What answers a question for one of a lamp's values. */
export type LampAnswer = { value?: number } | null;

/** The road of a lamp's commands, and of the questions for its state. */
export class LampControlModel {
  requestShadowUpdate(body: object, onSuccess: Found<LampAnswer>, onFailure: Failed): Promise<void> {
    const address = ServiceUrlTable.GRUOP_URL.deviceupdate;
    const request = post<LampAnswer>(address, body);
    request.then(({ reply }) => log(address, { body, reply }));
    return settle(request, onSuccess, onFailure);
  }
}
