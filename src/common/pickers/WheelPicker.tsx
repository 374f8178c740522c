import { Wheel, type WheelLook } from "./Wheel";

interface Props extends WheelLook {
  minCount?: number;
  /** Included. */
  maxCount?: number;
  value?: number | string;
  /** Told the number's text, without the unit. */
  onSelect?(text: string): void;
}

/** A wheel of consecutive whole numbers. */
export function WheelPicker({ minCount = 0, maxCount = 0, value, onSelect, ...look }: Props) {
  const digits = look.unitName ? 1 : 2;
  const entries: string[] = [];
  for (let number = minCount; number <= maxCount; number++) {
    entries.push(String(number).padStart(digits, "0"));
  }
  const place = Number.parseInt(String(value), 10) - minCount;
  // A number beyond the ends chooses the nearest entry, but 0 may also stand for no choice.
  const chosen = place in entries || Number(value) ? place : undefined;
  return <Wheel {...look} entries={entries} selected={chosen} onSelect={text => onSelect?.(text)} />;
}
