/*
 * Assembles the property office's part of the simulator: its starting state, request handlers,
 * tiles, acts, controls and links. The state made for a household is what the handlers, acts and
 * controls then work on. Payments are made in the ledger, and goOn carries their result over to
 * the service orders, besides letting release sheets expire.
 */
import visitor from "@mdi/svg/svg/account-plus-outline.svg?raw";
import alert from "@mdi/svg/svg/alert-circle-outline.svg?raw";
import notice from "@mdi/svg/svg/bullhorn-outline.svg?raw";
import complaint from "@mdi/svg/svg/message-alert-outline.svg?raw";
import sheet from "@mdi/svg/svg/package-variant-closed.svg?raw";
import praise from "@mdi/svg/svg/thumb-up-outline.svg?raw";
import repair from "@mdi/svg/svg/wrench-outline.svg?raw";
import type { Area } from "../../Area";
import { acts } from "./acts";
import { dictionaryService } from "./dictionary";
import { createNotices, type Notice, noticeService } from "./notices";
import { OrderControls } from "./OrderControls";
import { orderService } from "./orderService";
import { pastOrders } from "./pastOrders";
import type { ReleaseSheets } from "./ReleaseSheets";
import type { ServiceOrders } from "./ServiceOrders";
import { SheetControls } from "./SheetControls";
import { pastSheets, sheetService } from "./sheetService";
import { staffService } from "./staff";
import { pastVisitors, type Visitor, visitorService } from "./visitors";

/**
 * Merges these fields into the shared state's type. It creates nothing at run time, so each field
 * declared here needs its value from the state function below.
 */
declare module "../../../estate/state" {
  interface EstateState {
    serviceOrders: ServiceOrders;
    releaseSheets: ReleaseSheets;
    /** The newest first, as the notices. */
    visitors: Visitor[];
    notices: Notice[];
  }
}

const group = "物业服务";

/** What residents ask of the property office, and what it tells them. */
export const propertyServices: Area = {
  // Each part is built from the same household, so the past orders, sheets, visitors and notices
  // belong together.
  state: household => ({
    serviceOrders: pastOrders(household),
    releaseSheets: pastSheets(household),
    visitors: pastVisitors(household),
    notices: createNotices(household),
  }),
  services: [orderService, dictionaryService, staffService, visitorService, noticeService, sheetService],
  goOn({ serviceOrders, releaseSheets, ledger, clockAhead }) {
    // The clock may run ahead of the real one. Days are compared, not hours: a sheet for
    // 2024-05-31 still counts on that day and expires from 2024-06-01, if somebody's decision is
    // still due.
    releaseSheets.expire(Date.now() + clockAhead);
    // Ids are compared as text, so 50003 and "50003" match. Orders for ordinary bills carry no
    // entityId and become "undefined", which equals no numeric id.
    const paid = ledger.orders.filter(order => order.paid).map(({ entityId }) => String(entityId));
    // Only orders that still await their fee are marked, so running this again adds no second log
    // entry for the same payment.
    serviceOrders.settle(id => paid.includes(String(id)));
  },
  tiles: {
    kfunction_manager_repair: { title: "报修", icon: repair, colour: "#ff8a3c", group },
    kfunction_manager_complaint: { title: "投诉", icon: complaint, colour: "#f2685f", group },
    kfunction_manager_report: { title: "报事", icon: alert, colour: "#429bfa", group },
    kfunction_manager_praise: { title: "表扬", icon: praise, colour: "#f7b731", group },
    kfunction_manager_visitorregistration: { title: "访客登记", icon: visitor, colour: "#20bf7a", group },
    kfunction_manager_releasepass: { title: "放行申请", icon: sheet, colour: "#8e6fd8", group },
    kfunction_manager_notice: { title: "通知公告", icon: notice, colour: "#3cb4c6", group },
  },
  acts,
  controls: [OrderControls, SheetControls],
  links: [
    { title: "您的报修待支付", opening: { keyPage: "kfunction_manager_repair", detailId: "50003" } },
    { title: "东门路灯的维修进度", opening: { keyPage: "kfunction_manager_repair", detailId: "40009" } },
    { title: "您的投诉正在处理", opening: { keyPage: "kfunction_manager_complaint", detailId: "20011" } },
    { title: "您的报事已受理", opening: { keyPage: "kfunction_manager_report", detailId: "60017" } },
    { title: "您的表扬已送达", opening: { keyPage: "kfunction_manager_praise", detailId: "30020" } },
  ],
};
