/*
 * Checks the payment code screen against the simulated wallet, whose list of issued codes tells
 * which card each code charges. The tests cover changing the card with slow and failed replies,
 * trying again, opening the record of a payment, and a wallet without cards.
 */
import { shopCharges } from "../../../simulator/areas/wallet/shopCharges";
import { callsOf, open, pass, pressBackKey, shows, tap, toasts } from "../../../test/kit";

const CODE = "tessel-app-api/app/payment/createUnionpayQrCode";
const CARDS = "tessel-app-api/app/bindCard/getCardList";

test("the card shown is the card that the code charges", async () => {
  const phone = open({ keyPage: "payCode" });
  await pass(1000);
  const { codes } = phone.estate.cardPayments;
  expect(shows(/建设银行（0123）/) && shows(codes[0].qrNo)).toBe(true);

  const choose = async (card: RegExp) => {
    await tap(/^使用/);
    await tap(card);
    // Long enough for the 100 ms during which the check mark is seen before the sheet closes and
    // the code is requested.
    await pass(150);
  };
  // Only the first choice is slow, so the second one overtakes it.
  phone.answer(CODE, { delay: 2000 });
  await choose(/工商银行/);
  // Until the new code is there, the old card and its code stay on screen together.
  expect(shows(/建设银行（0123）/) && shows(codes[0].qrNo)).toBe(true);
  // The later choice is answered first, and the earlier answer changes nothing any more.
  await choose(/招商银行/);
  // Longer than the 2000 ms delay, so the overtaken reply has come in as well by the time the
  // screen is looked at.
  await pass(3000);
  const shown = codes.find(({ qrNo }) => shows(qrNo));
  expect(shown?.bankCardNo).toBe("6225881234565678");
  expect(shows(/招商银行（5678）/)).toBe(true);

  phone.answer(CODE, { code: "500", msg: "系统繁忙" });
  await choose(/工商银行/);
  expect(toasts(phone)).toEqual(["系统繁忙"]);
  // A refused change leaves both the card and its code as they were.
  expect(shows(/招商银行（5678）/) && shows(shown?.qrNo ?? "")).toBe(true);
  await tap(/^使用/);
  // The host's event closes the open sheet but doesn't take the card away: the next renewal is
  // still for the card chosen last.
  phone.host.emit("unionPayCodeLogOut");
  await pass(100);
  expect(shows("请选择支付银行卡")).toBe(false);
  await tap("刷新付款码");
  expect(codes.at(-1)?.bankCardNo).toBe("6225881234565678");
  expect(shows(codes.at(-1)?.qrNo ?? "")).toBe(true);
});

test("what fails at first can be tried again", async () => {
  const phone = open({
    keyPage: "payCode",
    // Each request fails once, the cards first and then the code, so the resident has to try again
    // twice.
    prepare: simulator => {
      simulator.answer(CARDS, { code: "500", msg: "系统繁忙" });
      simulator.answer(CODE, { code: "500", msg: "系统繁忙" });
    },
  });
  await pass(1000);
  await tap(/点击屏幕重试/);
  await pass(500);
  // The card is already named although its code has failed; the second retry is for the code
  // alone.
  expect(shows(/建设银行（0123）/)).toBe(true);
  await tap(/点击屏幕重试/);
  expect(shows(phone.estate.cardPayments.codes[0].qrNo)).toBe(true);
  expect(toasts(phone)).toHaveLength(2);
});

// A till may have read the code just before the resident renewed it.
test.each([
  ["that is shown", 1],
  ["from before it was renewed", 0],
])("a payment with the code %s opens its record", async (_, place) => {
  const phone = open({ keyPage: "payCode" });
  await pass(1000);
  await tap("刷新付款码");
  // Codes are kept in the order of issue: place 0 is the one from opening the screen, place 1 the
  // one after the tap on renew.
  const { qrNo } = phone.estate.cardPayments.codes[place];
  // Neither may open a record: the first has an order number but a code that this screen never
  // showed, the second a code from here but no order number.
  for (const payment of [{ payCode: "62", orderNo: "S1" }, { payCode: qrNo }])
    phone.host.emit("scanPayComplete", JSON.stringify(payment));
  await pass(1000);
  expect(shows("交易详情")).toBe(false);
  // The amount is given in hundredths: 1250 is shown as ￥12.50.
  shopCharges(1250, phone, qrNo);
  await pass(1000);
  expect(shows("交易详情") && shows("￥12.50")).toBe(true);
  await pressBackKey();
  // Back from the record leaves for the host at once, without a stop at the payment code.
  expect(callsOf(phone, "NetworkManager.backToPrevious")).toEqual([["payCode"]]);
});

test("without a card there is a way to one", async () => {
  open({ keyPage: "payCode", scenario: "first-time" });
  await pass(1000);
  expect(shows("使用扫一扫付款服务前，请先添加银行卡")).toBe(true);
  await tap("添加银行卡");
  expect(shows("请先设置支付密码，再绑定银行卡。")).toBe(true);
});
