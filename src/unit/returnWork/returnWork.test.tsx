/*
 * Drives the journey screens as a resident would, from list to form to detail, against a simulated
 * phone whose host and services each test sets up. The last group works on TravelApplication
 * directly, without a screen. Time moves only when a test moves it, so taps that start a request
 * or open a screen are followed by a pass long enough for it to finish. Toasts and sent requests
 * are gathered per phone, which lets a test check what was not sent as well as what was.
 */
import { fireEvent, screen } from "@testing-library/react-native";
import { askForPhoto, choose } from "../../../test/forms";
import { open, pass, pressBackKey, reachEnd, sentTo, tap, toasts } from "../../../test/kit";
import { ScreenLife } from "../../common/ScreenLife";
import { TravelApplication } from "./TravelApplication";

type Phone = ReturnType<typeof open>;

// Months count from 0, so this is 6 May 2024, 10:00 local time. The dates and hours expected below
// follow from it.
beforeEach(() => jest.setSystemTime(new Date(2024, 4, 6, 10)));

async function openList(surroundings = {}): Promise<Phone> {
  const phone = open({ keyPage: "returnWork", ...surroundings });
  await pass(500);
  return phone;
}

async function openRefused(): Promise<void> {
  // Several rows may carry this status, so the first is taken; a query for a single match would
  // throw.
  fireEvent.press(screen.getAllByText("未通过")[0]);
  await pass(1000);
}

test("a resident applies for travelling to work, once at a time, and reads what the estate decides", async () => {
  const phone = await openList();
  await tap("+复工出行申请");
  await pass(1000);
  screen.getByText("锦绣花园3栋1201");
  await tap("提交申请");
  await choose("第一天", "确定");
  await choose("最后一天", "确定");
  await choose("每天开始时间", "确定");
  await choose("每天结束时间", "确定");
  await tap("提交申请");
  // One toast for each attempt, in the order in which the form checks: days and hours come before
  // the proof.
  expect(toasts(phone)).toEqual(["请选择出行时间", "请添加单位证明"]);
  await choose("每天出入次数", "不限");
  await choose("是否居家隔离", "是");
  phone.phone.choosePhotos = async () => [{ path: "file:///proof.jpg", width: 4, height: 3 }];
  await askForPhoto("相册");

  // While the photo can't be uploaded, no application may go out, even after a minute of waiting.
  phone.host.handset.setUploads("fail");
  await tap("提交申请");
  await pass(60_000);
  expect(sentTo(phone, "pass-voucher/add")).toEqual([]);
  phone.host.handset.setUploads("work");
  // The reply takes 3000 ms and the next tap comes after 2000, so it falls into the open request
  // and must not send a second application.
  phone.answer("pass-voucher/add", { delay: 3000 });
  await tap("提交申请");
  await pass(2000);
  await tap("提交申请");
  await pass(5000);
  const [application, second] = sentTo(phone, "pass-voucher/add");
  expect(second).toBeUndefined();
  expect(application).toMatchObject({
    roomNo: "1201",
    passType: 3,
    applyType: 1,
    frequency: "不限",
    homeIsolation: 1,
    outDateBegin: "2024-05-06",
    outTimeEnd: "10:00",
    proveImg: expect.stringContaining("proof.jpg"),
  });
  // No plate was written, and an empty one is turned into undefined, so the key must be missing
  // from the request.
  expect(application).not.toHaveProperty("driveCarPlate");
  expect(toasts(phone).at(-1)).toBe("添加成功");

  screen.getByText("已提交");
  await tap("+复工出行申请");
  expect(toasts(phone).at(-1)).toBe("存在已提交凭证");
  const { passes } = phone.estate;
  // The estate decides behind the list's back. The list still holds the old answer, so the next
  // tap has to ask again before the form can open.
  passes.refuse(passes.all[0], "证明已过期");
  await tap("+复工出行申请");
  await pass(1000);
  screen.getByText("提交申请");
  await pressBackKey();
  // The row keeps its old status because nothing has reloaded the list, while the detail already
  // shows the refusal.
  await tap("已提交");
  await pass(1000);
  screen.getByText("原因：证明已过期");
  await pressBackKey();
  // The event makes the list load again, and only then does the old status go.
  phone.emit("refreshPageState");
  await pass(500);
  expect(screen.queryByText("已提交")).toBeNull();
  await openRefused();
  screen.getByText("原因：证明已过期");
  screen.getByText("138****1001");
  screen.getByText("3栋1201");
});

test("without a house in the opened community the form says so, and the host is asked again for one", async () => {
  const phone = await openList({
    params: { unitId: "unit-9" },
    prepare: ({ host }: Phone) => host.account.setHousing("tenant"),
  });
  await tap("+复工出行申请");
  await pass(1000);
  await tap("提交申请");
  await tap("房屋信息");
  expect(toasts(phone)).toEqual(["请选择房屋", "您在本小区暂无房屋"]);
  // The housing changes while the form is open, so choosing again succeeds only if the form asks
  // the host anew.
  phone.host.account.setHousing("owner");
  await choose("房屋信息", "云溪谷2栋1503");
  await tap("提交申请");
  expect(toasts(phone).at(-1)).toBe("请选择出行时间");
});

test("no journey begins yesterday, also where its form has been open since then", async () => {
  const phone = await openList();
  await tap("+复工出行申请");
  await pass(1000);
  for (const which of ["第一天", "最后一天", "每天开始时间", "每天结束时间"]) await choose(which, "确定");
  // A whole day in minutes. The days chosen were valid then, but the first one is past now, so
  // submitting has to check it again.
  phone.away(24 * 60);
  await tap("提交申请");
  expect(toasts(phone)).toEqual(["选择时间不能小于当前时间"]);
});

test("applications come page by page; what can't be loaded says so", async () => {
  const phone = await openList();
  expect(screen.queryByText("没有更多了")).toBeNull();
  phone.answer("query-detail", { code: "500" });
  await openRefused();
  await tap("网络异常，请点击屏幕重试~");
  await pass(500);
  screen.getByText("3栋1201");
  await pressBackKey();
  await pass(1000);
  await reachEnd();
  screen.getByText("没有更多了");
  // Each page is asked for once: coming back from the detail doesn't load the list again.
  expect(sentTo(phone, "query-returnwork").map(({ pageNo, pageSize }) => [pageNo, pageSize])).toEqual([
    [1, 20],
    [2, 20],
  ]);
  // Two pages were loaded but one check sent, since only the first page triggers it.
  expect(sentTo(phone, "check-returnwork")).toHaveLength(1);
});

test("an application can be read though the service leaves things empty", async () => {
  // Null where texts are normally cut or joined, so list and detail must both open without them.
  const empty = {
    telephone: null,
    buildingName: null,
    roomName: null,
    outDateBegin: null,
    outTimeBegin: null,
  };
  const journey = { id: 7, passType: 3, entryRecordStatus: 1, name: "陈默", ...empty };
  await openList({
    prepare: (phone: Phone) => {
      phone.answer("query-returnwork", { data: [journey] });
      phone.answer("query-detail", { data: journey });
    },
  });
  await tap("已通过");
  await pass(1000);
  screen.getByText("房屋信息");
});

describe("days and hours", () => {
  // Hours beyond 23 roll over into later days: 24 * 31 gives local midnight 31 days on, and -24
  // gives yesterday's.
  const day = (days: number) => new Date(new Date().setHours(24 * days, 0, 0, 0));
  const at = (hour: number, minute: number) => new Date(new Date().setHours(hour, minute));
  const EARLY = "选择时间不能小于当前时间";
  const LONG = "最大选择范围一个月";
  const BEGIN = "出发时间必须早于返回时间";
  const END = "返回时间必须晚于出发时间";

  test.each([
    ["begin", 0, "end", 30, undefined],
    ["begin", 0, "end", 31, LONG],
    ["end", 31, "begin", 0, LONG],
    ["end", 10, "begin", 12, BEGIN],
    ["begin", 5, "end", 4, END],
    ["begin", 5, "end", -1, EARLY],
  ] as const)("%s in %i days, then %s in %i days: %s", (first, days, second, later, refusal) => {
    const draft = new TravelApplication({}, new ScreenLife());
    expect(draft.chooseDay(first, day(days))).toBeUndefined();
    expect(draft.chooseDay(second, day(later))).toBe(refusal);
    // A refused day must not be kept: that end stays undefined.
    expect(draft.days[second]).toEqual(refusal ? undefined : day(later));
  });

  test("a day's hours are compared to the minute, also when midnight passes between the choices", () => {
    const draft = new TravelApplication({}, new ScreenLife());
    expect(draft.chooseHour("begin", at(8, 30))).toBeUndefined();
    expect(draft.chooseHour("end", at(8, 10))).toBe(END);
    // Equal times are accepted; only an end before the beginning is refused, as 8:10 was against
    // 8:30.
    expect(draft.chooseHour("end", at(8, 30))).toBeUndefined();
    // The clock now stands on the next day, so 8:00 is later than yesterday's 8:30 as a date. It
    // is still refused because chooseHour puts both on one fixed day.
    jest.setSystemTime(day(1));
    expect(draft.chooseHour("end", at(8, 0))).toBe(END);
  });
});
