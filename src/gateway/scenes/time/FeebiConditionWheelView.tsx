import { colours } from "../../../common/colours";
import { Wheel, type WheelLook } from "../../../common/pickers/Wheel";

interface Props extends Omit<WheelLook, "isLoop" | "unitName"> {
  datas: readonly string[];
  /** The entry that is held; the wheel always shows it. One that isn't there shows the first. */
  value: string;
  onSelect(entry: string): void;
}

/** A wheel of texts with a beginning and an end. */
export const FeebiConditionWheelView = ({ datas, value, ...look }: Props) => (
  <Wheel
    defaultFontSize={16}
    selectedColor={colours.ink}
    // Few entries leave the wheel half empty: only the colour tells which one counts.
    unSelectColor={datas.length < 3 ? "rgba(51,51,51,0.3)" : colours.ink}
    {...look}
    isLoop={false}
    entries={datas}
    selected={Math.max(0, datas.indexOf(value))}
  />
);
