/*
 * Opens the list of all bills on a simulated phone and feeds it pages, refusals, and lost or late
 * answers. The first test follows the page number from pull to pull, and the second asks what an
 * empty list may say. The last lets answers arrive in another order than they were asked for.
 */
import { screen } from "@testing-library/react-native";
import { open, pass, pull, sentTo, tap, toasts } from "../../../../test/kit";

const BILLS = "fee/bill/page";

const pack = (monthBegin: string, packTotalMoney: number | string) => ({
  monthBegin,
  packTotalMoney,
  isPayTheFees: 0,
  dueList: [{ dueName: "水费", dueTotalAmount: 0, recAmount: packTotalMoney }],
});

/**
 * Reads the hint and the headings in the order of the screen. Children may come in pieces, so 2021
 * and "年" are joined into "2021年".
 */
const headings = () =>
  screen.getAllByText(/年$|月账单$|^下拉/).map(({ props }) => [props.children].flat().join(""));

test("pulling brings earlier years, and a page that didn't come is asked for again", async () => {
  const phone = open({
    route: "NewTotalPayList",
    prepare: phone => phone.answer(BILLS, { code: 200, data: { 2021: [pack("1", 11), pack("2", 12)] } }),
  });
  await pass(1000);
  expect(headings()).toEqual(["下拉加载更多", "2021年", "2月账单", "1月账单"]);

  phone.answer(BILLS, { code: "500", msg: "账单服务维护中" });
  await pull();
  phone.answer(BILLS, { lost: true });
  await pull();
  await pass(40_000);
  expect(toasts(phone)).toEqual(["账单服务维护中", "网络异常，请检查网络！"]);
  phone.answer(BILLS, { code: 200, data: { 2020: [pack("12", 9)], 2021: [pack("3", 13)] } });
  await pull();
  expect(headings()).toEqual(["2020年", "12月账单", "2021年", "3月账单"]);
  // Page 0 came; page 1 was refused, then lost, then came. The number moves on only with a page
  // that arrived, or a failed pull would skip bills.
  expect(sentTo(phone, BILLS).map(({ pageNo }) => pageNo)).toEqual([0, 1, 1, 1]);
});

test("bills that didn't come don't look like none", async () => {
  const phone = open({ route: "NewTotalPayList", prepare: phone => phone.answer(BILLS, { lost: true }) });
  await pass(40_000);
  // Silence doesn't show that there are no bills; only the success below may say so.
  expect(screen.queryByText("暂无数据")).toBeNull();
  phone.answer(BILLS, { code: 200 });
  await tap("网络异常，请点击屏幕重试~");
  await pass(100);
  expect(screen.getByText("暂无数据")).toBeTruthy();
});

const told = (isPayTheFees: number) => ({ code: 200, data: { 2021: [{ ...pack("3", 30), isPayTheFees }] } });
const [paid, owed] = [told(0), told(1)];
/**
 * Still tells of the month as owed, but five seconds later, when the answers that call it paid are
 * already there.
 */
const late = { ...owed, delay: 5000 };

// Answers are listed in the order of asking: the opening first, then one for each payment event.
// In the first row the opening is overtaken, in the second the first of the two looks.
test.each([
  ["the first answer", [late, paid, paid]],
  ["an older look", [owed, late, paid]],
])("a month that was paid meanwhile reads so, also when %s comes late", async (_, answers) => {
  const phone = open({
    route: "NewTotalPayList",
    prepare(simulator) {
      for (const answer of answers) simulator.answer(BILLS, answer);
    },
  });
  await pass(1000);
  for (let looks = 0; looks < 2; looks++) phone.emit("payResult", true);
  await pass(10_000);
  expect([screen.queryByText("3月账单"), screen.queryByText("未缴清")]).toEqual([expect.anything(), null]);
});
