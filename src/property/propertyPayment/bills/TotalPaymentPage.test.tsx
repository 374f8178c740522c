/*
 * Opens the bills of a house and checks the total, quick changes of year and trying again after
 * failures. Replies are scripted for the two requests that the page makes in turn, the years and
 * then the bills of one year.
 */
import { screen } from "@testing-library/react-native";
import { open, pass, tap, toasts } from "../../../../test/kit";

/**
 * One month with a single due of the same amount, which may be a number or text.
 */
const pack = (year: number, packTotalMoney: number | string, month = 3) => ({
  year,
  month,
  packTotalMoney,
  isPayTheFees: 0,
  dueList: [{ dueName: "水费", dueTotalAmount: 0, recAmount: packTotalMoney }],
});

test("a resident looks through the years, and a slow one doesn't push aside the one chosen after it", async () => {
  const phone = open({
    route: "TotalPaymentPage",
    prepare(phone) {
      phone.answer("bill/date", { code: 200, data: { yearList: [2019, "2020", 2021], startYear: 2020 } });
      phone.answer("bill/page", { code: 200, data: [pack(2020, 0.1), pack(2020, "0.20", 2)] });
    },
  });
  await pass(100);
  // 0.1 and "0.20" have to make 0.3; adding them as plain floating-point numbers would show
  // 0.30000000000000004.
  expect(screen.getByText("2020年总费用：¥0.3")).toBeTruthy();
  await tap("2020年3月账单");

  // The slow reply is meant for 2021 and the quick one for 2019. The wait of 3000 outlasts the
  // delay, so both have come when the total is read.
  phone.answer("bill/page", { code: "200", data: [pack(2021, 21)], delay: 2000 });
  phone.answer("bill/page", { code: "200", data: [pack(2019, 19)] });
  await tap("2021年");
  expect(screen.queryByText(/总费用/)).toBeNull();
  await tap("2019年");
  await pass(3000);
  expect(screen.getByText("2019年总费用：¥19")).toBeTruthy();
  // A month opened in 2020 doesn't leave the same month of 2019 open.
  expect(screen.queryByText("水费")).toBeNull();
});

test("years or bills that don't arrive can be asked for again", async () => {
  const phone = open({
    route: "TotalPaymentPage",
    prepare(phone) {
      phone.answer("bill/date", { lost: true });
      phone.answer("bill/page", { code: "500", msg: "账单服务维护中" });
    },
  });
  await pass(40_000);
  expect(screen.queryByText("暂无数据")).toBeNull();
  // This retry gets the years and then meets the refused bills. The next one already has the years
  // and asks for the bills alone.
  await tap("网络异常，请点击屏幕重试~");
  await pass(100);
  expect(toasts(phone)).toEqual(["请求失败，请稍后重试", "账单服务维护中"]);
  await tap("网络异常，请点击屏幕重试~");
  await pass(100);
  expect(screen.getByText(/总费用/)).toBeTruthy();
});

test("a house without any bills reads so", async () => {
  // Without a `yearList` there is no year to choose, so no bills are asked for.
  open({ route: "TotalPaymentPage", prepare: phone => phone.answer("bill/date", { code: 200, data: {} }) });
  await pass(100);
  expect(screen.getByText("暂无数据")).toBeTruthy();
});
