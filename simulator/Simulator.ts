import { runInAction } from "mobx";
import type { SimulatedPhone } from "../src/phone/simulated";
import { acts, pushes } from "./areas/areas";
import { Estate } from "./estate/Estate";
import type { OrderedAnswer } from "./estate/Orders";
import type { Scenario } from "./estate/state";
import { Host } from "./host/Host";
import { choosePhotos, takePhoto } from "./host/handset/photos";
import { KeyValueStore } from "./phone/KeyValueStore";

/** All that stands around the product, for the browser phone and for tests: the phone, its host app, the servers. */
export class Simulator {
  readonly servers = new Estate();
  readonly host = new Host(this.servers);
  readonly storage = new KeyValueStore();
  private readonly secrets = new KeyValueStore();
  /** The text that was copied last. */
  clipboard = "";
  /** Moves the clock on. Whatever was due meanwhile comes afterwards. Who runs the script knows how. */
  skipTime: (milliseconds: number) => void = () => {};

  readonly phone: SimulatedPhone = {
    storage: this.storage,
    secrets: this.secrets,
    openPage: async address => {
      try {
        const reply = await this.servers.fetch(new Request(address));
        return reply.ok ? { html: await reply.text() } : { failed: true };
      } catch {
        return { failed: true };
      }
    },
    onScan: listener => this.host.handset.onScan(listener),
    onReachable: listener => this.host.handset.onReachable(listener),
    cameraPermission: () => this.host.askForCamera(),
    position: async () => (this.host.handset.locatable ? { ...this.host.handset.place } : null),
    storagePermission: () => this.host.askForStorage(),
    takePhoto: () => takePhoto(this.host),
    choosePhotos: most => choosePhotos(this.host, most),
    askDate: earliest => this.host.askDate(earliest),
    bluetooth: this.host.bluetooth.central,
    copy: text => {
      this.clipboard = text;
    },
  };

  constructor() {
    this.rememberUse("lived-in");
  }

  get calls() {
    return this.host.calls;
  }

  get requests() {
    return this.servers.requests;
  }

  /** The servers' state. */
  get estate() {
    return this.servers.state;
  }

  emit(event: string, payload?: unknown): void {
    this.host.emit(event, payload);
  }

  /** The camera sees a code with this text. */
  scan(text: string): void {
    this.host.handset.scan(text);
  }

  /** The smart home pushes a message to the phone; `tapped`: the resident opens it from its notification. */
  push(name: string, tapped = false): void {
    this.host.push(pushes[name].happen(this.estate), tapped);
  }

  /** Somebody else at the same home and estate does something, to a certain record if it is named. */
  partner(act: string, which?: string): void {
    if (!acts[act]) throw new Error(`Nobody ever ${act}`);
    this.servers.goOn();
    runInAction(() => acts[act](this, which));
    this.servers.goOn();
  }

  /** The phone sleeps, or another app is in front; then the screens are in front again. */
  away(minutes: number): void {
    this.skipTime(minutes * 60_000);
    this.emit("nativeEventNotify", { nativeEventNotifyType: "appBecomeActive" });
  }

  /** Starts over with a household and its phone. */
  scenario(name: Scenario): void {
    this.host.startOver(name !== "logged-out");
    this.storage.values.clear();
    this.secrets.values.clear();
    this.clipboard = "";
    this.servers.scenario(name);
    this.rememberUse(name);
  }

  /**
   * Orders how the next requests to an address are answered, of which a part is enough, or the next calls of the host:
   * "SmartHomeManager.request", "DoorBellManager.request 102".
   */
  answer(path: string, answer: OrderedAnswer): void {
    this.servers.orders.add(path, answer);
  }

  /** A phone that has shown the smart home before doesn't welcome and guide its resident again. */
  private rememberUse(scenario: Scenario): void {
    if (scenario === "first-time") return;
    this.storage.values.set("isFirst", "false");
    this.storage.values.set("isShowGuide", "false");
    this.storage.values.set("isShowDeviceManageGuide", "true");
    this.storage.values.set("hasShowCreateSceneGuidView", "true");
    this.storage.values.set("isShowSceneSwitchGuide", "true");
    this.storage.values.set("hasShowFamilyManageGuidView", "true");
  }
}
