/*
 * Runs the notices page on a simulated phone: paging, a lost and a refused answer, ages after a
 * time away, and what a tap opens. The last tests call `getNewsDate` directly, at a fixed clock.
 */
import { screen } from "@testing-library/react-native";
import { open, pass, pull, reachEnd, shows, tap, toasts } from "../../../test/kit";
import { getNewsDate } from "./getNewsDate";
import type { NoticeRecord } from "./NoticeRecord";

/**
 * Gives just the query of each request, in the order sent, so the order of its fields matters too.
 */
const pagesAsked = ({ requests }: ReturnType<typeof open>) =>
  requests.filter(({ url }) => url.includes("notice/getPage")).map(({ url }) => url.split("?")[1]);

test("notices page to their end; a first page that doesn't come is asked for again", async () => {
  const phone = open({
    keyPage: "kfunction_manager_notice",
    // Only the first request gets lost; the retry is answered.
    prepare: simulator => simulator.answer("notice/getPage", { lost: true, times: 1 }),
  });
  await pass(60_000);
  expect(toasts(phone)).toEqual(["网络异常，请检查后重试！"]);
  // The failed first page leaves a text to tap, which asks for page 1 again.
  await tap(/点击屏幕/);
  await reachEnd();
  await reachEnd();
  await reachEnd();
  const query = (page: number) => `type=announcement&unitId=unit-7&current=${page}&size=10&xid=xid-1001`;
  // Page 1 twice, for the failure and the retry, then 2 and 3. The third scroll to the end asks
  // for nothing, as 23 notices fill two pages of ten and part of a third.
  expect(pagesAsked(phone)).toEqual([1, 1, 2, 3].map(query));
  expect(screen.getAllByText(/^发布于/)).toHaveLength(23);

  phone.answer("notice/getPage", { code: "403", times: 1 });
  await pull();
  expect(toasts(phone).at(-1)).toBe("服务异常，请稍后重试！");
  // A refused reload must keep the rows that were there.
  expect(screen.getAllByText(/^发布于/)).toHaveLength(23);
});

test("a notice that was just published is a day old for who comes back a day later", async () => {
  const phone = open({ keyPage: "kfunction_manager_notice" });
  await pass(500);
  expect(shows("发布于刚刚")).toBe(true);
  // Counted in minutes: one day.
  phone.away(24 * 60);
  await pass(100);
  expect(["发布于刚刚", "发布于1天前"].map(shows)).toEqual([false, true]);
});

// Each case gives the title and address of the page that should open; an empty list means that the
// tap opens nothing.
test.each<[string, Partial<NoticeRecord>, string[]]>([
  ["a notice", { subType: "12", url: "https://e.test/n?id=1" }, ["详情", "https://e.test/n?id=1"]],
  [
    "a survey",
    { subType: -1, url: "https://e.test/s?id=1" },
    ["满意度调查", "https://e.test/s?id=1&xid=x%261"],
  ],
  ["a notice without a page", { subType: 12, url: "" }, []],
  ["an address that is none", { subType: 12, url: "https://E.test" }, []],
])("%s opens as it should", async (_, notice, [title, uri]) => {
  open({
    route: "UniteNewsPage",
    params: { xid: "x&1", unitId: "unit-7" },
    prepare(simulator) {
      simulator.answer("notice/getPage", { code: "200", data: [{ title: "公告", ...notice }] });
      simulator.answer("https://e.test/", { text: "<p>各位业主：</p>" });
    },
  });
  await pass(500);
  await tap("公告");
  await pass(1000);
  // Without an expected title, the list's own title must still be on the screen.
  expect(screen.getByText(title ?? "通知公告")).toBeTruthy();
  if (uri) expect(screen.UNSAFE_getAllByProps({ uri }).length).toBeGreaterThan(0);
});

// A negative number is a time still to come, as when the server's clock is ahead. Units round, so
// 40 days are one month and 80 days are three; from 90 days on the date is shown.
test.each([
  [-30, "刚刚"],
  [59, "刚刚"],
  [89, "1分钟前"],
  [90, "2分钟前"],
  [3599, "60分钟前"],
  [3600, "1小时前"],
  [40 * 86_400, "1月前"],
  [80 * 86_400, "3月前"],
  [90 * 86_400, "2024-2-6"],
])("%i seconds ago reads %s", (seconds, text) => {
  // Fixes the clock, since 90 days before 6 May 2024 has to be 6 February.
  jest.setSystemTime(new Date(2024, 4, 6, 10, 0, 0));
  const time = new Date(Date.now() - seconds * 1000);
  const parts = [time.getFullYear(), time.getMonth() + 1, time.getDate()].join("-");
  // Writes the time in local parts, the way notices carry it.
  expect(getNewsDate(`${parts} ${time.toTimeString().slice(0, 8)}`)).toBe(text);
});

test("a time that is none is left out", () => {
  expect(["", undefined, "昨天"].map(getNewsDate)).toEqual(["", "", ""]);
});
