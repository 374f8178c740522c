/** How often a fee falls due: with the heating season, by half year, month, quarter or year. */
export type CalcCycle = "HQ" | "HY" | "M" | "Q" | "Y";

interface Cycle {
  word: string;
  /** How long one count of it lasts. */
  months: number;
  /** The count that the server prices until one is chosen. */
  first: number;
  counts: Record<string, number>;
  /** For any other count, up to a highest one. */
  wheel?: { unit: string; last: number };
}

const cycles: Record<CalcCycle, Cycle> = {
  HQ: {
    word: "取暖季",
    months: 12,
    first: 3,
    counts: { "1期": 1, "2期": 2, "3期": 3, "4期": 4, "5期": 5, "6期": 6 },
  },
  HY: {
    word: "半年",
    months: 6,
    first: 2,
    counts: { 半年: 1, "1年": 2, "1年半": 3, "2年": 4, "2年半": 5, "3年": 6 },
  },
  M: {
    word: "月",
    months: 1,
    first: 12,
    counts: { "3个月": 3, "6个月": 6, "1年": 12, "1年半": 18, "2年": 24 },
    wheel: { unit: "个月", last: 24 },
  },
  Q: {
    word: "季",
    months: 3,
    first: 4,
    counts: { "2个季度": 2, "4个季度": 4, "6个季度": 6, "8个季度": 8, "10个季度": 10 },
    wheel: { unit: "个季度", last: 12 },
  },
  Y: {
    word: "年",
    months: 12,
    first: 1,
    counts: { "1年": 1, "2年": 2, "3年": 3, "4年": 4, "5年": 5, "6年": 6 },
  },
};

/** In the order of their sections. */
export const allCalcCycles = Object.keys(cycles) as CalcCycle[];

export const cycleOf = (calcCycle: CalcCycle): Cycle => cycles[calcCycle];

interface PeriodOption {
  label: string;
  selected: boolean;
  /** Missing on the one that opens the wheel. */
  count?: number;
}

/** What a section offers while a count is chosen. A count that has no option of its own stands on the last one. */
export function periodOptions(calcCycle: CalcCycle, chosen: number): PeriodOption[] {
  const { counts, wheel } = cycles[calcCycle];
  const options = Object.entries(counts).map(([label, count]) => ({
    label,
    count,
    selected: count === chosen,
  }));
  if (!wheel) return options;
  const isOther = options.every(({ selected }) => !selected);
  return [...options, { label: isOther ? `${chosen}${wheel.unit}>>` : "更多", selected: isOther }];
}
