/*
 * Makes up the alarm messages of a household and answers the app's requests to count, list and
 * update them. All three requests go through `messagesOf`, so a change made by one shows in the
 * next.
 */
import { RESIDENT } from "../../estate/home/people";
import { pageOf } from "../../estate/replies/pages";
import { answering, Refusal, type Service } from "../../estate/service";
import type { Scenario } from "../../estate/state";

const HOUR = 3_600_000;

export interface AlarmMessage {
  id: number;
  title: string;
  content: string;
  createTime: number;
  /** "0" unread, "1" read. */
  isView: string;
}

const past: [title: string, content: string][] = [
  ["入户门磁", "3栋1201 入户门磁检测到门被打开，请及时确认。"],
  ["客厅红外", "3栋1201 客厅红外检测到有人移动，请及时确认。"],
  ["厨房烟感", "3栋1201 厨房烟感检测到烟雾，请立即查看。"],
  ["爸爸的SOS按钮", "3栋1201 爸爸的SOS按钮被按下，请立即联系家人。"],
];

/** The alarms that the gateways have told the resident of, the newest first. */
export function createAlarmMessages(household: Scenario): AlarmMessage[] {
  const counts: Partial<Record<Scenario, number>> = { "first-time": 0, large: 500 };
  return Array.from({ length: counts[household] ?? 24 }, (_, index) => {
    const [title, content] = past[index % past.length];
    // The newest is one hour old and the others follow 7 hours apart: 1, 8, 15 hours and so on.
    // Ids fall from 8500 with age, and the first three messages are unread.
    const createTime = Date.now() - HOUR - index * 7 * HOUR;
    return { id: 8500 - index, title, content, createTime, isView: index < 3 ? "0" : "1" };
  });
}

export const alarmMessageService: Service = (app, state) => {
  const { post } = answering(app, "/tessel-ecommunity-api/outapi/switchapi/app/security/msg");
  // The resident gets the state's own array, not a copy. `/update` relies on that when it splices
  // a message out.
  const messagesOf = (xid: string) => (xid === RESIDENT ? state().alarmMessages : []);

  post(
    "/count",
    ({ xid, isView }) => messagesOf(xid).filter(message => message.isView === String(isView)).length,
  );

  post("/list", ({ xid, pageNo, pageSize }) => pageOf(messagesOf(xid), pageNo, pageSize));

  post("/update", ({ xid, ids, isView, isDelete }) => {
    const messages = messagesOf(xid);
    const message = messages.find(({ id }) => String(id) === String(ids));
    if (!message) throw new Refusal("404", "消息不存在");
    // The text "0" is truthy, so a message can also be set back to unread. One request may both
    // mark and delete.
    if (isView) message.isView = isView;
    if (isDelete === "1") messages.splice(messages.indexOf(message), 1);
  });
};
