/*
 * Plays a resident's part on a simulated phone and checks what the order screens show, tell and
 * send. A test opens a screen, acts through visible texts, lets time run with `pass`, and then
 * compares texts, toasts, requests or host calls. The simulated estate holds the orders, so the
 * office or a partner can change one behind an open screen. Replies set with `answer` stand in for
 * the estate's own; a test must set them before the step whose request they are to meet.
 */
import { screen } from "@testing-library/react-native";
import { Image } from "react-native";
import type { Simulator } from "../../../simulator/Simulator";
import {
  callsOf,
  open,
  pass,
  pressBackKey,
  reachEnd,
  sentTo,
  shows,
  tap,
  tapOnHost,
  tapSlowly,
  toasts,
  type,
} from "../../../test/kit";
import type { PayActionRecord } from "../../host/payments";
import { repairPayment, type ServiceOrder } from "./ServiceOrder";
import { locationOf } from "./serviceDetails";

const ANDROID = { os: "android" } as const;
/**
 * Keeps the order of its arguments and drops what isn't on the screen, so one comparison proves
 * both what is there and what is missing.
 */
const shown = (...texts: string[]) => texts.filter(shows);

/**
 * Requests that were refused or lost count too, so an index into this list is the number of the
 * attempt, not of the success.
 */
const changes = (phone: Simulator) => sentTo(phone, "service/process");
/**
 * Reads the order as the estate holds it, whatever the screen shows. Ids are compared strictly, so
 * it takes a number, and an unknown one gives undefined.
 */
const orderIn = (phone: Simulator, id: number) =>
  phone.estate.serviceOrders.all.find(order => order.id === id);

/**
 * Opens a detail screen on a made-up order: the given fields are laid over a repair with id 7, so
 * a case names just what matters to it.
 */
async function openDetail(route: "ComplaintDetailPage" | "ReportRepairsDetailPage", order: object) {
  const data = { id: 7, areaId: "unit-7", roomCode: "r", projectType: 5, ...order };
  const phone = open({
    route,
    prepare: simulator => simulator.answer("service/detail", { code: "200", data }),
  });
  await pass(1000);
  return phone;
}

test("a list pages to its end, and its first screen leads back to the host", async () => {
  const phone = open({ keyPage: "kfunction_manager_repair", phone: ANDROID });
  await pass(1000);
  // A repair's row is labelled by its appointment or, without one, by when it was reported.
  // Counting both labels therefore counts rows: one page of ten.
  expect(screen.getAllByText(/^(预约|报修)时间$/)).toHaveLength(10);
  await reachEnd();
  await reachEnd();
  await reachEnd();
  const lists = phone.requests.filter(({ url }) => url.includes("service/list"));
  // Page 1 comes with the opening and the first two reaches of the end bring pages 2 and 3. The
  // third reach must ask for nothing, or a fourth address would stand here.
  expect(lists.map(({ url }) => url.split("?")[1])).toEqual(
    [1, 2, 3].map(page => `xid=xid-1001&projectType=5&current=${page}&size=10&areaId=unit-7`),
  );
  expect(shows("到底了~")).toBe(true);
  await pressBackKey();
  expect(callsOf(phone, "NetworkManager.backToPrevious")).toHaveLength(1);
});

// Each case is a reply and the toasts it leads to. The office's own words win over the general
// text, while a 403 and a lost reply are told by no toast.
test.each([
  [{ code: 403, msg: "无权限" }, []],
  [{ code: "500", msg: "系统繁忙" }, ["系统繁忙"]],
  [{ code: "500" }, ["获取服务列表失败"]],
  [{ lost: true }, []],
])("a list that doesn't arrive (%j) can be asked for again", async (reply, told) => {
  const phone = open({
    keyPage: "kfunction_manager_complaint",
    // Limited to one reply, so that the tap on the screen afterwards gets the estate's real list.
    prepare: simulator => simulator.answer("service/list", { ...reply, times: 1 }),
  });
  // A lost reply has to be given up before the screen can offer another try, hence a wait far
  // beyond that for an ordinary answer.
  await pass(60_000);
  // A failed list must not read as an empty one: the text for no records would tell the resident
  // that there are no complaints.
  expect([toasts(phone), shows("暂无记录")]).toEqual([told, false]);
  await tap(/点击屏幕/);
  await pass(500);
  expect(shows("噪音扰民")).toBe(true);
});

test("a paid repair doesn't read as unpaid where the look after the payment got lost", async () => {
  const phone = open({ keyPage: "kfunction_manager_repair" });
  await pass(1000);
  await tapSlowly("下水道堵塞", "缴费", "支付宝", "确定");
  // Set after the cashier's confirmation, because `askFee` looks at the same address before paying
  // and would pass the loss on instead of the fee.
  phone.answer("service/detail", { lost: true });
  await tapOnHost(phone, "立即支付");
  await pass(3000);
  await pressBackKey();
  await pass(1000);
  expect(shown("报修详情", "待支付", "缴费")).toEqual(["报修详情"]);
});

test("a repair's fee is paid at the cashier, and the order and its list know, however far down it stands", async () => {
  const phone = open({
    keyPage: "kfunction_manager_repair",
    // Reversing the orders moves the unpaid repair to a later page, so the list has to be paged
    // before it can be tapped. `void` drops the array that `reverse` returns.
    prepare: ({ estate }) => void estate.serviceOrders.all.reverse(),
  });
  await pass(1000);
  await reachEnd();
  await reachEnd();
  // This is the sum of another repair. Tapping a sum must not open the cashier.
  await tap("¥120.00");
  expect(shows("支付中心")).toBe(false);
  await tap("待支付");
  await pass(1000);
  await tap("缴费");
  await pass(1000);
  expect(shows("85.50")).toBe(true);
  await tap("确定");
  await tapOnHost(phone, "切到其他应用");
  // The resident comes back from the other app without a result, so the first payment may still go
  // through. Trying again therefore brings a warning of a double charge, which is declined here
  // before another way to pay is chosen.
  await pass(5500);
  await tap("支付宝");
  await tap("确定");
  await tap("取消", /可能会重复扣款/);
  await tap("微信支付");
  await tap("确定");
  await tapOnHost(phone, "立即支付");
  await pass(1000);
  const order = { xid: "xid-1001", roomCode: "room-3-1201", xqId: "unit-7", entityId: 50003 };
  // The body comes from `repairPayment`: `xqId` is the order's `areaId`, `entityId` its id, and
  // the two parts are numbers, 60 + 25.5 making the 85.50 on the screen. Both attempts send the
  // same one.
  expect(sentTo(phone, "doServPrePay")).toEqual(
    Array(2).fill({ ...order, humanAmount: 60, materialAmount: 25.5, payType: 4 }),
  );
  const numbers = callsOf(phone, "NetworkManager.startNativeAction").map(
    ([payment]) => (payment as PayActionRecord).parameters.orderNo,
  );
  // A set of size 1 means that every start of a payment carried the same order number, so the
  // second try pays the first order and opens no new one.
  expect(new Set(numbers).size).toBe(1);
  await tap("返回");
  await pass(1000);
  expect(shown("报修详情", "待支付", "缴费", "待确认")).toEqual(["报修详情", "待确认"]);
  await tap("返回");
  await reachEnd();
  await reachEnd();
  // The sum proves that the row is on the screen again; without it, the missing pay button could
  // just mean that the row wasn't loaded.
  expect(shown("去缴费", "待支付", "¥85.50")).toEqual(["¥85.50"]);
});

// `yuanOf` reads both parts as text. Neither the word for "undecided" nor a missing fee starts
// with a number, so `parseFloat` gives NaN and the body holds null, which can't be mistaken for a
// fee of 0.
test("parts of a fee that nobody has told are sent as none", () => {
  const order = { id: 7, projectType: 5, status: 5, areaId: "unit-7", roomCode: "r", humanFee: "待定" };
  expect(repairPayment(order, "x").body).toMatchObject({ humanAmount: null, materialAmount: null });
});

// Each case has an order's fields, then the words on a complaint and those on a repair. With
// status 5, `payStatus` 1 and `reviewRatingStatus` 1 the complaint awaits confirmation, while the
// repair shows its payment first, as `orderStatus` checks that earlier. Status 8 with
// `reviewRatingStatus` 1 stays closed, since a confirmation needs status 5.
test.each<[Partial<ServiceOrder>, string[], string[]]>([
  [{ status: 2 }, ["待受理", "撤销", "发送"], ["待受理", "撤销", "发送"]],
  [{ status: 3 }, ["处理中", "发送"], ["处理中", "发送"]],
  [{ status: 5, payStatus: 1 }, ["已完成"], ["待支付", "缴费"]],
  [{ status: 5, payStatus: 1, reviewRatingStatus: 1 }, ["待确认", "确认"], ["待支付", "缴费", "评价"]],
  [{ status: 5, reviewRatingStatus: 2, reviewRating: 3 }, ["已完成", "评价"], ["已完成", "评价"]],
  [{ status: 9 }, ["已撤销"], ["已撤销"]],
  [{ status: 8, reviewRatingStatus: 1 }, ["无效关闭"], ["无效关闭"]],
])("%j shows how far an order is and what can be done", async (order, complaint, repair) => {
  const words = ["待受理", "处理中", "待支付", "待确认", "已完成", "已撤销", "无效关闭"];
  // The expected lists must follow this order, as `shown` keeps it. Matching goes by whole texts:
  // the withdrawn state contains the word of the withdraw button, yet a case with status 9 expects
  // the state alone.
  const all = [...words, "撤销", "缴费", "发送", "确认", "评价"];
  for (const [route, expected] of [
    ["ComplaintDetailPage", complaint],
    ["ReportRepairsDetailPage", repair],
  ] as const) {
    const { view } = await openDetail(route, order);
    expect(shown(...all)).toEqual(expected);
    expect(screen.queryAllByLabelText("3星")).toHaveLength(order.reviewRating ? 1 : 0);
    view.unmount();
  }
});

// In the first case the room's name already contains "3栋", so the building is left out; in the
// second "101" doesn't, so it is put between. Without a room the result is empty, even though
// community and building are known.
test.each([
  ["花园小区", "3栋", "3栋1单元101", "花园小区 3栋1单元101"],
  ["花园小区", "3栋", "101", "花园小区 3栋 101"],
  ["花园小区", undefined, "101", "花园小区 101"],
  ["花园小区", "3栋", undefined, ""],
])("%s, %s and %s are at %j", (areaName, buildingName, roomName, location) => {
  expect(locationOf({ areaName, buildingName, roomName } as ServiceOrder)).toBe(location);
});

// Of three addresses the middle one is empty, and one photo is expected: the list is cut there,
// not filtered, which would leave two. The first address has another one inside it, and the
// picture is loaded from the inner one.
test("the pictures of a complaint end at the first empty address, and are found at their own", async () => {
  const imgUrls = ["https://store.test/https://estate.test/a.png", "", "https://estate.test/b.png"];
  await openDetail("ComplaintDetailPage", { status: 3, imgUrls });
  expect(screen.getAllByLabelText(/^照片/)).toHaveLength(1);
  const photos = screen.UNSAFE_getAllByType(Image).map(({ props }) => props.source.uri);
  expect(photos).toContain("https://estate.test/a.png");
});

test("an order that can't be had closes its screen", async () => {
  const phone = open({
    keyPage: "kfunction_manager_report",
    detailId: "60017",
    prepare: simulator => simulator.answer("service/detail", { code: "500" }),
  });
  await pass(1000);
  expect(toasts(phone)).toEqual(["获取详情失败"]);
  // Other host calls may stand between these, so just the two kinds are kept. Their order counts:
  // the failure is logged before the screen is handed back.
  const last = phone.calls.map(({ operation }) => operation).filter(name => /logError|backTo/.test(name));
  expect(last).toEqual(["logErrorMsg", "backToPrevious"]);
});

test("an order is withdrawn once, and its answer closes no other screen", async () => {
  const phone = open({ keyPage: "kfunction_manager_complaint", phone: ANDROID });
  await pass(1000);
  await tap("待受理");
  await pass(1000);
  phone.answer("service/process", { code: "500", msg: "物业已受理", times: 1 });
  await tap("撤销");
  expect([toasts(phone), shows("投诉详情")]).toEqual([["物业已受理"], true]);
  // The delay keeps the withdrawal under way while the resident taps again and leaves, so its
  // answer arrives when the list is in front.
  phone.answer("service/process", { delay: 3000, times: 1 });
  await tap("撤销");
  await tap("撤销");
  await pressBackKey();
  await pass(4000);
  // One refused attempt and one that went through; the second tap during the delay sent nothing.
  expect(changes(phone)).toHaveLength(2);
  expect([screen.getAllByText("已撤销").length, shows("待受理")]).toEqual([2, false]);
  expect(callsOf(phone, "NetworkManager.backToPrevious")).toEqual([]);
});

test("an order that the office has moved on shows so after a refusal, and so does its list", async () => {
  const phone = open({ keyPage: "kfunction_manager_complaint" });
  await pass(1000);
  await tap("待受理");
  await pass(1000);
  const { serviceOrders } = phone.estate;
  const order = serviceOrders.all.find(({ projectType, status }) => projectType === 2 && status === 1);
  // Stops with a clear reason if the estate has no such complaint, and lets the compiler treat
  // `order` as present below.
  if (!order) throw new Error("No complaint is waiting");
  serviceOrders.accept(order, "赵国庆");
  await tap("撤销");
  await pass(1000);
  // After the refusal the order is looked at anew. Once accepted it can't be withdrawn but still
  // takes messages, which is status 3 by `canWithdraw` and `takesMessages`.
  expect(shown("待受理", "撤销", "发送")).toEqual(["发送"]);
  serviceOrders.finish(order);
  await type("补充信息", "车还在");
  await tap("发送");
  await pass(1000);
  expect(toasts(phone)).toEqual(["物业已受理，不能撤销", "服务已结束，不能补充信息"]);
  expect(shown("发送", "确认")).toEqual(["确认"]);
  await tap("返回");
  await pass(1000);
  expect(shows("待受理")).toBe(false);
});

test("the list learns that an order has moved on also when the resident is back there before the refusal", async () => {
  const phone = open({ keyPage: "kfunction_manager_complaint", phone: ANDROID });
  await pass(1000);
  await tap("待受理");
  await pass(1000);
  const { serviceOrders } = phone.estate;
  const order = serviceOrders.all.find(({ projectType, status }) => projectType === 2 && status === 1);
  if (order) serviceOrders.accept(order, "赵国庆");
  phone.answer("service/process", { delay: 2000 });
  await tap("撤销");
  await pressBackKey();
  await pass(1000);
  // One second into a delay of two, the list still shows what it loaded before the office
  // accepted. It has to change when the refusal arrives, though the detail screen is gone by then.
  expect(shows("待受理")).toBe(true);
  await pass(3000);
  expect([toasts(phone), shows("待受理")]).toEqual([["物业已受理，不能撤销"], false]);
});

test("an order that was confirmed shows so, and so does its list, though the answer got lost", async () => {
  const phone = open({ keyPage: "kfunction_manager_repair" });
  await pass(1000);
  await tap("待确认");
  await pass(1000);
  await tap("评价");
  await pass(1000);
  phone.answer("service/process", { lost: true });
  // The order is asked for before the rating, and again after it.
  phone.answer("service/detail", { delay: 1 });
  phone.answer("service/detail", { lost: true });
  await tap("确定");
  // Two lost replies follow one another here, the rating's and that of the look after it, so the
  // wait is twice the 31 seconds that one gets below.
  await pass(62_000);
  // This time the rating reaches the estate and just its answer is lost. The resident is told the
  // same as before, and a later look at the order has to reveal that it is confirmed.
  phone.answer("service/process", { lost: "answer" });
  await tap("确定");
  await pass(31_000);
  expect(toasts(phone)).toEqual(Array(2).fill("网络异常，请检查后重试！"));
  await tap("返回");
  await pass(1000);
  expect(shown("报修详情", "待确认", "已完成")).toEqual(["报修详情", "已完成"]);
  await tap("返回");
  await pass(1000);
  expect(shown("报修详情", "待确认")).toEqual([]);
});

test("a message that isn't sent stays in its field", async () => {
  // A message has opened the order while the host shows the resident's other estate.
  const params = { unitId: "unit-9" };
  const phone = open({ keyPage: "kfunction_manager_complaint", detailId: "20011", params });
  await pass(1000);
  await tap("发送");
  await type("补充信息", " 车还在 ");
  phone.answer("service/process", { lost: true, times: 1 });
  await tap("发送");
  await pass(60_000);
  expect(screen.getByPlaceholderText("补充信息").props.value).toBe(" 车还在 ");
  await tap("发送");
  await pass(1000);
  expect(toasts(phone)).toEqual(["请输入回复内容", "网络异常，请检查后重试！", "发送成功"]);
  expect(screen.getByPlaceholderText("补充信息").props.value).toBe("");
  expect(shows(/车还在/)).toBe(true);
  const message = { xid: "xid-1001", cid: 20011, opType: 6, areaId: "unit-7", projectType: 2, type: 2 };
  // Index 1 is the retry, since the empty message sent no request and the first one was lost. The
  // community is the order's own, unit-7, not the unit-9 the screen was opened with, and the text
  // goes out with its spaces untrimmed.
  expect(changes(phone)[1]).toEqual({ ...message, content: " 车还在 ", eventSourceChannel: 1 });
});

test("a message that is being written outlives a payment elsewhere, also where the order can't be had anew", async () => {
  const phone = await openDetail("ReportRepairsDetailPage", { status: 3 });
  await type("补充信息", "周末在家");
  phone.answer("service/detail", { lost: true });
  // A payment result makes the open order load again. That look is lost, which must neither bring
  // a toast nor draw the message field anew and empty it.
  phone.emit("payResult", true);
  await pass(31_000);
  expect(toasts(phone)).toEqual([]);
  expect(screen.getByPlaceholderText("补充信息").props.value).toBe("周末在家");
});

test("a finished order is confirmed with stars and, if the resident likes, a word", async () => {
  const phone = open({
    route: "ReportRepairsDetailPage",
    params: { xid: "xid-1001", unitId: "unit-9", id: 50004 },
  });
  await pass(1000);
  await tap("评价");
  await pass(1000);
  phone.answer("service/process", { code: "500", times: 2 });
  await tap("确定");
  await type(/请评价内容/, "好");
  await type(/请评价内容/, "");
  await tap("确定");
  await tap("1星");
  expect(shows("非常不满意")).toBe(true);
  await tap("确定");
  await pass(1000);
  expect(toasts(phone)).toEqual(["提交失败", "提交失败", "提交成功"]);
  const { payStatus, areaId } = orderIn(phone, 50004) ?? {};
  const body = { cid: 50004, opType: 12, payStatus, areaId, type: 2 };
  // Five stars are sent if none are tapped. A word that was typed and deleted goes as an empty
  // text, while an untouched field sends no `content`.
  expect(changes(phone)).toMatchObject([{ ...body, star: 5 }, { content: "" }, { star: 1, content: "" }]);
  // Needs a check of its own, because `toMatchObject` passes over fields that it isn't given.
  expect(changes(phone)[0]).not.toHaveProperty("content");
  expect(shown("服务确认", "报修详情", "已完成")).toEqual(["报修详情", "已完成"]);
  expect(screen.getByLabelText("1星")).toBeTruthy();
});

test("an order that was rated asks for no second rating, whatever older and failed looks tell", async () => {
  const phone = open({ keyPage: "kfunction_manager_repair", detailId: "50004" });
  await pass(1000);
  await tap("评价");
  await pass(1000);
  // Replays the reply of the first look, from before the rating, and delays it by five seconds. It
  // thus arrives after the rating and must not bring the confirmation back.
  phone.answer("service/detail", { ...(phone.requests[0].reply as object), delay: 5000 });
  phone.emit("payResult", true);
  await pass(100);
  // The order is asked for before the rating, again after it, and when the resident is back.
  phone.answer("service/detail", { delay: 1 });
  phone.answer("service/detail", { code: "500", times: 2 });
  await tap("确定");
  // Looks once before the outdated reply has arrived and once after it: 1 second, then 6 in all.
  for (const time of [1000, 5000]) {
    await pass(time);
    expect(shown("报修详情", "待确认", "已完成", "评价")).toEqual(["报修详情", "已完成"]);
  }
  expect(toasts(phone)).toEqual(["提交成功", "获取详情失败"]);
});

test("a repair that the partner pays and confirms meanwhile doesn't become due again, and shows so", async () => {
  const phone = open({ keyPage: "kfunction_manager_repair", detailId: "50003" });
  await pass(1000);
  await tap("评价");
  await pass(1000);
  phone.partner("pays a repair's fee", "50003");
  phone.partner("confirms an order at the office", "50003");
  await tap("确定");
  await pass(1000);
  // The confirmation screen was opened while the repair was unpaid, yet it sends 2: the pay status
  // comes from the look just before the rating, not from the opening.
  expect(changes(phone)).toMatchObject([{ payStatus: 2 }]);
  expect(toasts(phone)).toEqual(["该服务无需确认"]);
  await tap("返回");
  await pass(1000);
  expect(shown("缴费", "评价", "已完成")).toEqual(["评价", "已完成"]);
});

test("of two looks at a repair the older one doesn't make it due again", async () => {
  const phone = open({ keyPage: "kfunction_manager_repair", detailId: "50003" });
  await pass(1000);
  expect(shows("缴费")).toBe(true);
  // The first look gets the unpaid state after two seconds, the second the paid one at once.
  // Replies thus arrive in reverse, and the one asked for earlier must be ignored.
  phone.answer("service/detail", { ...(phone.requests[0].reply as object), delay: 2000 });
  phone.emit("payResult", true);
  phone.partner("pays a repair's fee", "50003");
  phone.emit("payResult", true);
  await pass(1000);
  expect(shows("缴费")).toBe(false);
  await pass(2000);
  expect(shows("缴费")).toBe(false);
});

// The number is how many orders end up paid in the ledger: the partner's own payment in the first
// case, none in the second.
test.each([
  ["the partner has paid the repair", (phone: Simulator) => phone.partner("pays a repair's fee"), 1],
  [
    "the office has changed the fee",
    ({ estate: { serviceOrders } }: Simulator) => {
      // The new total is again the sum of its parts, 60 + 39 = 99. `askFee` compares the totals as
      // numbers, so 99 against the 85.5 that the cashier was opened with refuses the payment.
      const repair = serviceOrders.all.find(({ id }) => id === 50003);
      Object.assign(repair ?? {}, { totalPrice: "99.00", materialFee: "39.00" });
    },
    0,
  ],
])("once %s, nothing more is paid at an open cashier", async (_, happen, paid) => {
  const phone = open({ keyPage: "kfunction_manager_repair" });
  await pass(1000);
  await tap("去缴费", "下水道堵塞");
  await pass(1000);
  await tap("确定");
  await tapOnHost(phone, "取消支付");
  happen(phone);
  await tap("确定");
  // The one start is that of the cancelled payment. The second confirmation is refused before the
  // host is asked to pay.
  expect(callsOf(phone, "NetworkManager.startNativeAction")).toHaveLength(1);
  expect(toasts(phone)).toEqual(["支付已取消", "费用已支付或已变更，请返回查看"]);
  expect(phone.estate.ledger.orders.filter(order => order.paid)).toHaveLength(paid);
});
