/*
 * Checks the records screen of one house: how records group by day, the three ways in which
 * clearing can end, and how a failed or outdated list is loaded anew. openRecords puts the records
 * into the simulated estate before the screen opens, and timeLine turns the drawn rows into short
 * texts to compare.
 */
import { screen, within } from "@testing-library/react-native";
import type { AlarmRecord } from "../../../simulator/areas/security/alarmRecords";
import { ROOM } from "../../../simulator/estate/home/people";
import type { Simulator } from "../../../simulator/Simulator";
import { alertText, open, pass, reachEnd, tap, toasts } from "../../../test/kit";
import { AlarmRecordRow } from "../../common/alarmRecords/AlarmRecordRow";

/**
 * Months count from zero, so at(9, 9, "门") is 2018-3-9 at 09:05:03, a Friday.
 */
const at = (day: number, hour: number, content: string): AlarmRecord => ({
  alarmTime: new Date(2018, 2, day, hour, 5, 3).getTime(),
  content,
});

async function openRecords(records: AlarmRecord[], prepare = (_: Simulator) => {}) {
  const phone = open({
    keyPage: "smartHomeMessage",
    prepare: simulator => {
      simulator.estate.alarmRecords[ROOM] = records;
      // Runs before the screen loads, so that a failure lined up here meets the first request.
      prepare(simulator);
    },
  });
  await pass(500);
  return phone;
}

/** Each record with its day, if it stands under one, and with "|" where a line leads on. */
const timeLine = () =>
  screen.UNSAFE_queryAllByType(AlarmRecordRow.type).map(row => {
    const texts = within(row)
      .queryAllByText(/./)
      .map(({ props }) => props.children);
    return [...texts, ...(row.props.endsDay ? [] : ["|"])].join(" ");
  });

test("records stand under their days, also where a day goes on over a page's end", async () => {
  await openRecords([
    at(11, 9, "门"),
    ...Array.from({ length: 9 }, (_, index) => at(9, 20 - index, "窗")),
    at(9, 9, "水"),
  ]);
  expect(timeLine()).toHaveLength(10);
  expect(timeLine().slice(0, 2)).toEqual(["周天 2018-3-11 门 09:05:03", "周五 2018-3-9 窗 20:05:03 |"]);
  // The hours run from 20 down to 12, and the page ends here at its tenth record. With no later
  // one known, no line leads on until 水 of the same day arrives.
  expect(timeLine()[9]).toBe("窗 12:05:03");
  await reachEnd();
  expect(timeLine().slice(9)).toEqual(["窗 12:05:03 |", "水 09:05:03"]);
});

test("records are cleared once the server has done so", async () => {
  const phone = await openRecords([at(9, 9, "门")]);
  const clear = async () => {
    await tap("清空");
    screen.getByText("确定删除当前报警列表信息？");
    await tap("确定");
    await pass(500);
  };
  phone.answer("useralarm/del", { code: "500", msg: "服务繁忙" });
  await clear();
  // This time no reply comes from the server at all, unlike the refusal above, so an alert comes
  // up instead of a toast.
  phone.answer("NetworkManager.request 802", { error: { desc: "timeout" } });
  await clear();
  expect([timeLine().length, alertText()]).toEqual([1, expect.stringContaining("清空失败")]);
  await tap("确定");
  await clear();
  screen.getByText("暂无报警消息");
  expect([toasts(phone), phone.estate.alarmRecords[ROOM]]).toEqual([["服务繁忙", "清空成功"], []]);
});

test("a failed load is no empty list; a new record loads the list again", async () => {
  const phone = await openRecords([], simulator => simulator.answer("useralarm/query/", { code: "500" }));
  expect([toasts(phone), screen.queryByText("暂无报警消息")]).toEqual([["请求失败"], null]);
  await tap("网络异常，请点击屏幕重试~");
  await pass(500);
  screen.getByText("暂无报警消息");
  expect(screen.queryByText("清空")).toBeNull();
  phone.estate.alarmRecords[ROOM] = [at(9, 9, "门")];
  phone.emit("refreshNow");
  await pass(500);
  expect(timeLine()).toEqual(["周五 2018-3-9 门 09:05:03"]);
  // A phone that sleeps hears of none.
  phone.estate.alarmRecords[ROOM].unshift(at(10, 9, "窗"));
  phone.away(60);
  await pass(500);
  expect(timeLine()).toHaveLength(2);
});
