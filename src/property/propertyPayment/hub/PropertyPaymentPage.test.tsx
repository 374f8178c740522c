/*
 * Runs the hub against a simulated host and server, for a resident with several houses. Answers
 * are queued for each address and used in turn, which lets a test give one house a slow answer and
 * the next a quick one. The tests follow the sum of the chosen months, changes of house, and what
 * is read when bills, coupons or houses can't be had.
 */
import { screen } from "@testing-library/react-native";
import type { OrderedAnswer } from "../../../../simulator/estate/Orders";
import type { Simulator } from "../../../../simulator/Simulator";
import { open, pass, sentTo, tap, toasts } from "../../../../test/kit";

const BILLS = "fee/replace-pay/query";
const COUPONS = "prom/ec/count";
const RETRY = "网络异常，请点击屏幕重试~";
/**
 * The first is the house chosen at opening. Tapping its address opens the picker, and the next tap
 * chooses there.
 */
const [FIRST, SECOND] = ["锦绣花园3栋1201", "锦绣花园8栋302"];

async function openHub(prepare?: (simulator: Simulator) => void) {
  const phone = open({
    keyPage: "kfunction_manager_property_payment",
    // Several houses are set up first, so a test's own preparation can still change that.
    prepare(simulator) {
      simulator.host.account.setHousing("several");
      prepare?.(simulator);
    },
  });
  await pass(300);
  return phone;
}

/**
 * The money goes in as a string or a number, since the sum must cope with both.
 */
const month = (packTotalMoney: number | string, name: number) => ({
  year: 2024,
  month: name,
  packTotalMoney,
  dueList: [{ dueName: "水费", dueTotalAmount: packTotalMoney, dueId: name, meterNo: null }],
});

test("all that is owed is chosen at first, and what stays chosen goes on to be paid", async () => {
  const data = [month("100.50", 5), month(0.1, 4), month(0.2, 3)];
  const phone = await openHub(phone => phone.answer(BILLS, { code: 200, data }));
  expect(screen.getByText("¥100.8")).toBeTruthy();
  await tap("选择2024年5月账单");
  // Adding 0.1 and 0.2 as plain floating numbers gives 0.30000000000000004, so this also checks
  // that the sum is made without such remainders.
  expect(screen.getByText("¥0.3")).toBeTruthy();
  await tap("选择2024年4月账单");
  await tap("选择2024年3月账单");
  expect(screen.getByText("¥0")).toBeTruthy();
  // With nothing chosen the button does nothing, so the hub's own heading is still there a second
  // later.
  await tap("下一步");
  await pass(1000);
  expect(screen.getByText("待缴账单")).toBeTruthy();

  await tap("选择2024年5月账单");
  await tap("选择2024年3月账单");
  await tap("下一步");
  await pass(1000);
  expect(screen.getAllByText(/月账单$/).map(({ props }) => props.children)).toEqual([
    "2024年5月账单",
    "2024年3月账单",
  ]);
  // Fees go back as they came.
  const [{ dueList }] = sentTo(phone, "/prom/match");
  // The string "100.50" and the null meterNo have to arrive unchanged, and April, which was left
  // out, is missing.
  expect(dueList).toEqual([...data[0].dueList, ...data[2].dueList]);
});

test("when a payment's record is left, the bills are there anew, all chosen", async () => {
  const phone = await openHub(phone =>
    phone.answer(BILLS, { code: "200", data: [month(20, 6), month(30, 5)] }),
  );
  await tap("选择2024年6月账单");
  phone.answer(BILLS, { code: "200", data: [month(20, 6)] });
  // A false result changes nothing: the sum stays 30. After true the list is loaded again, and
  // June counts with its 20 although it had been left out.
  phone.emit("payResult", false);
  await pass(100);
  expect(screen.getByText("¥30")).toBeTruthy();
  phone.emit("payResult", true);
  await pass(100);
  expect(screen.getByText("¥20")).toBeTruthy();

  phone.answer(BILLS, { code: "200", data: [] });
  phone.emit("payResult", true);
  await pass(100);
  expect(screen.getByText("暂无待缴账单~")).toBeTruthy();
  expect(screen.queryByText("下一步")).toBeNull();
});

test("a late answer for the house before isn't taken for the chosen one's, nor can its bills be paid", async () => {
  await openHub(phone => {
    // The first bills take 3000 ms and those of the second house 1000, so the older answer arrives
    // last. The coupons are set up alike, with the second request lost.
    phone.answer(BILLS, { delay: 3000 });
    phone.answer(BILLS, { code: "200", data: [month(20, 5)], delay: 1000 });
    phone.answer(BILLS, { code: "200", data: [month(30, 6)], delay: 1000 });
    phone.answer(COUPONS, { code: "200", data: 9, delay: 3000 });
    phone.answer(COUPONS, { lost: true });
  });
  await tap(FIRST);
  await tap(SECOND);
  await pass(4000);
  expect(screen.getByText("¥20")).toBeTruthy();
  // The late 9 belongs to the house before, and for the current one nobody knows the count.
  expect(screen.getByText("共--张")).toBeTruthy();

  await tap(SECOND);
  await tap(FIRST);
  // The old house's bills are still shown at this moment, but next refuses them because they
  // aren't current. The new ones come after 1000 ms, between the two checks below.
  await tap("下一步");
  await pass(900);
  expect(screen.getByText("待缴账单")).toBeTruthy();
  await pass(200);
  expect(screen.getByText("¥30")).toBeTruthy();
});

// Code 500 comes as a number and as a string, and 403 stays without a toast.
test.each<[string, OrderedAnswer, string[]]>([
  ["with a word of its own", { code: 500, msg: "账单服务维护中" }, ["账单服务维护中"]],
  ["without one", { code: "500" }, ["请求失败，请稍后重试"]],
  ["with 403", { code: "403", msg: "无权限" }, []],
  ["with no reply", { lost: true }, ["请求失败，请稍后重试"]],
])("when the server fails %s, another try is for the same house", async (_, failure, told) => {
  const phone = await openHub();
  phone.answer(BILLS, failure);
  await tap(FIRST);
  await tap(SECOND);
  await pass(40_000);
  expect(toasts(phone)).toEqual(told);
  await tap(RETRY);
  await pass(200);
  expect(screen.getByText(SECOND)).toBeTruthy();
  // The retry must ask for the house chosen last, not fall back to the first one.
  expect(phone.requests.at(-1)?.url).toContain("roomCode=room-8");
  expect(phone.host.loading).toBe("none");
});

test("a house whose bills can't be had keeps nobody from paying for another one", async () => {
  const phone = await openHub(simulator => simulator.answer(BILLS, { code: "500" }));
  phone.answer(COUPONS, { code: "500" });
  expect(screen.getByText(RETRY)).toBeTruthy();
  await tap(FIRST);
  await tap(SECOND);
  await pass(100);
  // The error belonged to the first house's bills, and the second house's success clears it.
  // Failing coupons leave just the count open.
  expect(screen.queryByText(RETRY)).toBeNull();
  expect(screen.getByText("下一步")).toBeTruthy();
  expect(screen.getByText("共--张")).toBeTruthy();
});

test("a resident without a house here reads so, and not that the network failed", async () => {
  const phone = await openHub(({ host }) => host.account.setHousing("none"));
  expect(toasts(phone)).toEqual(["暂无房屋数据"]);
  expect(screen.queryByText(RETRY)).toBeNull();
  // The same screen serves as a retry: once the host knows a house, a tap finds it.
  phone.host.account.setHousing("owner");
  await tap(/^暂无房屋数据/);
  await pass(200);
  expect(screen.getByText(FIRST)).toBeTruthy();
});

test("a host that can't tell the houses isn't taken for a resident without any", async () => {
  let working = false;
  const phone = await openHub(({ host }) => {
    const { NetworkManager } = host.modules;
    const { fecthRoomList } = NetworkManager;
    // The host's own function is kept and used again once `working` is true. Until then the answer
    // has a desc but no houses, which must read as a failure and not as an empty list.
    NetworkManager.fecthRoomList = (nothing, answer) =>
      working ? fecthRoomList(nothing, answer) : answer('{"desc":"网络连接失败"}');
  });
  expect(toasts(phone)).toEqual(["请求失败，请稍后重试"]);
  working = true;
  await tap(RETRY);
  await pass(200);
  expect(screen.getByText(FIRST)).toBeTruthy();
});
