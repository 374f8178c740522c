/*
 * Shapes the ledger's fees into bills, prices, orders and receipts for the second edition. Each
 * handler reads the ledger at the time of the request, and the shared property payment functions
 * do the reckoning. calcOrderFee prices a choice of fees without ordering, doPrePay makes the
 * order, and queryPayResult answers for it afterwards.
 */
import { countFloatMul } from "../../../../src/common/payment/money";
import { PayConstants } from "../../../../src/common/payment/payTypes";
import { answering, Refusal, type Service } from "../../../estate/service";
import {
  type Fee,
  feesIn,
  monthsOf,
  owedOf,
  packOf,
  roomOf,
  unpaidMonths,
} from "../../property/propertyPayment/fees";
import { matchOffers, priceOf, promotionList } from "../../property/propertyPayment/offers";
import { doPrePay, queryPayResult } from "../../property/propertyPayment/orders";
import { receiptDetail, receiptPage } from "../../property/propertyPayment/receipts";
import { bankPage } from "../bankPages";

/** A month in this edition's form: it stands in its year, and names only itself. */
const pack = (fees: Fee[], total?: "whole") => {
  // The year is taken out because both callers already use it as the key above the month.
  const { year: _, month, ...rest } = packOf(fees, total);
  return { monthBegin: String(month), ...rest };
};

/** The second edition's bills, offers, orders and receipts. Some of it is asked for through the host, which posts. */
export const bills: Service = (app, state) => {
  const { get, post } = answering(app, "/tessel-ecommunity-api/outapi");
  const ledger = () => state().ledger;

  /** Nothing at all for a house that owes nothing. */
  post("/fee/unpaid-statistics/query", body => {
    const months = unpaidMonths(ledger(), roomOf(body));
    if (months.length === 0) return undefined;
    return { totalDueAmount: owedOf(months.flat()) / 100, cycleCount: months.length };
  });

  get("/fee/replace-pay/type", ({ xqId }) => String(state().lifePay.office(xqId).choice));

  get("/fee/replace-pay/query", query => {
    const years: Record<string, Record<string, object>> = {};
    for (const fees of unpaidMonths(ledger(), roomOf(query))) {
      const [{ year, month }] = fees;
      // Spreading the year's earlier months keeps them beside the new one; for the first month of
      // a year there is nothing to spread, which is harmless.
      years[year] = { ...years[year], [month]: pack(fees) };
    }
    return years;
  });

  /** A whole year on each page, the newest first; in it the months from the first on. */
  post("/fee/bill/page", body => {
    const months = monthsOf(ledger(), roomOf(body));
    // Pages count from 0 and follow the order in which the years first appear among the months.
    // With months of 2024 and then 2023, page 1 is 2023, and page 2 gets an empty object.
    const year = [...new Set(months.map(([fee]) => fee.year))][body.pageNo];
    if (!year) return {};
    // The filter makes a new array, so reversing it leaves the ledger's months in their order.
    const inYear = months.filter(([fee]) => fee.year === year).reverse();
    return { [year]: inYear.map(fees => pack(fees, "whole")) };
  });

  post("/prom/query", () => promotionList(ledger()));
  post("/prom/match", body => matchOffers(ledger(), body));

  post("/wy/payment/calcOrderFee", body => {
    const { fees, promotion, eCoupon, pay } = priceOf(ledger(), feesIn(ledger(), body.dueList), body);
    // The app sends yuan and the ledger holds hundredths, so 12.34 has to meet fees of 1234. The
    // check is against the fees before promotion and coupon, and is skipped when no total is sent.
    if (body.totalAmount !== undefined && countFloatMul(100, body.totalAmount) !== fees)
      throw new Refusal("500", "账单金额有误，请刷新后重试");
    return {
      feeInitAmount: fees / 100,
      feePromAmount: promotion / 100,
      feeEccardAmount: eCoupon / 100,
      feePriceAmount: pay / 100,
      feePayAmount: pay / 100,
    };
  });

  post("/wy/payment/doPrePay", body => {
    const order = doPrePay(ledger(), body);
    // For this one way to pay, payInfo becomes a bank page in a copy, so the order itself keeps
    // its own payInfo.
    return body.payType === PayConstants.PayTypeCCB ? { ...order, payInfo: bankPage(order.payInfo) } : order;
  });
  get("/wy/payment/queryPayResult", query => queryPayResult(ledger(), query));

  get("/arreceive/rechis/list", query => receiptPage(ledger(), roomOf(query), Number(query.pageNo)));
  get("/arreceive/rechis/detail", query => receiptDetail(ledger(), query));
};
