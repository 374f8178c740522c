import { Component, createRef, type ReactNode } from "react";
import { askDate } from "../../phone/dateDialog";
import { isAndroid } from "../../phone/device";
import { log } from "../log";
import { DateTimePickerDialog } from "./DateTimePickerDialog";

interface Props {
  /** Nothing before or after these can be chosen. "now" is the time of each question: a form may be open for days. */
  earliest?: Date | "now";
  latest?: Date;
}

type Taking = (time: Date) => void;

/** Asks for days and times of day, one at a time. A question that the resident leaves is never answered. */
export class DateQuestion extends Component<Props> {
  private readonly wheels = createRef<DateTimePickerDialog>();
  private take?: Taking;

  /** Answers the earliest time. */
  private limit(): Date | undefined {
    const { earliest } = this.props;
    const first = earliest === "now" ? new Date() : earliest;
    const month = first && first.getMonth() + 1;
    const [hour, minute] = [first?.getHours(), first?.getMinutes()];
    this.wheels.current?.setMinTime(first?.getFullYear(), month, first?.getDate(), hour, minute);
    return first;
  }

  /** The wheels open at a time. Without its time of day a day begins at midnight. */
  ask(title: string, at: Date, take: Taking, { day = true, timeOfDay = true } = {}): void {
    this.take = take;
    const first = this.limit();
    const start = first && first > at ? first : at;
    const [month, date] = [start.getMonth() + 1, start.getDate()];
    const [hour, minute] = [start.getHours(), start.getMinutes()];
    this.wheels.current?.showDialog(title, start.getFullYear(), month, date, hour, minute, timeOfDay, day);
  }

  /** A day from Android's own dialog, which opens at today; an iPhone's wheels open at `at`, or where they were left. */
  async askDay(take: Taking, at?: Date): Promise<void> {
    const earliest = this.limit();
    if (!isAndroid()) {
      if (at) return this.ask("选择日期", at, take, { timeOfDay: false });
      this.take = take;
      this.wheels.current?.changeDialogState(true);
      return;
    }
    const day = await askDate(earliest).catch(error =>
      log(`Cannot open date picker    ${error instanceof Error ? error.message : error}`),
    );
    // The screen may have closed meanwhile.
    if (day && this.wheels.current) take(new Date(day.getFullYear(), day.getMonth(), day.getDate()));
  }

  private readonly confirm = (year: number, month: number, day: number, hour = 0, minute = 0): void =>
    this.take?.(new Date(year, month - 1, day, hour, minute));

  override render(): ReactNode {
    const { latest } = this.props;
    return (
      <DateTimePickerDialog
        ref={this.wheels}
        cusMaxYear={latest?.getFullYear()}
        cusMaxMonth={latest && latest.getMonth() + 1}
        cusMaxDay={latest?.getDate()}
        onSureClick={this.confirm}
      />
    );
  }
}
