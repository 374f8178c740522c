import type { Answer } from "../../../../common/Requests";
import { isAndroid } from "../../../../phone/device";
import { FeebiRequestCode } from "../../../base/FeebiRequestCode";
import { sdkRequest } from "../../../base/requests/sdkRequest";

/** Each phone's SDK names the version in its own way. */
interface GatewayInfo {
  ver?: string;
  gatewayVersion?: string;
}

/** The version of the gateway's firmware. */
export async function gatewayVersion(): Promise<Answer<string>> {
  const answer = await sdkRequest<GatewayInfo | null>(FeebiRequestCode.GET_GATEWAY_INFO);
  if (!answer.ok) return answer;
  const version = isAndroid() ? answer.data?.ver : answer.data?.gatewayVersion;
  return { ok: true, data: String(version ?? ""), reply: {} };
}
