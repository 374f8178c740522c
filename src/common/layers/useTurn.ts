import { useContext, useLayoutEffect, useRef, useState } from "react";
import { RootTagContext } from "react-native";
import { isAndroid } from "../../phone/device";

/** By then an iPhone has let go of a window that closes at once, or with an animation, in milliseconds. */
const CLOSED = 100;
const FADED_OUT = 600;

/** What is to be shown over each of the host's views, the window that is open first. */
const queues = new Map<number, (() => void)[]>();

/**
 * Whether a window may open that is wanted. An iPhone shows one at a time and forgets any other, so there it waits until
 * those before it have gone; one within another's content would wait for ever. Android lays the newest on top.
 */
export function useTurn(wanted: boolean, isAnimated: boolean): boolean {
  const root = useContext(RootTagContext);
  const [isNext, setNext] = useState(false);
  // Whoever removes an open window, instead of hiding it, leaves it to its animation.
  const fades = useRef(false);
  fades.current = wanted && isAnimated;

  useLayoutEffect(() => {
    if (!wanted || isAndroid()) return undefined;
    const queue = queues.get(root) ?? [];
    queues.set(root, queue);
    const open = () => setNext(true);
    queue.push(open);
    if (queue[0] === open) open();
    return () => {
      setNext(false);
      if (queue[0] !== open) {
        queue.splice(queue.indexOf(open), 1);
        return;
      }
      const next = () => {
        queue.shift();
        queue[0]?.();
      };
      setTimeout(next, fades.current ? FADED_OUT : CLOSED);
    };
  }, [wanted, root]);

  return wanted && (isNext || isAndroid());
}
