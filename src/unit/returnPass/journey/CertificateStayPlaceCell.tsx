/*
 * Draws one stop: its place and the span of time spent there. Typed text goes to `stay.write`; a
 * press on either end of the span asks for a time and hands the answer to `stay.time.choose` for
 * that same end.
 */
import { observer } from "mobx-react";
import { DateFormat } from "../../../common/DateFormat";
import { SpanRow } from "../../form/SpanRow";
import { TextRow } from "../../form/TextRow";
import type { TimeQuestion } from "../../form/TimeQuestion";
import type { StayPlace } from "./StayPlaces";

interface Props {
  stay: StayPlace;
  askTime: TimeQuestion["ask"];
}

/**
 * The keys are the ends of a span, so `which` finds the title of its question.
 */
const names = { begin: "选择开始时间", end: "选择结束时间" };

/** A stop on the way. */
export const CertificateStayPlaceCell = observer(function CertificateStayPlaceCell({ stay, askTime }: Props) {
  return (
    <>
      <TextRow
        required
        typedAnew
        label="停留地点"
        placeholder="请输入到达小区前中途停留的地点"
        value={stay.place}
        onChangeText={stay.write}
      />
      <SpanRow
        label="起止时间"
        span={stay.time}
        names={names}
        written={DateFormat.getDateStr}
        onPress={which => askTime(names[which], time => stay.time.choose(which, time))}
      />
    </>
  );
});
