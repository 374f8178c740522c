/*
 * Shows up to five wheels for a store that holds the date, the limits and whether the dialog is
 * open. The ref hands that store to the owner, who opens the dialog by calling it; a turned wheel
 * calls it too, and the changed state renders the wheels again with new ranges.
 */
import { observer } from "mobx-react";
import { type Ref, useImperativeHandle, useLayoutEffect, useState } from "react";
import { device } from "../../phone/device";
import { colours } from "../colours";
import { type DateTimeOwner, DateTimePickerStore } from "./DateTimePickerStore";
import { PickerSheet } from "./PickerSheet";
import { WheelPicker } from "./WheelPicker";

interface Props extends DateTimeOwner {
  /** Opens the dialog and sets its limits. */
  ref?: Ref<DateTimePickerDialog>;
}

/**
 * Shares the component's name, so a ref typed with it gives access to the store's methods.
 */
export type DateTimePickerDialog = DateTimePickerStore;

/** A date, a time or both, chosen on wheels. */
export const DateTimePickerDialog = observer(function DateTimePickerDialog({ ref, ...owner }: Props) {
  // Made once, so defaults and limits are taken from the first render's props. Later limits are
  // set through the ref.
  const [picker] = useState(() => new DateTimePickerStore(owner));
  useImperativeHandle(ref, () => picker, [picker]);
  // Runs after every render, so the store calls the callbacks of the latest one.
  useLayoutEffect(() => {
    picker.owner = owner;
  });
  // Once, after the owner is in place: brings the starting date within the limits.
  useLayoutEffect(() => picker.justifyCurDate(), [picker]);

  const { isShowDay, isShowHour } = picker;
  const { width, height } = device();
  // Visible wheels share the width: on 400, five get 80 each and the two for the time get 200.
  // With neither group the quotient is infinite, but no wheel uses it.
  const look = {
    width: width / ((isShowDay ? 3 : 0) + (isShowHour ? 2 : 0)),
    height: 0.39 * height,
    defaultFontSize: 16,
    selectedColor: colours.ink,
  };
  // Wheels offer both ends of their range. The month therefore ends at 12 itself, but the hour at
  // maxHour - 1, which is 23.
  return (
    <PickerSheet
      visible={picker.showDialogState}
      title={picker.title}
      onCancel={picker.cancel}
      onSure={picker.confirm}
      onOutsideTap={picker.cancleDialog}
    >
      {isShowDay && (
        <>
          <WheelPicker
            {...look}
            isLoop={false}
            unitName="年"
            minCount={picker.getMinYear()}
            maxCount={picker.getMaxYear()}
            value={picker.currentYear}
            onSelect={picker.onYearSelected}
          />
          <WheelPicker
            {...look}
            unitName="月"
            minCount={picker.getMinMonth()}
            maxCount={picker.getMaxMonth()}
            value={picker.currentMonth}
            onSelect={picker.onMonthSelected}
          />
          <WheelPicker
            {...look}
            unitName="日"
            minCount={picker.getMinDay()}
            maxCount={picker.getMaxDay()}
            value={picker.currentDay}
            onSelect={picker.onDaySelected}
          />
        </>
      )}
      {isShowHour && (
        <>
          <WheelPicker
            {...look}
            unitName="时"
            minCount={picker.getMinHour()}
            maxCount={picker.maxHour - 1}
            value={picker.currentHour}
            onSelect={picker.onHourSelected}
          />
          <WheelPicker
            {...look}
            unitName="分"
            minCount={picker.getMinMinute()}
            maxCount={picker.maxMinute - 1}
            value={picker.currentMinute}
            onSelect={picker.onMinuteSelected}
          />
        </>
      )}
    </PickerSheet>
  );
});
