/*
 * Drives the home page on a simulated phone whose resident has several houses unless a test says
 * otherwise. Queued answers to the questions for dues and promotions decide what the page shows,
 * and the tests read the screen, the toasts and the room codes that were sent. Much of this is
 * about order: late answers, failures and retries all have to end with the house that was chosen
 * last.
 */
import { screen } from "@testing-library/react-native";
import type { OrderedAnswer } from "../../../../simulator/estate/Orders";
import type { Simulator } from "../../../../simulator/Simulator";
import { payBy } from "../../../../test/cashiers";
import {
  callsOf,
  open,
  pass,
  pressBackKey,
  sentTo,
  shows,
  tap,
  tapOnHost,
  tapSlowly,
  toasts,
} from "../../../../test/kit";

const DUES = "unpaid-statistics/query";
const PROMOTIONS = "prom/query";
const RETRY = "网络异常，请点击屏幕重试~";
const [FIRST, SECOND] = ["锦绣花园3栋1201", "锦绣花园8栋302"];

/**
 * Any `data` counts as owing something, even with a sum of 0. A house that owes nothing is played
 * by a success without `data`.
 */
const owing = (totalDueAmount: number | string, cycleCount = 3): OrderedAnswer => ({
  code: 200,
  data: { totalDueAmount, cycleCount },
});

async function openHome(prepare?: (simulator: Simulator) => void) {
  const phone = open({
    keyPage: "lifePayList",
    // Several houses are set before the test's own preparation, which can thus still replace them,
    // as the test without a house does.
    prepare(simulator) {
      simulator.host.account.setHousing("several");
      prepare?.(simulator);
    },
  });
  // The edition comes first, then its home.
  await pass(300);
  await pass(300);
  return phone;
}

test("a resident sees what the chosen house owes, also after a payment", async () => {
  const phone = await openHome(phone => phone.answer(DUES, owing("1234.5")));
  expect(screen.getByText("1,234.50")).toBeTruthy();
  expect(screen.getByText("3个未缴清")).toBeTruthy();
  expect(sentTo(phone, DUES)).toEqual([
    expect.objectContaining({
      keyPage: "lifePayList",
      roomCode: "room-3-1201",
      xqId: "unit-7",
      unitId: "unit-7",
    }),
  ]);
  // The host's parameters go along with the request, but this one has to be held back.
  expect(Object.keys(sentTo(phone, DUES)[0])).not.toContain("IDCard");

  // The choice of the second house gets 20 after two seconds, the payment right after it gets 30
  // at once. The older answer thus arrives last and must not replace 30.00.
  phone.answer(DUES, { ...owing(20, 0), delay: 2000 });
  phone.answer(DUES, owing(30, 0));
  await tap(FIRST);
  await tap(SECOND);
  // Nobody is to take the house before for this one.
  expect(screen.queryByText("1,234.50")).toBeNull();
  phone.emit("payResult", true);
  await pass(3000);
  expect(screen.getByText("30.00")).toBeTruthy();
  // A count of 0 leaves the label out altogether.
  expect(screen.queryByText(/个未缴清/)).toBeNull();
  // An event without a result asks for nothing, so three requests remain: the opening, the choice
  // and the payment.
  phone.emit("payResult", null);
  await pass(100);
  expect(sentTo(phone, DUES).map(({ roomCode }) => roomCode)).toEqual([
    "room-3-1201",
    "room-8栋-302",
    "room-8栋-302",
  ]);
});

test("what a house owes stays in sight for who leaves the cashier offline, but not for who has paid it there", async () => {
  const phone = await openHome();
  await tapSlowly("缴费", "支付");
  // A refusal after merely leaving the cashier may cost neither the sum that is already known nor
  // a toast.
  phone.answer(DUES, { code: 500 });
  await pressBackKey();
  await tapSlowly("确认", "返回");
  expect([toasts(phone), shows("1,323.65")]).toEqual([[], true]);
  await tapSlowly("缴费", "支付");
  // Once paid, the old sum no longer holds. A refusal now has to take it away and offer a retry,
  // still without a toast.
  phone.answer(DUES, { code: 500, times: 2 });
  await payBy("支付宝");
  await tapOnHost(phone, "立即支付");
  await pass(1500);
  await tapSlowly("返回");
  expect([toasts(phone), shows("1,323.65"), shows(RETRY)]).toEqual([[], false, true]);
});

test("a house is found, whether its community's id comes as a number or as a text", async () => {
  await openHome(phone => phone.scenario("numbered"));
  expect(screen.getByText(FIRST)).toBeTruthy();
  expect(screen.getByText(/个未缴清/)).toBeTruthy();
});

test("who owes nothing reads why to pay ahead, and gets there from the bills, too", async () => {
  const phone = await openHome(phone => {
    // A success without `data` says that nothing is owed, which is what sends the page to ask for
    // promotions. Their single refusal leaves a line to press, and the second try gets the
    // simulator's own answer.
    phone.answer(DUES, { code: "200" });
    phone.answer(PROMOTIONS, { code: "500", msg: "活动维护中" });
  });
  expect(toasts(phone)).toEqual(["活动维护中"]);
  await tap("优惠信息加载失败，点击重试");
  expect(screen.getByText("预缴优惠活动")).toBeTruthy();
  expect(screen.getByText("预缴一年物业管理费减免一个月")).toBeTruthy();
  expect(screen.queryByText("缴费")).toBeNull();
  await tap("全部账单");
  await pass(1000);
  expect(screen.getByText("预缴")).toBeTruthy();
});

test.each<[string, string, OrderedAnswer, string]>([
  ["the server refuses", DUES, { code: 500, msg: "账单服务维护中" }, "账单服务维护中"],
  ["the server is silent", DUES, { lost: true }, "请求失败，请稍后重试"],
  ["the host fails", "NetworkManager.request", { error: { desc: "网络连接失败" } }, "请求失败，请稍后重试"],
])("when %s, another try is for the same house", async (_, asked, failure, told) => {
  const phone = await openHome();
  // Queued after the opening, so the failure meets the question for the second house.
  phone.answer(asked, failure);
  await tap(FIRST);
  await tap(SECOND);
  // Long enough for the silent server, whose failure shows only after a wait.
  await pass(40_000);
  expect(toasts(phone)).toEqual([told]);
  phone.answer(DUES, owing(5));
  await tap(RETRY);
  await pass(200);
  // The retry looks for the houses again before it asks for the dues, and has to keep the second
  // one through that.
  expect(screen.getByText(SECOND)).toBeTruthy();
  expect(screen.getByText("5.00")).toBeTruthy();
});

test("a house whose dues can't be had keeps nobody from paying for another", async () => {
  const phone = await openHome(phone => phone.answer(DUES, { code: 500 }));
  expect(screen.getByText(RETRY)).toBeTruthy();
  phone.answer(DUES, owing(5));
  // The line with the house must stay above the error view, or there would be no way past a
  // failing house.
  await tap(FIRST);
  await tap(SECOND);
  expect(screen.getByText("5.00")).toBeTruthy();
});

test("a resident without a house here can ask again once there is one", async () => {
  const phone = await openHome(({ host }) => host.account.setHousing("none"));
  await tap("缴费");
  await tap("暂无房屋");
  // Neither the button nor the search for houses may ask for dues while there is no room code to
  // send.
  expect(sentTo(phone, DUES)).toEqual([]);
  phone.host.account.setHousing("several");
  await tap("暂无房屋");
  await tap(SECOND);
  await pass(200);
  // Finding the houses already asks for the dues of the first one; the choice then asks for the
  // second.
  expect(sentTo(phone, DUES).map(({ roomCode }) => roomCode)).toEqual(["room-3-1201", "room-8栋-302"]);

  phone.answer(DUES, { code: 500 });
  await tap(SECOND);
  await tap(FIRST);
  phone.host.account.setHousing("none");
  await tap(RETRY);
  // The failed dues belong to a house that is gone, so the word that there is none takes the place
  // of the error.
  expect(screen.getByText("暂无房屋")).toBeTruthy();
});

test("utility bills belong to no house; records do", async () => {
  const phone = await openHome(phone => phone.answer(DUES, owing(1)));
  await tap(FIRST);
  await tap(SECOND);
  await tap("菜单");
  await tap("交易记录");
  await pass(1000);
  // The room code holds Chinese characters and stands encoded in the address.
  expect(phone.requests.at(-1)?.url).toContain(`roomCode=${encodeURIComponent("room-8栋-302")}`);
  await tap("返回");
  await pass(1000);
  await tap("菜单");
  await tap("支付宝缴费");
  await pass(1000);
  await tap("电费");
  // The host gets the kind of bill alone, although a house was chosen before.
  expect(callsOf(phone, "NetworkManager.lifePayForAlpay")).toEqual([["ELECTRIC"]]);
});
