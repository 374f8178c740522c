import { DateFormat } from "../../common/DateFormat";
import { makeStore } from "../../common/makeStore";
import { CardState, type CarPlate } from "../CarPlate";
import { renewalEnds } from "./renewalEnds";

const isRenewable = ({ useState }: CarPlate): boolean =>
  [CardState.valid, CardState.unpaid].some(state => state === Number(useState));

/** Which plate's monthly card is renewed, and for how long. */
export class Renewal {
  /** Those with a card that runs or is still to be paid. */
  plates: CarPlate[] = [];
  chosen: CarPlate | undefined = undefined;
  /** The first and the last day. */
  startTime = "";
  endTime = "";
  /** The last days to choose from. */
  ends: string[] = [];

  constructor() {
    makeStore(this, { ref: ["plates", "chosen", "ends"] });
  }

  get names(): string[] {
    return this.plates.map(({ plate = "" }) => plate);
  }

  /** Yuan a month. */
  get price(): string {
    return this.chosen ? `${this.chosen.chargename ?? ""}(${this.chosen.rate ?? ""}元)` : "";
  }

  /** Each choice is a month longer than the one before. */
  get months(): number {
    return this.ends.indexOf(this.endTime) + 1;
  }

  /** The first day as the service counts it: from midnight UTC, in seconds. */
  get begin(): number {
    return Date.parse(`${this.startTime}T00:00:00Z`) / 1000;
  }

  /**
   * New plates from the service. The chosen one stays, for as many months unless the card was renewed. At first it is the
   * one that the screen was opened for.
   */
  take(plates: CarPlate[], opened?: string): void {
    const { chosen, months } = this;
    const wanted = chosen?.plate ?? opened;
    this.plates = plates.filter(isRenewable);
    this.choose(this.plates.findLast(({ plate }) => wanted && plate === wanted) ?? this.plates[0]);
    if (this.chosen?.end === chosen?.end) this.endOn(this.ends[months - 1] ?? this.endTime);
  }

  choose(chosen: CarPlate | undefined): void {
    this.chosen = chosen;
    const start = chosen && firstDay(chosen);
    this.startTime = start ? DateFormat.getDateNoneHourStr(start) : "";
    this.ends = start ? renewalEnds(start) : [];
    this.endTime = this.ends[0] ?? "";
  }

  endOn(day: string): void {
    this.endTime = day;
  }
}

/** The day after the card's last one, or today. */
function firstDay({ end }: CarPlate): Date {
  const lastDay = Number(end);
  if (!lastDay) return new Date();
  const day = new Date(lastDay * 1000);
  day.setDate(day.getDate() + 1);
  return day;
}
