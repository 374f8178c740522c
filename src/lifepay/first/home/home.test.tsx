/*
 * Drives the screens for unpaid fees through a simulated phone: totals, choice of a room, its
 * statement, the cashier and the way back. Tests open a screen by its key, queue answers for a
 * service with `answer`, move the time on with `pass`, and then read what is on screen. Where no
 * answer is queued, the simulator's own house data is used, which is where sums such as 1323.65
 * come from. The statement in `months` is for tests that need known amounts.
 */
import { screen } from "@testing-library/react-native";
import type { Simulator } from "../../../../simulator/Simulator";
import { payBy } from "../../../../test/cashiers";
import {
  callsOf,
  open,
  openOn,
  pass,
  pressBackKey,
  pull,
  sentTo,
  tap,
  tapOnHost,
  toasts,
} from "../../../../test/kit";

/**
 * Parts of service paths, enough for the simulator to tell which request an answer is meant for.
 */
const STATEMENT = "accountstatement/list";
const ROOMS = "amount/list";
const RETRY = /点击(屏幕)?重试/;
const [FIRST, SECOND] = ["3栋1201", "8栋302"];

async function openFrom(keyPage: string, prepare?: (phone: Simulator) => void) {
  const phone = open({
    keyPage,
    // The edition is set first, so that a test's own `prepare` runs after it and has the last
    // word.
    prepare(simulator) {
      simulator.estate.lifePay.change("unit-7", { edition: 1 });
      prepare?.(simulator);
    },
  });
  // The first screen is drawn only once its edition is known.
  await pass(300);
  await pass(300);
  return phone;
}

/**
 * A tap and then a second for the next screen to open and its answers to come.
 */
const go = async (name: string, beside?: string) => {
  await tap(name, beside);
  await pass(1000);
};

/** From the statement to the order's record, which is then left. */
async function payAndReturn(phone: Simulator) {
  // The label is drawn from several children, so they are joined into the text that `tap` looks
  // for, whatever the number in it.
  await go(screen.getByText(/^缴费\(/).props.children.join(""));
  await payBy("支付宝");
  await tapOnHost(phone, "立即支付");
  await pass(1000);
  expect(screen.getByText("交易详情")).toBeTruthy();
  await pressBackKey();
  await pass(1000);
}

/**
 * Amounts may be numbers or strings, as fees 1 and 2 below show, and the sums must come out right
 * with both.
 */
const item = (id: number, amount: number | string, amountDiscount: number | string = 0) => ({
  id,
  name: `费用${id}`,
  amount,
  amountDiscount,
});
/**
 * May is 60.20 + 40.30 = 100.50, and with April's 90 the whole is 190.50. Fee 3 has 10 off, which
 * its 90 already leaves out.
 */
const months = [
  { month: "2024年5月", amount: 100.5, list: [item(1, 60.2), item(2, "40.30")] },
  { month: "2024年4月", amount: 90, list: [item(3, 90, 10)] },
];

const openStatement = (paySelect: number) =>
  openFrom("unPayList", phone => phone.answer(STATEMENT, { code: "200", data: { paySelect, list: months } }));

test("the home tells what is owed and what is saved ahead; a single room's bill opens at once", async () => {
  // The first request for the total gets no answer. After 30 seconds the amount reads "--" with a
  // retry, which then brings the real sum.
  const phone = await openFrom("lifePayList", simulator => simulator.answer("amount/total", { lost: true }));
  expect(screen.getByText("预存一年物业管理费，减免1个月")).toBeTruthy();
  // Each request needs a callback key of its own, or one answer could reach the wrong caller.
  const keys = callsOf(phone, "NetworkManager.request").map(([request]) => Object(request).callBackKey);
  expect(new Set(keys).size).toBe(keys.length);
  await pass(30_000);
  expect(screen.getByText("--")).toBeTruthy();
  await tap(RETRY);
  await pass(200);
  expect(screen.getByText("1,323.65")).toBeTruthy();
  expect(screen.queryByText(RETRY)).toBeNull();
  await go("缴费");
  expect(screen.getByText("未缴费项")).toBeTruthy();
});

test("of several rooms one is chosen, a month of it paid, and the rooms then owe less", async () => {
  const phone = await openFrom("lifePayList", ({ host }) => host.account.setHousing("several"));
  await go("缴费");
  expect(screen.getByText("1323.65")).toBeTruthy();
  await go("缴费", FIRST);
  // A statement opens with everything ticked, so this tap clears it, and the next one leaves a
  // single month chosen.
  await tap("全选");
  await tap(screen.getAllByLabelText(/^选择\d+年\d+月$/)[0].props.accessibilityLabel);
  await payAndReturn(phone);
  expect(screen.getByText("物业费")).toBeTruthy();
  expect(screen.getByText("836.20")).toBeTruthy();
  // Here nothing is unticked, so the second room is paid in full and drops out of the list.
  await go("缴费", SECOND);
  await payAndReturn(phone);
  expect(screen.queryByText(SECOND)).toBeNull();
});

test("whoever has paid everything and comes home reads that nothing is owed", async () => {
  const phone = await openFrom("lifePayList");
  expect(screen.getByText("1,323.65")).toBeTruthy();
  await go("缴费");
  await payAndReturn(phone);
  expect(screen.getByText("未缴费项")).toBeTruthy();
  // With the new total held back for 2 seconds, the old one must be gone after 1 second, before
  // its successor is known.
  phone.answer("amount/total", { delay: 2000 });
  await pressBackKey();
  await pass(1000);
  expect(screen.queryByText("1,323.65")).toBeNull();
  await pass(2000);
  expect(screen.getByText("0.00")).toBeTruthy();
});

test("rooms that didn't arrive don't read as if nothing were owed", async () => {
  // Two failures are queued, one without a message and one with, then an empty list. Only the
  // empty list may read as nothing owed.
  await openFrom("lifePayList", simulator => {
    simulator.host.account.setHousing("several");
    simulator.answer(ROOMS, { code: "500" });
    simulator.answer(ROOMS, { code: "500", msg: "系统繁忙" });
    simulator.answer(ROOMS, { code: "200", data: { list: [] } });
  });
  await go("缴费");
  await tap(RETRY);
  await pass(200);
  expect(screen.getByText("暂无未缴费用")).toBeTruthy();
});

test("a bill that the host opens is paid in part, shows the rest, and leads back to the host", async () => {
  const phone = await openFrom("unPayList");
  // Clears everything, so that the one water bill of 38.70 is all that gets paid. What is left
  // must be 1323.65 - 38.70 = 1284.95.
  await tap("全选");
  await tap(screen.getAllByLabelText(/水费$/)[0].props.accessibilityLabel);
  expect(screen.getByText("38.70")).toBeTruthy();
  // The statement from before the payment is kept, to be sent again 10 seconds late. The event
  // asks for that one, and the reload after the payment gets the failure.
  const { reply } = phone.requests.find(({ url }) => url.includes(STATEMENT)) ?? {};
  phone.answer(STATEMENT, { ...(reply as object), delay: 10_000 });
  phone.emit("payResult", true);
  phone.answer(STATEMENT, { code: "500", msg: "系统繁忙" });
  await payAndReturn(phone);
  // The paid fee must not be in sight as if it were still owed, nor come back with a look from before.
  expect(toasts(phone)).toContain("系统繁忙");
  // By now the late statement has come in. The sum has to stay 0.00, as that statement still holds
  // the paid fee.
  await pass(10_000);
  expect(screen.getByText("0.00")).toBeTruthy();
  await tap(RETRY);
  await pass(200);
  expect(screen.getByText("1284.95")).toBeTruthy();
  await pressBackKey();
  expect(callsOf(phone, "NetworkManager.backToPrevious")).toEqual([["unPayList"]]);
});

test("what is owed is asked for anew when a payment is confirmed while it loads", async () => {
  // The first load is still on its way when the payment is confirmed. Its months must never show,
  // only the simulator's own statement that is asked for next.
  const before = { code: "200", data: { paySelect: 1, list: months }, delay: 5000 };
  const phone = await openFrom("unPayList", simulator => simulator.answer(STATEMENT, before));
  phone.emit("payResult", true);
  await pass(10_000);
  expect(screen.queryByText("2024年5月")).toBeNull();
  expect(screen.getByText("1323.65")).toBeTruthy();
});

test("a fee that was left out stays so when the partner has paid other ones meanwhile", async () => {
  const phone = await openFrom("unPayList");
  // One fee is left out, which leaves ten ticked. After the partner's payment seven are, though a
  // new statement first has everything ticked: the screen unticks by id what was left out.
  await tap(screen.getAllByLabelText(/水费$/)[0].props.accessibilityLabel);
  await go("缴费(10)");
  phone.partner("pays the house's oldest bill");
  await pressBackKey();
  await go("确认");
  expect(screen.getByText("缴费(7)")).toBeTruthy();
  expect(screen.getByText("936.20")).toBeTruthy();
});

// From 190.50, rule 1 takes off fee 1 (130.30) and then April (40.30). Rule 2 ignores the tap on
// the fee and takes off April (100.50). Rule 3 ignores both.
test.each([
  { paySelect: 1, afterItem: "130.30", afterMonth: "40.30" },
  { paySelect: 2, afterItem: "190.50", afterMonth: "100.50" },
  { paySelect: 3, afterItem: "190.50", afterMonth: "190.50" },
])("with rule $paySelect a resident leaves out what the office lets them", async rule => {
  await openStatement(rule.paySelect);
  expect(screen.getByText("190.50")).toBeTruthy();
  await tap("选择2024年5月费用1");
  expect(screen.getByText(rule.afterItem)).toBeTruthy();
  await tap("选择2024年4月");
  expect(screen.getByText(rule.afterMonth)).toBeTruthy();
  // Under rules 1 and 2 something is unticked, so the first tap ticks all and the second clears to
  // 0.00. Under rule 3 all is ticked, so it clears first and ends at 190.50 again.
  await tap("全选");
  await tap("全选");
  expect(screen.getByText(/^(0.00|190.50)$/)).toBeTruthy();
});

test("a discounted fee shows its price; what is chosen goes to the cashier in the order shown", async () => {
  const phone = await openStatement(1);
  // The price is the amount owed plus the discount, 90 + 10, with the 10 shown by itself.
  expect(screen.getByText("100.00元")).toBeTruthy();
  expect(screen.getByText("-10元")).toBeTruthy();
  await tap("选择2024年5月费用1");
  // The refusal doesn't matter here, as only the request is looked at: fees 2 and 3, and 40.30 +
  // 90 = 130.30.
  phone.answer("house/pay", { code: "500" });
  await go("缴费(2)");
  await payBy("支付宝");
  expect(sentTo(phone, "house/pay")).toMatchObject([{ asIds: "2,3", amount: "130.30" }]);
});

test("nothing of another bill shows before this one has arrived, and a failed reload keeps it", async () => {
  const phone = await openFrom("lifePayList", ({ host }) => host.account.setHousing("several"));
  await go("缴费");
  await go("缴费", FIRST);
  await pressBackKey();
  await pass(1000);
  // The store may still hold the first room's fees while the second's are 5 seconds away. The
  // count must be 0 until then.
  phone.answer(STATEMENT, { delay: 5000 });
  await go("缴费", SECOND);
  expect(screen.getByText("缴费(0)")).toBeTruthy();
  await pass(5000);
  expect(screen.getByText("缴费(2)")).toBeTruthy();
  phone.answer(STATEMENT, { code: "500", msg: "系统繁忙" });
  await pull();
  expect(toasts(phone)).toEqual(["系统繁忙"]);
  expect(screen.getByText("缴费(2)")).toBeTruthy();
});

test("a statement keeps its own fees while the host has opened that of another house over it", async () => {
  const phone = await openFrom("unPayList");
  const { view } = phone;
  // Reads through the first screen's own `view`, while `screen` reads the one opened last. The two
  // must not share what is chosen.
  const chosen = () => view.getByText(/^缴费\(/).props.children;
  const before = chosen();
  openOn(phone, { keyPage: "unPayList", params: { roomCode: "room-8栋-302" } });
  await pass(300);
  expect(screen.getByText(/^缴费\(/).props.children).not.toEqual(before);
  expect(chosen()).toEqual(before);
});
