import { events } from "../host/events";
import type { SmartHomePushMessage } from "../host/SmartHomePushMessage";

/** Hands a pushed message of the smart home to those whom it concerns: the home's main view, and the overlay. */
export function routePush(
  message: SmartHomePushMessage,
  toOverlay: (message: SmartHomePushMessage) => void,
): void {
  const kind = String(message.aiotMT ?? "");
  const tapped = message.unClick === undefined || message.unClick === null;
  const alarm = kind === "MsgAlarm_001";
  if (alarm || kind.includes("MsgForbid") || kind.includes("MsgFamily"))
    events.emit("kNotify_refreshSafeStatus", { status: !tapped, noti: message });
  // An alarm that nobody tapped only marks the home.
  if (alarm && !tapped) return;
  toOverlay(message);
  if (kind === "MsgFamily_002" && !tapped) events.emit("kNotify_refreshMemberStatus", {});
}
