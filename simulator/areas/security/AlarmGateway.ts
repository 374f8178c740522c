import { makeAutoObservable } from "mobx";
import { neverSleeps, SIREN, type Terminal } from "./terminals";

/** A command that reached a siren. */
export interface Signal {
  sn: string;
  what: "on" | "off" | "pair" | "alarm";
  at: number;
}

/** An alarm gateway in a home, with what is bound to it. */
export class AlarmGateway {
  online = true;
  armed = false;
  /** The hours of the day between which it raises alarms. */
  hours = { start: 0, end: 23 };
  signals: Signal[] = [];

  constructor(
    readonly sid: string,
    public name: string,
    public terminals: Terminal[] = [],
  ) {
    makeAutoObservable(this);
  }

  /** As the SDK lists it. */
  get record() {
    const last = Number.parseInt(this.sid.slice(-2), 10);
    return {
      sid: this.sid,
      name: this.name,
      status: this.online ? 1 : 0,
      alarmStatus: this.armed ? 1 : 0,
      alarmStartTime: this.hours.start,
      alarmEndTime: this.hours.end,
      terminal: this.terminals,
      innerIP: `192.168.1.${100 + last}`,
      macAddress: `7C:2F:80:1A:4E:${String(last).padStart(2, "0")}`,
    };
  }

  terminal(sn: string): Terminal | undefined {
    return this.terminals.find(one => one.sn === sn);
  }

  /** Whether a terminal that notices something now raises an alarm. Hours may pass midnight. */
  wakes(terminal: Terminal, hour: number): boolean {
    const { start, end } = this.hours;
    const within = start <= end ? hour >= start && hour <= end : hour >= start || hour <= end;
    return neverSleeps(terminal) || (this.armed && within);
  }

  /** A siren hears of alarms from the terminals that are linked with it. */
  sound(terminal: Terminal): void {
    for (const { sn, code } of this.terminals)
      if (code === SIREN && terminal.isaomrel === "1") this.signal(sn, "alarm");
  }

  signal(sn: string, what: Signal["what"]): void {
    this.signals.push({ sn, what, at: Date.now() });
  }
}
