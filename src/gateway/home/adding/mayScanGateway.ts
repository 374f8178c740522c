import type { CommunityBasePage } from "../../../common/pages/CommunityBasePage";
import { mayUse, scanner } from "../../../common/permissions";
import { NetworkManager } from "../../../host/NetworkManager";
import { hasGateway } from "./hasGateway";

/** Whether a gateway's code can be scanned: the house has no gateway yet, and the camera may be used. */
export async function mayScanGateway(page: CommunityBasePage): Promise<boolean> {
  const isBound = await hasGateway(page);
  if (isBound === false) return page.life.until(mayUse(scanner(NetworkManager)));
  if (isBound) page.showToast("目前一个房屋暂只支持绑定一个主机，您已经添加了主机");
  return false;
}
