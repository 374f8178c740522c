/*
 * Lets the resident turn a wheel from 1 up to a given last number. The parent owns the value: each
 * selection goes up through onSelect and comes back as value, while confirming and cancelling are
 * only reported, so the parent must clear value to close the dialog.
 */
import { colours } from "../../../common/colours";
import { PickerSheet } from "../../../common/pickers/PickerSheet";
import { WheelPicker } from "../../../common/pickers/WheelPicker";
import { device } from "../../../phone/device";

interface Props {
  unit: string;
  last: number;
  /** What the wheel stands at; nothing while the dialog is closed. */
  value?: number;
  onSelect(value: number): void;
  onSureClick(): void;
  /**
   * A tap outside the sheet counts as cancelling too.
   */
  onCancel(): void;
}

/** Any number of months or quarters. */
export function PeriodPickerDialog({ unit, last, value, onSelect, onSureClick, onCancel }: Props) {
  const { width, height } = device();
  return (
    <PickerSheet
      visible={value !== undefined}
      title=""
      onCancel={onCancel}
      onOutsideTap={onCancel}
      onSure={onSureClick}
    >
      <WheelPicker
        isLoop={false}
        minCount={1}
        maxCount={last}
        unitName={unit}
        value={value}
        width={width}
        height={height / 3}
        defaultFontSize={16}
        selectedColor={colours.ink}
        onSelect={text => onSelect(Number(text))}
      />
    </PickerSheet>
  );
}
