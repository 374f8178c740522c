import { makeStore } from "../../../common/makeStore";
import type { HouseRecord } from "../../../host/HouseRecord";

/** What the list is asked to show. */
export interface FilterResult {
  /** Such as "2019-3". */
  startMonth: string;
  endMonth: string;
  roomStr: HouseRecord[];
}

export type MonthField = "start" | "end";

const placeholders = { start: "起始月份", end: "截止月份" };

/** How many months the end may lie after the start. */
const LONGEST = 3;

const monthNumber = (date: Date): number => date.getFullYear() * 12 + date.getMonth();

/** Which houses' payments a resident wants to see, and of which months. */
export class RecordFilter {
  private chosen: ReadonlySet<string> = new Set();
  private readonly picked: { start?: Date; end?: Date } = { start: undefined, end: undefined };

  constructor() {
    makeStore(this, { ref: ["chosen"] });
  }

  isChosen({ rid }: HouseRecord): boolean {
    return this.chosen.has(rid);
  }

  toggle({ rid }: HouseRecord): void {
    const chosen = new Set(this.chosen);
    if (!chosen.delete(rid)) chosen.add(rid);
    this.chosen = chosen;
  }

  reset(): void {
    this.chosen = new Set();
    this.picked.start = undefined;
    this.picked.end = undefined;
  }

  isPicked(field: MonthField): boolean {
    return this.picked[field] !== undefined;
  }

  monthText(field: MonthField): string {
    const date = this.picked[field];
    return date ? `${date.getFullYear()}-${date.getMonth() + 1}` : placeholders[field];
  }

  /** The date of a whole day; its month counts in the end. */
  pick(field: MonthField, date: Date): void {
    this.picked[field] = date;
  }

  /** Why a date can't stand beside that of the other field. */
  disorder(field: MonthField, date: Date): string | undefined {
    const { start, end } = this.picked;
    if (field === "start" && end && date > end) return "开始日期不能大于结束日期";
    if (field === "end" && start && date < start) return "结束日期不能小于开始日期";
    return undefined;
  }

  /** The choice among these houses, or what is missing in it. */
  result(houses: HouseRecord[]): FilterResult | string {
    const { start, end } = this.picked;
    const roomStr = houses.filter(house => this.isChosen(house));
    if (roomStr.length === 0) return "请选择房屋";
    if (!start || !end) return "请选择搜索月份";
    const span = monthNumber(end) - monthNumber(start);
    if (span < 0 || span > LONGEST) return "月份跨度不能超过三个月，请重新选择";
    return { startMonth: this.monthText("start"), endMonth: this.monthText("end"), roomStr };
  }
}
