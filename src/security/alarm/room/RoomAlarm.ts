import { runInAction } from "mobx";
import { makeStore } from "../../../common/makeStore";
import { listFrom } from "../../../common/replies";
import type { HouseRecord } from "../../../host/HouseRecord";
import { isOnline, type SecurityGateway, type SecurityTerminal, sdkUserOf } from "../../SecurityGateway";
import { SHRequestCode } from "../../SHRequestCode";
import {
  askGateways,
  askGatewaysAgain,
  type SecurityAnswer,
  type SecurityRefused,
  securityRequest,
} from "../../securityRequest";
import { GatewayUpdates } from "./GatewayUpdates";

/** Whole hours of the day. */
export interface Hours {
  start: number;
  end: number;
}

/** After so long an open room is asked anew. */
const MINUTE = 60_000;
/** After so long nobody knows any more whether it is armed. */
const LONG = 2 * MINUTE;

/** What a command changes. */
type Told = Partial<Record<"alarmStatus" | "alarmStartTime" | "alarmEndTime", number>>;

/**
 * The alarm system of the room that is shown, as its gateway has told of it: nothing here is guessed, and nothing comes
 * from another room, in whatever order the answers arrive.
 */
export class RoomAlarm {
  /** The place of the shown room. */
  houseIndex: number;
  /** The room's, the current one first. Nothing until the room itself has answered. */
  gateways: SecurityGateway[] | undefined = undefined;
  /** The room didn't answer when it was asked last. */
  hasFailed = false;
  /** The room is asked again after a while in which somebody may have armed or disarmed. */
  private isOld = false;
  /** When the list was asked for that is held. Answers to earlier questions no longer count. */
  private listed = 0;
  /** The resident is to hear of a gateway that is offline. */
  private isHintOffline = true;

  /** Counts what goes out and comes in. */
  private moment = 0;
  /** When a list, of gateways or of terminals, was asked for last. */
  private lastAsked = 0;
  private readonly updates = new GatewayUpdates();
  /** How many lists of gateways are on their way. */
  private loading = 0;
  /** When the last one came, in milliseconds since 1970. */
  private toldAt = 0;
  /** Ends when the last list of terminals has come, and what follows from it is done. */
  private terminalsListed = Promise.resolve();

  /** `uid`: the SDK's name for the room to begin with. */
  constructor(
    readonly rooms: HouseRecord[],
    private readonly firstUid = "",
  ) {
    this.houseIndex = Math.max(
      0,
      rooms.findIndex(room => sdkUserOf(room) === firstUid),
    );
    makeStore(this, {
      plain: [
        "rooms",
        "firstUid",
        "listed",
        "moment",
        "lastAsked",
        "updates",
        "loading",
        "toldAt",
        "terminalsListed",
      ],
      ref: ["gateways"],
    });
  }

  get room(): HouseRecord | undefined {
    return this.rooms[this.houseIndex];
  }

  get uid(): string {
    return this.room ? sdkUserOf(this.room) : this.firstUid;
  }

  /** The gateway that is shown and controlled. */
  get gateway(): SecurityGateway | undefined {
    return this.gateways?.[0];
  }

  get terminals(): SecurityTerminal[] {
    return listFrom(this.gateway?.terminal);
  }

  /** What is known of the room's gateways holds now. */
  get isCurrent(): boolean {
    return this.gateways !== undefined && !this.hasFailed && !this.isOld;
  }

  /** 0 disarmed, 1 armed; nothing while nobody knows. A room without a gateway isn't armed. */
  get switchOn(): number | undefined {
    const { alarmStatus } = this.gateway ?? { alarmStatus: 0 };
    return this.isCurrent && alarmStatus !== undefined ? Number(alarmStatus) : undefined;
  }

  get hours(): Hours {
    const { alarmStartTime, alarmEndTime } = this.gateway ?? {};
    return { start: hourOf(alarmStartTime, 0), end: hourOf(alarmEndTime, 23) };
  }

  get isOfflineHintDue(): boolean {
    return this.isHintOffline && this.gateway !== undefined && !isOnline(this.gateway);
  }

  hintGiven(): void {
    this.isHintOffline = false;
  }

  /** Whatever is known belongs to the room before, and is forgotten at once. */
  moveTo(place: number): void {
    if (place === this.houseIndex) return;
    this.houseIndex = place;
    this.gateways = undefined;
    this.hasFailed = false;
    // A list that is still on its way is of the room before.
    this.listed = ++this.moment;
  }

  /** Tells the SDK of the shown room, which answers with the gateways. False: it failed, and the resident should know. */
  requestInitSDK(): Promise<boolean> {
    return this.load(askGateways);
  }

  /** The same gateways anew. Unless it `hints`, the resident isn't told once more of one that is offline. */
  loadGatewayList(hints = true): Promise<boolean> {
    return this.load(askGatewaysAgain, hints);
  }

  /** The same for whoever comes back: somebody else may have armed or disarmed meanwhile. */
  async catchUp(): Promise<void> {
    if (Date.now() - this.toldAt > LONG) runInAction(() => (this.isOld = true));
    // An emptied gateway isn't disarmed while a later list is on its way.
    await this.terminalsListed;
    const { gateway } = this;
    const isKnownOffline = gateway !== undefined && !isOnline(gateway);
    if (this.loading === 0) await this.loadGatewayList(!isKnownOffline);
  }

  stayFresh(): void {
    if (Date.now() - this.toldAt >= MINUTE) this.catchUp();
  }

  private countQuestion(): number {
    this.lastAsked = ++this.moment;
    return this.lastAsked;
  }

  private async load(ask: typeof askGateways, hints = true): Promise<boolean> {
    const asked = this.countQuestion();
    this.loading += 1;
    const answer = await ask(this.uid);
    this.loading -= 1;
    if (asked < this.listed) return true;
    this.toldAt = Date.now();
    runInAction(() => {
      this.isOld = false;
      this.hasFailed = !answer.ok;
      this.listed = asked;
      if (!answer.ok) return;
      this.gateways = answer.data.map(gateway => this.updates.addedTo(gateway, asked));
      this.isHintOffline ||= hints;
    });
    return answer.ok;
  }

  /**
   * Arms the gateway, unless it has no terminals to watch with, or disarms it. False: it failed, and the resident should
   * know.
   */
  async switchSafety(arms = this.switchOn === 0): Promise<boolean> {
    return (arms && this.terminals.length === 0) || this.setArmed(arms);
  }

  private setArmed(armed: boolean): Promise<boolean> {
    const { SET_ALARM_STATUS } = SHRequestCode;
    return this.command(SET_ALARM_STATUS, { status: armed ? "1" : "2" }, { alarmStatus: armed ? 1 : 0 });
  }

  setHours({ start, end }: Hours): Promise<boolean> {
    const change = { startTime: String(start), endTime: String(end) };
    return this.command(SHRequestCode.SET_ALARM_TIME, change, { alarmStartTime: start, alarmEndTime: end });
  }

  /** Answers whether the gateway is now as it should be: with these `fields`. */
  private async command(code: SHRequestCode, change: object, fields: Told): Promise<boolean> {
    const gatewayId = this.gateway?.sid;
    if (gatewayId === undefined) return false;
    const asked = ++this.moment;
    const answer = await securityRequest(code, { gatewayId, ...change });
    if (answer.ok) this.takeAgreed(gatewayId, fields, asked);
    else if (gatewayId === this.gateway?.sid) await this.checkAfterFailure(answer);
    return answer.ok || (!answer.refused && gatewayId === this.gateway?.sid && this.isKnownWith(fields));
  }

  private isKnownWith(fields: Told): boolean {
    const told = Object.entries(fields) as [keyof Told, number][];
    return !this.hasFailed && told.every(([name, value]) => Number(this.gateway?.[name]) === value);
  }

  /** The command may have been carried out. If the gateway can't be asked either, nobody knows how it stands. */
  private async checkAfterFailure(answer: SecurityRefused): Promise<void> {
    if (!(await this.followOffline(answer)) && !answer.refused) await this.loadGatewayList();
  }

  /** A gateway that a command couldn't reach may still be listed as online. Answers whether it is such a case. */
  async followOffline(answer: SecurityAnswer<unknown>): Promise<boolean> {
    if (answer.ok || answer.reply?.status !== "OFFLINE") return false;
    if (!(await this.loadGatewayList())) runInAction(() => (this.isHintOffline = true));
    return true;
  }

  private takeAgreed(sid: string, fields: Partial<SecurityGateway>, asked: number): void {
    if (this.updates.keep({ sid, fields, asked, since: ++this.moment })) this.change(sid, fields);
  }

  private change(sid: string, fields: Partial<SecurityGateway>): void {
    this.gateways = this.gateways?.map(one => (one.sid === sid ? { ...one, ...fields } : one));
  }

  /** The terminals anew. A gateway that has lost its last one is disarmed: it would watch over nothing. */
  loadDevicelist(): Promise<void> {
    this.terminalsListed = this.listTerminals();
    return this.terminalsListed;
  }

  private async listTerminals(): Promise<void> {
    const sid = this.gateway?.sid;
    if (sid === undefined) return;
    const asked = this.countQuestion();
    const { GET_TERMINAL_BY_GATEWAY_ID } = SHRequestCode;
    const answer = await securityRequest<SecurityTerminal[]>(GET_TERMINAL_BY_GATEWAY_ID, { gatewayId: sid });
    if (!answer.ok || !Array.isArray(answer.data)) return;
    if (this.gateway?.sid !== sid || asked < this.listed) return;
    const fields = { terminal: answer.data };
    if (!this.updates.keep({ sid, fields, asked, since: asked })) return;
    this.change(sid, fields);
    // A later answer may know of a new terminal.
    const isLatest = asked === this.lastAsked;
    // Whoever was away for long doesn't know whether it is armed: only one that surely isn't needs nothing.
    if (isLatest && answer.data.length === 0 && this.switchOn !== 0) await this.setArmed(false);
  }
}

const hourOf = (told: number | string | null | undefined, missing: number): number =>
  told === undefined || told === null || told === "" ? missing : Number(told);
