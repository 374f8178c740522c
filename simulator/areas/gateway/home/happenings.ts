import type { FeebiAlarmMessage } from "../../../../src/gateway/base/records";
import type { BrowserPhone } from "../../../phone/BrowserPhone";
import type { Simulator } from "../../../Simulator";
import type { Person } from "../register/HomeRegister";
import type { Gateway, GatewayDevice } from "./Gateway";

const HOME = "feebismartHome";

/** What the host tells of a device's alarm. */
export const alarmOf = ({ account }: Gateway, { deviceName, uId }: GatewayDevice): FeebiAlarmMessage => ({
  From: account,
  content: `${deviceName}报警，请及时处理`,
  uuid: uId,
});

/**
 * An alarm reaches the phone, if it wants those of the gateway and the device is armed; gives a word on why it doesn't.
 * The open home hears of it, and a tap leads to it.
 */
export function ring(phone: BrowserPhone, gateway: Gateway, device: GatewayDevice): string {
  const { host, estate } = phone;
  if (!estate.gatewayHomes.alarms[gateway.account]) return "The phone wants no alarms of this gateway.";
  if (!gateway.pushing.includes(device.uId)) return "The phone hears of no alarm: the device isn't armed.";
  const alarm = alarmOf(gateway, device);
  const message = JSON.stringify(alarm);
  const isOpen = () => host.opening?.keyPage === HOME;
  if (isOpen()) phone.emit("notifyJS", { message });
  host.notify({
    text: `${alarm.content} ♪`,
    open() {
      host.notify(null);
      if (isOpen()) phone.emit("pushAlarmMessage", { message });
      else phone.open({ keyPage: HOME, params: { pushLaunch: message } });
    },
  });
  return "";
}

/** Somebody applies to join the home of a house that the resident manages. A tap on the notice leads to its members. */
export function applyTo(phone: BrowserPhone, roomCode: string, person: Person): void {
  phone.estate.gatewayHomes.register(roomCode).apply(person);
  phone.host.notify({
    text: `${person.userName}申请加入您的智能家庭`,
    open: () => phone.open({ keyPage: "userManager", params: { roomCode } }),
  });
}

/** The manager of another house lets the resident in, or turns them away; the screens hear of it. */
export function answerApplication(phone: Simulator, roomCode: string, agreed: boolean): void {
  const register = phone.estate.gatewayHomes.register(roomCode);
  const { userId } = phone.host.account.params;
  if (agreed) register.admit(String(userId));
  else register.dismiss(String(userId));
  const message = JSON.stringify({ refreshMembersState: agreed ? "1" : "0" });
  phone.emit("baseNotificationJS", { message });
}
