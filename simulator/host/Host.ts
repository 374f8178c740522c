import { makeAutoObservable, observableRef, observableShallow } from "mobx";
import { DateFormat } from "../../src/common/DateFormat";
import type { HostLaunchProps, HostParams } from "../../src/host/HostLaunchProps";
import type { SmartHomePushMessage } from "../../src/host/SmartHomePushMessage";
import { isAndroid } from "../../src/phone/device";
import { areas } from "../areas/areas";
import type { Estate } from "../estate/Estate";
import { idsAsTexts } from "../estate/numberedIds";
import { Account, type Housing } from "./Account";
import { aiotManager } from "./AIoTManager";
import { DoorBells } from "./DoorBells";
import { BluetoothRadio } from "./handset/BluetoothRadio";
import { Handset, hotspots, type Permission } from "./handset/Handset";
import { housings } from "./houses";
import { nativePushManager } from "./NativePushManager";
import { networkManager } from "./network/NetworkManager";
import { scriptUpdateManager } from "./ScriptUpdateManager";
import { vezavaManager } from "./vezavaManager";

export interface HostCall {
  module: string;
  operation: string;
  args: unknown[];
  /** When it came. */
  at: number;
}

/** What the host is asked to open. */
export interface Opening extends Omit<HostLaunchProps, "params"> {
  params?: HostParams;
  root?: "releaseStrip" | "EpidemicRegister";
}

/** A page of the host or the phone over the screens. */
type HostPage =
  | { kind: "login" | "wifi" | "settings" }
  | { kind: "device"; title: string; detail: string; left?: Left }
  | {
      kind: "plain";
      title: string;
      detail?: string;
      actions: { text: string; run(): void }[];
      left?: Left;
    };

/** Runs when a page goes, whatever took it away. */
type Left = () => void;

/** What the phone asks the resident in a dialog. */
export interface Question {
  text: string;
  answers: string[];
  /** In a date dialog: the day that the resident has turned to. */
  day?: string;
  /** The first day that the dialog offers. */
  firstDay?: string;
  choose(answer: string): void;
}

/** How the resident answered a request for a permission, now or before. */
type Decision = Exclude<Permission, "ask">;

/** A message at the top of the phone, for a while. */
interface Notification {
  /** Whose it is: the smart home's, unless named. */
  title?: string;
  text: string;
  /** The resident taps it. */
  open(): void;
}

/** A native module's operations by name. They name each argument, also an unused one: no call with more or fewer gets in. */
// biome-ignore lint/suspicious/noExplicitAny: each operation has arguments of its own
export type HostModule = Record<string, (...args: any[]) => unknown>;

/** The native app around the screens: what a resident sees of it, and the modules that the screens call. */
export class Host {
  /** The function on screen; none while the host's own pages show. */
  opening: Opening | null = null;
  loading: "none" | "blocking" | "open" = "none";
  toast: { text: string; id: number } | null = null;
  tabbar = true;
  page: HostPage | null = null;
  question: Question | null = null;
  notification: Notification | null = null;
  /** The last pushed message of the smart home, which an iPhone's host keeps for the screens. */
  keptPush: SmartHomePushMessage | null = null;
  readonly doorBells = new DoorBells();
  readonly account = new Account();
  readonly handset = new Handset();
  readonly bluetooth = new BluetoothRadio(
    async () => (await this.ask("本应用想要打开蓝牙", ["拒绝", "允许"])) === "允许",
  );
  readonly calls: HostCall[] = [];
  readonly modules: Record<string, HostModule>;

  private listener: (event: string, payload: unknown) => void = () => {};
  private toasts = 0;

  constructor(readonly estate: Estate) {
    estate.isReached = () => this.handset.reachable;
    const own: Host["modules"] = {
      AIoTManager: aiotManager(this),
      NativePushManager: nativePushManager(this),
      NetworkManager: networkManager(this),
      ScriptUpdateManager: scriptUpdateManager(this),
      VezavaManager: vezavaManager(this),
    };
    this.modules = joined([own, ...areas.map(area => area.modules?.(this) ?? {})]);
    makeAutoObservable<this, "listener">(this, {
      estate: false,
      modules: false,
      listener: false,
      account: false,
      handset: false,
      doorBells: false,
      bluetooth: false,
      page: observableRef,
      question: observableRef,
      notification: observableRef,
      keptPush: observableRef,
      calls: observableShallow,
    });
  }

  /** Its indicator blocks the phone until the screens end it. */
  open(opening: Opening): void {
    this.close();
    this.opening = opening;
    this.loading = "blocking";
    this.notification = null;
    this.tabbar = false;
  }

  /** Ends the script view; the host's own page shows again. */
  close(): void {
    this.handset.endListening();
    this.bluetooth.endUse();
    this.opening = null;
    this.loading = "none";
    this.tabbar = true;
    this.page = null;
    this.question = null;
  }

  /** A phone that has heard and kept nothing yet. */
  startOver(loggedIn: boolean): void {
    this.close();
    this.notification = null;
    this.keptPush = null;
    this.doorBells.reset();
    this.account.setLoggedIn(loggedIn);
  }

  setLoading(loading: Host["loading"]): void {
    this.loading = loading;
  }

  setTabbar(shown: boolean): void {
    this.tabbar = shown;
  }

  showToast(text: string): void {
    this.toasts += 1;
    this.toast = { text, id: this.toasts };
  }

  showPage(page: HostPage | null): void {
    const before = this.page;
    this.page = page;
    if (before && "left" in before) before.left?.();
  }

  /** A page of the host or of another app with something to choose. Nothing comes when the resident just leaves it. */
  offer(title: string, answers: string[], detail?: string): Promise<string | undefined> {
    return new Promise(resolve => {
      const choose = (answer: string) => {
        resolve(answer);
        this.showPage(null);
      };
      const actions = answers.map(text => ({ text, run: () => choose(text) }));
      this.showPage({ kind: "plain", title, detail, actions, left: () => resolve(undefined) });
    });
  }

  /** The host's own page of a camera or a bell; here it only tells which. An iPhone's screens hear that it hides them. */
  showDevicePage(title: string, number = "没有编号", left?: Left): void {
    const tell = (event: string) => isAndroid() || this.emit(event);
    const uncover = () => {
      left?.();
      tell("currentViewWillAppear");
    };
    this.page = { kind: "device", title, detail: number, left: uncover };
    tell("currentViewDisappear");
  }

  /** Puts a question to the resident, who closes it with one of the answers. */
  ask(text: string, answers: string[]): Promise<string> {
    return new Promise(resolve => {
      this.setQuestion({
        text,
        answers,
        choose: answer => {
          this.setQuestion(null);
          resolve(answer);
        },
      });
    });
  }

  /** The phone's dialog for a date; nothing when it is dismissed. */
  askDate(earliest = 0): Promise<number | undefined> {
    const firstDay = DateFormat.formatDate(earliest, "yyyy-MM-dd");
    return new Promise(resolve => {
      const question: Question = {
        text: "选择日期",
        answers: ["取消", "确定"],
        day: DateFormat.formatDate(Date.now(), "yyyy-MM-dd"),
        firstDay,
        choose: answer => {
          this.setQuestion(null);
          const { day = "" } = question;
          const chosen = DateFormat.parserDateString([day, firstDay].sort()[1]);
          resolve(answer === "确定" ? chosen?.getTime() : undefined);
        },
      };
      this.setQuestion(question);
    });
  }

  async askForCamera(): Promise<Decision> {
    const { camera } = this.handset;
    return camera === "ask" ? this.decide("使用相机", to => this.handset.setCamera(to)) : camera;
  }

  async askForPhotos(): Promise<Decision> {
    const { photos } = this.handset;
    return photos === "ask" ? this.decide("访问照片", to => this.handset.setPhotos(to)) : photos;
  }

  async askForStorage(): Promise<Decision> {
    const { storage } = this.handset;
    return storage === "ask" ? this.decide("写入存储空间", to => this.handset.setStorage(to)) : storage;
  }

  /** An iPhone asks once. Android keeps no plain refusal, and asks again the next time. */
  private async decide(what: string, keep: (decision: Decision) => void): Promise<Decision> {
    const answers = isAndroid() ? ["允许", "拒绝", "拒绝且不再询问"] : ["允许", "拒绝"];
    const answer = await this.ask(`要允许本应用${what}吗？`, answers);
    if (answer === "拒绝" && isAndroid()) return "denied";
    const decision = answer === "允许" ? "granted" : "never_ask_again";
    keep(decision);
    return decision;
  }

  /** The host's page on which a resident proves that a house is theirs. */
  async identifyHouse(): Promise<void> {
    const { address } = housings.owner[0];
    if (await this.offer("房屋认证", [`我是业主：${address}`])) this.changeHouses("owner");
  }

  /** The account's houses change, which the screens hear. */
  changeHouses(housing: Housing): void {
    this.account.setHousing(housing);
    this.emit("refreshHouse", JSON.stringify(this.account.housesWithGateways));
  }

  /** Logs the resident in or out, which the screens hear. */
  login(loggedIn: boolean): void {
    this.account.setLoggedIn(loggedIn);
    this.page = null;
    this.emit("onLoginResult", loggedIn ? { userId: this.account.baseInfo.userId } : {});
    if (!loggedIn) this.emit("kNotify_logout", 0);
  }

  /** The phone joins another Wi-Fi. */
  joinWifi(name: string): void {
    this.handset.setWifi(name);
    this.page = null;
    this.emit("selectedWifiCallback", { isRightSelected: name in hotspots, name });
  }

  /** A pushed message arrives. Android's host hands it on at once, an iPhone's keeps it until it is asked. */
  push(message: SmartHomePushMessage, tapped = false): void {
    const told: SmartHomePushMessage = JSON.parse(this.estate.told(JSON.stringify(message), idsAsTexts));
    this.keptPush = tapped ? told : { ...told, unClick: 1 };
    this.emit("kNotify_nativePush", this.keptPush);
  }

  notify(notification: Notification | null): void {
    this.notification = notification;
  }

  forgetPush(): void {
    this.keptPush = null;
  }

  note(call: Omit<HostCall, "at">): void {
    this.calls.push({ ...call, at: Date.now() });
  }

  /** Sends an event into the script. */
  emit(event: string, payload?: unknown): void {
    const json = JSON.stringify(payload);
    this.listener(event, json && JSON.parse(this.estate.told(json)));
  }

  /** The running script hears the host's events; an earlier one no longer does. */
  onEvent(listener: Host["listener"]): void {
    this.listener = listener;
  }

  private setQuestion(question: Question | null): void {
    this.question = question;
  }
}

/** Modules by name. Several rooms may add operations to one. */
function joined(rooms: Host["modules"][]): Host["modules"] {
  const modules: Host["modules"] = {};
  for (const [name, operations] of rooms.flatMap(Object.entries<HostModule>))
    modules[name] = { ...modules[name], ...operations };
  return modules;
}
