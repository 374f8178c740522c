/*
 * Sets up the message centre: the stored messages, the services that list them and publish
 * notices, the host module and the tile. The links open web pages inside the notice function, and
 * their paths match routes that `notices` serves.
 */
import bell from "@mdi/svg/svg/bell.svg?raw";
import { RESIDENT } from "../../../estate/home/people";
import type { Area } from "../../Area";
import { messageCenterManager } from "./MessageCenterManager";
import { messageServices } from "./messageServices";
import { createMessages, type StoredMessage } from "./messages";
import { notices } from "./notices";

declare module "../../../estate/state" {
  interface EstateState {
    /** Messages by resident. */
    messages: Record<string, StoredMessage[]>;
  }
}

const notice = "kfunction_manager_notice";
/**
 * `path` goes in without a leading slash, and may bring a query, as "survey?id=12" does.
 */
const page = (path: string) => `https://community.estate.invalid/${path}`;

export const messages: Area = {
  // A first-time household gets an empty list under the resident's key, not a missing one.
  state: household => ({ messages: { [RESIDENT]: household === "first-time" ? [] : createMessages() } }),
  services: [messageServices, notices],
  modules: host => ({ MessageCenterManager: messageCenterManager(host) }),
  tiles: { MyMSgCenter: { title: "消息中心", icon: bell, colour: "#429bfa", group: "物业服务" } },
  links: [
    { title: "停水通知", opening: { keyPage: notice, type: 1, url: page("notice/water") } },
    { title: "满意度调查", opening: { keyPage: notice, type: 7311108, url: page("survey?id=12") } },
    { title: "年度财务公示（很慢）", opening: { keyPage: notice, type: 1, url: page("notice/slow") } },
  ],
};
