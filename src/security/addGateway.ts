import type { BasePage } from "../common/pages/BasePage";
import type { HouseRecord } from "../host/HouseRecord";
import { alertResident } from "./alerts";
import { sdkUserOf } from "./SecurityGateway";
import { enterRoom } from "./securityRequest";

/** The types of rooms to which the resident may add none. */
const withoutRight = ["1", "4", "6", "8"];

/** Leads to the binding of a new gateway, where the resident has the right to it. */
export async function addGateway(
  page: Pick<BasePage, "openFresh" | "waitFor" | "showToast">,
  room: HouseRecord | undefined,
  addgatewaySuccess: (added: true) => void,
): Promise<void> {
  if (withoutRight.includes(String(room?.type)))
    alertResident("您无权限进行此操作，需业主或者家属才能添加网关", { title: "", button: "知道了" });
  // It joins the room that the SDK has in mind, which another function may have changed.
  else if (room && !(await page.waitFor(enterRoom(sdkUserOf(room))))) page.showToast("网络异常，请重试~");
  else page.openFresh("BindGateway", { addgatewaySuccess });
}
