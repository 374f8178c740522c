/*
 * Builds the address of the bank's page for an order and serves the pages behind it. The first
 * shows the order with a link, and following that link pays it. Both look the order up in the
 * ledger anew, so one that is no longer payable gets the closing page.
 */
import { webPage } from "../../estate/replies/webPage";
import type { Service } from "../../estate/service";
import { payable } from "../property/propertyPayment/orders";

/** Where 建行悦生活 takes the money for an order. With an IP it does so from there alone. */
export function bankPage(payInfo: string, clientIp?: string): string {
  // Encoding keeps payInfo in one path segment even if it contains a slash.
  const address = new URL(`https://bank.estate.invalid/payment/${encodeURIComponent(payInfo)}`);
  if (clientIp) address.searchParams.set("from", clientIp);
  return address.href;
}

/** The bank's page for an order, with a button to pay. */
export const bankPages: Service = (app, state) => {
  const TITLE = "建行悦生活";
  const button =
    "display:block;padding:10px;border-radius:6px;background:#0b5fbf;color:white;text-align:center;text-decoration:none";
  const gone = webPage(TITLE, "<p>订单已支付或已失效，请返回。</p>");

  app.get("/payment/:payInfo", context => {
    const payInfo = context.req.param("payInfo");
    const order = payable(payInfo, state().ledger);
    const from = context.req.query("from");
    if (!order) return context.html(gone);
    // An address made without an IP has no from and skips this comparison.
    if (from && from !== state().lifePay.publicIp)
      return context.html(webPage(TITLE, "<p>您的网络已变化，请返回后重新支付。</p>"));
    // The link is relative to the last path segment: on /payment/abc, "abc/paid" leads to
    // /payment/abc/paid. "paid" alone would lose the order.
    return context.html(
      webPage(
        TITLE,
        `<p>${order.title}</p><p>¥${order.amount}</p>
         <p><a style="${button}" href="${encodeURIComponent(payInfo)}/paid">确认支付</a></p>`,
      ),
    );
  });

  app.get("/payment/:payInfo/paid", context => {
    const order = payable(context.req.param("payInfo"), state().ledger);
    order?.pay();
    return context.html(order ? webPage("支付成功", `<p>已支付 ¥${order.amount}，请返回。</p>`) : gone);
  });
};
