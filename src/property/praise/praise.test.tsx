/*
 * Drives the praise screens against a simulated server and checks what is shown, which requests
 * went out and which toasts appeared. Replies are scripted with `phone.answer` and the clock is
 * moved on with `pass`, so the order of these steps decides which reply a request meets.
 */
import { screen } from "@testing-library/react-native";
import { staff } from "../../../simulator/areas/property/services/staff";
import { housings } from "../../../simulator/host/houses";
import type { Simulator } from "../../../simulator/Simulator";
import { open, pass, pull, reachEnd, sentTo, shows, tap, toasts, type } from "../../../test/kit";
import { Photo } from "../../common/photos/Photo";

/**
 * The page numbers that the list asked for, oldest first, read from the `current` parameter of
 * each address.
 */
const pagesAsked = (phone: Simulator) =>
  phone.requests
    .filter(({ url }) => url.includes("service/list"))
    .map(({ url }) => Number(new URL(url).searchParams.get("current")));

test("praise pages to its end, and a pull waits for the page that is on its way", async () => {
  const phone = open({ keyPage: "kfunction_manager_praise" });
  // After 400 the first page is still on its way; after 600 in all, its ten rows are there.
  await pass(400);
  expect(shows("表扬时间")).toBe(false);
  await pass(200);
  expect(screen.getAllByText("表扬时间")).toHaveLength(10);
  expect([shows("待支付"), shows("加载中...")]).toEqual([true, true]);
  // Page 2 is held back for 3000, so that the pull comes while it is under way. The requests then
  // stay at [1, 2]: the pull sent none of its own.
  phone.answer("service/list", { delay: 3000, times: 1 });
  await reachEnd();
  await pull();
  await pass(4000);
  expect(pagesAsked(phone)).toEqual([1, 2]);
  expect([shows("到底了~"), shows("加载中...")]).toEqual([true, false]);
  // The list starts again at page 1 whatever the event carries, here `false`.
  phone.host.emit("payResult", false);
  await pass(1000);
  expect(pagesAsked(phone)).toEqual([1, 2, 1]);
});

test("a praise shows what there is to it, and finds its pictures", async () => {
  // Addresses run together. Of two, the photo is expected to use the inner one; three are left as
  // they are. The empty entry between them in the reply gives no photo.
  const twice = "https://store.test/https://e.test/a.png";
  const thrice = `https://x.test/${twice}`;
  const phone = open({
    keyPage: "kfunction_manager_praise",
    detailId: "30020",
    prepare: simulator => simulator.answer("service/detail", { code: "500", times: 1 }),
  });
  await pass(400);
  // The host's blocking indicator is up before the detail request has gone out.
  expect([phone.host.loading, sentTo(phone, "service/detail")]).toEqual(["blocking", []]);
  await pass(1000);
  expect([phone.host.loading, ...toasts(phone)]).toEqual(["none", "服务异常，请稍后重试！"]);
  const data = { id: 1, detail: "谢谢", imgUrls: [twice, "", thrice] };
  phone.answer("service/detail", { code: "200", data });
  await tap(/点击屏幕/);
  await pass(500);
  // The reply names no praised person, so the row for one has to be missing.
  expect([shows("表扬"), shows("表扬人员")]).toEqual([true, false]);
  const photos = screen.UNSAFE_getAllByType(Photo).map(({ props }) => props.source.uri);
  expect(photos).toEqual(["https://e.test/a.png", thrice]);
});

test("one of the staff is praised: the form says what is missing, and the list shows the praise", async () => {
  const phone = open({ keyPage: "kfunction_manager_praise" });
  await pass(1000);
  await tap("新增表扬");
  // Each press on 提交 stops at the first thing that is missing: house, type, person, then text.
  // This first press comes before a house is filled in. After the wait the house is there without
  // a tap, so the next press asks for the type.
  await tap("提交");
  await pass(2000);
  await tap("提交");
  await tap("表扬类型");
  await tap("个人表扬");
  await tap("提交");
  await tap("被表扬人");
  await pass(1000);
  await type("请输入姓名", "欧阳");
  expect(shows(staff[0].userName)).toBe(false);
  await tap("欧阳晓燕");
  await pass(1000);
  await tap("提交");
  // A single space is enough as a description, and the request below carries it untrimmed.
  await type(/请描述内容/, " ");
  await tap("提交");
  await pass(2000);
  expect(toasts(phone)).toEqual([
    "请选择房屋",
    "请选择表扬类型",
    "请选择被表扬人",
    "请输入描述内容",
    "提交成功",
  ]);
  // The form takes the first of the owner's houses. Its `uid`, `bid` and `rid` go out as `areaId`,
  // `buildingCode` and `roomCode`.
  const [{ uid, bid, rid }] = housings.owner;
  expect(sentTo(phone, "service/add")).toEqual([
    {
      xid: "xid-1001",
      projectType: 3,
      projectSecondType: "301",
      orderSource: 0,
      eventSourceChannel: 1,
      eventSourceType: 1,
      userName: phone.host.account.params.realName,
      userTel: phone.host.account.params.telephone,
      areaId: uid,
      buildingCode: bid,
      roomCode: rid,
      detail: " ",
      praisePersonAccount: staff[9].userId,
      praisePersonName: "欧阳晓燕",
    },
  ]);
  // Page 1 was asked for on opening and once more after the praise was added.
  expect(pagesAsked(phone)).toEqual([1, 1]);
});

test("a praise of all names nobody, also when somebody had been chosen", async () => {
  const phone = open({ route: "PraiseRewardAddPage", params: { xid: "x", unitId: "unit-7" } });
  await pass(2000);
  await tap("表扬类型");
  await tap("个人表扬");
  await tap("被表扬人");
  await pass(1000);
  await tap(staff[0].userName);
  await pass(1000);
  await tap("表扬类型");
  await tap("团队表扬");
  await type(/请描述内容/, "谢谢");
  await tap("提交");
  await pass(1000);
  // 表扬类型 is opened twice, yet `itemList` is asked for once.
  expect(sentTo(phone, "itemList")).toHaveLength(1);
  expect(sentTo(phone, "service/add")[0]).not.toHaveProperty("praisePersonName");
});

test("staff that can't be had isn't told as nobody", async () => {
  const phone = open({
    route: "ServiceUserListPage",
    params: { unitId: "unit-7" },
    // With `times: 1` the refusal meets the first request alone, so the tap on the error view gets
    // the staff.
    prepare: simulator => simulator.answer("userListByUnit", { code: "403", msg: "无权限", times: 1 }),
  });
  await pass(500);
  expect([toasts(phone), shows("暂无记录")]).toEqual([["无权限"], false]);
  await tap(/点击屏幕/);
  await pass(500);
  await reachEnd();
  expect(shows(staff[9].userName)).toBe(true);
  // The refused request and the retry. Reaching the end added none.
  expect(sentTo(phone, "userListByUnit")).toHaveLength(2);

  // A refresh that fails after a good load leaves the staff in place. A name that nobody has must
  // then read as an empty list and not as a failure, which is why `search` resets `hasFailed`.
  phone.answer("userListByUnit", { code: "500", times: 1 });
  await pull();
  await pass(500);
  await type("请输入姓名", "无此人");
  expect(shows("暂无记录")).toBe(true);
});
