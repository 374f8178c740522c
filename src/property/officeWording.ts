import { NO_REPLY } from "../common/Requests";
import type { RefusalWording } from "../common/refusals";

/**
 * How a refusal of the property office is told; `otherwise` where it gives no reason. That residents may not do
 * something is no news to them.
 */
export const officeWording = (otherwise = "服务异常，请稍后重试！"): RefusalWording => ({
  first: "desc",
  otherwise,
  lost: NO_REPLY,
  silent: [403],
});
