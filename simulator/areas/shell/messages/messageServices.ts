/*
 * Serves the message screens from the lists in the estate's state, which are kept by `xid`.
 * Reading and deleting change the stored messages in place, so the next count or list shows the
 * result.
 */
import { pageOf } from "../../../estate/replies/pages";
import { answering, Refusal, type Service } from "../../../estate/service";

/** The resident's messages: listed, counted, read and deleted. */
export const messageServices: Service = (app, state) => {
  const { post } = answering(app, "/tessel-app-api/app/msg");
  // An unknown `xid` gets a fresh empty list that is not stored, so nothing added to it would
  // last.
  const messagesOf = (xid: string) => state().messages[xid] ?? [];

  // The entry "0" counts every unread message, even of a type without an entry of its own. The
  // five unread ones from `createMessages` give 2, 1, 1 and 1 for "1" to "4", and 5 for "0".
  post("/queryNoViewMsgCount", ({ xid }) => {
    const unread = messagesOf(xid).filter(message => message.isView === "0");
    const count = (typeB: string) => unread.filter(message => message.typeB === typeB).length;
    return [
      ...["1", "2", "3", "4"].map(typeB => ({ typeB, totalCount: count(typeB) })),
      { typeB: "0", totalCount: unread.length },
    ];
  });

  post("/queryMsgList", ({ xid, pageNo, pageSize, typeB }) => {
    const messages = messagesOf(xid).filter(message => typeB === "0" || message.typeB === typeB);
    return { list: pageOf(messages, pageNo, pageSize) };
  });

  post("/updateMsgState", ({ xid, reqIds, isView, isDelete }) => {
    const messages = messagesOf(xid);
    const message = messages.find(({ reqId }) => reqId === reqIds);
    // Refuses before anything has changed.
    if (!message) throw new Refusal("404", "消息不存在");
    message.isView = isView;
    if (isDelete === "1") messages.splice(messages.indexOf(message), 1);
  });

  answering(app, "/tessel-msg-center/outapi/app/msg").post("/all-status/update", ({ xid, isView }) => {
    for (const message of messagesOf(xid)) message.isView = isView;
  });
};
