import { useRef } from "react";
import { Keyboard } from "react-native";
import { log } from "../../../common/log";
import { DateTimePickerDialog } from "../../../common/pickers/DateTimePickerDialog";
import { ChoiceRow } from "../../../common/rows/ChoiceRow";
import { askDate } from "../../../phone/dateDialog";
import { isAndroid } from "../../../phone/device";

interface Props {
  date: string;
  /** Where an iPhone's wheels begin. They keep what they are turned to. */
  firstDay: Date;
  onChoose(day: Date): void;
}

/** The day on which goods leave, today at the earliest: chosen in Android's own dialog, or on wheels. */
export function DayRow({ date, firstDay, onChoose }: Props) {
  const wheels = useRef<DateTimePickerDialog>(null);
  const today = new Date();

  const ask = async (): Promise<void> => {
    Keyboard.dismiss();
    if (!isAndroid()) {
      wheels.current?.changeDialogState(true);
      return;
    }
    try {
      const day = await askDate(new Date());
      if (day) onChoose(day);
    } catch (error) {
      log(`Cannot open date picker    ${error instanceof Error ? error.message : error}`);
    }
  };

  return (
    <>
      <ChoiceRow label="放行日期" value={date} onPress={ask} />
      <DateTimePickerDialog
        ref={wheels}
        cusMinYear={today.getFullYear()}
        cusMinMonth={today.getMonth() + 1}
        cusMinDay={today.getDate()}
        defaultYear={firstDay.getFullYear()}
        defaultMonth={firstDay.getMonth() + 1}
        defaultDay={firstDay.getDate()}
        onSureClick={(year, month, day) => onChoose(new Date(year, month - 1, day))}
      />
    </>
  );
}
