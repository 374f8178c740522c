import { ok, type Service } from "./service";

export const msgCenter: Service = (app, state) => {
  app.post("/tessel-msg-center/outapi/app/msg/all-status/update", async context => {
    const { xid, isView } = await context.req.json();
    for (const message of state().messages[xid] ?? []) message.isView = isView;
    return ok(context);
  });
};
