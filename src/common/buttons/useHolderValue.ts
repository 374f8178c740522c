import { useReducer, useState } from "react";

interface Held<T> {
  /** Always the latest, also before the widget has been drawn again. */
  value: T;
  set(value: T): void;
}

/**
 * A value that a widget gets from its holder and may change itself: the holder's wins again at each redraw of the
 * holder. React passes the very same `props` object when the widget alone is drawn again, so its own redraws keep
 * what it has changed.
 */
export function useHolderValue<T>(props: object, given: T): Held<T> {
  const [, redraw] = useReducer((count: number) => count + 1, 0);
  const [held] = useState(() => ({
    props,
    value: given,
    set(value: T) {
      this.value = value;
      redraw();
    },
  }));
  if (held.props !== props) Object.assign(held, { props, value: given });
  return held;
}
