import { when } from "mobx";
import { makeStore } from "../../../common/makeStore";
import { type Answer, isUnanswered, NO_REPLY, type Refused } from "../../../common/Requests";
import { LOOK_AT_DOOR, type RefusalWording } from "../../../common/refusals";
import type { ScreenLife } from "../../../common/ScreenLife";
import { whole } from "../../../common/whole";
import { RTModule } from "../../../host/RTModule";
import { askDoors } from "./askDoors";
import { DoorStatus, type RemoteDoorRecord } from "./RemoteDoorRecord";

/** How long the resident sees what has become of a command, in milliseconds. */
const SHOWN = 1000;

/** Whoever stands in front of a door doesn't wait longer for an answer. */
const PATIENCE = 10_000;

const reportOf = (deviceId: string, cmdId: string) => `${deviceId.toUpperCase()} ${cmdId}`;

/**
 * Opens one door at a time, and shows what has become of it. Two can know: the door itself, whose word comes through
 * the host, and the server, which is asked when the door stays silent. The first to know decides, but for a door that
 * opens after all: its word is shown as long as no other command is under way.
 */
export class DoorOpening {
  /** The door under way, until its outcome has been seen. */
  door: RemoteDoorRecord | null = null;
  /** Commands that doors have carried out. A door's word may overtake the server's answer to the command. */
  private readonly reports = new Set<string>();

  constructor(
    private readonly life: ScreenLife,
    private readonly xid: string | undefined,
    /** Tells the resident. */
    private readonly tell: (answer: Refused, how: RefusalWording) => void,
  ) {
    makeStore(this, { plain: ["life", "xid", "tell"] });
    life.listen("ReceiveRemoteOpenDoorSucceedMessage", ({ deviceId, cmdId }) =>
      this.hear(reportOf(deviceId, cmdId)),
    );
  }

  async open(door: RemoteDoorRecord): Promise<void> {
    if (this.door) return;
    this.door = door;
    // What was told before is of older commands, also where the server uses their ids again.
    this.reports.clear();
    this.show(door, DoorStatus.opening);
    const answer = await this.command(door);
    if (answer.ok) await this.follow(door, answer.data?.cmdId);
    else {
      this.show(door, DoorStatus.idle);
      this.refused(answer);
      await this.life.pause(SHOWN);
    }
    this.end(door);
  }

  private command(door: RemoteDoorRecord) {
    const { unitId, buildingCode, roomCode, deviceType, deviceId } = whole(door);
    const order = { unitId, xid: this.xid, buildingCode, roomCode, ttid: "2", deviceType, deviceId };
    return this.life.until(askDoors<{ cmdId: string }>("avalibledoor/open", order, PATIENCE));
  }

  private async follow(door: RemoteDoorRecord, cmdId: string): Promise<void> {
    const told = when(() => this.reports.has(reportOf(door.deviceId, cmdId))).then(() => DoorStatus.opened);
    const wait = (door.overtime ?? 0) * 1000;
    const latest = Date.now() + wait + PATIENCE;
    const outcome =
      (await Promise.race([told, this.life.pause(wait)])) ??
      (await this.askServer(door, cmdId, told, latest));
    if (outcome) this.show(door, outcome);
    if (outcome === DoorStatus.opened) await this.life.pause(SHOWN);
    else if (await Promise.race([told, this.life.pause(SHOWN)])) await this.showOpened(door);
    else told.then(() => this.openedLate(door));
  }

  private async openedLate(door: RemoteDoorRecord): Promise<void> {
    if (this.door) return;
    this.door = door;
    await this.showOpened(door);
    this.end(door);
  }

  private async showOpened(door: RemoteDoorRecord): Promise<void> {
    this.show(door, DoorStatus.opened);
    await this.life.pause(SHOWN);
  }

  /**
   * Gives nothing when the server can't be reached: then nobody knows whether the door has opened. After `latest` the
   * phone has slept, and the server may have forgotten the command: only that the door has opened still counts.
   */
  private async askServer(
    door: RemoteDoorRecord,
    cmdId: string,
    told: Promise<DoorStatus>,
    latest: number,
  ): Promise<DoorStatus | undefined> {
    const answer = await Promise.race([told, this.requestOpenDoorResult(door, cmdId)]);
    if (typeof answer === "string") return answer;
    if (answer.ok) {
      RTModule.openDoorSuccess();
      return DoorStatus.opened;
    }
    const isUnknown = isUnanswered(answer);
    if (!isUnknown && Date.now() <= latest) return DoorStatus.failed;
    this.refused(isUnknown ? answer : { ok: false, desc: NO_REPLY });
    return undefined;
  }

  /** Where nobody gives a reason, the door may have opened all the same. */
  private refused(answer: Refused): void {
    const otherwise = isUnanswered(answer) ? LOOK_AT_DOOR : undefined;
    this.tell(answer, { lost: LOOK_AT_DOOR, otherwise });
  }

  private requestOpenDoorResult(door: RemoteDoorRecord, cmdId: string): Promise<Answer<unknown>> {
    const { unitId, deviceType, deviceId } = whole(door);
    const command = { unitId, cmdId, xid: this.xid, deviceType, deviceId };
    return this.life.until(askDoors("dooropen/query", command, PATIENCE));
  }

  private hear(report: string): void {
    this.reports.add(report);
  }

  private show(door: RemoteDoorRecord, status: DoorStatus): void {
    door.doorStatus = status;
  }

  private end(door: RemoteDoorRecord): void {
    door.doorStatus = DoorStatus.idle;
    this.door = null;
  }
}
