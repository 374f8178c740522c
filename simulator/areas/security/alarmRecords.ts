/*
 * Makes up what the smart home noticed, and lets the resident page through a house's records or
 * clear them. The records are kept by room code, and both requests get that code from
 * `checkHouse`, so the check comes before any access.
 */
import { RESIDENT, ROOM } from "../../estate/home/people";
import { pageOf } from "../../estate/replies/pages";
import { answering, Refusal, type Service } from "../../estate/service";
import type { Scenario } from "../../estate/state";
import { houseOf } from "../../host/houses";

const HOUR = 3_600_000;

export interface AlarmRecord {
  alarmTime: number;
  content: string;
}

const past = ["入户门被打开", "厨房水浸报警", "阳台有人移动", "客厅温度过高", "卧室窗户被打开"];

/** What the smart home has noticed in each house, the newest first: over more than a week. */
export function createAlarmRecords(household: Scenario): Record<string, AlarmRecord[]> {
  const counts: Partial<Record<Scenario, number>> = { "first-time": 0, large: 500 };
  // The usual 27 records lie 8 hours apart, beginning an hour ago: the oldest is 1 + 26 × 8 = 209
  // hours old, almost nine days.
  const records = Array.from({ length: counts[household] ?? 27 }, (_, index) => ({
    alarmTime: Date.now() - HOUR - index * 8 * HOUR,
    content: past[index % past.length],
  }));
  return { [ROOM]: records };
}

export const alarmRecordService: Service = (app, state) => {
  const { post } = answering(
    app,
    "/tessel-ecommunity-api/outapi/switchapi/app/wygl/intelligenthouseapply/useralarm",
  );
  function checkHouse({ xid, unitId, roomCode }: Record<string, string>): string {
    if (xid !== RESIDENT || houseOf(roomCode)?.uid !== unitId) throw new Refusal("500", "您没有该房屋的权限");
    return roomCode;
  }

  post("/query/", ({ pageNo, pageSize, ...house }) =>
    pageOf(state().alarmRecords[checkHouse(house)] ?? [], pageNo, pageSize),
  );

  post("/del", house => {
    // Clears this house only. The key stays, with an empty list.
    state().alarmRecords[checkHouse(house)] = [];
  });
};
