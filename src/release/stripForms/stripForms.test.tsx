/*
 * Plays the strip forms as a resident uses them, on a simulated phone with a simulated host and
 * server. The tests tap and type, let the mocked clock run, and check the texts shown, the toasts
 * and the requests sent. `phone.answer` prepares the reply to a coming request, so it has to stand
 * before the tap that sends it. `stripOf` reads the simulated server's own record, which shows
 * what was really written, whatever the screen says.
 */
import { fireEvent, screen } from "@testing-library/react-native";
import { askForPhoto } from "../../../test/forms";
import {
  alertText,
  callsOf,
  open,
  pass,
  pressBackKey,
  sentTo,
  shows,
  tap,
  tapOnHost,
  toasts,
  type,
} from "../../../test/kit";

type Phone = ReturnType<typeof open>;

/** The host shows the resident's other estate. */
const detail = (id: number) => ({ keyPage: "releaseStripDetail", params: { id, unitId: "unit-9" } });
/**
 * Looks the strip up anew at each call, so a caller sees later changes. An unknown id gives
 * undefined.
 */
const stripOf = ({ estate }: Phone, id: number) => estate.releaseStrips.all.find(strip => strip.id === id);

/** Opens a strip, and from there a form about it. */
async function openForm(id: number, ...ways: string[]): Promise<Phone> {
  // The `ways` are texts to tap one after the other: "更多操作" and then "编辑" opens the menu and, from
  // it, the form.
  const phone = open(detail(id));
  await pass(200);
  for (const way of ways) await tap(way);
  await pass(1000);
  return phone;
}

test("a strip is applied for once, with its photos, for the house that was confirmed", async () => {
  // Months count from 0, so this is 20 February, and the day chosen below, with month 2, is 5
  // March.
  jest.setSystemTime(new Date(2027, 1, 20, 9));
  const phone = open({
    keyPage: "releaseStripList",
    phone: { os: "android" },
    prepare: ({ host }) => host.account.setHousing("several"),
  });
  await pass(200);
  await tap("申请放行条");
  await pass(1000);
  // The order is that of the form's checks: the reason first, then the goods. A single space is
  // enough to fill a field, so the next "提交" gets as far as the next check.
  for (const [missing, field] of [
    ["请输入放行事由", "请输入放行事由（必填）"],
    ["请输入放行物品名称及数量", "请输入放行物品名称及数量(必填）"],
  ]) {
    await tap("提交");
    expect(alertText()).toBe(`提示\n${missing}`);
    await tap("确定");
    await type(field, " ");
  }

  // The first visit to the sheet is cancelled, so the house that was only marked must not reach
  // the row. The second visit confirms it.
  await tap("房屋名称");
  await tap("锦绣花园8栋302");
  await tap("取消");
  expect(screen.getByText("锦绣花园3栋1201")).toBeTruthy();
  await tap("房屋名称");
  await tap("锦绣花园8栋302");
  await tap("确定");

  phone.phone.askDate = jest.fn(async () => new Date(2027, 2, 5).getTime());
  await tap("放行日期");
  expect(screen.getByText("2027-3-5")).toBeTruthy();
  // The album gives as many photos as it is allowed to. One from the camera is there before, and
  // the request must still carry nine in all.
  phone.phone.choosePhotos = async most =>
    Array.from({ length: most }, (_, place) => ({ path: `${place}.jpg`, width: 4, height: 3 }));
  await askForPhoto("相机");
  await tapOnHost(phone, "旧沙发");
  await askForPhoto("相册");

  await tap("提交");
  expect(screen.getByText("确定申请物品放行？")).toBeTruthy();
  phone.answer("releasescrip/add", { delay: 2000 });
  await tap("确定");
  // The answer takes two seconds. Another tap and the back key in that time must not lead to a
  // second request, so `again` has to be undefined.
  await tap("提交");
  await pressBackKey();
  await pass(4000);
  const [sent, again] = sentTo(phone, "releasescrip/add");
  expect(again).toBeUndefined();
  expect(sent).toMatchObject({
    unitId: "unit-7",
    userId: "user-1001",
    xid: "xid-1001",
    reason: " ",
    date: "2027-3-5",
    unitName: "锦绣花园",
    buildingCode: "building-8栋",
    roomCode: "room-8栋-302",
    userType: 2,
  });
  expect(String(sent.imageStr).split(",")).toHaveLength(9);
  // The form writes this day as "2027-3-5". The zeros show that the text isn't the form's own.
  expect(screen.getByText("2027-03-05")).toBeTruthy();
});

test("a new strip is for a house of this estate, and who has none there, or isn't told, reads so", async () => {
  const phone = open({ keyPage: "releaseStripList", params: { unitId: "unit-9" } });
  await pass(200);
  await tap("申请放行条");
  await pass(1000);
  await tap("房屋名称");
  expect([shows("云溪谷2栋1503"), shows("锦绣花园3栋1201")]).toEqual([true, false]);
  await tap("取消");
  await tap("返回");
  await pass(1000);

  // From here on the resident has no house in this estate, which gives the first of the two
  // toasts.
  phone.host.account.setHousing("tenant");
  const { NetworkManager } = phone.host.modules;
  const { fecthRoomList } = NetworkManager;
  await tap("申请放行条");
  await pass(1000);
  await tap("房屋名称");
  // The host now answers with nothing but a description of the failure, and that text must reach
  // the resident as it is. The real function is put back right after.
  NetworkManager.fecthRoomList = (_, answer) => answer('{"desc":"网络连接失败"}');
  await tap("房屋名称");
  NetworkManager.fecthRoomList = fecthRoomList;
  expect(toasts(phone)).toEqual(["您在本小区暂无房屋", "网络连接失败"]);
});

test("on an iPhone, too, goods leave today at the earliest", async () => {
  jest.setSystemTime(new Date(2027, 4, 20, 9));
  open({ route: "ReleaseApplyDetail", phone: { os: "ios" } });
  await pass(1000);
  // Turns one wheel of the date sheet and confirms. The wheel is found by its unit, because its
  // `select` event has to be fired directly.
  const choose = async (unit: string, value: number) => {
    await tap("放行日期");
    fireEvent(screen.UNSAFE_getByProps({ unitName: unit }), "select", value);
    await tap("确定");
    await pass(100);
  };
  await choose("日", 22);
  expect(screen.getByText("2027-5-22")).toBeTruthy();
  // The 19th is already over on the 20th, so the form falls back to the 20th. The 22nd above was
  // taken as chosen.
  await choose("日", 19);
  expect(screen.getByText("2027-5-20")).toBeTruthy();
});

test("on an iPhone a strip whose day can't be read can get another one", async () => {
  jest.setSystemTime(new Date(2027, 4, 20, 9));
  open({
    ...detail(60_011),
    phone: { os: "ios" },
    // "待定" is no day. `timeOf` in the draft makes 0 of what it can't read, and `firstDay` takes
    // the later of that and now. The wheels therefore begin on 20 May, and confirming them
    // unchanged gives that day.
    prepare: ({ estate }) =>
      Object.assign(estate.releaseStrips.all.find(({ id }) => id === 60_011) ?? {}, {
        releaseDateStamp: "待定",
      }),
  });
  await pass(200);
  await tap("更多操作");
  await tap("编辑");
  await pass(1000);
  await tap("放行日期");
  await tap("确定");
  expect(screen.getByText("2027-5-20")).toBeTruthy();
});

test("who changes a strip keeps its house and its photos", async () => {
  const phone = await openForm(60_011, "更多操作", "编辑");
  // A copy, so that a change to the record itself can't alter what is compared below.
  const before = { ...stripOf(phone, 60_011) };
  await type(/请输入放行物品名称/, "冰箱一台");
  await askForPhoto("相机");
  await tapOnHost(phone, "旧沙发");
  await tap("提交");
  expect(screen.getByText("修改申请将需要重新审批，继续吗？")).toBeTruthy();
  await tap("确定");
  await pass(1000);
  const after = stripOf(phone, 60_011);
  expect(after).toMatchObject({ items: "冰箱一台", house: before.house, reason: before.reason });
  // Without its last entry, the new photo, the list must equal the old one, order included.
  expect(after?.images.slice(0, -1)).toEqual(before.images);
  expect(screen.getByText("冰箱一台")).toBeTruthy();
});

test("a strip whose house the host doesn't know isn't moved to another one", async () => {
  const phone = await openForm(60_011, "更多操作");
  // The housing changes after the strip was opened and before the form is. The draft then finds no
  // house with the strip's address, and the form must refuse to send instead of naming another
  // one.
  phone.host.account.setHousing("tenant");
  await tap("编辑");
  await pass(1000);
  await tap("提交");
  await pass(100);
  expect(alertText()).toBe("提示\n未找到该房屋，无法提交");
  expect(sentTo(phone, "updateReleaseScrip")).toEqual([]);
});

test("a refusal needs a reason and a yes; the strip's page follows, and then the list", async () => {
  const phone = open({ keyPage: "releaseStripList" });
  await pass(200);
  await tap("婴儿床一张、玩具两箱");
  await pass(1000);
  await tap("拒绝");
  await tap("提交");
  expect(alertText()).toBe("提示\n请输入拒绝理由");
  await tap("确定");
  await type("请输入拒绝理由(必填)", "当天电梯检修");
  await tap("提交");
  await tap("取消");
  // Saying no to the question must leave the server untouched, and the form open with its text.
  expect(sentTo(phone, "releasescrip/op")).toEqual([]);
  // This refusal holds for one request. The first round of the loop meets it, and the second gets
  // through, which is why one toast and a second request are expected.
  phone.answer("releasescrip/op", { code: "500", msg: "服务繁忙" });
  for (let attempt = 0; attempt < 2; attempt++) {
    await tap("提交");
    expect(screen.getByText("确定拒绝放行?")).toBeTruthy();
    await tap("确定");
    await pass(1000);
  }
  expect(toasts(phone)).toEqual(["服务繁忙"]);
  expect(sentTo(phone, "releasescrip/op")[1]).toMatchObject({ opType: "2", reason: "当天电梯检修" });
  expect(screen.getByText("业主已拒绝")).toBeTruthy();
  expect(screen.queryByText("同意")).toBeNull();
  await tap("返回");
  await pass(1000);
  expect(screen.getAllByText("业主已拒绝")).toHaveLength(2);
});

test("a strip that was agreed to at the second try doesn't await that again, however late an older look comes", async () => {
  const phone = await openForm(60_012, "同意");
  const agree = async () => {
    await tap("提交");
    await tap("确定");
    await pass(1000);
  };
  const DETAIL = "releasescrip/detail";
  // Keeps the reply to the first look, in which the strip still awaits the owner, to send it once
  // more as an outdated one.
  const { reply } = phone.requests.find(({ url }) => url.includes(DETAIL)) ?? {};
  // The strip is asked for before the decision, and again after it.
  phone.answer(DETAIL, { delay: 1 });
  phone.answer(DETAIL, { ...(reply as object), delay: 5000 });
  phone.answer("releasescrip/op", { code: "500", msg: "服务繁忙" });
  await agree();
  await agree();
  // Checked now and again after five seconds, when the outdated reply has arrived: it must not
  // bring the old state back.
  expect(shows("待业主审批")).toBe(false);
  await pass(5000);
  expect([shows("放行条详情"), shows("待业主审批")]).toEqual([true, false]);
});

test("whoever decides on a strip chooses from the album also without a permission", async () => {
  const phone = open({
    route: "ReleaseCheck",
    phone: { os: "android", apiLevel: 32 },
    // Both permissions are refused for good, and the chosen photo must appear all the same.
    prepare({ host: { handset } }) {
      handset.setPhotos("never_ask_again");
      handset.setStorage("never_ask_again");
    },
  });
  await pass(1000);
  phone.phone.choosePhotos = async () => [{ path: "file:///1.jpg", width: 480, height: 360 }];
  await askForPhoto("相册");
  expect(screen.getByLabelText("照片1")).toBeTruthy();
});

test("a strip that was decided meanwhile asks for no decision any more, in its page and in the list", async () => {
  const phone = open({ keyPage: "releaseStripList" });
  await pass(200);
  const waiting = () => screen.getAllByText("待业主审批").length;
  const before = waiting();
  await tap("婴儿床一张、玩具两箱");
  await pass(1000);
  const strip = stripOf(phone, 60_012);
  // The strip is decided on the server while its page still offers the decision. The resident's
  // own "同意" therefore comes too late.
  if (strip) phone.estate.releaseStrips.decide(strip, true, strip.owner);
  await tap("同意");
  await tap("提交");
  await tap("确定");
  await pass(1000);
  expect(toasts(phone)).toEqual(["该放行条已审批"]);
  await tap("返回");
  await pass(1000);
  expect(screen.queryByText("拒绝")).toBeNull();
  await tap("返回");
  await pass(1000);
  expect(waiting()).toBe(before - 1);
});

// Two ways in which an outcome is known late: the decision is taken but its answer gets lost, or
// somebody was faster and the refusal needs five seconds. In both, the list has one waiting strip
// fewer in the end, and the resident is told once.
test.each([
  { isLate: false, reply: { lost: "answer" }, told: "网络异常，请检查后重试！" },
  { isLate: true, reply: { delay: 5000 }, told: "该放行条已审批" },
] as const)(
  "the list learns of a decision when the resident is back there: $told",
  async ({ isLate, reply, told }) => {
    const phone = open({ keyPage: "releaseStripList", phone: { os: "android" } });
    await pass(200);
    const waiting = () => screen.getAllByText("待业主审批").length;
    const before = waiting();
    await tap("婴儿床一张、玩具两箱");
    await pass(1000);
    await tap("同意");
    await tap("提交");
    const strip = stripOf(phone, 60_012);
    if (strip && isLate) phone.estate.releaseStrips.decide(strip, true, strip.owner);
    phone.answer("releasescrip/op", reply);
    await tap("确定");
    // Leaves the form and then the strip's page within about two seconds, before either outcome is
    // known. That is why the list still counts the strip as waiting right after.
    for (const _ of ["form", "strip"]) {
      await pressBackKey();
      await pass(1000);
    }
    expect(waiting()).toBe(before);
    await pass(31_000);
    expect(toasts(phone)).toEqual([told]);
    expect(waiting()).toBe(before - 1);
  },
);

test("a comment names whom it is for, and a list that doesn't come leaves them as they were", async () => {
  const phone = await openForm(60_008, "评论");
  const list = ["赵国庆", "陈默"].map(userName => ({
    userId: userName,
    userName,
    userType: 4,
    userIcon: null,
  }));
  phone.answer("remind/users", { data: { list } });
  await tap(/提醒谁看/);
  await pass(1000);
  await tap("赵国庆");
  await tap("陈默");
  expect(screen.getByText("已选择：2")).toBeTruthy();
  await tap("确定");
  await pass(1000);
  expect(screen.getByText("@ 提醒谁看（2）")).toBeTruthy();

  // This time no list comes. Confirming must then return the two people chosen before, and the
  // comment below must still name them.
  phone.answer("remind/users", { lost: true });
  await tap(/提醒谁看/);
  await pass(40_000);
  await tap("确定");
  await pass(1000);
  await tap("发送");
  expect(alertText()).toBe("温馨提示\n请输入评论内容");
  await tap("好");
  await type("请输入评论内容(必填)", "请在南门等");
  phone.answer("releasescrip/review", { delay: 500 });
  // The second tap falls into the half second before the answer, and must not write the comment
  // again.
  await tap("发送");
  await tap("发送");
  await pass(1000);
  const comments = sentTo(phone, "releasescrip/review");
  expect(comments).toHaveLength(1);
  const readers = JSON.parse(String(comments[0].remindStr));
  // Compares the fields and their order, which are those that `chosenOf` sets in `RemindToRead`.
  expect(Object.keys(readers[0])).toEqual(["userId", "userName", "userType", "userIcon", "isChoose"]);
  expect(screen.getByText(/请在南门等/)).toBeTruthy();
});

test("a comment whose answer gets lost is written once, also where the same was said before", async () => {
  const phone = await openForm(60_008, "评论");
  const said = () => stripOf(phone, 60_008)?.logs.filter(({ content }) => content === "好的，搬运公司上午到");
  // The strip's log may hold these words already, so the test counts from there and expects
  // exactly one more.
  const before = said()?.length ?? 0;
  await type("请输入评论内容(必填)", "好的，搬运公司上午到");
  // The first two tries end without an answer, and the third runs normally. All three together may
  // add a single entry.
  for (const lost of [true, "answer", undefined] as const) {
    if (lost) phone.answer("releasescrip/review", { lost });
    await tap("发送");
    await pass(35_000);
  }
  expect(said()).toHaveLength(before + 1);
  expect(shows("放行条详情")).toBe(true);
});

test("a strip is taken back for a reason, the last of which is put in words", async () => {
  const phone = await openForm(60_007, "更多操作", "撤回");
  // The field for words belongs to the last reason and isn't there until that one is chosen.
  expect(screen.queryByPlaceholderText("请描述具体的原因")).toBeNull();
  await tap("其他原因");
  expect(screen.getByText("0/150")).toBeTruthy();
  await type("请描述具体的原因", "改天再搬");
  phone.answer("releasescrip/withdraw", { delay: 500 });
  // Two taps within the half second that the answer takes must make one request. The comparison
  // below is exact, so a further field would fail it too.
  await tap("撤回");
  await tap("撤回");
  await pass(1000);
  expect(sentTo(phone, "releasescrip/withdraw")).toEqual([
    { xid: "xid-1001", id: 60_007, withdrawType: 3, withdrawOther: "改天再搬" },
  ]);
  expect(screen.getByText("已撤回")).toBeTruthy();
});

test("nobody to remind, and no reasons to choose from, are no failures", async () => {
  const phone = await openForm(60_008, "评论");
  // A success without any data counts as an empty list: the page says that there are no records,
  // and doesn't show the text of a failed load.
  phone.answer("remind/users", { code: "200" });
  await tap(/提醒谁看/);
  await pass(1000);
  expect([shows("暂无记录"), shows(/点击屏幕/)]).toEqual([true, false]);
  // Takes the first phone away before another one is opened.
  phone.view.unmount();

  const other = open({
    ...detail(60_007),
    prepare: simulator => simulator.answer("complaint/type", { code: "200" }),
  });
  await pass(200);
  await tap("更多操作");
  await tap("撤回");
  await pass(1000);
  expect(shows(/点击屏幕/)).toBe(false);
  await tap("撤回");
  await pass(1000);
  // With no reasons to choose from, the form still sends, and with type 1.
  expect(sentTo(other, "releasescrip/withdraw")).toMatchObject([{ withdrawType: 1 }]);
});

test.each([
  { decision: "denied", settings: 0, photos: 0 },
  { decision: "never_ask_again", settings: 1, photos: 0 },
  { decision: "granted", settings: 0, photos: 1 },
] as const)("Android's camera for a new strip: $decision", async ({ decision, settings, photos }) => {
  const phone = open({
    route: "ReleaseApplyDetail",
    phone: { os: "android" },
    prepare: ({ host }) => host.handset.setCamera("ask"),
  });
  // The simulated dialog sets the host's permission as well, because `mayAttach` asks the host
  // once more after "granted".
  phone.phone.cameraPermission = async () => {
    phone.host.handset.setCamera(decision);
    return decision;
  };
  phone.phone.takePhoto = jest.fn();
  await pass(1000);
  await askForPhoto("相机");
  // Only the lasting refusal shows an alert, and confirming it leads to the settings. A plain
  // "denied" ends in silence, so no alert may be left in any case.
  if (settings) await tap("确认");
  expect(alertText()).toBeUndefined();
  expect(callsOf(phone, "NetworkManager.gotoSysSettingActivity")).toHaveLength(settings);
  expect(phone.phone.takePhoto).toHaveBeenCalledTimes(photos);
});

test("nobody agrees to goods that they haven't seen, nor after a try without an answer", async () => {
  const phone = open({ keyPage: "releaseStripList" });
  await pass(200);
  await tap("婴儿床一张、玩具两箱");
  await pass(1000);
  await tap("同意");
  await pass(1000);
  await type("请输入同意理由(非必填)", "请走货梯");
  const agree = async () => {
    await tap("提交");
    await tap("确定");
    await pass(1000);
  };
  // The first try stays without an answer. Then the goods change on the server, so the second try
  // must send nothing: the count stays at 1, and the page shows the new goods. The third try, made
  // after they were seen, goes out with the reason typed at the start.
  phone.answer("releasescrip/op", { lost: true });
  await agree();
  await pass(130_000);
  phone.partner("changes a release strip that awaits approval", "60012");
  await agree();
  expect([toasts(phone).at(-1), sentTo(phone, "releasescrip/op").length]).toEqual([
    "放行条已变更，请重新查看",
    1,
  ]);
  expect(shows("婴儿床一张、玩具两箱、纸箱三个")).toBe(true);
  await agree();
  expect(sentTo(phone, "releasescrip/op")[1]).toMatchObject({ opType: "1", reason: "请走货梯" });
  expect(shows("待物业审批")).toBe(true);
});

test("who changes or takes back a strip keeps what has changed in it meanwhile, or learns of it", async () => {
  const phone = await openForm(60_011, "更多操作", "编辑");
  const change = () => phone.partner("changes a release strip that awaits approval", "60011");
  // The goods as they will read after one change by somebody else, worked out before it happens.
  const items = `${stripOf(phone, 60_011)?.items}、纸箱三个`;
  // The update reaches the strip, but the form never hears of it. The reason typed next therefore
  // meets a strip that differs from the one the form began with.
  phone.answer("updateReleaseScrip", { lost: "answer" });
  await type("请输入放行事由（必填）", "搬家");
  await tap("提交");
  await tap("确定");
  await pass(130_000);
  change();
  await type("请输入放行事由（必填）", "退货");
  // The first round learns of the change and sends no update, and the second agrees to it. In the
  // end the strip has the other person's goods, which the resident didn't touch, and the reason
  // typed last.
  for (const _ of ["learns", "agrees"]) {
    await tap("提交");
    await tap("确定");
    await pass(1000);
  }
  expect(stripOf(phone, 60_011)).toMatchObject({ items, reason: "退货" });

  await tap("更多操作");
  await tap("撤回");
  await pass(1000);
  change();
  await tap("撤回");
  await pass(1000);
  expect([sentTo(phone, "releasescrip/withdraw"), shows(`${items}、纸箱三个`)]).toEqual([[], true]);
  // The first toast is about the lost answer and is skipped. The other two come from the change
  // and from the withdrawal.
  expect(toasts(phone).slice(1)).toEqual(Array(2).fill("放行条已变更，请重新查看"));
});

test("a strip begun yesterday is for today, unless a day was chosen, which must not be over", async () => {
  jest.setSystemTime(new Date(2027, 4, 20, 23, 30));
  const phone = open({ keyPage: "releaseStripList", phone: { os: "ios" } });
  await pass(200);
  await tap("申请放行条");
  await pass(1000);
  await type("请输入放行事由（必填）", "搬家");
  await type(/请输入放行物品名称/, "书桌一张");
  // Sixty minutes after 23:30 it is the 21st. No day was chosen yet, so the date moves on with the
  // clock.
  phone.away(60);
  await pass(100);
  expect(shows("2027-5-21")).toBe(true);
  await tap("放行日期");
  // The 20th is over by now, so confirming it gives the 21st, which counts as chosen from then on.
  fireEvent(screen.UNSAFE_getByProps({ unitName: "日" }), "select", 20);
  await tap("确定");
  expect(shows("2027-5-21")).toBe(true);
  // One more day makes the chosen 21st a past day. A chosen day doesn't move on, so the form has
  // to ask for a new one.
  phone.away(24 * 60);
  await tap("提交");
  expect(alertText()).toBe("提示\n请选择放行日期");
});
