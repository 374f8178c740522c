import { Creation } from "../../../common/Creation";
import { makeStore } from "../../../common/makeStore";
import { type Answer, isUnanswered, type Refused } from "../../../common/Requests";
import { ScreenLife } from "../../../common/ScreenLife";
import { shared } from "../../../common/shared";
import { AIoTWifIManager, type SelectedWifi } from "../../../host/AIoTWifIManager";
import { isAndroid } from "../../../phone/device";
import { deviceFix } from "../../../smartHome/devicePlace";
import { userInGroup } from "../../../smartHome/FB";
import type { AIoTDeviceRecord } from "../../../smartHome/records";
import { bindDevice } from "../../base/devices/bindDevice";
import { devicesIn } from "../../base/devices/devicesIn";
import { LocationModel } from "../../base/start/LocationModel";
import type { DeviceCatalogueEntry } from "../adding/deviceCatalogue";

/** The steps of adding a Wi-Fi device. Each is a screen of its own; the hotspot's turns into the last. */
export const AddState = { GUIDE: 0, HOME_WIFI: 1, HOTSPOT: 2, CONNECTING: 3 };

/** How the names of the devices' own hotspots begin. */
export const HOTSPOT_NAME = "Varnu-SmartLife-";

/** What a step is opened with. */
export interface WiFiStep {
  /** The step to show; the first when absent. */
  addState?: number;
  pageDevice?: DeviceCatalogueEntry;
  /** The home's Wi-Fi, from the step that asks for it. */
  wifiName?: string;
  pwdStr?: string | null;
}

interface Outcome {
  /** Comes as well when the resident has given up meanwhile: the device is theirs all the same. */
  onBound(device: AIoTDeviceRecord): void;
  onFailed(message?: string): void;
}

interface Retries {
  most: number;
  pause: number;
}

/** While the device isn't online yet. If it never gets there, it was told a wrong password. */
const notOnline: Retries = { most: 29, pause: 3000 };
const retriesAfter: Record<string, Retries | undefined> = {
  "408": { most: 4, pause: 1000 },
  "02004": notOnline,
  "432": notOnline,
};

/** What a step asks of the resident, and the attempt that brings the device onto the home's Wi-Fi and binds it. */
export class WiFiAddingStore {
  addState: number;
  /** The resident has done what the guide says. */
  confirmState = false;
  /** The password is hidden. */
  secureTextEntry = true;
  wifiName: string;
  pwdStr: string;

  readonly location = new LocationModel();
  private readonly deviceType?: string;
  /** A tapped message may make another home current before the device is online. */
  private readonly home = userInGroup();
  private readonly creation = new Creation<AIoTDeviceRecord>(
    () => devicesIn(this.home),
    ({ deviceId }) => deviceId,
  );
  /** Nobody knows what has become of a try to bind the device. */
  private wasLost = false;
  private attempt = new ScreenLife();
  private requestAIoTTimes = 0;

  constructor(
    { addState, wifiName, pwdStr, pageDevice }: WiFiStep,
    private readonly outcome: Outcome,
  ) {
    this.deviceType = pageDevice?.deviceType;
    this.addState = addState ?? AddState.GUIDE;
    this.wifiName = wifiName ?? "";
    this.pwdStr = pwdStr ?? "";
    makeStore(this, {
      plain: [
        "location",
        "deviceType",
        "home",
        "creation",
        "wasLost",
        "attempt",
        "requestAIoTTimes",
        "outcome",
      ],
    });
  }

  toggleConfirm(): void {
    this.confirmState = !this.confirmState;
  }

  toggleSecure(): void {
    this.secureTextEntry = !this.secureTextEntry;
  }

  setWifiName(name: string): void {
    this.wifiName = name;
  }

  setPassword(password: string): void {
    this.pwdStr = password;
  }

  /** The home's Wi-Fi is the phone's, unless the phone is still on a device's hotspot after a failed attempt. */
  takePhonesWifi(name?: string | null): void {
    if (name && !name.startsWith(HOTSPOT_NAME)) this.wifiName = name;
  }

  /** The phone has joined another Wi-Fi: the home's, which goes into the form, or at last the device's own. */
  changeWifi({ isRightSelected, name }: SelectedWifi): void {
    if (this.addState < AddState.HOTSPOT) {
      if (!isRightSelected) this.takePhonesWifi(name);
    } else if (isRightSelected && this.addState === AddState.HOTSPOT && this.wifiName && this.pwdStr) {
      this.connect();
    }
  }

  private connect(): void {
    this.endAttempt();
    this.addState = AddState.CONNECTING;
    const attempt = new ScreenLife();
    this.attempt = attempt;
    const bindSoon = attempt.whileOpen((_: string | null, deviceSign?: string | null) => {
      if (deviceSign) attempt.after(2000, () => this.bind(deviceSign));
    });
    // The phone has only just joined the hotspot.
    attempt.after(isAndroid() ? 3000 : 500, () =>
      AIoTWifIManager.connectWifiWithName(this.wifiName, this.pwdStr, bindSoon),
    );
  }

  private async bind(deviceSign: string): Promise<void> {
    const { attempt } = this;
    const answer = await this.heard(
      await bindDevice(deviceSign, deviceFix(this.location.locationInfo), this.home),
    );
    if (answer.ok) this.outcome.onBound(answer.data);
    else if (!attempt.closed) this.retry(deviceSign, answer);
  }

  /** The device that is already bound may be the one that a lost try has brought. */
  private async heard(answer: Answer<AIoTDeviceRecord>): Promise<Answer<AIoTDeviceRecord>> {
    const code = String(answer.reply?.code);
    const isBound = code === "04023";
    // While the device isn't online yet, a lost try may still be under way.
    if (!isBound && !retriesAfter[code]) this.wasLost = isUnanswered(answer);
    if (!isBound || !this.wasLost) return answer;
    const found = await this.findNew();
    if (!found.ok) return found;
    return found.data ? { ...found, data: shared(found.data) } : answer;
  }

  /** The device that has come into the home since this was first asked, while the phone wasn't on the hotspot yet. */
  findNew(): Promise<Answer<AIoTDeviceRecord | undefined>> {
    return this.creation.find(({ deviceType }) => deviceType === this.deviceType);
  }

  /** No reply at all is usual while the phone changes from the hotspot back to the home's Wi-Fi. */
  private retry(deviceSign: string, { reply, desc }: Refused): void {
    const retries = reply?.code === undefined ? notOnline : retriesAfter[String(reply.code)];
    const done = this.requestAIoTTimes;
    if (retries === notOnline && this.addState !== AddState.CONNECTING) {
      this.cancel();
    } else if (!retries || done === retries.most || done >= notOnline.most) {
      this.outcome.onFailed(retries === notOnline ? undefined : desc);
    } else {
      this.requestAIoTTimes += 1;
      this.attempt.after(retries.pause, () => this.bind(deviceSign));
    }
  }

  /** The attempt goes on, until it hears that the device isn't online yet. */
  showHotspotStep(): void {
    this.addState = AddState.HOTSPOT;
  }

  cancel(): void {
    this.endAttempt();
    AIoTWifIManager.cancelTimer();
  }

  /** The screen has closed. A message may have done that, and the device is on its way: it is bound all the same. */
  leave(): void {
    if (this.addState !== AddState.CONNECTING) this.endAttempt();
  }

  endAttempt(): void {
    this.attempt.end();
    this.requestAIoTTimes = 0;
    this.addState = AddState.HOTSPOT;
  }
}
