/*
 * Answers payments, recharges and queries for the consume card, translating between yuan in
 * requests and whole fen in `ConsumeCard`. Every route goes through `cardOf`, which refuses a
 * stranger's id before anything changes. A payment lowers the balance at once; a recharge only
 * leaves an open transfer, whose `payInfo` leads the wallet area to it for crediting.
 */
import { fenOf, yuan } from "../../../estate/replies/money";
import { answering, Refusal, type Service } from "../../../estate/service";
import { walletOf } from "../Wallet";
import { payInfoOf, type Transfer } from "./ConsumeCard";

/** The issuer of the consume card. Its sums are yuan. */
export const consumeCardService: Service = (app, state) => {
  const { post } = answering(app, "/tessel-ecommunity-api/outapi/switchapi/wygl/cardpayment");

  /** The resident's card, if it is the one that a request names. */
  const cardOf = (xid: string, cardId?: string) => {
    // Called only for its refusal of an unknown id; the wallet itself isn't needed.
    walletOf(state(), xid);
    const { consumeCard } = state();
    // The detail route names no card, so a missing id passes.
    if (cardId !== undefined && cardId !== consumeCard.cardId) throw new Refusal("404", "消费卡不存在");
    return consumeCard;
  };

  post("/pay", ({ xid, cardId, merchantId, amount, remark }) => {
    const card = cardOf(xid, cardId);
    if (merchantId !== card.merchantId) throw new Refusal("404", "商户不存在");
    const { orderNo } = card.pay(fen(amount), remark);
    return { orderNo, balance: yuan(card.balance) };
  });

  // The balance is told as it will be once the money has come.
  post("/recharge", ({ xid, cardId, amount, payType }) => {
    const card = cardOf(xid, cardId);
    if (payType !== 1) throw new Refusal("400", "暂不支持该充值方式");
    // Changes no balance yet. With 16350 fen on the card, a recharge of 50 yuan is answered with
    // the yuan for 21350, while the card keeps 16350.
    const recharge = card.orderRecharge(fen(amount));
    return {
      orderNo: recharge.orderNo,
      payInfo: payInfoOf(recharge),
      balance: yuan(card.balance + recharge.amount),
    };
  });

  post("/transfer/detail", ({ xid, orderNo }) => {
    const card = cardOf(xid);
    const transfer = card.transfer(orderNo);
    const { kind, amount, remark, time } = transfer;
    const recharge = kind === "recharge";
    return {
      ...standing(transfer),
      orderNo,
      amount: yuan(amount),
      target: recharge ? card.cardName : card.merchantName,
      typeStr: recharge ? "支付宝" : "消费卡",
      timeStr: time,
      remark,
    };
  });
};

function standing({ kind, done }: Transfer): { status: number; statusStr: string } {
  // Only a recharge can be open, since `pay` notes its transfer as done.
  if (!done) return { status: 1, statusStr: "待支付" };
  return { status: 3, statusStr: kind === "recharge" ? "充值成功" : "支付成功" };
}

function fen(amount: unknown): number {
  const whole = fenOf(Number(amount));
  // Takes numbers only, so the text "12.5" is refused. Dividing back finds parts of a fen: 12.5
  // gives 1250 and returns to 12.5, but 12.345 can't return from whole fen. NaN fails the
  // comparison too, and zero or less fails the last one.
  if (typeof amount !== "number" || whole / 100 !== amount || whole < 1)
    throw new Refusal("400", "金额有误，请重新输入");
  return whole;
}
