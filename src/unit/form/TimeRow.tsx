import { observer } from "mobx-react";
import { DateFormat } from "../../common/DateFormat";
import { ChoiceRow } from "../../common/rows/ChoiceRow";
import type { TimeQuestion } from "./TimeQuestion";
import type { SpanEnd, TimeSpan } from "./TimeSpan";

interface Props {
  label: string;
  span: TimeSpan;
  which: SpanEnd;
  askTime: TimeQuestion["ask"];
}

/** In days before the present. In grey they show what a time looks like. */
const examples = { begin: 1, end: 0 };
const DAY = 86_400_000;

/** A row of a form for one end of a span, with its date and time of day. */
export const TimeRow = observer(function TimeRow({ label, span, which, askTime }: Props) {
  const time = span[which];
  return (
    <ChoiceRow
      required
      label={label}
      value={time && DateFormat.getDateStr(time)}
      placeholder={DateFormat.formatDate(Date.now() - examples[which] * DAY)}
      onPress={() => askTime(`选择${label}`, chosen => span.choose(which, chosen))}
    />
  );
});
