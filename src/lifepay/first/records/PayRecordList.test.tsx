/*
 * Checks the list of payments together with its filter: which spans are allowed, what is asked
 * for, and how replies and failures read. The first test works on RecordFilter alone, the others
 * tap through the screens on a simulated phone. The long test builds on its own steps, as the
 * choices, resets and replies of one part set the start for the next.
 */
import { act } from "@testing-library/react-native";
import type { Simulator } from "../../../../simulator/Simulator";
import { alertText, open, pass, pressBackKey, pull, sentTo, shows, tap, toasts } from "../../../../test/kit";
import { RecordFilter } from "./RecordFilter";

const LIST = "payment/house/payed/list";

/** What the list has asked for, the latest last. */
const asked = (phone: Simulator) =>
  sentTo(phone, LIST).map(({ roomsStr, startMonth, endMonth }) => [roomsStr, startMonth, endMonth]);

/** Chooses a day in the dialog that Android opens for a field. */
async function pick(phone: Simulator, field: string, day: string) {
  // The tap makes the simulated host hold an open question. The day is set on it before it is
  // confirmed, and act lets the screen take in the answer that comes from outside.
  await tap(field);
  const { question } = phone.host;
  if (!question) throw new Error("No date dialog is open");
  question.day = day;
  await act(async () => question.choose("确定"));
  await pass(100);
}

const house = { uid: "7", rid: "R1", type: 1, building_name: "3栋", room_name: "1201", unit_name: "" };

// Months are counted, not days: 31 January to 1 April is three months apart and passes, 1 January
// to 1 May is four and doesn't. November to February shows that the year's end is counted across.
// Within one month the order of days is ignored, but an earlier end month is refused.
test.each([
  ["2019-1-31", "2019-4-1", true],
  ["2019-1-1", "2019-5-1", false],
  ["2019-11-20", "2020-2-3", true],
  ["2019-11-20", "2020-3-3", false],
  ["2019-3-20", "2019-3-10", true],
  ["2019-3-1", "2019-2-1", false],
])("from %s to %s can be asked for: %s", (start, end, allowed) => {
  const filter = new RecordFilter();
  filter.toggle(house);
  filter.pick("start", new Date(start));
  filter.pick("end", new Date(end));
  const result = filter.result([house]);
  expect(typeof result === "string" ? result : result.roomStr).toEqual(
    allowed ? [house] : "月份跨度不能超过三个月，请重新选择",
  );
});

test("payments are filtered by house and month until the list is pulled", async () => {
  const phone = open({ route: "PayRecordList", phone: { os: "android" } });
  await pass(1500);
  const all = asked(phone)[0];
  // Unfiltered, the list asks for two or more houses, quoted and parted by commas, and leaves both
  // months undefined.
  expect(all).toEqual([expect.stringMatching(/^"[^"]+"(,"[^"]+")+$/), undefined, undefined]);
  await tap("筛选");
  await pass(1500);
  // Houses are checked before months, so the two confirmations bring two different messages.
  await tap("确认");
  await tap("3栋-1201");
  await tap("确认");
  expect(toasts(phone)).toEqual(["请选择房屋", "请选择搜索月份"]);

  await pick(phone, "起始月份", "2019-03-20");
  await pick(phone, "截止月份", "2019-03-10");
  expect(alertText()).toBe("结束日期不能小于开始日期");
  await tap("确定");
  // The reset clears houses as well as months: the house has to be tapped again below, and the old
  // start no longer stands in the way of 10 March.
  await tap("重置");
  // The end can be picked before the start.
  await pick(phone, "截止月份", "2019-03-10");
  await pick(phone, "起始月份", "2019-01-31");
  await tap("3栋-1201");
  await tap("确认");
  await pass(1500);
  // One quoted house is left, and the months go out without a leading zero.
  expect(asked(phone).slice(1)).toEqual([[expect.stringMatching(/^"[^",]+"$/), "2019-1", "2019-3"]]);
  expect(shows("暂无未缴费用")).toBe(true);

  // The two payments differ in what the list has to tell apart: an order number or none, and a
  // status of "1" as text or 2 as a number.
  const payment = { orderNo: "P1", orderName: "水费", amount: 38.7, timeStr: "2019-02-03", status: "1" };
  const list = [
    {
      month: "2019年2月",
      amount: "77.40",
      list: [
        { roomName: "3栋1201", list: [payment] },
        { roomName: "8栋302", list: [{ ...payment, orderNo: "", orderName: "电费", amount: 9, status: 2 }] },
      ],
    },
  ];
  phone.answer(LIST, { code: "500", msg: "系统繁忙" });
  phone.answer(LIST, { code: 200, data: { list }, times: 1 });
  await tap("筛选");
  await pass(1500);
  await tap("3栋-1201");
  await pick(phone, "起始月份", "2019-02-01");
  await pick(phone, "截止月份", "2019-02-01");
  await tap("确认");
  await pass(1500);
  await tap(/点击屏幕重试/);
  // The retry repeats the filtered request and doesn't fall back to the unfiltered one.
  expect(asked(phone).at(-1)).toEqual([expect.any(String), "2019-2", "2019-2"]);
  const texts = ["共77.40元", "3栋1201", "38.7元", "9元", "未到账", "8栋302", "已到账"];
  expect(texts.filter(text => !shows(text))).toEqual([]);
  // A payment with an empty order number has no details to open, so the tap leads nowhere.
  await tap("电费");
  await pass(1000);
  expect(shows("交易详情")).toBe(false);
  await tap("水费");
  await pass(1000);
  expect(shows("交易详情")).toBe(true);
  await pressBackKey();
  await pass(1000);
  // Pulling drops the filter, so the request equals the very first one.
  await pull();
  expect(asked(phone).at(-1)).toEqual(all);
});

test("what didn't arrive doesn't read as if nothing had been paid", async () => {
  const phone = open({
    route: "PayRecordList",
    prepare: simulator => simulator.answer(LIST, { code: "500", msg: "系统繁忙", times: 1 }),
  });
  await pass(1000);
  expect(shows("暂无未缴费用")).toBe(false);
  // Now the houses come back as null. That must lead to another chance to retry, not to an empty
  // list.
  phone.answer("NetworkManager.fetchRoomListAsync", { text: "null", times: 1 });
  await tap(/点击屏幕重试/);
  phone.answer(LIST, { code: "200", data: {}, times: 1 });
  await tap(/点击屏幕重试/);
  expect(shows("暂无未缴费用")).toBe(true);
});

test("an iPhone turns wheels for the months", async () => {
  open({ route: "FilterScene", phone: { os: "ios" } });
  await pass(1000);
  // Cancelling leaves the placeholder, while confirming untouched wheels takes the current month.
  await tap("起始月份");
  await tap("取消");
  await pass(100);
  expect(shows("起始月份")).toBe(true);
  await tap("起始月份");
  await tap("确定");
  // getMonth starts at 0, hence the 1 that is added.
  const today = new Date();
  expect(shows(`${today.getFullYear()}-${today.getMonth() + 1}`)).toBe(true);
});
