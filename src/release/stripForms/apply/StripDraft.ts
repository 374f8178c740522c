import { DateFormat } from "../../../common/DateFormat";
import { FormHouse } from "../../../common/houses/FormHouse";
import { isPastDay } from "../../../common/isPastDay";
import { makeStore } from "../../../common/makeStore";
import type { HouseRecord } from "../../../host/HouseRecord";
import type { ReleaseStripDetailRows } from "../../strips/detail/ReleaseStripDetailRows";
import { fullAddressOf } from "../../strips/detail/viewerRole";
import type { Code, ReleaseStrip, ReleaseStripRecord } from "../../strips/ReleaseStrip";

/** As the server takes a day: "2024-5-31". */
const dayText = (time: number): string => DateFormat.formatDate(time, "yyyy-M-d");

const timeOf = (day: string): number => DateFormat.parserDateString(day)?.getTime() || 0;

/** What a resident wants to carry out of the estate, and when: a new strip, or one that they change. */
export class StripDraft {
  /** Of the strip that is changed. */
  readonly id?: Code;
  private readonly fullAddress?: string;
  readonly pictures: readonly string[];
  readonly houses: FormHouse;

  reason: string;
  items: string;
  date: string;
  /** The day is the strip's own, or was chosen. */
  private hasDay: boolean;

  constructor(
    private readonly unitId?: string,
    rows?: ReleaseStripDetailRows,
  ) {
    this.houses = new FormHouse(unitId);
    const [head, , address, day, reason, goods] = rows?.[0] ?? ([] as Partial<ReleaseStripDetailRows[0]>);
    this.id = head?.detailStr;
    this.fullAddress = address?.detailStr;
    this.pictures = goods?.imageArray ?? [];
    this.reason = reason?.detailStr ?? "";
    this.items = goods?.detailStr ?? "";
    this.hasDay = Boolean(day?.detailStr);
    this.date = day?.detailStr || dayText(Date.now());
    makeStore(this, { plain: ["hasDay", "pictures", "houses"] });
  }

  get isNew(): boolean {
    return this.id === undefined;
  }

  /** A strip keeps its house: with another one it would move there. */
  get house(): HouseRecord | undefined {
    if (this.isNew) return this.houses.current;
    return this.houses.all.find(house => fullAddressOf(house) === this.fullAddress);
  }

  get address(): string | undefined {
    return this.isNew ? this.house?.address : this.fullAddress;
  }

  get parameters(): object {
    const { reason, items, date, house, id } = this;
    return {
      // The list has strips of all estates, and one that is changed stays in its own.
      unitId: house?.uid ?? this.unitId,
      reason,
      items,
      date,
      unitName: house?.unit_name,
      buildingCode: house?.bid,
      buildingName: house?.building_name,
      roomCode: house?.rid,
      roomName: house?.room_name,
      userType: house?.type,
      ...(!this.isNew && { id }),
    };
  }

  /** Whether the list has this strip. */
  isIt({ items, fullAddress, releaseDate }: ReleaseStrip): boolean {
    return (
      items === this.items &&
      fullAddress === (this.house && fullAddressOf(this.house)) &&
      timeOf(releaseDate) === timeOf(this.date)
    );
  }

  write(changes: Partial<Pick<StripDraft, "reason" | "items">>): void {
    Object.assign(this, changes);
  }

  /** Somebody else has changed the strip: what the resident hasn't touched follows. */
  follow(before: ReleaseStripRecord, now: ReleaseStripRecord): void {
    if (this.reason === before.reason) this.reason = now.reason;
    if (this.items === before.items) this.items = now.items;
    if (this.date === before.releaseDate) this.date = now.releaseDate;
  }

  chooseDay(day: Date): void {
    this.hasDay = true;
    this.date = dayText(day.getTime());
  }

  /** Until a day is chosen it is today, also when the form was begun yesterday. */
  keepToday(): void {
    if (!this.hasDay) this.date = dayText(Date.now());
  }

  isOver(): boolean {
    return isPastDay(timeOf(this.date));
  }

  /** Where the wheels for the day begin: the strip's own day may be over. */
  firstDay(): Date {
    return new Date(Math.max(timeOf(this.date), Date.now()));
  }
}
