/*
 * Registers the request handlers through which the app reads bills, offers, coupons and receipts
 * and places payment orders. Each handler takes the ledger from the current state, turns the query
 * or body into a room, months or a page, and leaves the work to the sibling modules. Placing an
 * order and asking for its result both go through that ledger, so an order has to be placed before
 * its result can be found.
 */
import { answering, type Service } from "../../../estate/service";
import {
  firstAhead,
  monthNumber,
  monthsAhead,
  monthsOf,
  packOf,
  roomOf,
  thisMonth,
  unpaidMonths,
} from "./fees";
import { couponsWith, matchOffers, promotionList } from "./offers";
import { doPrePay, doServPrePay, queryPayResult } from "./orders";
import { receiptDetail, receiptPage } from "./receipts";

const two = (number: number): string => String(number).padStart(2, "0");

/** "2024-05-31", as the number of its month. */
const monthIn = (date: string): number => {
  // The day is dropped and the leading zero goes with the conversion: "2024-05-31" gives year 2024
  // and month 5.
  const [year, month] = date.split("-").map(Number);
  return monthNumber({ year, month });
};

/** The property platform's addresses for bills, offers, orders and receipts. */
export const platform: Service = (app, state) => {
  const { get, post } = answering(app, "/velt-server-api/outapi/veltapi/custapp");
  // Fetched anew for each request, so handlers don't hold on to a ledger that belongs to an
  // earlier state.
  const ledger = () => state().ledger;

  get("/fee/replace-pay/query", query => unpaidMonths(ledger(), roomOf(query)).map(month => packOf(month)));

  get("/fee/bill/date", query => {
    const years = monthsOf(ledger(), roomOf(query)).map(([{ year }]) => year);
    return { yearList: [...new Set(years)], startYear: String(Math.floor(thisMonth() / 12)) };
  });

  // The year is converted before the strict comparison, so a year sent as text matches too.
  post("/fee/bill/page", body =>
    monthsOf(ledger(), roomOf(body))
      .filter(([{ year }]) => year === Number(body.year))
      .map(month => packOf(month, "whole")),
  );

  get("/fee/prepay/params/query", query => {
    const first = firstAhead(ledger(), roomOf(query));
    return first ? `${first.year}年${two(first.month)}月01日` : null;
  });

  get("/fee/prepay/due/match", query =>
    monthsAhead(ledger(), roomOf(query), monthIn(query.beginYm), monthIn(query.endYm)).map(month =>
      packOf(month),
    ),
  );

  post("/prom/match", body => matchOffers(ledger(), body));
  get("/prom/query", () => promotionList(ledger()));
  get("/prom/ec/count", () => couponsWith(ledger(), 0).length);
  get("/prom/list", ({ status }) =>
    couponsWith(ledger(), status).map(({ ecGiveUnit, ecGiveNum, ecInfo, accsetName, begins, ends }) => ({
      ecGiveUnit,
      ecGiveNum,
      ecInfo,
      accsetName,
      effDateLong: begins.getTime(),
      expDateLong: ends.getTime(),
    })),
  );

  get("/switchapi/app/wygl/unit/bankdetail", () => ledger().accepted);
  post("/wy/payment/doPrePay", body => doPrePay(ledger(), body));
  post("/wy/payment/doServPrePay", body => doServPrePay(ledger(), body));
  get("/wy/payment/queryPayResult", query => queryPayResult(ledger(), query));

  // Pages count from one: "2" gives the seventh to twelfth month that has receipts. Without a
  // number the page is empty.
  get("/arreceive/rechis/list", query => receiptPage(ledger(), roomOf(query), Number(query.current)));
  get("/arreceive/rechis/detail", query => receiptDetail(ledger(), query));
};
