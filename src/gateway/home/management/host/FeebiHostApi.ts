import type { Answer } from "../../../../common/Requests";
import { isAndroid } from "../../../../phone/device";
import { FeebiRequestCode } from "../../base/FeebiRequestCode";
import { feibitRequest } from "../../base/requests/feibitRequest";
import { sdkRequest } from "../../base/requests/sdkRequest";

/** Each phone's SDK names the version in its own way. */
interface GatewayInfo {
  ver?: string;
  gatewayVersion?: string;
}

export class FeebiHostApi {
  /** The version of the gateway's firmware. */
  async getHostList(): Promise<Answer<string>> {
    const answer = await sdkRequest<GatewayInfo | null>(FeebiRequestCode.GET_GATEWAY_INFO);
    if (!answer.ok) return answer;
    const version = isAndroid() ? answer.data?.ver : answer.data?.gatewayVersion;
    return { ok: true, data: String(version ?? ""), reply: {} };
  }

  /** The house has no gateway any more. */
  deleteGateway(): Promise<Answer<unknown>> {
    return feibitRequest("gateway/del");
  }

  /** The SDK lets go of what it holds for the gateway. */
  realeaseResource(): Promise<Answer<unknown>> {
    return sdkRequest(FeebiRequestCode.RELEASE_RESOURCE);
  }
}
