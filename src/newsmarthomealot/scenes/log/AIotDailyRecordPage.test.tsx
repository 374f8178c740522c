/*
 * Follows residents through the automation log: paging, opening an entry, deleting, clearing,
 * asking a question and retrying. The tests run the app against a simulated estate whose log they
 * can trim, alter or inspect, and move time on by hand, because answers are held back on purpose.
 * The last test stands apart and checks only how valueText writes logged values.
 */
import { fireEvent, screen } from "@testing-library/react-native";
import { callsOf, open, pass, reachEnd, shows, tap, toasts } from "../../../../test/kit";
import { valueText } from "./logLines";

const log = { route: "AIotDailyRecordPage", params: {} } as const;
/**
 * Longer than the pause that the log's requests add to their answers: 1000 ms for a page of the
 * list, 500 ms for an entry or a deletion.
 */
const ARRIVED = 1500;
async function openLatest(name: string | RegExp): Promise<void> {
  fireEvent.press(screen.getAllByText(name)[0]);
  await pass(ARRIVED);
}
/**
 * Counts rows by a phrase they contain; the query variant gives an empty list instead of throwing
 * when there are none.
 */
const entries = () => screen.queryAllByText(/触发了/);

test("a resident reads the log to its end, looks into an entry and deletes it", async () => {
  const phone = open({ keyPage: "smartHome" });
  await pass(1000);
  await tap("设置");
  await tap("智能场景执行日志(BETA)");
  await pass(ARRIVED);
  // The log holds 11 entries and a page 10, so the first page is full and the second brings the
  // one that is left.
  expect(entries()).toHaveLength(10);
  expect(screen.getByText("加载中...")).toBeTruthy();
  await reachEnd();
  await pass(ARRIVED);
  expect(entries()).toHaveLength(11);
  expect(screen.getByText("已无更多数据")).toBeTruthy();

  await openLatest(/触发了观影/);
  expect(screen.getByText("定时触发")).toBeTruthy();
  expect(screen.getByText("控制设备-\n客厅吊灯")).toBeTruthy();
  expect(screen.getByText("OnOff (status: false )")).toBeTruthy();

  await tap("删除");
  await tap("确定删除");
  await pass(5000);
  expect(phone.estate.automating.log.map(({ snapshotTaskId }) => snapshotTaskId)).not.toContain("run-7");
  // The list was loaded again after the deletion: 11 less one is exactly one full page, and the
  // end of the log must still be recognised.
  expect(entries()).toHaveLength(10);
  expect(screen.queryByText("已无更多数据")).toBeTruthy();
});

test("without its last entry the log says that it is empty", async () => {
  // splice(1) removes everything from index 1 on, so a single entry remains to be deleted.
  open({ ...log, prepare: ({ estate }) => estate.automating.log.splice(1) });
  await pass(ARRIVED);
  await openLatest(/触发了/);
  await tap("删除");
  await tap("确定删除");
  await pass(5000);
  expect(screen.getByText("暂无智能场景执行日志")).toBeTruthy();
});

test("a question about an entry takes its code along", async () => {
  const phone = open(log);
  await pass(ARRIVED);
  await openLatest(/触发了回家/);
  expect(screen.getByText("手动触发(如：按下场景图标、按下情景面板或被别的场景联动触发)")).toBeTruthy();
  await tap("对本执行日志有疑问？");
  await pass(1000);
  expect(phone.clipboard).toBe("run-11");
  expect(toasts(phone)).toEqual(["日志唯一编码已复制到剪贴板"]);
  expect(screen.getByDisplayValue("日志唯一编码：run-11")).toBeTruthy();
});

test("a linkage shows its own runs, and who set them off; clearing empties the whole log", async () => {
  const phone = open({ ...log, params: { automaticIds: ["scene-car-back"] } });
  await pass(ARRIVED);
  expect(screen.getAllByText("【车回来了】")).toHaveLength(2);
  await openLatest("【车回来了】");
  expect(screen.getByText(/ 粤B12345回到停车场，成功触发联动场景【车回来了】$/)).toBeTruthy();
  await tap("返回");
  await pass(1000);
  // The names vanish from the estate while the list on the screen still has them. So the row can
  // be found by its name, but the entry fetched next has none, and its sentence must cope with
  // that.
  for (const entry of phone.estate.automating.log) Object.assign(entry, { automaticName: null });
  await openLatest("【车回来了】");
  expect(shows(/成功触发联动场景/)).toBe(true);
  expect(shows(/undefined/)).toBe(false);
  await tap("返回");
  await pass(1000);

  // The refusal serves for one request only: the first clearing fails and the second goes through,
  // which gives the two toasts in this order.
  phone.answer("delAutoRecord", { code: "500" });
  await tap("清除数据");
  await tap("确定删除");
  await pass(ARRIVED);
  await tap("清除数据");
  await tap("确定删除");
  await pass(ARRIVED);
  expect(toasts(phone)).toEqual(["删除失败", "删除成功"]);
  expect(phone.estate.automating.log).toEqual([]);
  // Neither the returns from an entry nor the refused clearing leave for the host; that happens
  // once in the whole test.
  expect(callsOf(phone, "NetworkManager.backToPrevious")).toHaveLength(1);
});

test("a log or an entry that didn't arrive can be asked for again", async () => {
  const phone = open(log);
  // Each refusal is used up by one request, so the retry gets the real answer. The first brings
  // its own message, which is shown; the second has none, and the page's "请求失败" takes its place.
  phone.answer("queryAutoRecordList", { code: "500", msg: "服务繁忙" });
  phone.answer("autoSnapshotDetail", { code: "500" });
  await pass(ARRIVED);
  await tap("网络异常，请点击屏幕重试~");
  await pass(ARRIVED);
  await openLatest(/触发了观影/);
  expect(toasts(phone)).toEqual(["服务繁忙", "请求失败"]);
  await tap("网络异常，请点击屏幕重试~");
  await pass(ARRIVED);
  expect(screen.getByText("执行了以下动作")).toBeTruthy();
});

test("logged values read without the signs of JSON", () => {
  // Plain values become their text, and null and undefined become nothing. An object loses its
  // braces and quotes, as does a string that holds one as JSON: '{"status":true}' reads "status:
  // true". An array keeps its brackets.
  const values = ["1", 27, true, null, undefined, { status: 1, mode: "auto" }, '{"status":true}', [1, 2]];
  expect(values.map(valueText)).toEqual([
    "1",
    "27",
    "true",
    "",
    "",
    "status: 1,mode: auto",
    "status: true",
    "[1,2]",
  ]);
});
