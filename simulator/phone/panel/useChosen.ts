import { useState } from "react";

/**
 * One of several records, and what a `Choice` needs to offer them. It is the first one until another is chosen, and again
 * when that one is gone.
 */
export function useChosen<T extends object>(
  all: readonly T[],
  idOf: (one: T) => string | number,
  titleOf: (one: T) => string,
) {
  const [id, choose] = useState("");
  const chosen: T | undefined = all.find(one => String(idOf(one)) === id) ?? all[0];
  const choice = {
    options: Object.fromEntries(all.map(one => [idOf(one), titleOf(one)])),
    value: chosen && String(idOf(chosen)),
    onChange: choose,
    wide: true,
  };
  return [chosen, choice] as const;
}
