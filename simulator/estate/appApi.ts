/*
 * Serves the login and the message box under one path, both from the estate's state. The message
 * requests share `messagesOf`, which hands out the stored array itself, so marking or deleting a
 * message shows in later counts and lists.
 */
import { md5 } from "@noble/hashes/legacy.js";
import { bytesToHex, utf8ToBytes } from "@noble/hashes/utils.js";
import { answering, Refusal, type Service } from "./service";

/** The password of every account here. */
const PASSWORD = "lumora2024";

/** App services: the login with a community account, and the resident's messages. */
export const appApi: Service = (app, state) => {
  const { post, get } = answering(app, "/tessel-app-api/app");
  const messagesOf = (xid: string) => state().messages[xid] ?? [];

  get("/login", ({ name, password }) => {
    const user = state().home.users.find(({ mobile }) => mobile === name);
    // The password arrives as the hex of its MD5 digest. An unknown name and a wrong password get
    // the same refusal.
    if (!user || password !== bytesToHex(md5(utf8ToBytes(PASSWORD))))
      throw new Refusal("401", "账号或密码错误");
    return { userId: user.hostUserId, username: user.username, telephone: user.mobile };
  });

  post("/msg/queryNoViewMsgCount", ({ xid }) => {
    const unread = messagesOf(xid).filter(message => message.isView === "0");
    const count = (typeB: string) => unread.filter(message => message.typeB === typeB).length;
    return [
      ...["1", "2", "3", "4"].map(typeB => ({ typeB, totalCount: count(typeB) })),
      { typeB: "0", totalCount: unread.length },
    ];
  });

  post("/msg/queryMsgList", ({ xid, pageNo, pageSize, typeB }) => {
    const messages = messagesOf(xid).filter(message => typeB === "0" || message.typeB === typeB);
    // Pages count from 1: page 2 of size 10 holds the entries at 10 to 19, and a page past the end
    // is empty.
    return { list: messages.slice((pageNo - 1) * pageSize, pageNo * pageSize) };
  });

  post("/msg/updateMsgState", ({ xid, reqIds, isView, isDelete }) => {
    const messages = messagesOf(xid);
    const message = messages.find(({ reqId }) => reqId === reqIds);
    if (!message) throw new Refusal("404", "消息不存在");
    message.isView = isView;
    if (isDelete === "1") messages.splice(messages.indexOf(message), 1);
  });
};
