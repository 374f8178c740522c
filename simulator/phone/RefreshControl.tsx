/*
 * Shows a strip at the head of a list that grows as the list is pulled down from its top, and asks
 * for a reload on release if the pull went far enough. The effect's own variables decide about the
 * reload; the state only sets the height drawn. While a reload runs, the height comes from the
 * refreshing property instead.
 */
import { type ComponentType, useEffect, useRef, useState } from "react";
import type { RefreshControlProps } from "react-native";

/** How far a list must be pulled before it reloads. */
const FAR_ENOUGH = 60;

/** Pull to refresh, by finger or mouse, for lists in the browser phone. */
export const RefreshControl: ComponentType<RefreshControlProps> = ({
  refreshing,
  onRefresh,
  title,
  tintColor,
}) => {
  const area = useRef<HTMLDivElement>(null);
  const [pulled, setPulled] = useState(0);
  // The listeners are attached only once, so they read the newest callback from here; otherwise
  // they would keep calling that of the first render.
  const latest = useRef(onRefresh);
  latest.current = onRefresh;

  useEffect(() => {
    // The parent must be the element that scrolls, since its scroll position decides whether a
    // pull counts.
    const list = area.current?.parentElement;
    if (!list) return undefined;
    let from: number | undefined;
    let distance = 0;
    const start = (event: PointerEvent) => {
      // A press that begins further down the list is no pull, and undefined marks it as such.
      from = list.scrollTop <= 0 ? event.clientY : undefined;
      distance = 0;
    };
    const move = (event: PointerEvent) => {
      if (from === undefined) return;
      // The strip follows at half the pointer's way: 130 pixels down give 65 and reload, 100 give
      // 50 and don't.
      distance = list.scrollTop <= 0 ? Math.max(0, (event.clientY - from) / 2) : 0;
      setPulled(Math.min(distance, FAR_ENOUGH + 10));
    };
    const end = () => {
      if (from !== undefined && distance >= FAR_ENOUGH) latest.current?.();
      from = undefined;
      setPulled(0);
    };
    list.addEventListener("pointerdown", start);
    // Listening on the window keeps the pull going when the pointer leaves the list.
    window.addEventListener("pointermove", move);
    window.addEventListener("pointerup", end);
    window.addEventListener("pointercancel", end);
    return () => {
      list.removeEventListener("pointerdown", start);
      window.removeEventListener("pointermove", move);
      window.removeEventListener("pointerup", end);
      window.removeEventListener("pointercancel", end);
    };
  }, []);

  const height = refreshing ? FAR_ENOUGH : pulled;
  const text = refreshing ? "正在刷新…" : title;
  return (
    <div
      ref={area}
      style={{
        height,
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
      {height > 20 ? text || "下拉刷新" : ""}
    </div>
  );
};
