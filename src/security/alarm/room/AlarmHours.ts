import { makeStore } from "../../../common/makeStore";
import type { Hours, RoomAlarm } from "./RoomAlarm";

export const hourText = (hour: number): string => `${hour}:00`;

/** "0:00" to "23:00" */
export const hourList = Array.from({ length: 24 }, (_, hour) => hourText(hour));

/** The hours between which an armed gateway raises alarms, while the resident picks them. */
export class AlarmHours {
  timePickerModalVisible = false;
  /** Which end the wheel turns. */
  selected: keyof Hours = "start";
  /** Picked, but not agreed to by the gateway; `listed` tells for which answer of the room. */
  private picked?: { hours: Hours; listed: number } = undefined;

  constructor(private readonly alarm: RoomAlarm) {
    makeStore(this, { plain: ["alarm"] });
  }

  /** What failed to be saved stays until the room is loaded again. */
  get hours(): Hours {
    const { picked, alarm } = this;
    const counts = picked && (this.timePickerModalVisible || picked.listed === alarm.listed);
    return counts ? picked.hours : alarm.hours;
  }

  open(): void {
    this.timePickerModalVisible = true;
    this.selected = "start";
  }

  select(end: keyof Hours): void {
    this.selected = end;
  }

  turnTo(hour: number): void {
    this.picked = { hours: { ...this.hours, [this.selected]: hour }, listed: this.alarm.listed };
  }

  cancel(): void {
    this.picked = undefined;
    this.close();
  }

  /** Answers whether the gateway agreed. */
  async save(): Promise<boolean> {
    const { hours, alarm } = this;
    this.picked = { hours, listed: alarm.listed };
    this.close();
    const saved = await alarm.setHours(hours);
    this.settle(saved);
    return saved;
  }

  /** The room may have been loaded again because of the failure itself. */
  private settle(saved: boolean): void {
    this.picked = saved ? undefined : this.picked && { ...this.picked, listed: this.alarm.listed };
  }

  private close(): void {
    this.timePickerModalVisible = false;
    this.selected = "start";
  }
}
