import type { BasePage } from "../common/pages/BasePage";
import type { HouseRecord } from "../host/HouseRecord";
import { alertResident } from "./alerts";

/** The types of rooms to which the resident may add none. */
const withoutRight = ["1", "4", "6", "8"];

/** Leads to the binding of a new gateway, where the resident has the right to it. `uid` is the SDK's name for the room. */
export function addGateway(
  page: Pick<BasePage, "openFresh">,
  uid: string,
  room: HouseRecord | undefined,
  addgatewaySuccess: (added: true) => void,
): void {
  if (withoutRight.includes(String(room?.type)))
    alertResident("您无权限进行此操作，需业主或者家属才能添加网关", { title: "", button: "知道了" });
  else page.openFresh("BindGateway", { uid, addgatewaySuccess });
}
