import { makeStore } from "../../../common/makeStore";
import type { Hours, RoomAlarm } from "./RoomAlarm";

export const hourText = (hour: number): string => `${hour}:00`;

/** "0:00" to "23:00" */
export const hourList = Array.from({ length: 24 }, (_, hour) => hourText(hour));

/** The hours between which an armed gateway raises alarms, while the resident picks them. */
export class AlarmHours {
  /** Which end the wheel turns. */
  selected: keyof Hours = "start";
  private picked?: Hours = undefined;
  /** For which gateway. */
  private sid?: string = undefined;

  constructor(private readonly alarm: RoomAlarm) {
    makeStore(this, { plain: ["alarm"] });
  }

  /** It closes by itself where somebody else makes another gateway the current one. */
  get timePickerModalVisible(): boolean {
    return this.picked !== undefined && this.sid === this.alarm.gateway?.sid;
  }

  /** What isn't agreed to by the gateway counts only while it is picked. */
  get hours(): Hours {
    return (this.timePickerModalVisible && this.picked) || this.alarm.hours;
  }

  open(): void {
    this.picked = this.alarm.hours;
    this.sid = this.alarm.gateway?.sid;
    this.selected = "start";
  }

  select(end: keyof Hours): void {
    this.selected = end;
  }

  turnTo(hour: number): void {
    this.picked = { ...this.hours, [this.selected]: hour };
  }

  cancel(): void {
    this.picked = undefined;
  }

  /** Answers whether the gateway agreed. */
  save(): Promise<boolean> {
    const { hours } = this;
    this.cancel();
    return this.alarm.setHours(hours);
  }
}
