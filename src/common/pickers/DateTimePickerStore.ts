/*
 * Holds the date and time that the wheels show, works out the range of each wheel and corrects
 * values that fall outside. A wheel's choice is stored and told to the owner, and all but the
 * minute's are then followed by justifyCurDate, whose own changes are told as well. Ranges depend
 * on the larger units: the earliest day counts only in the earliest month, the earliest hour only
 * on the earliest day. Opening sets values without correcting them.
 */
import { makeStore } from "../makeStore";

/**
 * Wheels may hand over text, so values are parsed before they are stored; the owner gets them as
 * they came.
 */
type Whole = number | string;

/** What the owner of a date dialog sets, and what it is told. */
export interface DateTimeOwner {
  /** The values to start with: now, unless given. */
  defaultYear?: number;
  /** 1 to 12, as every month here. */
  defaultMonth?: number;
  defaultDay?: number;
  defaultHour?: number;
  defaultMinute?: number;
  /**
   * The earliest date corrects a choice only when year, month and day are all set.
   */
  cusMinYear?: number;
  cusMinMonth?: number;
  cusMinDay?: number;
  /**
   * Hour and minute count on the earliest day only; later days begin at midnight.
   */
  cusMinHour?: number;
  cusMinMinute?: number;
  cusMaxYear?: number;
  cusMaxMonth?: number;
  cusMaxDay?: number;
  /** Hour and minute come only when they are shown. */
  onSureClick?(year: number, month: number, day: number, hour?: number, minute?: number): void;
  onCancleClick?(): void;
  onYearSelected?(year: Whole): void;
  onMonthSelected?(month: Whole): void;
  onDaySelected?(day: Whole): void;
  onHourSelected?(hour: Whole): void;
  onMinuteSelected?(minute: Whole): void;
}

/**
 * In base 10, and only the leading digits: "08" gives 8.
 */
const whole = (value: Whole): number => Number.parseInt(String(value), 10);

/** The date and time being chosen, kept within its limits. */
export class DateTimePickerStore {
  showDialogState = false;
  title = "选择日期";
  isShowDay = true;
  isShowHour = false;

  currentYear: number;
  currentMonth: number;
  currentDay: number;
  /**
   * Hour and minute don't start at the present time. Until something sets them they are undefined,
   * which the correction counts as 0.
   */
  currentHour?: number;
  currentMinute?: number;

  cusMinYear?: number;
  cusMinMonth?: number;
  cusMinDay?: number;
  cusMinHour?: number;
  cusMinMinute?: number;
  cusMaxYear?: number;
  cusMaxMonth?: number;
  cusMaxDay?: number;

  /**
   * Hour and minute limits are the first values no longer allowed; the dialog takes one off.
   */
  maxHour = 24;
  maxMinute = 60;

  /**
   * The year in which the store was made, and the first one offered when no earliest year is set.
   */
  private readonly thisYear: number;

  constructor(public owner: DateTimeOwner) {
    const now = new Date();
    this.thisYear = now.getFullYear();
    this.currentYear = owner.defaultYear ?? this.thisYear;
    this.currentMonth = owner.defaultMonth ?? now.getMonth() + 1;
    this.currentDay = owner.defaultDay ?? now.getDate();
    this.currentHour = owner.defaultHour;
    this.currentMinute = owner.defaultMinute;
    this.setMinTime(
      owner.cusMinYear,
      owner.cusMinMonth,
      owner.cusMinDay,
      owner.cusMinHour,
      owner.cusMinMinute,
    );
    this.setMaxTime(owner.cusMaxYear, owner.cusMaxMonth, owner.cusMaxDay);
    // The dialog passes methods such as cancel and confirm on as bare functions, so they must keep
    // this store as their "this".
    makeStore(this, { plain: ["owner"] });
  }

  get isMinLimitDate(): boolean {
    return Boolean(this.cusMinYear && this.cusMinMonth && this.cusMinDay);
  }

  get isMaxLimitDate(): boolean {
    return Boolean(this.cusMaxYear && this.cusMaxMonth && this.cusMaxDay);
  }

  /** The length of the current month. */
  get maxDay(): number {
    // Day 0 is the last day of the month before. As Date counts months from 0 and this store from
    // 1, that is the current month: (2024, 2, 0) gives 29 February.
    return new Date(this.currentYear, this.currentMonth, 0).getDate();
  }

  getMaxDayInMonth(): number {
    return this.maxDay;
  }

  getMinYear(): number {
    return this.cusMinYear || this.thisYear;
  }

  getMaxYear(): number {
    // Without a latest year the wheel spans a hundred years from the earliest: 2024 to 2124.
    return this.cusMaxYear || this.getMinYear() + 100;
  }

  getMinMonth(): number {
    // In any other year the comparison is false and || falls back to 1; an unset month does the
    // same.
    return (this.cusMinYear === this.currentYear && this.cusMinMonth) || 1;
  }

  getMaxMonth(): number {
    return (this.cusMaxYear === this.currentYear && this.cusMaxMonth) || 12;
  }

  getMinDay(): number {
    const limited = this.cusMinYear === this.currentYear && this.cusMinMonth === this.currentMonth;
    return (limited && this.cusMinDay) || 1;
  }

  getMaxDay(): number {
    const limited = this.cusMaxYear === this.currentYear && this.cusMaxMonth === this.currentMonth;
    // A latest day of 30 ends the wheel at 30 in that month only; elsewhere the month's own length
    // does.
    return (limited && this.cusMaxDay) || this.maxDay;
  }

  private get isFirstDay(): boolean {
    const { cusMinYear, cusMinMonth, cusMinDay, currentYear, currentMonth, currentDay } = this;
    return cusMinYear === currentYear && cusMinMonth === currentMonth && cusMinDay === currentDay;
  }

  getMinHour(): number {
    return (this.isFirstDay && this.cusMinHour) || 0;
  }

  getMinMinute(): number {
    // Depends on the hour as well: with 10:20 as the earliest time, minutes begin at 20 during
    // hour 10 and at 0 from hour 11 on.
    return (this.isFirstDay && this.cusMinHour === this.currentHour && this.cusMinMinute) || 0;
  }

  /** Opens the dialog at a date and time, which count as given until a wheel changes them. */
  showDialog(
    title: string,
    year: number,
    month: number,
    day: number,
    hour: number,
    minute: number,
    isShowHour = true,
    isShowDay = true,
  ): void {
    // Nothing is checked against the limits here. A caller that needs a start within them sees to
    // it first, as DateQuestion does.
    this.title = title;
    this.currentYear = year;
    this.currentMonth = month;
    this.currentDay = day;
    this.currentHour = hour;
    this.currentMinute = minute;
    this.isShowHour = isShowHour;
    this.isShowDay = isShowDay;
    this.showDialogState = true;
  }

  /** Opens the dialog for a date alone. */
  showDialogDefault(year: Whole, month: number, day: number): void {
    // The title stays as it was last set, and so do the hidden hour and minute.
    this.currentYear = whole(year);
    this.currentMonth = month;
    this.currentDay = day;
    this.isShowHour = false;
    this.isShowDay = true;
    this.showDialogState = true;
  }

  changeDialogState(shown: boolean): void {
    // Opening this way shows the values where they were left.
    this.showDialogState = shown;
  }

  cancleDialog(): void {
    this.showDialogState = false;
  }

  /** "取消" and the Android back key. */
  cancel(): void {
    this.showDialogState = false;
    this.owner.onCancleClick?.();
  }

  confirm(): void {
    const { currentYear: year, currentMonth: month, currentDay: day } = this;
    this.showDialogState = false;
    // Without the time wheels the owner gets three values, even if an hour is still stored from an
    // earlier question.
    if (this.isShowHour) this.owner.onSureClick?.(year, month, day, this.currentHour, this.currentMinute);
    else this.owner.onSureClick?.(year, month, day);
  }

  /**
   * Replaces the earliest time as a whole: parts left out become undefined and stop limiting. The
   * chosen date isn't moved until the next correction.
   */
  setMinTime(year?: number, month?: number, day?: number, hour?: number, minute?: number): void {
    this.cusMinYear = year;
    this.cusMinMonth = month;
    this.cusMinDay = day;
    this.cusMinHour = hour;
    this.cusMinMinute = minute;
  }

  setMaxTime(year?: number, month?: number, day?: number): void {
    this.cusMaxYear = year;
    this.cusMaxMonth = month;
    this.cusMaxDay = day;
  }

  setYear(year: Whole): void {
    this.currentYear = whole(year);
  }

  setMonth(month: Whole): void {
    this.currentMonth = whole(month);
  }

  setDay(day: Whole): void {
    this.currentDay = whole(day);
  }

  setHour(hour: Whole): void {
    this.currentHour = whole(hour);
  }

  setMinute(minute: Whole): void {
    this.currentMinute = whole(minute);
  }

  onYearSelected(year: Whole): void {
    this.setYear(year);
    // The owner hears the choice before any correction it causes: 29 February 2024 turned to 2025
    // tells the year, then day 28.
    this.owner.onYearSelected?.(year);
    this.justifyCurDate();
  }

  /** Each month starts on its first day. */
  onMonthSelected(month: Whole): void {
    this.setMonth(month);
    // The new month must be stored by now, because this call already corrects the day against it.
    // With 15 March as the earliest date, choosing March sets day 1 and raises it to 15 before the
    // owner hears of the month.
    this.onDaySelected(1);
    this.owner.onMonthSelected?.(month);
    this.justifyCurDate();
  }

  onDaySelected(day: Whole): void {
    this.changeDay(day);
    this.justifyCurDate();
  }

  onHourSelected(hour: Whole): void {
    this.setHour(hour);
    this.owner.onHourSelected?.(hour);
    this.justifyCurDate();
  }

  onMinuteSelected(minute: Whole): void {
    this.setMinute(minute);
    // No correction follows: nothing else depends on the minute, and its wheel already begins at
    // the earliest one.
    this.owner.onMinuteSelected?.(minute);
  }

  /** Brings the date and time back within the limits, and to a day that the month has. */
  justifyCurDate(): void {
    const { cusMinYear = 0, cusMinMonth = 0, cusMinDay = 0 } = this;
    if (this.isMinLimitDate && this.currentYear <= cusMinYear && this.currentMonth <= cusMinMonth) {
      // Only the month is raised at first: with 15 March as the earliest date, 20 January becomes
      // 20 March, and the day stays because it is past the 15th.
      this.correctMonth(cusMinMonth);
      if (this.currentDay <= cusMinDay) this.changeDay(cusMinDay);
    }
    const { cusMaxYear = 0, cusMaxMonth = 0, cusMaxDay = 0 } = this;
    if (this.isMaxLimitDate && this.currentYear >= cusMaxYear && this.currentMonth >= cusMaxMonth) {
      this.correctMonth(cusMaxMonth);
      if (this.currentDay > cusMaxDay) this.changeDay(cusMaxDay);
    }
    // Has to follow the month corrections, which can leave a day that the new month lacks: 31
    // January moved to April becomes the 30th.
    if (this.currentDay > this.getMaxDayInMonth()) this.changeDay(this.getMaxDayInMonth());
    // The hour goes first, since the earliest minute depends on it: 0:05 with 10:20 as the limit
    // becomes 10:05, then 10:20. onHourSelected comes back into this method, which ends because
    // the hour is no longer too small.
    if ((this.currentHour ?? 0) < this.getMinHour()) this.onHourSelected(this.getMinHour());
    if ((this.currentMinute ?? 0) < this.getMinMinute()) this.onMinuteSelected(this.getMinMinute());
  }

  private correctMonth(month: number): void {
    // An unchanged month isn't told again.
    if (this.currentMonth === month) return;
    this.setMonth(month);
    this.owner.onMonthSelected?.(month);
  }

  /**
   * Stores and tells a day without correcting it. justifyCurDate needs this one and not
   * onDaySelected: on the earliest day its <= holds again after each change, so the two would call
   * each other without end.
   */
  private changeDay(day: Whole): void {
    this.setDay(day);
    this.owner.onDaySelected?.(day);
  }
}
