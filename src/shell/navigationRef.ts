import {
  createNavigationContainerRef,
  type NavigationContainerRef,
  type ParamListBase,
} from "@react-navigation/native";
import type { RefObject } from "react";
import { events } from "../host/events";

type Container = RefObject<NavigationContainerRef<ParamListBase> | null>;

/** The stack on screen, for code outside a screen that asks for the current route. */
export const navigationRef = createNavigationContainerRef<ParamListBase>();

/** The host may open a function over another one, whose stack shows again afterwards. They close in any order. */
const openStacks = new Set<Container>();

/** A function's stack has come up; returns what ends that. */
export function showStack(container: Container): () => void {
  openStacks.add(container);
  navigationRef.current = container.current;
  return () => {
    openStacks.delete(container);
    navigationRef.current = [...openStacks].at(-1)?.current ?? null;
    // First it puts back what it has changed for those beneath.
    setTimeout(() => events.emit("functionClosed"));
  };
}
