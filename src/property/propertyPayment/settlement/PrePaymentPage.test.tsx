import { screen } from "@testing-library/react-native";
import { open, pass, tap, toasts } from "../../../../test/kit";
import { periodEnd } from "./prepayPeriod";

test.each([
  ["2024年01月01日", 12, "2024年12月31日"],
  ["2024年11月15日", 3, "2025年01月31日"],
  ["2023年12月10日", 3, "2024年02月29日"],
  ["2024年12月1日", 3, "2025年02月28日"],
  ["待定", 3, undefined],
])("from %s, %i months end on %s", (start, months, end) => {
  expect(periodEnd(start, months)).toBe(end);
});

const START = "/prepay/params/query";
const BILLS = "/prepay/due/match";

test("a resident chooses a period, and settles its bills", async () => {
  const phone = open({
    route: "PrePaymentPage",
    prepare: simulator => {
      simulator.answer(START, { code: "500", msg: "系统繁忙" });
      simulator.answer("/prom/query", { data: [] });
      simulator.answer(BILLS, { data: null });
    },
  });
  await pass(1000);
  expect(toasts(phone)).toEqual(["系统繁忙"]);
  expect(screen.queryByText("暂无数据")).toBeNull();
  phone.answer(START, { data: "2024年11月15日" });
  await tap(/点击屏幕重试/);
  await pass(1000);
  expect(screen.getByText("共0个月")).toBeTruthy();
  await tap("3个月");
  expect(screen.getByText("2025年01月31日")).toBeTruthy();

  await tap("下一步");
  await pass(1000);
  const { url } = phone.requests.findLast(request => request.url.includes(BILLS)) ?? {};
  expect(url).toContain("beginYm=2024-11-15&endYm=2025-01-31");
  expect(screen.getByText("暂无数据")).toBeTruthy();
});
