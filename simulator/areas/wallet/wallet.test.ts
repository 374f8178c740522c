/*
 * Tests the wallet's password lock, scanned payments and the consume card by sending requests as
 * the app does, to a phone simulated afresh for each case. Pay passwords go through the host's
 * `UnionPayManager` first, so that a request carries only the sealed text. What a request has
 * changed is checked in later replies or directly in the estate's state.
 */
import { askHost, fromHost } from "../../../src/common/Requests";
import { UnionPayManager } from "../../../src/host/UnionPayManager";
import { pass, simulate } from "../../../test/kit";
import { resident } from "../../phone/resident";
import { wallet } from "./area";
import { FIRST_PASSWORD } from "./Wallet";

const { userId, xid } = resident;

/**
 * The request is started first and `pass(0)` runs while it is under way; awaiting the answer comes
 * last.
 */
async function ask<T = object>(path: string, parameters: object) {
  const answer = askHost<T>(path, parameters);
  await pass(0);
  return answer;
}

/**
 * Turns the callback of the host into a promise. The sealed record is plain text, not JSON, hence
 * `as: "text"`.
 */
async function encrypted(record: object): Promise<string> {
  const answer = fromHost(told => UnionPayManager.payPasswordRsaEncryptString(JSON.stringify(record), told), {
    as: "text",
  });
  await pass(0);
  return String((await answer).result);
}

const control = "tessel-app-api/main/control";

test("Five wrong passwords lock the payments until a new one is set; nothing on the way tells its digits", async () => {
  const phone = simulate();
  const check = async (payPassword: string) =>
    ask(`${control}/checkPayPasswordAndErrCount`, { data: await encrypted({ userId, payPassword }) });

  // Four wrong tries leave `errNumPass` true; the fifth reaches `maxErrNum` and turns it false.
  for (const errNumPass of [true, true, true, true, false])
    expect(await check("999999")).toMatchObject({ data: { pwdPass: false, errNumPass, maxErrNum: 5 } });
  // Once locked, even the right password doesn't pass, and asking without a password tells of the
  // lock too.
  expect(await check(FIRST_PASSWORD)).toMatchObject({ data: { pwdPass: false, errNumPass: false } });
  expect(await ask(`${control}/checkInputPayPwdNum`, { xid })).toMatchObject({ data: { errNumPass: false } });

  const set = async (payPassword: string) =>
    ask(`${control}/setUserPayPassword`, { data: await encrypted({ userId, payPassword }) });
  // Setting the password already in use is refused with 488. A different one is accepted, and the
  // check after it shows the lock gone.
  expect(await set(FIRST_PASSWORD)).toMatchObject({ ok: false, reply: { code: "488" } });
  expect(await set("260371")).toMatchObject({ ok: true });
  expect(await check("260371")).toMatchObject({ data: { pwdPass: true, errNumPass: true } });
  // The recorded requests and host calls hold whole bodies, so a password sent unsealed anywhere
  // would show up here as digits.
  expect(JSON.stringify([phone.requests, phone.calls])).not.toMatch(/999999|147258|260371/);
});

describe("A scanned payment", () => {
  const card = { pan: "6217001234567890123", phone: resident.telephone, reservedPhone: resident.telephone };
  const order = { ...card, xid, deviceID: "1", transSeq: "Q1", mchntNm: "便利店" };

  // Sums are in fen, and what is paid plus what the coupon takes off must give the amount: 1499 +
  // 500 = 1999. A twentieth of 1999 is 99.95, for which the third case has a whole 100 off and
  // 1899 to pay. In the fourth, 1499 + 400 is only 1899, so it is refused.
  test.each([
    ["without a coupon", { amount: 29, transAt: 29, ticketAt: 0 }, "200"],
    ["with a sum off", { amount: 1999, transAt: 1499, ticketAt: 500, ticketInfo: "ccb-5" }, "200"],
    [
      "with a share off, less than a fen of it",
      { amount: 1999, transAt: 1899, ticketAt: 100, ticketInfo: "ccb-95" },
      "200",
    ],
    ["whose sums don't fit", { amount: 1999, transAt: 1499, ticketAt: 400, ticketInfo: "ccb-5" }, "500"],
    [
      "with another card's coupon",
      { amount: 1999, transAt: 1899, ticketAt: 100, ticketInfo: "cmb-1" },
      "500",
    ],
  ])("%s", async (_, sums, code) => {
    const phone = simulate();
    const pay = async () => {
      const encryptedPwd = await encrypted({ payPassword: FIRST_PASSWORD });
      return ask<{ transSeq: string }>("tessel-app-api/app/payment/payScanQrCode", {
        ...order,
        ...sums,
        encryptedPwd,
      });
    };
    const answer = await pay();
    expect(answer.reply?.code).toBe(code);
    // The second try sends the same order `Q1`. After a success it is refused as well, so the list
    // below still holds one payment; after a refusal it holds none.
    expect(await pay()).toMatchObject({ ok: false });
    const { payments } = phone.estate.cardPayments;
    expect(payments).toHaveLength(code === "200" ? 1 : 0);
    if (!answer.ok) return;
    const oriTransSeq = answer.data.transSeq;
    const record = await ask("tessel-app-api/app/payment/checkUnionPayOrderStatus", { xid, oriTransSeq });
    expect(record).toMatchObject({ data: { transAt: (sums.transAt / 100).toFixed(2) } });
  });
});

test("A consume card pays what it holds; a recharge counts once its money has come, and only once", async () => {
  const { estate } = simulate();
  const { consumeCard } = estate;
  const { cardId, merchantId } = consumeCard;
  const service = "tessel-ecommunity-api/outapi/switchapi/wygl/cardpayment";
  const pay = (amount: number) => ask(`${service}/pay`, { xid, cardId, merchantId, amount, remark: "" });
  // The balance is in fen but `pay` takes yuan: 163.51 is one fen more than the card holds, and
  // 163.5 empties it exactly.
  expect(consumeCard.balance).toBe(16_350);
  expect(await pay(163.51)).toMatchObject({ ok: false, reply: { code: "445" } });
  expect(await pay(163.5)).toMatchObject({ data: { balance: "0.00" } });

  const recharge = { xid, cardId, amount: 0.29, payType: 1 };
  const ordered = await ask<Record<"orderNo" | "payInfo" | "balance", string>>(
    `${service}/recharge`,
    recharge,
  );
  // The cast only satisfies the compiler; a refused recharge would fail at the next expectation.
  const { data } = ordered as Extract<typeof ordered, { ok: true }>;
  expect(data.balance).toBe("0.29");
  const status = async () => ask(`${service}/transfer/detail`, { xid, orderNo: data.orderNo });
  expect(await status()).toMatchObject({ data: { status: 1 } });
  const bill = wallet.payable?.(data.payInfo, estate);
  // Paying the same bill twice must add the money once. The 29 also checks the rounding, as 0.29 *
  // 100 is slightly below 29 in floating point.
  bill?.pay();
  bill?.pay();
  expect(consumeCard.balance).toBe(29);
  expect(await status()).toMatchObject({ data: { status: 3, amount: "0.29" } });
  // A paid order has no bill any more, so the same `payInfo` finds nothing.
  expect(wallet.payable?.(data.payInfo, estate)).toBeUndefined();
});
