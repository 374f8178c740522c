/*
 * Drives the visitor screens through a simulated phone: paging, viewing, registering, and the
 * rules for house, name, phone number and times. `openForm` sets the clock and opens the form, and
 * `choose` sets a time through the dialog. Most checks read the toasts, which gather in order over
 * a whole test, so later expectations include the earlier messages.
 */
import { fireEvent, screen } from "@testing-library/react-native";
import type { OrderedAnswer } from "../../../simulator/estate/Orders";
import { askForPhoto, paste } from "../../../test/forms";
import {
  open,
  pass,
  pressBackKey,
  pull,
  reachEnd,
  sentTo,
  tap,
  tapOnHost,
  toasts,
  type,
} from "../../../test/kit";

const registrations = { keyPage: "kfunction_manager_visitorregistration" };

/** Turns the wheels of the open dialog. */
async function choose(which: string, day: number, hour: number, minute = 0): Promise<void> {
  // `which` is the label of the row that opens the dialog. The wheels are found by their unit, and
  // the month is left where the dialog put it.
  await tap(which);
  for (const [unit, value] of Object.entries({ 日: day, 时: hour, 分: minute }))
    fireEvent(screen.UNSAFE_getByProps({ unitName: unit }), "select", value);
  await tap("确定");
}

/**
 * `houses` is what the host answers when the form asks for the resident's houses.
 */
async function openForm(houses: OrderedAnswer = {}) {
  // Month 4 is May. The 20 seconds put the present time off a whole minute.
  jest.setSystemTime(new Date(2024, 4, 6, 10, 0, 20));
  const phone = open(registrations);
  await pass(1000);
  // Has to be set before the form opens, since the form asks for the houses by itself half a
  // second later.
  phone.answer("NetworkManager.fecthRoomList", houses);
  await tap("添加访客");
  await pass(1000);
  return phone;
}

test("visitors page to their end, and one of them shows what was registered and nothing else", async () => {
  const phone = open(registrations);
  await pass(1000);
  expect(screen.getByText("加载中...")).toBeTruthy();
  await reachEnd();
  await pull();
  await pass(1000);
  expect(screen.getByText("到底了~")).toBeTruthy();
  // One request for each page, and none after the end was reached.
  expect(phone.requests.filter(({ url }) => url.includes("visitor/list"))).toHaveLength(2);

  fireEvent.press(screen.getAllByText("马师傅")[0]);
  await pass(1000);
  expect(screen.getByText("锦绣花园3栋1201")).toBeTruthy();
  expect(screen.getByText("安装空调")).toBeTruthy();
  // This record has no photo, so its heading is left out too, and a view offers no submit button.
  expect(screen.queryByText("访客照片")).toBeNull();
  expect(screen.queryByText("提交")).toBeNull();
});

test("a visitor is registered once, with a face, and then stands in the list", async () => {
  const phone = await openForm();
  await type("访客姓名", "周小满");
  // Full-width digits and spaces are pasted on purpose: "１３９ 0000 2009" has to be sent as
  // 13900002009.
  await paste("手机号码", "１３９ 0000 2009");
  await choose("开始时间", 7, 9);
  await choose("结束时间", 7, 18, 30);
  await tap("提交");
  // Everything else is filled in by now, and the photo is the last thing that `missing` looks at.
  expect(toasts(phone)).toEqual(["请上传访客图片"]);
  await askForPhoto("相册");
  await tapOnHost(phone, "自拍");
  expect(screen.queryByText("选择图片")).toBeNull();

  // The first attempt is refused, so the form must stay open and allow another.
  phone.answer("visitor/add", { code: 500, msg: "系统繁忙" });
  await tap("提交");
  await pass(100);
  // The two seconds keep the request under way while the second tap and the back key arrive.
  phone.answer("visitor/add", { delay: 2000 });
  await tap("提交");
  await tap("提交");
  await pressBackKey();
  await pass(3000);
  expect(toasts(phone).slice(1)).toEqual(["系统繁忙"]);
  // The refused attempt and one more: the double tap sent nothing of its own.
  expect(sentTo(phone, "visitor/add")).toHaveLength(2);
  // Times travel as epoch milliseconds, and fields left empty are sent as empty strings.
  expect(sentTo(phone, "visitor/add")[1]).toEqual({
    xid: "xid-1001",
    unitId: "unit-7",
    reason: "",
    visitTime: new Date(2024, 4, 7, 9).getTime(),
    leaveTime: new Date(2024, 4, 7, 18, 30).getTime(),
    buildingCode: "building-3栋",
    buildingName: "3栋",
    roomName: "1201",
    roomCode: expect.any(String),
    visitorName: "周小满",
    faceImage: expect.stringContaining("photos/lin-xiao.png"),
    telephone: "13900002009",
    plate: "",
  });
  expect(screen.getByText("周小满")).toBeTruthy();
  expect(screen.getByText("2024-05-07 09:00~2024-05-07 18:30")).toBeTruthy();
});

test("nobody is announced without the house that they come to, which the host may not have told at first", async () => {
  // The form's own request for houses fails, so a house must be picked by hand.
  const phone = await openForm({ error: { desc: "网络连接失败" } });
  await tap("提交");
  await tap("当前房屋");
  await pass(1000);
  await tap("3栋1201");
  await pass(1000);
  await tap("提交");
  // The second message shows that the house is accepted, as the check has moved on to the name.
  expect(toasts(phone)).toEqual(["请选择当前房屋", "请输入访客姓名"]);
});

test("a visit ends after it has begun and within a week, whichever is chosen first", async () => {
  const phone = await openForm();
  await choose("结束时间", 20, 10);
  // From 13 May 09:59 to 20 May 10:00 is a week and one minute, just too long.
  await choose("开始时间", 13, 9, 59);
  expect(toasts(phone)).toEqual(["请选择距离结束时间七天内的日期"]);
  await pass(2000);
  // Closes the dialog, which has come back after the refusal.
  await tap("取消");
  // Exactly a week is allowed.
  await choose("开始时间", 13, 10);
  expect(screen.getByText("2024-05-13 10:00")).toBeTruthy();
  // The end now equals the beginning, and a visit of no length is refused.
  await choose("结束时间", 13, 10);
  expect(toasts(phone)).toEqual(["请选择距离结束时间七天内的日期", "请选择距离开始时间七天内的日期"]);
  // The refused time has not replaced the end chosen before.
  expect(screen.getByText("2024-05-20 10:00")).toBeTruthy();
});

test("the wheels for a visit's one end begin where the other allows", async () => {
  const phone = await openForm();
  await choose("开始时间", 20, 10);
  // Confirmed without turning a wheel, so the end is the first time offered: a minute after the
  // beginning.
  await tap("结束时间");
  await tap("确定");
  expect(screen.getByText("2024-05-20 10:01")).toBeTruthy();
  await choose("结束时间", 27, 10);
  // Again taken as offered: a week before 27 May 10:00 is 20 May 10:00, the beginning that was
  // already there.
  await tap("开始时间");
  await tap("确定");
  expect(screen.getAllByText("2024-05-20 10:00")).toHaveLength(1);
  expect(toasts(phone)).toEqual([]);
});

test("nobody is announced for a day that is over, also where the form has been open since then", async () => {
  const phone = await openForm();
  await type("访客姓名", "小满");
  await type("手机号码", "13900002009");
  await choose("开始时间", 6, 11);
  await choose("结束时间", 6, 18);
  // The chosen end, 6 May at 18:00, is over when the resident comes back.
  phone.away(24 * 60);
  await tap("提交");
  expect(toasts(phone)).toEqual(["请选择结束时间"]);
  // The same choice now lands on the 7th, as the wheels no longer go back to the day before.
  await choose("结束时间", 6, 18);
  expect(screen.getByText("2024-05-07 18:00")).toBeTruthy();
});

test("the wheels come back after a time that won't do, but not to who has gone on with the form", async () => {
  await openForm();
  await choose("开始时间", 13, 10);
  const wheels = () => screen.UNSAFE_queryAllByProps({ unitName: "日" }).length > 0;
  // An hour before the beginning, so it is refused and the dialog closes for a while.
  await choose("结束时间", 13, 9);
  await pass(2000);
  expect(wheels()).toBe(true);
  await tap("确定");
  // A touch on the form after the second refusal. The wheels stay away this time, though a longer
  // wait follows than the one after which they came back above.
  fireEvent(screen.getByText("提交"), "startShouldSetResponderCapture");
  await pass(3000);
  expect(wheels()).toBe(false);
});

// The rows follow the order of the checks in `missing`, each passing those before it: no name, six
// characters where five are allowed, a Latin letter, a number starting with 12, one with ten
// digits, and at last no beginning.
test.each([
  ["", "13900002009", "请输入访客姓名"],
  ["欧阳上官司马", "13900002009", "访客姓名不能超过5个字符"],
  ["小满a", "13900002009", "请输入正确的访客姓名"],
  ["小满", "12900002009", "请输入正确的手机号码"],
  ["小满", "1390000200", "请输入正确的手机号码"],
  ["小满", "13900002009", "请选择开始时间"],
])("who comes must be told in full: %s, %s", async (name, telephone, told) => {
  // The form picks up a house by itself here, or else each row would get the message about the
  // house.
  const phone = await openForm();
  await type("访客姓名", name);
  await type("手机号码", telephone);
  await tap("提交");
  expect(toasts(phone)).toEqual([told]);
});
