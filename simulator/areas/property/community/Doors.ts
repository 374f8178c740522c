import { makeAutoObservable, observableRef } from "mobx";
import { Refusal } from "../../../estate/service";

/** What becomes of a command to open a door. */
export const answers = {
  told: "opens and says so",
  late: "opens too late",
  silent: "opens without a word",
  never: "stays shut",
  offline: "can't be reached",
};
export type DoorAnswer = keyof typeof answers;

export interface Door {
  unitId: string;
  deviceId: string;
  deviceName: string;
  deviceType: string;
  doorCode: string;
  version: string;
  /** For how many seconds the app waits for word of it. */
  overtime: number;
  buildingCode: string;
  roomCode: string;
  answer: DoorAnswer;
}

/** A door's word that it has carried out a command. */
interface DoorReport {
  deviceId: string;
  cmdId: string;
}

const SWING = 2000;

/** The estate's doors, and what was asked of them. */
export class Doors {
  /** The last word that came from a door. */
  report: DoorReport | null = null;
  private readonly opened = new Set<string>();
  private commands = 0;

  constructor(readonly all: Door[]) {
    makeAutoObservable(this, { report: observableRef });
  }

  /** Gives the id of the command, by which its outcome can be asked for. */
  open({ deviceId, answer, overtime }: Door): string {
    if (answer === "offline") throw new Refusal("500", "门禁设备离线，请稍后再试");
    this.commands += 1;
    const cmdId = `cmd-${this.commands}`;
    if (answer === "silent") this.opened.add(cmdId);
    else if (answer !== "never")
      setTimeout(() => this.tell({ deviceId, cmdId }), answer === "told" ? SWING : overtime * 1000 + SWING);
    return cmdId;
  }

  hasOpened(cmdId: string): boolean {
    return this.opened.has(cmdId);
  }

  private tell(report: DoorReport): void {
    this.opened.add(report.cmdId);
    // Controllers write their ids in small letters.
    this.report = { ...report, deviceId: report.deviceId.toLowerCase() };
  }
}
