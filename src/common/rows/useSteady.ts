import { useState } from "react";

type Callback = (...values: unknown[]) => unknown;

/**
 * The same properties, but with callbacks that stay the same and call the holder's latest ones. Holders write
 * callbacks in place; with these a `memo` row is nevertheless drawn again only when something that it shows has
 * changed, which counts in lists of hundreds.
 */
export function useSteady<P extends object>(props: P): P {
  const [latest] = useState(() => ({ props, callbacks: {} as Record<string, Callback> }));
  latest.props = props;
  const steady = { ...props } as Record<string, unknown>;
  for (const name in steady) {
    if (typeof steady[name] !== "function") continue;
    latest.callbacks[name] ??= (...values) => (latest.props as Record<string, Callback>)[name]?.(...values);
    steady[name] = latest.callbacks[name];
  }
  return steady as P;
}
