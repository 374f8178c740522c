import { Component, createRef, type ReactNode } from "react";
import { Keyboard } from "react-native";
import type { BasePage } from "../../common/pages/BasePage";
import { DateTimePickerDialog } from "../../common/pickers/DateTimePickerDialog";

interface Props {
  page: Pick<BasePage, "showToast">;
}

/** Takes a time, or answers why it won't do. */
type Taking = (time: Date) => string | undefined;

/** Asks for times on wheels, one after the other. */
export class TimeQuestion extends Component<Props> {
  private readonly wheels = createRef<DateTimePickerDialog>();
  private taking: Taking = () => undefined;

  /** The wheels stand at the present. Without its time of day a day begins at midnight; without a day it is today. */
  ask(title: string, take: Taking, { day = true, timeOfDay = true } = {}): void {
    Keyboard.dismiss();
    this.taking = take;
    const now = new Date();
    const [month, date] = [now.getMonth() + 1, now.getDate()];
    const [hour, minute] = [now.getHours(), now.getMinutes()];
    this.wheels.current?.showDialog(title, now.getFullYear(), month, date, hour, minute, timeOfDay, day);
  }

  private readonly take = (year: number, month: number, day: number, hour = 0, minute = 0): void =>
    this.props.page.showToast(this.taking(new Date(year, month - 1, day, hour, minute)));

  override render(): ReactNode {
    // In January a journey may have begun last year.
    return (
      <DateTimePickerDialog
        ref={this.wheels}
        cusMinYear={new Date().getFullYear() - 1}
        onSureClick={this.take}
      />
    );
  }
}
