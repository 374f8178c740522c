/*
 * Pins down how answers about money become "paid", "failed" or "unknown", for the three ways in
 * which they come: a wallet's callback, the server's word on an order, and a request that pays by
 * itself. Many rows guard the line between "failed" and "unknown", because a resident who wrongly
 * reads that a payment failed may pay again.
 */
import type { OrderedAnswer } from "../../../simulator/estate/Estate";
import { pass, simulate } from "../../../test/kit";
import { ServiceUrlTable } from "../../shell/network/ServiceUrlTable";
import { callBackKey } from "../Requests";
import { ScreenLife } from "../ScreenLife";
import { payByRequest, queryPayResult, walletOutcome } from "./outcome";

const UNSURE = "支付结果待确认，请以交易记录为准";

// An empty error text still counts as a refusal, since `refusalIn` falls back to the result only
// for a missing error. It has no reason to show, hence 支付失败.
test.each([
  ["a result", undefined, '{"code":200}', "paid", "支付成功"],
  ["a refusal among the results", undefined, '{"code":"6001","msg":"已取消"}', "failed", "已取消"],
  ["an error", '{"desc":"余额不足"}', null, "failed", "余额不足"],
  ["an error without a word", "", null, "failed", "支付失败"],
  ["a payment that isn't over", '{"code":"8000","desc":"正在处理"}', null, "unknown", UNSURE],
  ["a success that isn't its own", undefined, '{"code":22000,"desc":"操作成功"}', "unknown", UNSURE],
  ["a result that it doesn't know", undefined, '{"code":6004,"msg":"未知"}', "unknown", UNSURE],
  ["nothing", undefined, null, "unknown", UNSURE],
  ["a result without a code", undefined, "{}", "unknown", UNSURE],
  ["a result of another form", undefined, "success", "unknown", UNSURE],
])("a wallet answers with %s", (_, error, result, state, desc) => {
  // `toEqual` also makes sure that a wallet's word never carries `isSettled`.
  expect(walletOutcome(error, result)).toEqual({ state, desc });
});

/**
 * The status is JSON text inside the reply, so `queryPayResult` has to parse `payInfo` once more.
 */
const status = (value: unknown): OrderedAnswer => ({ data: { payInfo: JSON.stringify({ status: value }) } });

// Type 4 goes by the status: 2 and "2" find the same key, 3 has no entry and counts as failed, and
// a `payInfo` of "2" parses to a number without a status. For type 1 any successful answer is
// enough, even with null data.
test.each<[payType: 1 | 4, OrderedAnswer, state: string, desc: string]>([
  [4, status(2), "paid", "支付成功"],
  [4, status("2"), "paid", "支付成功"],
  [4, status(6), "failed", "待支付"],
  [4, status(3), "failed", "支付失败"],
  [4, status(null), "unknown", UNSURE],
  [4, { data: {} }, "unknown", UNSURE],
  [4, { data: { payInfo: "2" } }, "unknown", UNSURE],
  [4, { code: "500", msg: "服务繁忙" }, "unknown", UNSURE],
  [1, { data: null }, "paid", "支付成功"],
  [1, { lost: true }, "unknown", UNSURE],
])("of pay type %i the server answers %j", async (payType, answer, state, desc) => {
  simulate().answer("queryPayResult", answer);
  const outcome = queryPayResult(ServiceUrlTable.URL_WY2_PAY.queryPayResult, {
    orderNo: "1",
    payInfo: "",
    payType,
  });
  await pass(60_000);
  // `toMatchObject`, because a status of 2 also brings `isSettled`.
  expect(await outcome).toMatchObject({ state, desc });
});

// The code 500 alone decides nothing: a wrong password is a clear refusal, while 繁忙 and 超时 in the
// text leave the outcome open.
test.each<[OrderedAnswer, state: string]>([
  [{ data: { balance: 12 } }, "paid"],
  [{ code: "445", msg: "余额不足" }, "failed"],
  [{ code: "500", msg: "支付密码错误" }, "failed"],
  [{ code: "500", msg: "系统繁忙" }, "unknown"],
  [{ code: "500", msg: "银行响应超时，请稍后再试" }, "unknown"],
  [{ text: "" }, "unknown"],
  [{ lost: true }, "unknown"],
])("a request that pays gets %j", async (answer, state) => {
  simulate().answer("cardpayment/pay", answer);
  // The list of paid things is empty, so `triesFor` can't find the tries that unknown outcomes
  // leave open.
  const outcome = payByRequest(new ScreenLife(), [], {
    requestUrl: "tessel-ecommunity-api/outapi/switchapi/wygl/cardpayment/pay",
    callBackKey: callBackKey(),
    way: "1",
    parameters: {},
  });
  await pass(60_000);
  expect((await outcome).state).toBe(state);
});
