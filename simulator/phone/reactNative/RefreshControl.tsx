/*
 * Draws a strip at the head of a list that grows as the list is pulled down, and calls onRefresh
 * if it is let go far enough. Listeners set up once follow the pull in local variables and copy it
 * to state just for drawing. While refreshing is true the strip stays open, whatever the pull.
 */
import { type ComponentType, useEffect, useRef, useState } from "react";
import type { RefreshControlProps } from "react-native";

/** How far a list must be pulled before it reloads. */
const FAR_ENOUGH = 60;

type Pull = MouseEvent | TouchEvent;
// Not by pointer events: a browser ends those of a finger as soon as it takes the move for a scroll.
const height = (event: Pull): number => ("touches" in event ? event.touches[0] : event).clientY;

/** Pull to refresh, by finger or mouse, for lists in the browser phone. */
export const RefreshControl: ComponentType<RefreshControlProps> = ({
  refreshing,
  onRefresh,
  title,
  tintColor,
}) => {
  const area = useRef<HTMLDivElement>(null);
  const [pulled, setPulled] = useState(0);
  const latest = useRef(onRefresh);
  // The listeners are attached only once, so they reach the current callback through this ref;
  // otherwise they would keep the first one.
  latest.current = onRefresh;

  useEffect(() => {
    const list = area.current?.parentElement;
    if (!list) return undefined;
    let from: number | undefined;
    let distance = 0;
    const start = (event: Pull) => {
      // A pull counts only if it begins with the list at its top; undefined makes move and end
      // ignore it.
      from = list.scrollTop <= 0 ? height(event) : undefined;
      distance = 0;
    };
    const move = (event: Pull) => {
      if (from === undefined) return;
      // The strip follows at half speed: from 200 to 340 gives 70, enough to reload, but to 300
      // gives 50, which is not. Scrolling away from the top sets it back to 0.
      distance = list.scrollTop <= 0 ? Math.max(0, (height(event) - from) / 2) : 0;
      setPulled(Math.min(distance, FAR_ENOUGH + 10));
    };
    const end = () => {
      if (from !== undefined && distance >= FAR_ENOUGH) latest.current?.();
      from = undefined;
      setPulled(0);
    };
    const over = new AbortController();
    for (const [type, follow] of [
      ["mousedown", start],
      ["touchstart", start],
      ["mousemove", move],
      ["touchmove", move],
      ["mouseup", end],
      ["touchend", end],
      ["touchcancel", end],
    ] as const) {
      // Moves and releases are heard on the window, so a pull that leaves the list still goes on
      // and ends.
      const target: EventTarget = follow === start ? list : window;
      target.addEventListener(type, follow as EventListener, { signal: over.signal, passive: true });
    }
    return () => over.abort();
  }, []);

  const space = refreshing ? FAR_ENOUGH : pulled;
  const text = refreshing ? "正在刷新…" : title;
  return (
    <div
      ref={area}
      style={{
        height: space,
        flexShrink: 0,
        overflow: "hidden",
        display: "flex",
        alignItems: "center",
        justifyContent: "center",
        fontSize: 13,
        color: typeof tintColor === "string" ? tintColor : "#999",
        transition: pulled ? "none" : "height 0.2s",
      }}
    >
      {space > 20 ? text || "下拉刷新" : ""}
    </div>
  );
};
