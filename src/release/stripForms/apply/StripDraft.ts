import { DateFormat } from "../../../common/DateFormat";
import { FormHouse } from "../../../common/houses/FormHouse";
import { makeStore } from "../../../common/makeStore";
import type { HouseRecord } from "../../../host/HouseRecord";
import type { ReleaseStripDetailRows } from "../../strips/detail/ReleaseStripDetailRows";
import { fullAddressOf } from "../../strips/detail/viewerRole";
import type { Code, ReleaseStrip } from "../../strips/ReleaseStrip";

/** As the server takes a day: "2024-5-31". */
const dayText = (time: number): string => DateFormat.formatDate(time, "yyyy-M-d");

/** What a resident wants to carry out of the estate, and when: a new strip, or one that they change. */
export class StripDraft {
  /** Of the strip that is changed. */
  readonly id?: Code;
  private readonly fullAddress?: string;
  /** Where the wheels for the day begin: the strip's own day may be over. */
  readonly firstDay: Date;
  readonly pictures: readonly string[];
  readonly houses: FormHouse;

  reason: string;
  items: string;
  date: string;

  constructor(
    private readonly unitId?: string,
    rows?: ReleaseStripDetailRows,
  ) {
    this.houses = new FormHouse(unitId);
    const [head, , address, day, reason, goods] = rows?.[0] ?? ([] as Partial<ReleaseStripDetailRows[0]>);
    this.id = head?.detailStr;
    this.fullAddress = address?.detailStr;
    this.firstDay = new Date(Math.max(Number(day?.releaseDateStamp) || 0, Date.now()));
    this.pictures = goods?.imageArray ?? [];
    this.reason = reason?.detailStr ?? "";
    this.items = goods?.detailStr ?? "";
    this.date = day?.detailStr || dayText(Date.now());
    makeStore(this, { plain: ["firstDay", "pictures", "houses"] });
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
    const day = DateFormat.parserDateString(releaseDate)?.getTime();
    return (
      items === this.items &&
      fullAddress === (this.house && fullAddressOf(this.house)) &&
      day === DateFormat.parserDateString(this.date)?.getTime()
    );
  }

  write(changes: Partial<Pick<StripDraft, "reason" | "items">>): void {
    Object.assign(this, changes);
  }

  chooseDay(day: Date): void {
    this.date = dayText(day.getTime());
  }
}
