/*
 * Drives the message centre as a resident would, by taps, pulls and scrolling, against a simulated
 * host and server. The outcome is read in three places: on the screen, in the server's messages,
 * and in the calls and requests the phone has recorded. An answer set with `phone.answer` serves
 * the next request to that path, so the tests can refuse, delay or lose one reply while later ones
 * go through as usual.
 */
import { fireEvent, screen } from "@testing-library/react-native";
import { callsOf, open, pass, pull, reachEnd, sentTo, shows, tap, toasts } from "../../../test/kit";
import { ageText } from "./UserMessage";

const RESIDENT = "xid-1001";
const messageCentre = { keyPage: "MyMSgCenter" };
type Phone = ReturnType<typeof open>;

/** The pages that were asked for. */
const pages = ({ requests }: Phone) =>
  requests
    .filter(({ url }) => url.endsWith("queryMsgList"))
    .map(({ body }) => (body as { pageNo: number }).pageNo);

/**
 * Found by a property of the list, as its data tells all loaded messages, whether or not their
 * rows are drawn. "message-2" becomes 2.
 */
const list = () => screen.UNSAFE_getByProps({ onEndReachedThreshold: 0.1 });
const shown = () =>
  (list().props.data as { reqId: string }[]).map(({ reqId }) => Number(reqId.split("-")[1]));

test("a resident reads a message, and the host opens it as the server has sent it", async () => {
  const phone = open({
    ...messageCentre,
    prepare: ({ estate }) => void Object.assign(estate.messages[RESIDENT][1], { linkUrl: null }),
  });
  // Before the first answer the page must not claim that the box is empty.
  expect(screen.getByLabelText("加载中")).toBeTruthy();
  expect(screen.queryByText("暂无最新消息")).toBeNull();
  await pass(100);

  // The second tap falls within the pause that follows opening, so the host must be called once.
  await tap("物业费缴费成功");
  await tap("物业费缴费成功");
  expect(phone.estate.messages[RESIDENT][1].isView).toBe("1");
  const [[opened], ...again] = callsOf(phone, "MessageCenterManager.dealMessageInfo");
  expect(again).toEqual([]);
  // The null link must arrive too: the host gets fields that the app itself doesn't know. `isView`
  // is already "1", as the message is marked before it is handed over.
  expect(JSON.parse(opened as string)).toMatchObject({ reqId: "message-2", isView: "1", linkUrl: null });
});

test("a message that was read stays so when a list from before comes", async () => {
  const phone = open(messageCentre);
  await pass(100);
  // A copy, since the server's own record changes when the message is read; here it still says
  // unread.
  const list = structuredClone(phone.estate.messages[RESIDENT].slice(0, 20));
  phone.answer("queryMsgList", { data: { list }, delay: 1000 });
  await pull();
  await tap("物业费缴费成功");
  await pass(2000);
  await tap("物业费缴费成功");
  // The late list says "0", but the reading done meanwhile outweighs it, so the second tap has
  // nothing to send.
  expect(sentTo(phone, "updateMsgState")).toHaveLength(1);
});

test("a message whose reading was refused can be marked read later", async () => {
  const phone = open(messageCentre);
  await pass(100);
  phone.answer("updateMsgState", { code: "500", msg: "服务繁忙" });
  await tap("物业费缴费成功");
  // After the refusal the message still looks read. Only the fresh list makes it unread again, so
  // that the next tap sends a request.
  await pull();
  await pass(1000);
  await tap("物业费缴费成功");
  expect([toasts(phone), phone.estate.messages[RESIDENT][1].isView]).toEqual([["服务繁忙"], "1"]);
});

test("everything is marked read at once, and the button goes", async () => {
  const phone = open({ ...messageCentre, phone: { os: "ios" } });
  // The button depends on the count as well as the list; the retry asks for both again.
  for (const path of ["queryMsgList", "queryNoViewMsgCount"])
    phone.answer(path, { code: "500", msg: "服务繁忙" });
  await pass(100);
  await tap(/点击屏幕重试/);
  await pass(100);
  await tap("一键已读");
  await pass(100);
  expect(phone.estate.messages[RESIDENT].filter(({ isView }) => isView === "0")).toEqual([]);
  expect(screen.queryByText("一键已读")).toBeNull();
});

test("two quick deletions remove their own messages, also when the replies cross", async () => {
  const phone = open(messageCentre);
  await pass(100);
  // Only the first deletion is slow, so the second is answered before it. Removing by position
  // would then take away the wrong message.
  phone.answer("updateMsgState", { delay: 500 });
  const [first, second] = screen.getAllByText("删除");
  fireEvent.press(first);
  const spot = { nativeEvent: { pageX: 340, pageY: 200 } };
  fireEvent.press(second, spot);
  fireEvent.press(second, spot);
  // The next of some quick taps hits the message that has moved under the finger.
  fireEvent.press(screen.getByText("元旦亲子手工坊"), spot);
  await pass(1000);
  expect(shown().slice(0, 3)).toEqual([3, 4, 5]);
  // 45 messages less the two deleted; the taps that followed neither deleted nor opened a third.
  expect(phone.estate.messages[RESIDENT]).toHaveLength(43);
  expect(toasts(phone)).toEqual([]);
  expect(callsOf(phone, "MessageCenterManager.dealMessageInfo")).toEqual([]);
});

test("what was deleted or read is shown so also when the answer is lost", async () => {
  const phone = open(messageCentre);
  await pass(100);
  phone.answer("updateMsgState", { lost: "answer" });
  fireEvent.press(screen.getAllByText("删除")[0]);
  // Long enough for the request to count as unanswered. The server has done the deletion, and the
  // reload shows it.
  await pass(31_000);
  expect(shown()[0]).toBe(2);
  phone.answer("all-status", { lost: "answer" });
  await tap("一键已读");
  await pass(31_000);
  expect(screen.queryByText("一键已读")).toBeNull();
});

test("messages that come and go meanwhile neither hide nor repeat others", async () => {
  const phone = open(messageCentre);
  await pass(100);
  const messages = phone.estate.messages[RESIDENT];
  const [first] = messages;
  // The second page is counted before the deletion and arrives after it.
  phone.answer("queryMsgList", { delay: 500, data: { list: messages.slice(20, 40) } });
  await reachEnd();
  fireEvent.press(screen.getAllByText("删除")[0]);
  await pass(600);
  for (const page of [1, 2, 3]) {
    await reachEnd();
    // A newcomer at the top pushes the others down by one, so the following page begins with a
    // message that is already listed.
    if (page === 1) messages.unshift({ ...first, reqId: "message-46" });
  }
  // Messages 2 to 45, each once. The newcomer isn't among them, as it came after the first page
  // was loaded.
  expect(shown()).toEqual(Array.from({ length: 44 }, (_, index) => index + 2));
});

test("pages follow one another to the end; a refresh voids a page that is still on its way", async () => {
  const phone = open(messageCentre);
  await pass(100);
  phone.answer("queryMsgList", { delay: 800 });
  // The second call finds page 2 on its way and must not ask for it again.
  await reachEnd();
  await reachEnd();
  await pull();
  await pass(1000);
  expect(shown()).toEqual(Array.from({ length: 20 }, (_, index) => index + 1));

  await reachEnd();
  await reachEnd();
  // Three pages of 20, 20 and 5.
  expect(shown()).toHaveLength(45);
  expect(screen.getByText("没有更多记录啦~")).toBeTruthy();
  await reachEnd();
  // The first 2 is the voided page. Reaching the end after the short page 3 asks for nothing more.
  expect(pages(phone)).toEqual([1, 2, 1, 2, 3]);
});

test("a refused list is told and can be tried again; an empty box leads home", async () => {
  const phone = open({ ...messageCentre, scenario: "first-time" });
  phone.answer("queryMsgList", { code: "500", msg: "服务繁忙" });
  await pass(100);
  // The refused count of unread messages isn't part of this: one refusal, one toast.
  expect(toasts(phone)).toEqual(["服务繁忙"]);
  expect(phone.host.loading).toBe("none");
  await tap("网络异常，请点击屏幕重试~");
  await pass(100);
  await tap("回到首页");
  expect(callsOf(phone, "NetworkManager.backToHomePage")).toEqual([["MyMSgCenter"]]);
});

test("who comes back in the morning reads that a message of last night is hours old", async () => {
  const phone = open(messageCentre);
  await pass(100);
  const ages = () => ["1分钟前", "9小时前"].map(shows);
  expect(ages()).toEqual([true, false]);
  // Minutes. No new list is needed, as the ages are worked out anew when the page is drawn.
  phone.away(9 * 60);
  await pass(100);
  expect(ages()).toEqual([false, true]);
});

test("a message's age reads as residents say it", () => {
  const now = new Date(2026, 2, 9, 12).getTime();
  const ago = (seconds: number) => ageText(now / 1000 - seconds, now);
  // Ages are rounded down: 5400 seconds are an hour and a half and read as one hour. A message
  // from the future, as when the phone's clock is behind, counts as a minute old. Two days before
  // 9 March gives the date.
  expect([ago(-60), ago(59), ago(60), ago(5399), ago(5400), ago(86399), ago(86400 * 2)]).toEqual([
    "1分钟前",
    "1分钟前",
    "1分钟前",
    "1小时前",
    "1小时前",
    "23小时前",
    "3-7",
  ]);
});
