import { makeStore } from "../../../common/makeStore";
import { dayBit, dayNames, daySummary, daysOf, type Weekday } from "./weekdays";

interface Start {
  week?: number | string;
  h?: number | string;
  m?: number | string;
}

/** A time of day and the weekdays on which it counts, while a resident chooses them. */
export class TimeChoice {
  h: number;
  m: number;
  /** In the order of choice, which is that of the text. */
  private chosen: number[];

  constructor({ week = 0, h = 0, m = 0 }: Start = {}) {
    this.h = Number(h);
    this.m = Number(m);
    this.chosen = daysOf(week)
      .filter(({ isChosen }) => isChosen)
      .map(({ id }) => id);
    makeStore(this);
  }

  get workMode(): number {
    return this.chosen.reduce((mask, id) => mask | dayBit(id), 0);
  }

  get timingWeeks(): Weekday[] {
    return daysOf(this.workMode);
  }

  /** Empty while no day is chosen. */
  get repeatDate(): string {
    return dayNames(this.days);
  }

  /** "工作日" where `repeatDate` names five days. */
  get summary(): string {
    return daySummary(this.days);
  }

  private get days(): Weekday[] {
    return this.chosen.flatMap(id => this.timingWeeks.filter(day => day.id === id));
  }

  setHour(text: string): void {
    this.h = Number(text);
  }

  setMinutes(text: string): void {
    this.m = Number(text);
  }

  toggleDay(id: number): void {
    const others = this.chosen.filter(one => one !== id);
    this.chosen = others.length < this.chosen.length ? others : [...others, id];
  }
}
