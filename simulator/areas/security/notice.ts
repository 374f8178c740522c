import type { BrowserPhone } from "../../phone/BrowserPhone";
import type { AlarmGateway } from "./AlarmGateway";
import type { Terminal } from "./terminals";

/**
 * A terminal notices something. If that wakes its gateway, the resident gets a message, the phone rings, and the screens
 * hear of it.
 */
export function notice(phone: BrowserPhone, gateway: AlarmGateway, terminal: Terminal): boolean {
  const now = new Date();
  if (!gateway.online || !gateway.wakes(terminal, now.getHours())) return false;
  gateway.sound(terminal);
  const { alarmMessages } = phone.estate;
  const title = terminal.name;
  const time = now.getTime();
  const id = (alarmMessages[0]?.id ?? 8500) + 1;
  const content = `${gateway.name}：${title}报警，请及时确认。`;
  alarmMessages.unshift({ id, title, content, createTime: time, isView: "0" });
  phone.emit("notifyJS", { message: JSON.stringify({ title, time }) });
  phone.host.notify({
    title: "家庭安防",
    text: `${title}报警 ♪`,
    open: () => phone.open({ keyPage: "alarmMsg" }),
  });
  return true;
}
