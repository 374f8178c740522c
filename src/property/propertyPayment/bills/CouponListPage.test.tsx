/*
 * Checks when each list of coupons is requested, and how a card words its value and its days. The
 * reply for the list is changed on the way, so that each step meets the one it needs.
 */
import { screen } from "@testing-library/react-native";
import { open, pass, pull, tap, toasts } from "../../../../test/kit";

const LIST = "prom/list";

test("each kind of coupon is asked for when it is first looked at, and until there are any", async () => {
  const phone = open({ route: "CouponListPage" });
  // The states asked for so far, in order: "01" would be the unused coupons, then the used ones.
  const asked = () =>
    phone.requests
      .filter(({ url }) => url.includes(LIST))
      .map(({ url }) => new URL(url).searchParams.get("status"))
      .join("");
  await pass(100);
  expect(asked()).toBe("0");
  phone.answer(LIST, { code: "200", data: [] });
  for (const tab of ["已使用", "已使用", "已使用", "未使用"]) {
    await tap(tab);
    await pass(100);
  }
  expect(asked()).toBe("011");

  // A pull asks again even though there are coupons. The refusal is told, and the old coupons
  // stay.
  phone.answer(LIST, { code: "500", msg: "服务繁忙" });
  await pull("停车费享9折");
  expect(toasts(phone)).toEqual(["服务繁忙"]);
  expect(screen.getByText("停车费享9折")).toBeTruthy();
});

test("a coupon reads as an amount or as a rate, with the days on which it can be used", async () => {
  // Months count from 0 in `Date`, so these are January 5th and November 30th.
  const begin = new Date(2024, 0, 5).getTime();
  const end = new Date(2024, 10, 30).getTime();
  open({
    route: "CouponListPage",
    prepare(phone) {
      const data = [
        { ecGiveUnit: "折", ecGiveNum: 8.5, ecInfo: "水费", effDateLong: begin, expDateLong: end },
        { ecGiveUnit: "元", ecGiveNum: "20", ecInfo: "电费", effDateLong: 0 },
      ];
      phone.answer(LIST, { code: 200, data });
    },
  });
  await pass(100);
  for (const text of ["8.5折", "¥20", "有效期2024.01.05至2024.11.30", "有效期至"])
    expect(screen.getByText(text)).toBeTruthy();
});
