import { makeObservable, observable, observableRef, runInAction, when } from "mobx";
import type { SmartHomePushMessage } from "../../src/host/SmartHomePushMessage";
import { type Device, pretendDevice } from "../../src/phone/device";
import { pushes } from "../areas/areas";
import { idsAsTexts } from "../estate/numberedIds";
import { bridgeTo, operationsOf } from "../host/bridge";
import type { Opening } from "../host/Host";
import { Simulator } from "../Simulator";
import { liveBy, ringOverdue } from "./clock";
import { deviceFrom, type PhoneChoice } from "./devices";
import type { ScreenOpening } from "./LoneScreen";
import type { ScriptSide } from "./Runtime";
import { loneScreen } from "./residentsHome";

/** From the start of a script until its screens listen, in milliseconds. */
const STARTING = 500;

/**
 * The phone in the page. A script view is loaded ahead, as a host does, so that a function opens at once; each
 * function gets a fresh one. Scripts reach this object as `window.simulator`.
 */
export class BrowserPhone extends Simulator {
  device: Device = deviceFrom({});
  /** Entry keys whose screens have been built. */
  functions: string[] = [];
  /** The screens that can be opened by themselves. */
  routes: string[] = [];
  /** Counts the script views; each has a page of its own. */
  view = 0;
  started = false;
  /** How much of the screen the soft keyboard takes. */
  keyboard = 0;

  private script?: ScriptSide;
  /** What the script view shows, or will once it has loaded, as text. */
  private shown?: string;

  constructor() {
    super();
    pretendDevice(this.device);
    makeObservable(this, {
      device: observableRef,
      functions: observableRef,
      routes: observableRef,
      view: observable,
      started: observable,
      keyboard: observable,
    });
    this.host.onEvent((event, payload) => {
      if (this.started) this.script?.emit(event, JSON.stringify(payload ?? null));
    });
    const { now } = Date;
    let skipped = 0;
    liveBy(() => now() + skipped);
    this.skipTime = milliseconds => {
      skipped += milliseconds;
      ringOverdue();
      this.script?.ringOverdue();
    };
    // The home's clocks and sensors go on while the app asks for nothing.
    setInterval(() => {
      this.servers.goOn();
      this.tellPushes();
    }, 1000);
    window.phoneSide = {
      operations: JSON.stringify(operationsOf(this.host)),
      call: bridgeTo(this.host),
      phone: this.phone,
      now: () => Date.now(),
      showKeyboard: height =>
        runInAction(() => {
          this.keyboard = height;
        }),
      fetch: async text => {
        const { address, ...options } = JSON.parse(text);
        const reply = await this.servers.fetch(new Request(address, options));
        const headers = Object.fromEntries(reply.headers);
        return JSON.stringify({ status: reply.status, headers, body: await reply.text() });
      },
    };
  }

  /**
   * Opens a function for the resident, as the host does, or a screen by itself. `phone` chooses platform, API level and
   * window.
   */
  open({ phone, ...asked }: (Opening | ScreenOpening) & { phone?: PhoneChoice }): void {
    if (this.started) this.renew();
    if (phone) this.choose(deviceFrom(phone));
    if ("route" in asked) {
      this.host.open({});
      this.shown = JSON.stringify(loneScreen(this.estate, asked));
    } else {
      const opening = { ...asked, params: { ...this.host.account.params, ...asked.params } };
      this.host.open(opening);
      this.shown = this.servers.told(JSON.stringify(opening), idsAsTexts);
    }
    this.start();
  }

  close(): void {
    this.host.close();
  }

  /** A message that the resident hasn't tapped yet also shows as a notification, where they may. */
  override push(name: string, tapped = false): void {
    const message = pushes[name].happen(this.estate);
    if (tapped) this.tapNotification(message);
    else this.tell(pushes[name].title, message);
  }

  /** Shows what the home's automations have sent to the resident. */
  tellPushes(): void {
    for (const { title, message } of this.estate.automating.pushed.splice(0)) this.tell(title, message);
  }

  /** An alarm comes with the ring that was chosen for its device. */
  private tell(title: string, message: SmartHomePushMessage): void {
    const ring = this.estate.rings[message.deviceId ?? ""]?.secondRing;
    this.host.push(message);
    this.host.notify({
      text: ring ? `${title} ♪ ${ring}` : title,
      open: () => this.tapNotification(message),
    });
  }

  private tapNotification(message: SmartHomePushMessage): void {
    this.host.notify(null);
    const tell = () => this.host.push(message, true);
    if (this.device.os === "ios") {
      // The screens of an iPhone ask for the message as they start.
      tell();
      this.open({ keyPage: "smartHome" });
    } else if (this.host.opening?.keyPage === "smartHome") {
      tell();
    } else {
      this.open({ keyPage: "smartHome" });
      when(
        () => this.started,
        () => setTimeout(tell, STARTING),
      );
    }
  }

  hideKeyboard(): void {
    this.script?.hideKeyboard();
  }

  /** The Android back key. Of the phone's questions it dismisses only that for a date. */
  back(): void {
    const { question } = this.host;
    if (question?.day) question.choose("取消");
    if (question) return;
    if (this.keyboard) this.hideKeyboard();
    else if (this.host.page) this.host.showPage(null);
    else if (this.started) this.script?.back();
  }

  choose(device: Device): void {
    // The host runs on the same phone.
    pretendDevice(device);
    runInAction(() => {
      this.device = device;
    });
  }

  /** A script view has loaded in the page, or again after an edit: then it opens once more what it showed. */
  loaded(script: ScriptSide): void {
    this.script = script;
    if (this.started && this.host.opening) this.host.open(this.host.opening);
    runInAction(() => {
      this.functions = JSON.parse(script.functions);
      this.routes = JSON.parse(script.routes);
    });
    this.start();
  }

  /** Puts a fresh script view in the place of a used one. */
  renew(): void {
    this.shown = undefined;
    runInAction(() => {
      this.script = undefined;
      this.started = false;
      this.keyboard = 0;
      this.view += 1;
    });
  }

  private start(): void {
    if (!this.shown || !this.script) return;
    this.script.start(this.shown, this.device);
    runInAction(() => {
      this.started = true;
    });
  }
}
