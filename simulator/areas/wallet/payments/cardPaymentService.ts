/*
 * Answers four POST requests under one path: issuing a payment code, listing coupons, paying a
 * scanned order and telling the record of a payment. The first three find their card through
 * `cardOf`, so its refusals come before a code is issued or a payment made. Payments are kept in
 * the estate's `cardPayments`; the `transSeq` a payment replies with is what the status request
 * must send back as `oriTransSeq`.
 */
import { people } from "../../../estate/home/people";
import { yuan } from "../../../estate/replies/money";
import { answering, Refusal, type Service } from "../../../estate/service";
import { resident } from "../../../phone/resident";
import { unsealed } from "../sealedPasswords";
import { walletOf } from "../Wallet";
import { couponsFor } from "./CardPayments";

/** Payment codes, and payments of scanned merchants. Sums arrive in fen; records tell them in yuan. */
export const cardPaymentService: Service = (app, state) => {
  const { post } = answering(app, "/tessel-app-api/app/payment");

  /** The card that is to pay, from a phone that says which one it is. */
  const cardOf = ({ xid, pan, phone, reservedPhone, deviceID }: Record<string, string>) => {
    if (!deviceID) throw new Refusal("400", "设备信息缺失");
    if (phone !== reservedPhone) throw new Refusal("400", "预留手机号有误");
    return walletOf(state(), xid).card(pan, reservedPhone);
  };

  post("/createUnionpayQrCode", body => ({ qrNo: state().cardPayments.issueCode(cardOf(body)).qrNo }));

  post("/checkUnionpayCouponInfo", body => ({ couponList: couponsFor(cardOf(body), body.transAt) }));

  post("/payScanQrCode", body => {
    const wallet = walletOf(state(), body.xid);
    const card = cardOf(body);
    const { payPassword } = unsealed(body.encryptedPwd);
    // The password is tried before `locked` is read, so the message tells the lock as this very
    // attempt left it.
    if (!wallet.tryPassword(payPassword))
      throw new Refusal("500", wallet.locked ? "支付密码已锁定，请重置后再付款" : "支付密码错误");
    // The request's `transSeq` is the merchant's order. It is renamed here because the payment
    // gets a `transSeq` of its own below.
    const { transSeq: order, mchntNm: payee, amount, ticketAt, transAt, ticketInfo } = body;
    const { transSeq, time } = state().cardPayments.pay(
      card,
      { order, payee, amount, ticketAt, transAt },
      ticketInfo,
    );
    return { transSeq, submitTime: time };
  });

  post("/checkUnionPayOrderStatus", ({ xid, oriTransSeq }) => {
    const wallet = walletOf(state(), xid);
    const payment = state().cardPayments.payments.find(({ transSeq }) => transSeq === oriTransSeq);
    if (!payment) throw new Refusal("404", "交易不存在");
    // The card may no longer be in the wallet. The record then says 银行卡 instead of the bank, while
    // the digits still come from the payment: 6217001234567890123 ends in 0123.
    const card = wallet.cards.find(({ bankCardNo }) => bankCardNo === payment.bankCardNo);
    return {
      orderNo: payment.transSeq,
      orderName: "扫码付款",
      statusStr: "支付成功",
      amount: yuan(payment.amount),
      ticketAt: yuan(payment.ticketAt),
      transAt: yuan(payment.transAt),
      payTypeStr: `${card?.bankName ?? "银行卡"}（${payment.bankCardNo.slice(-4)}）`,
      recipient: payment.payee,
      userName: people.resident.username,
      roomName: `${resident.unitName}3栋1201`,
      timeStr: payment.time,
    };
  });
};
