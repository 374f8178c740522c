/*
 * Drives the notice screens from outside: a test opens a simulated phone, lets time pass, taps or
 * pulls, and then checks the texts, the toasts and the requests that were sent. Answers can be
 * refused, delayed or lost beforehand, which is how the tests reach the states between a request
 * and its reply. The order matters throughout: an answer must be prepared before the action that
 * asks for it.
 */
import { act, fireEvent, screen } from "@testing-library/react-native";
import { people } from "../../../../simulator/estate/home/people";
import type { Notice } from "../../../../simulator/estate/home/SmartHome";
import type { Simulator } from "../../../../simulator/Simulator";
import { open, pass, pull, reachEnd, sentTo, shows, tap, toasts } from "../../../../test/kit";
import { Pager } from "../../../common/tabs/Pager";
import { events, HomeChange } from "../../../host/events";
import { AIoTSafetyProtectionContainerPage } from "./AIoTSafetyProtectionContainerPage";
import { hasOtherNotices } from "./hasOtherNotices";

const route = "AIoTSafetyProtectionContainerPage";

/** The notice centre over a message log of one's own. */
async function openLog(log: (Omit<Partial<Notice>, "state"> & { state?: number | string })[]) {
  const phone = open({
    route,
    prepare: simulator => {
      const { userId } = people.resident;
      // The entry's own fields are spread last and win over the defaults, so `[{}]` gives one
      // unread message with the id `log-0` and the text 消息0. The cast lets a test give `state` as
      // text or as a number.
      simulator.estate.home.notices = log.map(
        (entry, place) =>
          ({ messageId: `log-${place}`, userId, detail: `消息${place}`, readStatus: 0, ...entry }) as Notice,
      );
    },
  });
  await pass(300);
  await tap("其他通知");
  return phone;
}

const invitation = { templateFlag: "MsgFamily_001", groupId: "group-neighbour" };

describe("the sensors", () => {
  test("are armed one by one, and show their latest alarms", async () => {
    const phone = open({ route });
    await pass(300);
    expect(screen.getAllByText(/开门报警/)).toHaveLength(3);
    expect(screen.getAllByText(/烟雾报警/)).toHaveLength(2);

    await tap("水槽水浸布防");
    // Matching against an array also compares its length, so a second request would fail the test.
    expect(sentTo(phone, "updateAutomaticState")).toMatchObject([{ automaticState: 1 }]);
    expect(toasts(phone)).toEqual([expect.stringContaining("已启动布防【水槽水浸】")]);
    expect(screen.getAllByText("已启动")).toHaveLength(3);
  });

  test.each([
    ["that a row has opened", () => tap("大门门磁")],
    ["of a pushed alarm", async (phone: Simulator) => phone.push("alarm", true)],
  ])("are read again after a sensor's own screen %s", async (_, openSensor) => {
    const phone = open({ keyPage: "smartHome" });
    await pass(1000);
    await tap(/^消息/);
    await pass(1000);
    await openSensor(phone);
    await pass(1000);
    // Counted once the sensor's screen is open, so that the reads made on the way there don't
    // matter. One more is expected after the return: none would leave old data, two would be a
    // double read.
    const before = sentTo(phone, "securityList").length;
    await tap("返回");
    await pass(1000);
    expect(sentTo(phone, "securityList")).toHaveLength(before + 1);
  });

  test("that can't be read don't look like none, nor do their alarms", async () => {
    const phone = open({
      route: "AIoTSafetyProtectNoticePage",
      params: { showTitle: true, title: "安防布防报警通知详情" },
      prepare: simulator => simulator.answer("securityList", { code: "500", msg: "服务繁忙" }),
    });
    await pass(300);
    expect(screen.getByText("安防布防报警通知详情")).toBeTruthy();
    expect(toasts(phone)).toEqual(["服务繁忙"]);
    // Prepared before the retry, so the list of sensors now arrives while the alarms fail.
    // Pressing the retry of one row is then enough to bring the door alarms.
    phone.answer("getAlarmRecords", { code: "500" });
    await tap(/点击屏幕重试/);
    await pass(300);
    expect(screen.queryByText("暂无报警记录")).toBeNull();
    fireEvent.press(screen.getAllByText("加载失败，点击重试")[0]);
    await pass(300);
    expect(screen.getAllByText(/开门报警/)).toHaveLength(3);

    const member = open({
      route,
      // Code 502 is told apart from 500: the sensors stay, but the alarm section disappears
      // without a toast or a retry.
      prepare: simulator => simulator.answer("getAlarmRecords", { code: "502" }),
    });
    await pass(300);
    expect(screen.getByText("厨房烟感")).toBeTruthy();
    expect(screen.queryByText("报警记录")).toBeNull();
    expect(toasts(member)).toEqual([]);

    open({ route, prepare: simulator => simulator.answer("securityList", { data: [] }) });
    await pass(300);
    expect(screen.getByText("您当前没有添加任何传感器")).toBeTruthy();
  });

  test("have no old alarms for current ones when new ones are refused, unless nobody has asked for them", async () => {
    const phone = open({ route: "AIoTSafetyProtectNoticePage" });
    await pass(300);
    // Gives three values: old alarms visible, retry visible, number of toasts. A refused refresh
    // after being away leaves `[true, false, 0]`, as the resident didn't ask for it. After a pull
    // it is `[false, true, 1]`: the old alarms go and the refusal is told.
    const look = () => [shows(/开门报警/), shows("加载失败，点击重试"), toasts(phone).length];
    phone.answer("getAlarmRecords", { code: "500", msg: "服务繁忙", times: 9 });
    phone.away(60);
    await pass(300);
    expect(look()).toEqual([true, false, 0]);
    await pull();
    expect(look()).toEqual([false, true, 1]);
  });
});

describe("the notice centre", () => {
  test("marks what is new besides alarms until the other tab has come into view", async () => {
    open({ route, params: { noticeNumberData: { count: "3", msgAlarmCount: 1 } } });
    await pass(300);
    expect(screen.getByLabelText("有新通知")).toBeTruthy();
    // Calls the pager's handler directly, as if a swipe had come to rest on that page. The mark is
    // looked for only after going to page 1 and back to 0.
    const settle = (page: number) => act(() => screen.UNSAFE_getByType(Pager).props.onRest(page));
    settle(1);
    expect(screen.getByRole("tab", { selected: true })).toHaveTextContent("其他通知");
    settle(0);
    expect(screen.queryByLabelText("有新通知")).toBeNull();
    await tap("其他通知");
    expect(screen.getByRole("tab", { selected: true })).toHaveTextContent("其他通知");
  });

  test("has the home count again when an iPhone's swipe has left it", async () => {
    const count = jest.fn();
    open({ route, params: { refreshNumber: count } });
    await pass(300);
    act(() => screen.UNSAFE_getByType(AIoTSafetyProtectionContainerPage).props.navigation.pop());
    await pass(1000);
    expect(count).toHaveBeenCalledTimes(1);
  });

  // The counts may be text or numbers: 5 - 5 is 0 and marks nothing, while "6" - 5 is 1 and does.
  test.each([
    [5, 5, false],
    ["6", 5, true],
    ["", 0, false],
  ])("with %p messages and %p alarms among them", (count, msgAlarmCount, expected) => {
    expect(hasOtherNotices({ count, msgAlarmCount })).toBe(expected);
  });
});

describe("the message log", () => {
  test("that can't be read doesn't look empty", async () => {
    open({ route, prepare: simulator => simulator.answer("getMessageLogList", { code: "500" }) });
    await pass(300);
    await tap("其他通知");
    await tap(/点击屏幕重试/);
    await pass(300);
    expect(screen.getByText("陈默已加入组3栋1201")).toBeTruthy();
  });

  test("comes page by page", async () => {
    // At 20 to a page, 41 messages fill pages 0, 1 and 2, the last with a single entry. The first
    // page comes with opening, two reaches of the end bring the others, and the third must send
    // nothing.
    const phone = await openLog(Array.from({ length: 41 }, () => ({})));
    expect(screen.queryByText("没有更多消息～")).toBeNull();
    for (const _ of [1, 2, 3]) await reachEnd("消息0");
    expect(sentTo(phone, "getMessageLogList").map(({ pageNumber }) => pageNumber)).toEqual([0, 1, 2]);
    await pull("消息0");
    expect(sentTo(phone, "getMessageLogList").at(-1)).toMatchObject({ pageNumber: 0, pageSize: 20 });
  });

  test("is read by a tap, which is sent once, also where a log from before comes meanwhile", async () => {
    const phone = await openLog([{}]);
    // The copy keeps the message unread, whatever the simulator does to its own entry later. It
    // arrives a second after the pull, when the tap has already marked the message, and must not
    // undo that.
    const content = structuredClone(phone.estate.home.notices);
    phone.answer("getMessageLogList", { delay: 1000, data: { content, totalPages: 1 } });
    await pull("消息0");
    await tap("消息0");
    await pass(2000);
    await tap("消息0");
    expect(screen.queryByLabelText("未读")).toBeNull();
    expect(sentTo(phone, "pushReadStatus")).toEqual([{ messageLogId: "log-0", status: "1" }]);
  });

  test("has an entry whose reading was refused read later", async () => {
    const phone = await openLog([{}]);
    phone.answer("pushReadStatus", { code: "500" });
    await tap("消息0");
    await pull("消息0");
    await pass(300);
    expect(shows("消息0")).toBe(true);
    // Throws when nothing matches, so it is a check in itself: the refused message is still
    // unread.
    screen.getByLabelText("未读");
    await tap("消息0");
    expect(phone.estate.home.notices[0].readStatus).toBe(1);
  });

  test("shows what became of an invitation", async () => {
    await openLog([
      { ...invitation, state: "0" },
      { ...invitation, state: 1 },
      { ...invitation, state: "2" },
      invitation,
      { ...invitation, state: 7 },
      { templateFlag: "MsgFamily_002", state: 1 },
    ]);
    for (const text of ["接受", /已接受/, /已拒绝/, /已取消/]) expect(screen.getAllByText(text)).toBeTruthy();
    // Six entries, but three outcomes: state 1 is accepted, 2 is refused and a missing state is
    // cancelled. State 0 still has its buttons, and the unknown 7 must not be given an outcome.
    expect(screen.getAllByText(/^已(接受|拒绝|取消)/)).toHaveLength(3);
    expect(screen.getAllByText(/返回主页左上角/)).toHaveLength(2);
  });
});

describe("an invitation", () => {
  const invited = (phone: Simulator) => phone.estate.home.groups.at(-1)?.members.length;

  test("is accepted once, whatever is pressed meanwhile, and stays so in a log that was on its way", async () => {
    const phone = await openLog([{}]);
    phone.push("invitation");
    await pull("消息0");
    const before = invited(phone) ?? 0;
    phone.answer("isAgreeJoinGroup", { delay: 500 });
    fireEvent.press(screen.getByText("接受"));
    // Pressed while the acceptance is still on its way for 500 ms, so it must be ignored.
    fireEvent.press(screen.getByText("拒绝"));
    await pass(100);
    const open = structuredClone(phone.estate.home.notices);
    phone.answer("getMessageLogList", { delay: 1000, data: { content: open, totalPages: 1 } });
    await pull("消息0");
    await pass(2000);
    // An `isAgree` of "0" is what accepting sends, so 0 must not be read as a no.
    expect(sentTo(phone, "isAgreeJoinGroup")).toMatchObject([{ isAgree: "0" }]);
    expect(invited(phone)).toBe(before + 1);
    expect(toasts(phone)).toEqual(["加入家庭组成功"]);
    expect(screen.getByText("已接受")).toBeTruthy();
    expect(sentTo(phone, "pushReadStatus")).toEqual([]);
  });

  test("that can't be refused keeps its buttons; one that was withdrawn loses them", async () => {
    const phone = await openLog([{ ...invitation, state: 0 }]);
    phone.answer("isAgreeJoinGroup", { code: "500" });
    phone.answer("getMessageLogList", { delay: 500 });
    await tap("拒绝");
    await pass(200);
    // No answer is taken until the log has come again, so the resident must see that it's on its way.
    expect(phone.host.loading).toBe("open");
    await pass(600);
    expect(toasts(phone)).toEqual(["拒绝邀请失败"]);
    expect(screen.queryByLabelText("未读")).toBeNull();
    expect(sentTo(phone, "pushReadStatus")).toHaveLength(1);

    // A missing state stands for a withdrawn invitation. The failed acceptance makes the log come
    // again, and that is what replaces the buttons with 已取消.
    phone.estate.home.notices[0].state = undefined;
    await tap("接受");
    await pass(600);
    expect(toasts(phone).at(-1)).toBe("加入家庭组失败");
    expect(screen.getByText("已取消")).toBeTruthy();
  });

  test.each([
    ["stays", false],
    ["has left", true],
  ])(
    "whose answer arrived without a reply leads to the new home all the same: who %s",
    async (_, hasLeft) => {
      const phone = await openLog([{ ...invitation, state: 0 }]);
      const heard = jest.fn();
      const stop = events.listen("updateMain", heard);
      phone.answer("isAgreeJoinGroup", { lost: true });
      await tap("接受");
      // Plays the case in which the acceptance did arrive and just its reply was lost: the log now
      // says accepted, though the app has had no answer.
      phone.estate.home.notices[0].state = 1;
      if (hasLeft)
        act(() => screen.UNSAFE_getByType(AIoTSafetyProtectionContainerPage).props.navigation.pop());
      // After 31 seconds the outcome must be known. The entry can change only where the screen is
      // still open, but the news about the families must go out in both cases.
      await pass(31_000);
      expect(screen.queryAllByText("已接受")).toHaveLength(hasLeft ? 0 : 1);
      expect(heard).toHaveBeenCalledWith(HomeChange.families);
      stop();
    },
  );
});
