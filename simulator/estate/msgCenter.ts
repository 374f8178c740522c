/*
 * Sets `isView` on all messages kept under one `xid`; an unknown one changes nothing.
 */
import { answering, type Service } from "./service";

export const msgCenter: Service = (app, state) => {
  const { post } = answering(app, "/tessel-msg-center/outapi/app/msg");

  post("/all-status/update", ({ xid, isView }) => {
    for (const message of state().messages[xid] ?? []) message.isView = isView;
  });
};
