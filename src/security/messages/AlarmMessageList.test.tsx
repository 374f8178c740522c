/*
 * Drives the alarm message list against a simulated server and host, with time moved on by pass.
 * The tests delay or fail msg/update or msg/list through phone.answer, act on rows, and then check
 * what is shown, what was asked for and what the estate holds. Ids count down from 8500, which the
 * expected lists rely on. rings and ringsOn tell whether the host's alarm still sounds.
 */
import { act, fireEvent, screen } from "@testing-library/react-native";
import { AppState } from "react-native";
import type { Simulator } from "../../../simulator/Simulator";
import {
  alertText,
  callsOf,
  open,
  openOn,
  pass,
  pressBackKey,
  pull,
  reachEnd,
  sentTo,
  tap,
} from "../../../test/kit";

/**
 * The list silences the ring on Android alone, so the tests run as such a phone.
 */
const ANDROID = { os: "android" } as const;
type Surroundings = Partial<Parameters<typeof open>[0]>;

/** Opens the messages, of which only so many are there. */
async function openMessages(count: number, surroundings: Surroundings = {}) {
  const prepare = ({ estate }: Simulator) => {
    // Contents become unique texts such as "#8500", by which a single row can be found and
    // pressed.
    for (const message of estate.alarmMessages) message.content = `#${message.id}`;
    // Cuts the estate down; a count above what it holds would leave holes in the array.
    estate.alarmMessages.length = count;
  };
  const phone = open({ keyPage: "alarmMsg", phone: ANDROID, prepare, ...surroundings });
  await pass(500);
  return phone;
}

const list = () => screen.UNSAFE_getByProps({ onEndReachedThreshold: 0.1 });
/**
 * Taken from the list's data, not from drawn rows, so rows that aren't rendered count too.
 */
const shown = () => (list().props.data as { id: number }[]).map(({ id }) => id);
const unread = () => screen.queryAllByLabelText("未读").length;
const pages = (phone: Simulator) => sentTo(phone, "msg/list").map(({ pageNo }) => pageNo);

async function remove(id: number): Promise<void> {
  fireEvent(screen.getByText(`#${id}`), "longPress");
  expect(alertText()).toContain("确定要删除此条目?");
  await tap("确定");
}

test("a tap marks a message read, and the screen before counts anew once the server knows", async () => {
  const phone = open({ keyPage: "alarmWarning", phone: ANDROID });
  await pass(500);
  await tap("3栋-1201");
  await pass(1000);
  phone.estate.alarmMessages.length = 3;
  await tap("消息");
  await pass(1000);
  expect(unread()).toBe(3);
  // All three updates stay open for 5 seconds, so the zero below can't come from the server's
  // answers.
  phone.answer("msg/update", { delay: 5000, times: 3 });
  for (const { title } of phone.estate.alarmMessages) await tap(title);
  expect(unread()).toBe(0);
  await pressBackKey();
  await pass(6000);
  expect([screen.queryByText("报警消息"), screen.queryByLabelText("有未读消息")]).toEqual([null, null]);
  expect(callsOf(phone, "NetworkManager.backToPrevious")).toEqual([]);
});

test("deleted messages neither come back nor hide others, however slow the server is", async () => {
  const phone = await openMessages(24);
  await reachEnd();
  expect(shown()).toHaveLength(20);
  phone.answer("msg/update", { delay: 800 });
  await remove(8499);
  expect(shown()).toHaveLength(19);
  // The next page waits until the deletion is noted. Of 24 messages 23 remain, and the old 21st is
  // now the 20th, so page 3 would skip it; page 2 is asked for again.
  await reachEnd();
  await pass(1500);
  await reachEnd();
  expect(shown()).toEqual(phone.estate.alarmMessages.map(({ id }) => id));
  expect([shown().length, pages(phone).slice(0, 3)]).toEqual([23, ["1", "2", "2"]]);
});

test.each([
  ["a list that was asked for before comes later", "msg/list", 4000],
  ["the server takes seconds to note it", "msg/update", 8000],
])("what was read or deleted stays so where %s", async (_, path, delay) => {
  const phone = await openMessages(3);
  // Copies, so that the late reply still has 8500 unread and 8499 present, whatever the changes do
  // to the estate.
  const data = phone.estate.alarmMessages.map(message => ({ ...message }));
  phone.answer(path, { ...(path === "msg/list" && { data }), delay, times: 2 });
  await pull();
  await tap("#8500");
  await remove(8499);
  phone.away(0);
  // After 5 seconds the 8-second update is still open, but a load waits 3 at most for it, so it
  // gets a reply that knows nothing of the changes.
  await pass(5000);
  expect([shown(), unread()]).toEqual([[8500, 8498], 1]);
});

test("a message that the server doesn't note as read, or doesn't delete, isn't shown so", async () => {
  const phone = await openMessages(3);
  phone.answer("msg/update", { code: "500", times: 2 });
  await tap("#8500");
  await remove(8499);
  await pass(500);
  expect([shown(), unread()]).toEqual([[8500, 8499, 8498], 3]);
});

/** An alarm arrives, and the host rings; answers whether it still does. */
async function rings(phone: Simulator): Promise<boolean> {
  const { alarmMessages } = phone.estate;
  alarmMessages.unshift({ ...alarmMessages[0], id: alarmMessages[0].id + 1 });
  phone.host.notify({ text: "♪", open() {} });
  phone.emit("notifyJS");
  await pass(500);
  return phone.host.notification !== null;
}

/** The same once the phone has lost its network for a moment. */
async function ringsOn(phone: Simulator): Promise<boolean> {
  // Getting the network back may load the list again, but nobody has looked at it, so the ring
  // must go on.
  for (const reachable of [false, true]) act(() => phone.host.handset.setReachable(reachable));
  await pass(500);
  return phone.host.notification !== null;
}

test("a new alarm joins the list, unless that is being pulled, and rings until somebody looks at it", async () => {
  const phone = await openMessages(1);
  expect([await rings(phone), shown()]).toEqual([false, [8501, 8500]]);
  phone.answer("msg/list", { delay: 800 });
  await pull();
  // Comes during the pull, so it asks for nothing more: the opening, the first alarm and the pull
  // make three requests.
  phone.emit("notifyJS");
  await pass(1500);
  expect(pages(phone)).toEqual(["1", "1", "1"]);

  Object.assign(AppState, { currentState: "background" });
  expect([await rings(phone), await ringsOn(phone)]).toEqual([true, true]);
  Object.assign(AppState, { currentState: "active" });
  phone.away(60);
  await pass(500);
  expect([phone.host.notification, shown()[0]]).toEqual([null, 8502]);
  // The smart home lies over the list.
  for (const keyPage of ["smartHome", "alarmWarning"]) {
    openOn(phone, { keyPage });
    await pass(1000);
    expect([keyPage, await rings(phone), await ringsOn(phone)]).toEqual([keyPage, true, true]);
  }
});

test("an empty list says so, and a failed one offers another try", async () => {
  const phone = await openMessages(1);
  await remove(8500);
  screen.getByText("暂无消息");
  phone.answer("msg/list", { code: "500" });
  await pull();
  expect(screen.queryByText("暂无消息")).toBeNull();
  await tap("网络异常，请点击屏幕重试~");
  await pass(500);
  screen.getByText("暂无消息");
  await pressBackKey();
  // The host opened this list with a keyPage, so back returns to the host; in the first test the
  // list lay over another screen.
  expect(callsOf(phone, "NetworkManager.backToPrevious")).toEqual([["alarmMsg"]]);
});
