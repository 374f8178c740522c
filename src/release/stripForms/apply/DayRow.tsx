import { useRef } from "react";
import { DateQuestion } from "../../../common/pickers/DateQuestion";
import { ChoiceRow } from "../../../common/rows/ChoiceRow";

interface Props {
  date: string;
  /** Where an iPhone's wheels begin. */
  firstDay(): Date;
  onChoose(day: Date): void;
}

/** The day on which goods leave, today at the earliest. */
export function DayRow({ date, firstDay, onChoose }: Props) {
  const question = useRef<DateQuestion>(null);

  const ask = (): unknown => question.current?.askDay(onChoose, firstDay());

  return (
    <>
      <ChoiceRow label="放行日期" value={date} onPress={ask} />
      <DateQuestion ref={question} earliest="now" />
    </>
  );
}
