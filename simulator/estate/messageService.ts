/*
 * Counts, lists and marks the notices kept in the simulated home. Marking changes the stored
 * notice itself, so the next count and list show it.
 */
import { contentOf } from "./replies/pages";
import { answering, Refusal, type Service } from "./service";

/** The smart home's notices to its users. */
export const messageService: Service = (app, state) => {
  const { post } = answering(app, "/tessel-message-service/app/message");
  const noticesOf = (userId: string) => state().home.notices.filter(notice => notice.userId === userId);

  post("/getMessageLogCount", ({ userId }) => {
    const unread = noticesOf(userId).filter(({ readStatus }) => readStatus === 0);
    // Taken from the unread ones, so the alarm count never exceeds the total.
    const alarms = unread.filter(({ templateFlag }) => templateFlag === "MsgAlarm_001");
    return { count: unread.length, msgAlarmCount: alarms.length };
  });

  post("/getMessageLogList", ({ userId, pageNumber, pageSize }) =>
    contentOf(noticesOf(userId), pageNumber, pageSize),
  );

  post("/pushReadStatus", ({ messageLogId, status }) => {
    const notice = state().home.notices.find(({ messageId }) => messageId === messageLogId);
    if (!notice) throw new Refusal("404", "消息不存在");
    // Only the text "1" marks as read; any other value makes the notice unread again.
    notice.readStatus = status === "1" ? 1 : 0;
  });
};
