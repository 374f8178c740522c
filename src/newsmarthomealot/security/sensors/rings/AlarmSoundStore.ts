import { runInAction } from "mobx";
import { makeStore } from "../../../../common/makeStore";
import { type Answer, isUnanswered, type Refused } from "../../../../common/Requests";
import { AlarmSoundModel } from "./AlarmSoundModel";
import { type RingKind, ringLabel } from "./rings";

/** One of a device's rings. The sensor's screen lends its store to the one where the ring is chosen. */
export class AlarmSoundStore {
  /** As the server last told or took it; empty where none was chosen. */
  alarmSound = "";
  state: "asking" | "known" | "failed" = "asking";
  private readonly model = new AlarmSoundModel();

  constructor(
    readonly deviceId: string,
    readonly kind: RingKind,
  ) {
    makeStore(this, { plain: ["deviceId", "kind", "model"] });
  }

  get label(): string {
    if (this.state === "failed") return "加载失败，点击重试";
    return this.state === "known" ? ringLabel(this.kind, this.alarmSound) : "";
  }

  /** `refused` tells the resident. */
  async queryDeviceAlarmSound(refused?: (answer: Refused) => void): Promise<void> {
    this.state = "asking";
    const answer = await this.model.requestQueryDeviceAlarmSound(this.deviceId);
    // A ring that was chosen meanwhile is newer than this answer.
    if (this.state !== "asking") return;
    if (answer.ok) this.setAlarmSound(answer.data?.[this.kind.field] ?? "");
    else {
      runInAction(() => (this.state = "failed"));
      refused?.(answer);
    }
  }

  /** Where no answer came it may have been saved all the same, and is asked for. */
  async setDeviceAlarmSound(sound: string): Promise<Answer<unknown>> {
    const answer = await this.model.requestSetDeviceAlarmSound(this.deviceId, { [this.kind.field]: sound });
    if (answer.ok) this.setAlarmSound(sound);
    else if (isUnanswered(answer)) this.queryDeviceAlarmSound();
    return answer;
  }

  private setAlarmSound(sound: string): void {
    this.alarmSound = sound;
    this.state = "known";
  }
}
