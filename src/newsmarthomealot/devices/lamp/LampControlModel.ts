import { log } from "../../../common/log";
import { post, type ServerReply } from "../../../common/Requests";
import { ServiceUrlTable } from "../../../shell/ServiceUrlTable";

export type Callbacks = [
  onSuccess?: (reply: ServerReply) => void,
  /** When no reply arrived, there is an error alone. */
  onFailure?: (reply?: ServerReply, error?: string) => void,
];

/** The road of a lamp's commands, and of the questions for its state. */
export class LampControlModel {
  async requestShadowUpdate(body: object, ...[onSuccess, onFailure]: Callbacks): Promise<void> {
    const address = ServiceUrlTable.GRUOP_URL.deviceupdate;
    const answer = await post(address, body);
    log(address, { body, reply: answer.reply });
    if (answer.ok) onSuccess?.(answer.reply);
    else onFailure?.(answer.reply, answer.desc);
  }
}
