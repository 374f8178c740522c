/*
 * Shows the title of an opened message as a toast, whether the message comes as JSON text or as an
 * object with `parameters`.
 */
import type { MessageCenterManagerModule } from "../../../../src/host/MessageCenterManager";
import type { Host, HostModule } from "../../../host/Host";

export const messageCenterManager = (host: Host): MessageCenterManagerModule & HostModule => ({
  dealMessageInfo(message) {
    const { title } = typeof message === "string" ? JSON.parse(message) : message.parameters;
    host.showToast(`打开：${title}`);
  },
});
