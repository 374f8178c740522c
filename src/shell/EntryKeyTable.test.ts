/*
 * Checks which first screen an entry of EntryKeyTable picks, and what it adds to the host's
 * parameters, without drawing anything. Each row gives a name, the key, the parameters from the
 * host's JSON, the other launch values, and the route and additions expected. The rows keep to
 * entries that choose between cases: houses, notices, card details and repairs.
 */
import type { HostLaunchProps, HostParams } from "../host/HostLaunchProps";
import { EntryKeyTable } from "./EntryKeyTable";

/**
 * `launch` is spread last, as the entry gets the launch values whole, `keyPage` included.
 */
const first = (keyPage: keyof typeof EntryKeyTable, params: HostParams = {}, launch: HostLaunchProps = {}) =>
  EntryKeyTable[keyPage](params, { keyPage, ...launch });

const house = { uid: "U", rid: "R" };
const notice = "kfunction_manager_notice";

test.each([
  [
    "a known house",
    "alarmWarning",
    { uid: "U1", roomList: "[]" },
    {},
    "AlarmTerminalList",
    { gatewayList: [] },
  ],
  [
    "the only house",
    "alarmWarning",
    { roomList: JSON.stringify([house]) },
    {},
    "AlarmTerminalList",
    { uid: "U_R", gatewayList: [] },
  ],
  [
    "two houses",
    "alarmWarning",
    { roomList: JSON.stringify([house, house]) },
    {},
    "SecurityAlarmRoomList",
    undefined,
  ],
  ["houses that aren't JSON", "alarmWarning", { roomList: "{" }, {}, "SecurityAlarmRoomList", undefined],
  ["a notice without its kind", notice, {}, { url: "https://e/n" }, "UniteNewsPage", undefined],
  [
    "a notice",
    notice,
    {},
    { url: "https://e/n", type: 1 },
    "WebPageAndroid",
    { title: "详情", uri: "https://e/n" },
  ],
  [
    "the satisfaction survey",
    notice,
    { xid: "x 1&a=b" },
    { url: "https://e/s?id=1", type: 7311108 },
    "WebPageAndroid",
    { title: "满意度调查", uri: "https://e/s?id=1&xid=x%201%26a%3Db" },
  ],
  [
    "a recharge",
    "ruvuvUdoPayDetail",
    {},
    { type: "3", orderNo: "7" },
    "CardRechargeAndPayDetail",
    { orderNo: "7", currentDetailType: 0 },
  ],
  [
    "a payment",
    "ruvuvUdoPayDetail",
    {},
    { type: 4 },
    "CardRechargeAndPayDetail",
    { orderNo: undefined, currentDetailType: 1 },
  ],
  ["all repairs", "kfunction_manager_repair", {}, { detailId: "" }, "MyReportRepairsPage", undefined],
  ["one repair", "kfunction_manager_repair", {}, { detailId: "9" }, "ReportRepairsDetailPage", { id: "9" }],
] as const)("%s", (_, keyPage, params, launch, name, added) => {
  // `toEqual` takes a property that is undefined as one that is absent, so a row with undefined
  // for `added` also fits a route without additions.
  expect(first(keyPage, params, launch)).toEqual({ name, added });
});
