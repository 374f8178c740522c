/*
 * Answers the requests about service orders: listing, detail, filing, follow-up and the earliest
 * time for a visit. Bodies are checked and reshaped here, while the orders themselves live in the
 * state's `ServiceOrders`, whose methods make the changes. A failed check throws a `Refusal`
 * before any of those methods is called.
 */
import { answering, Refusal, type Service } from "../../../estate/service";
import { communityName } from "../../../host/houses";
import { pageRecord } from "./pageRecord";
import type { OrderWish, ServiceOrders, StoredOrder } from "./ServiceOrders";

const MINUTE = 60_000;

/** What a resident can do with an order. */
const OpType = { withdraw: 4, comment: 6, confirm: 12 } as const;

/**
 * Ids are compared as text, so it doesn't matter whether one comes as text or as a number. An
 * order of another resident is refused just like one that doesn't exist.
 */
function orderOf({ all }: ServiceOrders, xid: string, id: unknown): StoredOrder {
  const order = all.find(one => String(one.id) === String(id) && one.xid === xid);
  if (!order) throw new Refusal("404", "服务单不存在");
  return order;
}

/**
 * Blank and missing pictures are dropped and the rest close up: with only `image1` and `image3`
 * filled, the result has two addresses.
 */
const imagesOf = (body: Record<string, string>): string[] =>
  [1, 2, 3, 4, 5, 6].map(number => body[`image${number}`]).filter(Boolean);

function wishOf(body: Record<string, string>): OrderWish {
  const { xid, areaId, projectSecondType, detail } = body;
  if (!xid || !areaId || !detail) throw new Refusal("500", "请填写完整");
  return {
    xid,
    areaId,
    projectSecondType,
    detail,
    areaName: communityName(areaId),
    projectType: Number(body.projectType),
    imgUrls: imagesOf(body),
    buildingCode: body.buildingCode,
    buildingName: body.buildingName,
    roomCode: body.roomCode && String(body.roomCode),
    roomName: body.roomName,
    userName: body.userName,
    userTel: body.userTel,
    startExpectDate: body.startExpectDate,
    expectPersonName: body.expectPersonName,
    praisePersonAccount: body.praisePersonAccount,
    praisePersonName: body.praisePersonName,
  };
}

/** Complaints, repairs, reports and praise of the residents. */
export const orderService: Service = (app, state) => {
  const { get, post } = answering(app, "/velt-server-api/outapi/veltapi/custapp/service");
  const orders = () => state().serviceOrders;

  get("/list", query => {
    const { xid, areaId, projectType } = query;
    const asked = orders().all.filter(
      order => order.xid === xid && order.areaId === areaId && order.projectType === Number(projectType),
    );
    return pageRecord(asked, query);
  });

  get("/detail", ({ xid, id }) => orderOf(orders(), xid, id));

  post("/add", body => orders().file(wishOf(body)).id);

  post("/process", ({ xid, cid, opType, projectType, content, star }) => {
    const order = orderOf(orders(), xid, cid);
    if (order.projectType !== Number(projectType)) throw new Refusal("500", "服务类型不符");
    // Compared without conversion: `opType` has to be the number 4, and the text "4" ends in the
    // last refusal.
    if (opType === OpType.withdraw) orders().withdraw(order);
    else if (opType === OpType.comment) orders().comment(order, content);
    else if (opType === OpType.confirm) orders().confirm(order, star, content);
    else throw new Refusal("500", "不支持的操作");
  });

  // Nobody can come within half an hour.
  get("/exceptTime", () => {
    const now = Date.now() + state().clockAhead;
    // Rounds up to a whole minute: at 10:00:20 the answer is 10:31:00, at exactly 10:00:00 it is
    // 10:30:00.
    return Math.ceil(now / MINUTE + 30) * MINUTE;
  });
};
