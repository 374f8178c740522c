import { makeAutoObservable } from "mobx";
import type { HostCallback } from "../../../src/host/hostModule";
import { opensWifi } from "../../host/handset/Handset";
import { houseOf } from "../../host/houses";
import { AlarmGateway } from "./AlarmGateway";
import type { AlarmRoom } from "./alarmRooms";

/** How the SDK answers whatever it is asked. */
export const answers = {
  prompt: "as it should",
  late: "late",
  failed: "with errors",
  refused: "with refusals",
  offline: "gateways are offline",
};

/** What a new gateway in binding mode does. */
export const bindings = {
  joins: "joins",
  stubborn: "joins late, even if stopped",
  tooLate: "joins after a minute",
  failing: "fails",
  never: "never joins",
};

const takes: Partial<Record<keyof typeof bindings, number>> = {
  joins: 6000,
  stubborn: 15_000,
  tooLate: 65_000,
  failing: 3000,
};

/** From stopping a binding until it ends with an error. */
const STOPPING = 1500;

const DONE = JSON.stringify({ status: "OK" });
const FAILED = JSON.stringify({ status: "BIND_FAIL" });

interface Attempt {
  answer: HostCallback;
  /** Goes on when it is stopped. */
  stubborn: boolean;
  timer?: ReturnType<typeof setTimeout>;
}

/** The resident's account with the SDK of the alarm gateways. */
export class AlarmSdk {
  answer: keyof typeof answers = "prompt";
  binding: keyof typeof bindings = "joins";
  /** Whether the phone, if an iPhone, runs iOS 11. */
  ios11 = false;
  /** The gateways are listed for the user that was initialised last. */
  user = "";
  private attempt?: Attempt;
  private bound = 0;

  constructor(readonly rooms: AlarmRoom[]) {
    makeAutoObservable<this, "attempt">(this, { attempt: false });
  }

  /** A user is a room: its community and its code, with "_" between. */
  roomOf(user: string): AlarmRoom | undefined {
    const known = this.rooms.find(({ room }) => `${room.uid}_${room.rid}` === user);
    if (known) return known;
    const room = houseOf(user.slice(user.indexOf("_") + 1));
    if (!room || `${room.uid}_${room.rid}` !== user) return undefined;
    this.rooms.push({ room, gateways: [] });
    return this.rooms[this.rooms.length - 1];
  }

  get current(): AlarmRoom | undefined {
    return this.rooms.find(({ room }) => `${room.uid}_${room.rid}` === this.user);
  }

  get gateways(): AlarmGateway[] {
    return this.rooms.flatMap(({ gateways }) => gateways);
  }

  initialise(user: string): AlarmRoom | undefined {
    const room = this.roomOf(user);
    if (room) this.user = user;
    return room;
  }

  remove(gateway: AlarmGateway): void {
    for (const room of this.rooms) room.gateways = room.gateways.filter(other => other !== gateway);
  }

  makeCurrent(room: AlarmRoom, gateway: AlarmGateway): void {
    room.gateways = [gateway, ...room.gateways.filter(other => other !== gateway)];
  }

  /** Brings the gateway in binding mode into the room. With a wrong password none ever joins. */
  startBinding(wifi: string, password: string, answer: HostCallback): void {
    this.stopBinding();
    const { binding, current } = this;
    const time = takes[binding];
    const attempt: Attempt = { answer, stubborn: binding === "stubborn" || binding === "tooLate" };
    this.attempt = attempt;
    if (!current || !time || !opensWifi(wifi, password)) return;
    attempt.timer = setTimeout(() => {
      if (this.attempt === attempt) this.attempt = undefined;
      if (binding === "failing") return answer(FAILED);
      this.join(current);
      return answer(null, DONE);
    }, time);
  }

  /** The attempt itself ends a moment later, with an error. */
  stopBinding(): void {
    if (!this.attempt) return;
    const { timer, stubborn, answer } = this.attempt;
    this.attempt = undefined;
    if (stubborn && timer) return;
    clearTimeout(timer);
    setTimeout(() => answer(FAILED), STOPPING);
  }

  private join(room: AlarmRoom): void {
    this.bound += 1;
    room.gateways.push(new AlarmGateway(`ith-21${String(this.bound).padStart(2, "0")}`, "报警网关"));
  }
}
