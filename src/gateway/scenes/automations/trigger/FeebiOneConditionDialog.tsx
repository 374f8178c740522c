/*
 * Shows a wheel with a few texts in a sheet. What the wheel stands at is kept here and reaches the
 * parent only on confirming; cancelling passes nothing on.
 */
import { useState } from "react";
import { PickerSheet } from "../../../../common/pickers/PickerSheet";
import { device } from "../../../../phone/device";
import { FeebiConditionWheelView } from "../../time/FeebiConditionWheelView";

interface Props<Option> {
  options: readonly Option[];
  onSureClick(option: Option): void;
  onCancleClick(): void;
}

/** Asks for one of a few options, of which the first is proposed. */
export function FeebiOneConditionDialog<Option extends string>(props: Props<Option>) {
  const { options, onSureClick, onCancleClick } = props;
  // Read on the first drawing only, so `options` mustn't be empty then, or confirming without a
  // turn would give undefined.
  const [option, choose] = useState(options[0]);
  const { width, height } = device();
  return (
    <PickerSheet visible title="选择条件" onCancel={onCancleClick} onSure={() => onSureClick(option)}>
      <FeebiConditionWheelView
        datas={options}
        value={option}
        width={width}
        height={0.25 * height}
        accessibilityLabel="条件"
        onSelect={text => choose(text as Option)}
      />
    </PickerSheet>
  );
}
