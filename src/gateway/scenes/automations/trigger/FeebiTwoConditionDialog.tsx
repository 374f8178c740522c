/*
 * Shows two wheels side by side, one for above or below and one for the number with its unit. Both
 * choices are kept here as the texts on the wheels and go to the parent together on confirming, so
 * the parent has to turn them back into numbers if it needs them.
 */
import { useState } from "react";
import { colours } from "../../../../common/colours";
import { PickerSheet } from "../../../../common/pickers/PickerSheet";
import { device } from "../../../../phone/device";
import { FeebiConditionWheelView } from "../../time/FeebiConditionWheelView";
import { SensirionType, unitOf } from "../triggers";

interface Props {
  type: SensirionType;
  /** What the wheels open at. */
  word?: string;
  value?: string;
  onSureClick(word: string, value: string): void;
  onCancleClick(): void;
}

const words = ["高于", "低于"];

/**
 * The index is the number shown: temperatures run from 0℃ to 69℃, humidity from 0% to 99%.
 */
const values = {
  [SensirionType.temperature]: Array.from({ length: 70 }, (_, degrees) => `${degrees}℃`),
  [SensirionType.humidity]: Array.from({ length: 100 }, (_, percent) => `${percent}%`),
};

/** Asks for a threshold: "高于" "25℃". */
export function FeebiTwoConditionDialog({ type, onSureClick, onCancleClick, ...start }: Props) {
  const datas = values[type];
  const [word, chooseWord] = useState(start.word ?? words[0]);
  // Decided on the first drawing only. With temperature, "30℃" is kept, while "40%" or nothing
  // gives "25℃", which is on the wheel as long as `unitOf` gives the same sign as `values`.
  const [value, chooseValue] = useState(() => {
    const { value: wanted = "" } = start;
    // A value of the other reading isn't on the wheel.
    return datas.includes(wanted) ? wanted : `25${unitOf(type)}`;
  });
  const { width, height } = device();
  // 44 is the sum of the two inner margins of 22: on a width of 375 each wheel gets 165.5, and
  // together they fill the row.
  const size = { width: (width - 44) / 2, height: 0.39 * height };
  return (
    <PickerSheet visible title="选择条件" onCancel={onCancleClick} onSure={() => onSureClick(word, value)}>
      <FeebiConditionWheelView
        {...size}
        datas={words}
        value={word}
        selectPostion="flex-end"
        style={{ marginRight: 22 }}
        accessibilityLabel="条件"
        onSelect={chooseWord}
      />
      <FeebiConditionWheelView
        {...size}
        datas={datas}
        value={value}
        unSelectColor={colours.grey}
        selectPostion="flex-start"
        style={{ marginLeft: 22 }}
        accessibilityLabel="数值"
        onSelect={chooseValue}
      />
    </PickerSheet>
  );
}
