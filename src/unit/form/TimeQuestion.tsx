import { Component, createRef, type ReactNode } from "react";
import { Keyboard } from "react-native";
import type { BasePage } from "../../common/pages/BasePage";
import { DateQuestion } from "../../common/pickers/DateQuestion";

interface Props {
  page: Pick<BasePage, "showToast">;
}

/** Takes a time, or answers why it won't do. */
type Taking = (time: Date) => string | undefined;

/** Asks for times on wheels, one after the other. */
export class TimeQuestion extends Component<Props> {
  private readonly question = createRef<DateQuestion>();

  /** The wheels stand at the present. Without a day it is today. */
  ask(title: string, take: Taking, shown?: { day?: boolean; timeOfDay?: boolean }): void {
    Keyboard.dismiss();
    this.question.current?.ask(title, new Date(), time => this.props.page.showToast(take(time)), shown);
  }

  override render(): ReactNode {
    // In January a journey may have begun last year.
    return <DateQuestion ref={this.question} earliest={new Date(new Date().getFullYear() - 1, 0)} />;
  }
}
