import { useState } from "react";
import { colours } from "../colours";
import { Wheel, type WheelLook } from "./Wheel";

interface Props extends Omit<WheelLook, "unitName" | "defaultFontSize"> {
  minCount?: number;
  /** Included. */
  maxCount?: number;
  /** Where the wheel starts; without it, in the middle. The number 0 counts as none, the text "0" doesn't. */
  value?: number | string;
  /** Drawn after every number. */
  units?: string;
  /** Told a text of at least two characters ("07", "-5") whenever the wheel comes to rest after a drag. */
  onSelect?(text: string): void;
}

/** A wheel of whole numbers. Its range and start are read once: what it reports may come back as its `value`. */
export function SceneNumberWheel({ minCount = 0, maxCount = 0, value, units, onSelect, ...look }: Props) {
  const [numbers] = useState(() => numbersBetween(minCount, maxCount));
  const [chosen, setChosen] = useState(() => {
    if (!value) return Math.round(numbers.length / 2);
    const place = Number.parseInt(String(value), 10) - minCount;
    return place in numbers ? place : 0;
  });
  return (
    <Wheel
      selectedColor={colours.green}
      unSelectColor={colours.ink}
      {...look}
      unitName={units}
      entries={numbers}
      selected={chosen}
      onSelect={(text, place) => {
        setChosen(place);
        onSelect?.(text);
      }}
    />
  );
}

function numbersBetween(first: number, last: number): string[] {
  const numbers: string[] = [];
  for (let number = first; number <= last; number++) numbers.push(String(number).padStart(2, "0"));
  return numbers;
}
