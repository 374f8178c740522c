import { Component, type ComponentProps, createRef, type ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import type { BasePage } from "../../common/pages/BasePage";
import { DateQuestion } from "../../common/pickers/DateQuestion";

/** By then the resident has read why a time won't do. */
const READ = 2000;

interface Props extends Pick<ComponentProps<typeof DateQuestion>, "earliest"> {
  page: Pick<BasePage, "life" | "showToast">;
  children: ReactNode;
}

/** A form that asks for a day and a time of day. */
export class TimeDialog extends Component<Props> {
  private readonly question = createRef<DateQuestion>();
  private stayClosed = () => {};

  /**
   * The wheels begin at `start`, in epoch milliseconds. `take` takes the time, or answers why it won't do: the dialog then
   * opens again where it was, unless the resident has gone on with the form.
   */
  ask(title: string, start: number, take: (time: Date) => string | undefined): void {
    this.stayClosed();
    const { page } = this.props;
    this.question.current?.ask(title, new Date(start), time => {
      const refusal = take(time);
      if (!refusal) return;
      page.showToast(refusal);
      this.stayClosed = page.life.after(READ, () => this.ask(title, time.getTime(), take));
    });
  }

  /** Only watches: the touch belongs to what lies under the finger. */
  private readonly touched = (): boolean => {
    this.stayClosed();
    return false;
  };

  override render(): ReactNode {
    const { earliest, children } = this.props;
    return (
      <>
        <View style={styles.form} onStartShouldSetResponderCapture={this.touched}>
          {children}
        </View>
        <DateQuestion ref={this.question} earliest={earliest} />
      </>
    );
  }
}

const styles = StyleSheet.create({ form: { flex: 1 } });
