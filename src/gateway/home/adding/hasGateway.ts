import type { CommunityBasePage } from "../../../common/pages/CommunityBasePage";
import { FB } from "../../../smartHome/FB";
import { feibitRequest } from "../../base/requests/feibitRequest";

/**
 * Whether the house has a gateway. Where the home hasn't been told, the server is asked once more; nothing when it can't
 * tell either.
 */
export async function hasGateway(page: CommunityBasePage): Promise<boolean | undefined> {
  const { isAddMaster } = FB();
  if (isAddMaster !== undefined) return isAddMaster;
  const check = feibitRequest<{ feibitGateway?: object | null } | null>("checkgateway");
  const answer = await page.submit(check);
  return answer && Boolean(answer.data?.feibitGateway);
}
