import { makeAutoObservable } from "mobx";
import { DateFormat } from "../../../src/common/DateFormat";
import { Refusal } from "../../estate/service";
import { type Bill, createBill } from "./bills";

/** How far a plate is with its monthly card. */
export const CardState = { none: 0, valid: 1, waiting: 3, unpaid: 4, failed: 7 } as const;

export const SHARED = 4;

/** A plate, by the names under which screens get it. Days are in seconds since the epoch. */
export interface StoredPlate {
  id: number;
  plate: string;
  useState: number;
  /** 4: a neighbour shares it with the resident. */
  type: number;
  /** 0: a monthly card may be applied for. */
  status: number;
  chargename: string;
  /** Yuan a month. */
  rate: number;
  begin: number;
  /** The last day; 0 without a card. */
  end: number;
  memo: string;
}

/** A kind of parking space. */
interface Rate {
  /** What an application calls it. */
  index: number;
  /** 1 indoors. */
  type: number;
  td: string;
  rate: number;
}

export const rates: Rate[] = [
  { index: 11, type: 1, td: "A区", rate: 300 },
  { index: 12, type: 2, td: "B区", rate: 180.5 },
];

interface RenewalOrder {
  order: string;
  plate: string;
  /** Yuan. */
  money: number;
  begin: number;
  months: number;
  paid: boolean;
}

const PLATE = /^[京津冀晋蒙辽吉黑沪苏浙皖闽赣鲁豫鄂湘粤桂琼渝川贵云藏陕甘青宁新][A-Z][A-Z0-9]{5,6}$/;

const dayText = (seconds: number): string => DateFormat.formatDate(seconds * 1000, "yyyy-MM-dd");

const daysIn = (day: Date): number => new Date(day.getFullYear(), day.getMonth() + 1, 0).getDate();

/** The end of so many months that begin on a day. Once it falls on the end of a month, it stays there. */
function endOf(begin: Date, months: number): Date {
  let end = new Date(begin.getFullYear(), begin.getMonth(), begin.getDate() + daysIn(begin) - 1);
  const day = end.getDate();
  for (let month = 1; month < months; month += 1) {
    const next = new Date(end.getFullYear(), end.getMonth() + 1, 1);
    next.setDate(end.getDate() === daysIn(end) ? daysIn(next) : Math.min(day, daysIn(next)));
    end = next;
  }
  end.setHours(23, 59, 59);
  return end;
}

/** The estate's car park: the resident's plates and their monthly cards, the newest last, and what was paid. */
export class CarPark {
  plates: StoredPlate[] = [];
  orders: RenewalOrder[] = [];
  /** The newest first. */
  bills: Bill[] = [];
  private bound = 0;

  constructor() {
    makeAutoObservable(this);
  }

  plateOf(plate: string): StoredPlate {
    const found = this.plates.find(one => one.plate === plate);
    if (!found) throw new Refusal("40004", "车牌不存在");
    return found;
  }

  bind(plate: string): StoredPlate {
    if (!PLATE.test(plate)) throw new Refusal("40001", "车牌号格式不正确");
    if (this.plates.some(one => one.plate === plate)) throw new Refusal("40002", "该车牌已绑定");
    this.bound += 1;
    const card = { useState: 0, type: 0, status: 0, chargename: "", rate: 0, begin: 0, end: 0, memo: "" };
    this.plates.push({ id: 700 + this.bound, plate, ...card });
    return this.plates[this.plates.length - 1];
  }

  remove(plate: string): void {
    const found = this.plateOf(plate);
    const loose = found.useState === CardState.none || found.useState === CardState.failed;
    if (!loose || found.type === SHARED) throw new Refusal("40003", "月租车牌不能删除");
    this.plates = this.plates.filter(one => one !== found);
  }

  applyForCard(plate: string, index: number): void {
    const found = this.plateOf(plate);
    const space = rates.find(one => one.index === index);
    if (!space) throw new Refusal("40005", "请选择车位类型");
    if (found.status !== 0 || found.type === SHARED) throw new Refusal("40006", "该车牌不能申请月租车");
    const chargename = `${space.td}${space.type === 1 ? "室内" : "室外"}月租`;
    Object.assign(found, { useState: CardState.waiting, status: 1, chargename, rate: space.rate, memo: "" });
  }

  /** The office finds a space; the card has to be paid then. */
  approve(plate: StoredPlate): void {
    plate.useState = CardState.unpaid;
  }

  refuse(plate: StoredPlate, memo: string): void {
    Object.assign(plate, { useState: CardState.failed, status: 0, memo });
  }

  /** `begin` is the first day as midnight UTC, in seconds. */
  order(plate: string, begin: number, months: number): RenewalOrder {
    const found = this.plateOf(plate);
    const { useState, end, rate } = found;
    if (useState !== CardState.valid && useState !== CardState.unpaid)
      throw new Refusal("40007", "该车牌没有月租卡");
    if (!Number.isInteger(months) || months < 1 || months > 12) throw new Refusal("40008", "续费月数有误");
    const first = new Date(begin * 1000).toISOString().slice(0, 10);
    if (end > 0 && first !== dayText(end + 24 * 3600)) throw new Refusal("40009", "续费起始日期有误");
    const order = `PK${Date.now()}${this.orders.length}`;
    const money = Math.round(rate * 100) * months;
    this.orders.push({ order, plate, money: money / 100, begin, months, paid: false });
    return this.orders[this.orders.length - 1];
  }

  pay(order: RenewalOrder): void {
    const plate = this.plateOf(order.plate);
    const { money, begin, months } = order;
    const [first] = new Date(begin * 1000).toISOString().split("T");
    const start = DateFormat.parserDateString(first) ?? new Date();
    const end = Math.floor(endOf(start, months).getTime() / 1000);
    order.paid = true;
    Object.assign(plate, {
      useState: CardState.valid,
      begin: plate.begin || Math.floor(start.getTime() / 1000),
      end,
    });
    this.bills.unshift(
      createBill(Date.now(), plate.plate, money, {
        carType: `${plate.chargename}（${plate.rate}元/月）`,
        validStartDate: first,
        validEndDate: dayText(end),
      }),
    );
  }

  /** A car without a card leaves, and its driver pays at the barrier. */
  letOut(plate: string, money: number, minutes: number): void {
    this.bills.unshift(createBill(Date.now(), plate, money, { carType: "小型车", minutes }));
  }
}
