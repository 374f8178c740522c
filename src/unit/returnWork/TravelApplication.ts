import { DateFormat } from "../../common/DateFormat";
import { FormHouse } from "../../common/houses/FormHouse";
import { isPastDay } from "../../common/isPastDay";
import { makeStore } from "../../common/makeStore";
import { namedCamera } from "../../common/permissions";
import { FormPhotos } from "../../common/photos/FormPhotos";
import type { ScreenLife } from "../../common/ScreenLife";
import type { HostParams } from "../../host/HostLaunchProps";
import { type SpanEnd, TimeSpan } from "../form/TimeSpan";
import { houseCodes } from "../houseCodes";
import { ApplyType, PassType } from "../PassVoucher";
import { isPhone } from "../personalNumbers";

/** How often a day somebody goes out. */
export const frequencies = ["1", "2", "3", "4", "5", "不限"];

const refusals = { begin: "出发时间必须早于返回时间", end: "返回时间必须晚于出发时间" };

const OVER = "选择时间不能小于当前时间";

const DAY = 86_400_000;
const MOST_DAYS = 30;

/** An application for travelling to work. */
export class TravelApplication {
  readonly house: FormHouse;
  /** The first and the last day. */
  readonly days = new TimeSpan(refusals);
  /** From when until when on each of them. */
  readonly hours = new TimeSpan(refusals);
  /** What the employer has written. */
  readonly proof: FormPhotos;
  frequency = frequencies[0];
  /** Has to stay at home. */
  isIsolated = false;
  plate = "";

  constructor(
    private readonly params: HostParams,
    life: ScreenLife,
  ) {
    this.house = new FormHouse(params.unitId);
    this.proof = new FormPhotos(life, { most: 1, replaces: true, camera: namedCamera });
    makeStore(this, { plain: ["params", "house", "days", "hours", "proof"] });
  }

  get name(): string {
    return this.house.chosen?.name ?? "";
  }

  get phone(): string {
    return String(this.params.telephone ?? "");
  }

  /** Answers why a day won't do. */
  chooseDay(which: SpanEnd, day: Date): string | undefined {
    if (isPastDay(day.getTime())) return OVER;
    const begin = which === "begin" ? day : this.days.begin;
    const end = which === "end" ? day : this.days.end;
    // Rounded: where clocks change, a day has 23 or 25 hours.
    const apart = begin && end ? Math.round((end.getTime() - begin.getTime()) / DAY) : 0;
    return apart > MOST_DAYS ? "最大选择范围一个月" : this.days.choose(which, day);
  }

  /** Answers why a time of day won't do. */
  chooseHour(which: SpanEnd, time: Date): string | undefined {
    // Both on one day, also when the resident fills in the form around midnight.
    return this.hours.choose(which, new Date(2000, 0, 1, time.getHours(), time.getMinutes()));
  }

  chooseFrequency(place: number): void {
    this.frequency = frequencies[place];
  }

  chooseIsolation(isIsolated: boolean): void {
    this.isIsolated = isIsolated;
  }

  writePlate(plate: string): void {
    this.plate = plate;
  }

  /** What the resident still has to put right. */
  get missing(): string | undefined {
    const { phone, days, hours } = this;
    // The name comes with it.
    if (!this.house.chosen) return "请选择房屋";
    if (!this.name) return "姓名不能为空";
    if (!phone) return "手机号不能为空";
    if (!isPhone(phone)) return "请输入正确的手机号码";
    if (!(days.begin && days.end && hours.begin && hours.end)) return "请选择出行时间";
    if (isPastDay(days.begin.getTime())) return OVER;
    return this.proof.list.length === 0 ? "请添加单位证明" : undefined;
  }

  /** The application without its photo, as it stands now. What is left out is undefined. */
  get fields(): object {
    const { params, days, hours } = this;
    const house = this.house.chosen;
    const day = (time?: Date) => time && DateFormat.getDateNoneHourStr(time);
    const hour = (time?: Date) => time && DateFormat.getDateOnlyHourStr(time);
    return {
      ...params,
      ...(house && houseCodes(house)),
      roomNo: house?.room_name,
      passType: PassType.returnToWork,
      applyType: ApplyType.self,
      frequency: this.frequency,
      outDateBegin: day(days.begin),
      outDateEnd: day(days.end),
      outTimeBegin: hour(hours.begin),
      outTimeEnd: hour(hours.end),
      homeIsolation: this.isIsolated ? 1 : 0,
      driveCarPlate: this.plate || undefined,
      telephone: this.phone,
      name: this.name,
      createBy: params.userId,
    };
  }
}
