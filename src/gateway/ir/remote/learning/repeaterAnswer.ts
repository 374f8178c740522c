/**
 * How an infrared repeater got on with a key of a handheld remote. 0 stands for success; what else there is differs by
 * request. An Android phone hands on the repeater's own bytes, with a marker among them.
 */
interface RepeaterAnswer {
  outcome?: number;
  marker?: number;
}

const MARKER = 10;

export function repeaterAnswer(data: unknown): RepeaterAnswer {
  if (Array.isArray(data)) return { outcome: Number(data.at(-2)), marker: Number(data[MARKER]) };
  const { result } = (data ?? {}) as { result?: number | string };
  return { outcome: Number(result ?? Number.NaN) };
}
