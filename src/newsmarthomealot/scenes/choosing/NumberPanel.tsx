/*
 * Shows a wheel in a sheet for one `NumberQuestion`. The wheel's number is kept here as text until
 * the resident confirms, and then `answer` turns it into the chosen function.
 */
import { useState } from "react";
import { PickerSheet } from "../../../common/pickers/PickerSheet";
import { SceneNumberWheel } from "../../../common/pickers/SceneNumberWheel";
import { device } from "../../../phone/device";
import type { ChosenFunction } from "../automation/editorRows";
import type { NumberQuestion } from "./NumberQuestion";

interface Props {
  question: NumberQuestion;
  onAnswer(chosen: ChosenFunction): void;
  onCancel(): void;
}

/** Asks for a number on a wheel. */
export function NumberPanel({ question, onAnswer, onCancel }: Props) {
  const { title, from, to, unit, start, answer } = question;
  // Begins with the start, so confirming an untouched wheel still answers: 27 becomes "27", then
  // 2700 in the condition. React reads this first value only on mounting.
  const [number, setNumber] = useState(String(start));
  return (
    <PickerSheet
      visible
      title={title}
      onCancel={onCancel}
      onOutsideTap={onCancel}
      onSure={() => onAnswer(answer(number))}
    >
      <SceneNumberWheel
        accessibilityLabel={title}
        minCount={from}
        maxCount={to}
        units={unit}
        value={start}
        width={device().width}
        onSelect={setNumber}
      />
    </PickerSheet>
  );
}
