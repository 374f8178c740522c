/*
 * Makes what the host passes to a wallet screen when it opens: a scanned merchant order, a bill,
 * or the data behind a home tile. The tiles' functions get the estate's state at launch, so a
 * screen opens with the password and transfers of that moment.
 */
import barcode from "@mdi/svg/svg/barcode-scan.svg?raw";
import chip from "@mdi/svg/svg/credit-card-chip-outline.svg?raw";
import card from "@mdi/svg/svg/credit-card-outline.svg?raw";
import plus from "@mdi/svg/svg/credit-card-plus-outline.svg?raw";
import password from "@mdi/svg/svg/form-textbox-password.svg?raw";
import scan from "@mdi/svg/svg/qrcode-scan.svg?raw";
import receipt from "@mdi/svg/svg/receipt-text-outline.svg?raw";
import type { EstateState } from "../../estate/state";
import type { Opening } from "../../host/Host";
import type { Area, Tile } from "../Area";
import type { Transfer } from "./consumeCard/ConsumeCard";

/** What the host read from a merchant's code. Each scan makes an order of its own; some codes fix its sum, in fen. */
export const merchantOrder = (amount?: number): Opening => ({
  keyPage: "scanpay",
  params: {
    amount,
    mchntNm: "锦绣花园便利店",
    mchntCd: "mcht-3301",
    transSeq: `Q${Date.now()}`,
    orderId: `M${Date.now()}`,
    payeeInfo: "payee-3301",
    qrCode: "https://qr.estate.invalid/3301",
  },
});

/**
 * The list goes as JSON text inside the opening, not as an object, and holds the one consume card.
 */
const payment = ({ consumeCard }: EstateState): Opening => {
  const { cardId, cardName, merchantId, merchantName } = consumeCard;
  return { cosumeCardJsonStr: JSON.stringify({ list: [{ cardId, cardName, merchantId, merchantName }] }) };
};

/** A record out of the host's bills. It calls a recharge 3. */
export const billOf = ({ orderNo, kind }: Transfer): Opening => ({
  keyPage: "ruvuvUdoPayDetail",
  orderNo,
  type: kind === "recharge" ? 3 : 2,
});

/**
 * Without `launch` a tile carries no data of its own, as with the payment code and the card list.
 */
const tile = (title: string, icon: string, launch?: Tile["launch"]): Tile => ({
  title,
  icon,
  launch,
  colour: "#ff8a3c",
  group: "缴费",
});

/**
 * `satisfies` checks the tiles yet keeps their exact keys in the type. The scan tile wraps
 * `merchantOrder` in a function of its own, or the state given to `launch` would land in `amount`;
 * called bare, it leaves the sum open.
 */
export const tiles = {
  payCode: tile("付款码", barcode),
  scanpay: tile("扫码付款", scan, () => merchantOrder()),
  bankCardList: tile("银行卡", card),
  setPayPwd: tile("支付密码", password, ({ wallet }) => ({
    params: { hasPayPwd: wallet.password ? 1 : 0 },
  })),
  ruvuvUdoPay: tile("一卡通付款", chip, payment),
  ruvuvUdoRecharge: tile("一卡通充值", plus, ({ consumeCard: { cardId, cardName } }) => ({
    cardId,
    cardName,
  })),
  ruvuvUdoPayDetail: tile("一卡通账单", receipt, ({ consumeCard }) => {
    // A first-time household has no transfers, so this is undefined and the bill opens without an
    // order.
    const last = consumeCard.transfers.at(-1);
    return last ? billOf(last) : {};
  }),
} satisfies Area["tiles"];
