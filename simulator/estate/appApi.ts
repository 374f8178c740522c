import { md5 } from "@noble/hashes/legacy.js";
import { bytesToHex, utf8ToBytes } from "@noble/hashes/utils.js";
import { ok, refuse, type Service } from "./service";

/** The password of every account here. */
export const PASSWORD = "lumora2024";

/** App services: the login with a community account, and the resident's messages. */
export const appApi: Service = (app, state) => {
  app.get("/tessel-app-api/app/login", context => {
    const { name, password } = context.req.query();
    const user = state().home.users.find(({ mobile }) => mobile === name);
    if (!user || password !== bytesToHex(md5(utf8ToBytes(PASSWORD))))
      return refuse(context, "401", "账号或密码错误");
    return ok(context, { userId: user.hostUserId, username: user.username, telephone: user.mobile });
  });

  app.post("/tessel-app-api/app/msg/queryNoViewMsgCount", async context => {
    const { xid } = await context.req.json();
    const unread = (state().messages[xid] ?? []).filter(message => message.isView === "0");
    const count = (typeB: string) => unread.filter(message => message.typeB === typeB).length;
    return ok(context, [
      ...["1", "2", "3", "4"].map(typeB => ({ typeB, totalCount: count(typeB) })),
      { typeB: "0", totalCount: unread.length },
    ]);
  });

  app.post("/tessel-app-api/app/msg/queryMsgList", async context => {
    const { xid, pageNo, pageSize, typeB } = await context.req.json();
    const messages = (state().messages[xid] ?? []).filter(
      message => typeB === "0" || message.typeB === typeB,
    );
    return ok(context, { list: messages.slice((pageNo - 1) * pageSize, pageNo * pageSize) });
  });

  app.post("/tessel-app-api/app/msg/updateMsgState", async context => {
    const { xid, reqIds, isView, isDelete } = await context.req.json();
    const messages = state().messages[xid] ?? [];
    const message = messages.find(({ reqId }) => reqId === reqIds);
    if (!message) return refuse(context, "404", "消息不存在");
    message.isView = isView;
    if (isDelete === "1") messages.splice(messages.indexOf(message), 1);
    return ok(context);
  });
};
