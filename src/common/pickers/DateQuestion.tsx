import { Component, createRef, type ReactNode } from "react";
import { askDate } from "../../phone/dateDialog";
import { isAndroid } from "../../phone/device";
import { log } from "../log";
import { DateTimePickerDialog } from "./DateTimePickerDialog";

interface Props {
  /** Nothing before or after these can be chosen on the wheels. */
  earliest?: Date;
  latest?: Date;
  /** Where the wheels stand at first: at the present unless given. */
  start?: Date;
}

type Taking = (time: Date) => void;

/** Asks for days and times of day, one at a time. A question that the resident leaves is never answered. */
export class DateQuestion extends Component<Props> {
  private readonly wheels = createRef<DateTimePickerDialog>();
  private take?: Taking;

  /** The wheels open at a time. Without its time of day a day begins at midnight. */
  ask(title: string, at: Date, take: Taking, { day = true, timeOfDay = true } = {}): void {
    this.take = take;
    const [month, date] = [at.getMonth() + 1, at.getDate()];
    const [hour, minute] = [at.getHours(), at.getMinutes()];
    this.wheels.current?.showDialog(title, at.getFullYear(), month, date, hour, minute, timeOfDay, day);
  }

  /** A day from Android's own dialog, which opens at today; an iPhone's wheels stand where they were left. */
  async askDay(take: Taking, earliest?: Date): Promise<void> {
    if (!isAndroid()) {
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
    const { earliest, latest, start } = this.props;
    return (
      <DateTimePickerDialog
        ref={this.wheels}
        cusMinYear={earliest?.getFullYear()}
        cusMinMonth={earliest && earliest.getMonth() + 1}
        cusMinDay={earliest?.getDate()}
        cusMinHour={earliest?.getHours()}
        cusMinMinute={earliest?.getMinutes()}
        cusMaxYear={latest?.getFullYear()}
        cusMaxMonth={latest && latest.getMonth() + 1}
        cusMaxDay={latest?.getDate()}
        defaultYear={start?.getFullYear()}
        defaultMonth={start && start.getMonth() + 1}
        defaultDay={start?.getDate()}
        onSureClick={this.confirm}
      />
    );
  }
}
