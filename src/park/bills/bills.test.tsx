/*
 * Walks through the bills screens on a simulated phone: it pages through the list with two
 * requests made to fail, refreshes it, and then opens two bills to compare what their details
 * show.
 */
import { fireEvent, screen } from "@testing-library/react-native";
import { open, pass, pressBackKey, pull, reachEnd, sentTo, shows, tap, toasts } from "../../../test/kit";

test("bills page to their end; a page that didn't arrive can be asked for again", async () => {
  const phone = open({
    route: "MyCarBills",
    params: { xid: "xid-1001", park: "101", unitName: "锦绣花园" },
    prepare: simulator => simulator.answer("getMonthcardChange", { code: "500", msg: "", times: 1 }),
  });
  await pass(500);
  expect([toasts(phone), shows("您当前没有账单记录")]).toEqual([["请求失败"], false]);
  await tap(/点击屏幕/);
  await pass(500);
  expect([shows("¥300.0"), shows("¥12.5"), shows("暂无更多内容")]).toEqual([true, true, false]);
  phone.answer("getMonthcardChange", { code: "500", times: 1 });
  await reachEnd();
  await tap(/加载失败/);
  await pass(500);
  await reachEnd();
  expect(shows("暂无更多内容")).toBe(true);
  await pull();
  const pages = sentTo(phone, "getMonthcardChange").map(({ pos }) => pos);
  // Each failed request is repeated at its own position, first 0 and then 2. The last 0 is the
  // pull, which starts again from the top.
  expect(pages).toEqual([0, 0, 2, 2, 3, 0]);

  const openBill = async (place: number) => {
    fireEvent.press(screen.getAllByText("查看账单详情")[place]);
    await pass(500);
  };
  await openBill(1);
  expect([shows("未支付"), shows("进场时间"), shows("有效期")]).toEqual([true, true, false]);
  await pressBackKey();
  await pass(1000);
  await openBill(0);
  // A paid bill shows its period of validity, the unpaid one above its time of entry.
  expect([shows("已支付"), shows("进场时间"), shows("有效期")]).toEqual([true, false, true]);
});
