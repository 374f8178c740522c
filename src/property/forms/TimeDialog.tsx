import { Component, createRef, type ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import type { BasePage } from "../../common/pages/BasePage";
import { DateTimePickerDialog } from "../../common/pickers/DateTimePickerDialog";

/** By then the resident has read why a time won't do. */
const READ = 2000;

interface Props {
  page: Pick<BasePage, "life" | "showToast">;
  /** Nothing before it can be chosen. */
  earliest?: Date;
  /**
   * Takes the time, or answers why it won't do: the dialog then opens again where it was, unless the resident has gone on
   * with the form.
   */
  onPick(time: Date): string | undefined;
  children: ReactNode;
}

/** A form that asks for a day and a time of day. */
export class TimeDialog extends Component<Props> {
  private readonly wheels = createRef<DateTimePickerDialog>();
  private stayClosed = () => {};

  /** `start` is where the wheels begin, in epoch milliseconds. */
  ask(title: string, start: number): void {
    this.stayClosed();
    const at = new Date(start);
    const [month, day] = [at.getMonth() + 1, at.getDate()];
    this.wheels.current?.showDialog(title, at.getFullYear(), month, day, at.getHours(), at.getMinutes());
  }

  private readonly take = (year: number, month: number, day: number, hour = 0, minute = 0): void => {
    const { page, onPick } = this.props;
    const refusal = onPick(new Date(year, month - 1, day, hour, minute));
    if (!refusal) return;
    page.showToast(refusal);
    this.stayClosed = page.life.after(READ, () => this.wheels.current?.changeDialogState(true));
  };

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
        <DateTimePickerDialog
          ref={this.wheels}
          cusMinYear={earliest?.getFullYear()}
          cusMinMonth={earliest && earliest.getMonth() + 1}
          cusMinDay={earliest?.getDate()}
          cusMinHour={earliest?.getHours()}
          cusMinMinute={earliest?.getMinutes()}
          onSureClick={this.take}
        />
      </>
    );
  }
}

const styles = StyleSheet.create({ form: { flex: 1 } });
