import { observer } from "mobx-react";
import type { ReactNode } from "react";
import type { Loaded } from "../Loaded";
import { NetworkErrorView } from "./NetworkErrorView";
import { WaitingView } from "./WaitingView";

interface Props<T> {
  of: Loaded<T>;
  /** What is said when it didn't arrive. */
  hint?: string;
  /** Shown for a list without rows: `EmptyRecordView`, or what the screen has of its own. */
  empty?: ReactNode;
  children(data: T): ReactNode;
}

/** A screen's body once its record is there; before that an indicator, or a retry. */
export const LoadedView = observer(function LoadedView<T>({ of, hint, empty, children }: Props<T>) {
  const isEmpty = empty !== undefined && Array.isArray(of.data) && of.data.length === 0;
  // What was empty at first may have come to hold something.
  if (isEmpty && !of.hasFailed) return empty;
  if (of.data !== undefined && of.data !== null && !isEmpty) return children(of.data);
  if (of.hasFailed) return <NetworkErrorView hintText={hint} _clickToRefresh={of.load} />;
  return <WaitingView />;
});
