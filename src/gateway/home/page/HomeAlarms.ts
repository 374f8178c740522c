import type { ScreenProps } from "../../../common/Navigation";
import { parsed } from "../../../common/replies";
import { DevovuVazaroz } from "../../../host/DevovuVazaroz";
import { withHistory } from "../../base/devices/withHistory";
import type { FeebiAlarmMessage, FeebiDevice } from "../../base/records";
import { sameHouse } from "../../base/requests/sameHouse";
import { decrypted } from "../../base/requests/vendorCloud";
import { memberRefusal } from "../../base/rights";
import type { HomeStart } from "./loading/HomeStart";
import { isOnTop } from "./loading/openHomes";
import type { GatewayHome } from "./stores/GatewayHome";

/** The home as its alarms know it. */
interface AlarmedHome extends Pick<GatewayHome, "houseVm" | "deviceVm" | "openScreen"> {
  readonly props: Pick<ScreenProps, "navigation">;
  readonly start: HomeStart;
}

/** An alarm out of the host's text. The alarm gateways' ones arrive in the same event, and name no account. */
export function alarmFrom(text: unknown): FeebiAlarmMessage | undefined {
  const alarm = parsed(text) as FeebiAlarmMessage | null | undefined;
  return alarm?.From ? alarm : undefined;
}

/** Shows the gateways' alarms on the home, and leads from one to the history of its device. */
export class HomeAlarms {
  /** An alarm of another house, which waits until the resident is back on the home. */
  private kept?: FeebiAlarmMessage;

  constructor(private readonly home: AlarmedHome) {}

  /** An alarm has arrived. That of another house takes the home there, but nobody out of what they are doing. */
  updateAlarmMessageEvent(text: unknown): void {
    const alarm = alarmFrom(text);
    if (!alarm) return;
    if (this.isOfThisHouse(alarm.From)) this.home.houseVm.setHouseAlarmMessage(alarm);
    else if (this.home.props.navigation.isFocused()) this.home.start.filtrateAlarmHouse(alarm);
    else this.kept = alarm;
  }

  /** Looks for the house of an alarm that waits, also of one that couldn't be looked for before. */
  followKept(): void {
    const { start, props } = this.home;
    const alarm = this.kept ?? start.launchAlarm;
    if (!alarm || !props.navigation.isFocused()) return;
    start.filtrateAlarmHouse(alarm);
    this.kept = undefined;
  }

  /** The resident has tapped an alarm among the phone's notifications. */
  jumpAlarmMessageEvent(text: unknown): void {
    const alarm = alarmFrom(text);
    if (!alarm) return;
    if (!this.isOfThisHouse(alarm.From)) {
      this.home.start.filtrateAlarmHouse(alarm);
      return;
    }
    this.home.houseVm.setHouseAlarmMessage(alarm);
    this.jumpDeviceMessageListPage();
  }

  /** Who only looks at a house is none of those whom its alarms concern. */
  private isOfThisHouse(account: string | undefined): boolean {
    const { houseBean } = this.home.houseVm;
    return houseBean.username !== "" && account === houseBean.username && !memberRefusal(houseBean);
  }

  /** The device whose history is on top. */
  private openHistory(): FeebiDevice | undefined {
    const top = this.home.props.navigation.getState().routes.at(-1);
    return top?.name === "FeebiMessageList" ? (top.params as { device: FeebiDevice }).device : undefined;
  }

  /** From the alarm on screen to the history of its device. */
  async jumpDeviceMessageListPage(): Promise<void> {
    const { houseVm, deviceVm } = this.home;
    const { pwd: cipher, alarmAccount, alarmDeviceUid } = houseVm.houseBean;
    DevovuVazaroz.stopPlayAlarm();
    const open = this.openHistory();
    if (open) {
      // No second history opens over it: the alarm of another device waits on the home.
      if (String(open.uId) === String(alarmDeviceUid)) houseVm.removeAlarmMessage();
      return;
    }
    if (!this.isOfThisHouse(alarmAccount)) return;
    // The tap has perhaps brought the resident back to the app, and then the house loads anew.
    const isHere = sameHouse();
    const pwd = await decrypted(cipher);
    if (!isHere() || !isOnTop(this.home.start)) return;
    const device = deviceVm.devices.find(
      ({ uId }) => uId !== undefined && String(uId) === String(alarmDeviceUid),
    );
    if (!pwd || !device) return;
    this.home.openScreen("FeebiMessageList", { device: withHistory(device), pwd });
    houseVm.removeAlarmMessage();
  }
}
