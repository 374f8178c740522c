import alert from "@mdi/svg/svg/alert-circle-outline.svg?raw";
import complaint from "@mdi/svg/svg/message-alert-outline.svg?raw";
import praise from "@mdi/svg/svg/thumb-up-outline.svg?raw";
import repair from "@mdi/svg/svg/wrench-outline.svg?raw";
import type { Area } from "../../Area";
import { dictionaryService } from "./dictionary";
import { orderService } from "./orderService";
import { pastOrders } from "./pastOrders";
import type { ServiceOrders } from "./ServiceOrders";
import { staffService } from "./staff";

declare module "../../../estate/state" {
  interface EstateState {
    serviceOrders: ServiceOrders;
  }
}

const group = "物业服务";

/** What residents ask of the property office, and what it tells them. */
export const propertyServices: Area = {
  state: household => ({ serviceOrders: pastOrders(household) }),
  services: [orderService, dictionaryService, staffService],
  goOn({ serviceOrders, ledger }) {
    const paid = ledger.orders.filter(order => order.paid).map(({ entityId }) => String(entityId));
    serviceOrders.settle(id => paid.includes(String(id)));
  },
  tiles: {
    kfunction_manager_repair: { title: "报修", icon: repair, colour: "#ff8a3c", group },
    kfunction_manager_complaint: { title: "投诉", icon: complaint, colour: "#f2685f", group },
    kfunction_manager_report: { title: "报事", icon: alert, colour: "#429bfa", group },
    kfunction_manager_praise: { title: "表扬", icon: praise, colour: "#f7b731", group },
  },
  links: [
    { title: "您的报修待支付", opening: { keyPage: "kfunction_manager_repair", detailId: "50003" } },
    { title: "东门路灯的维修进度", opening: { keyPage: "kfunction_manager_repair", detailId: "40009" } },
    { title: "您的投诉正在处理", opening: { keyPage: "kfunction_manager_complaint", detailId: "20011" } },
    { title: "您的报事已受理", opening: { keyPage: "kfunction_manager_report", detailId: "60017" } },
    { title: "您的表扬已送达", opening: { keyPage: "kfunction_manager_praise", detailId: "30020" } },
  ],
};
