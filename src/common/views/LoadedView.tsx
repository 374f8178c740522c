import { observer } from "mobx-react";
import type { ReactNode } from "react";
import type { Loaded } from "../Loaded";
import { NetworkErrorView } from "./NetworkErrorView";
import { WaitingView } from "./WaitingView";

interface Props<T> {
  of: Loaded<T>;
  children(data: T): ReactNode;
}

/** A screen's body once its record is there; before that an indicator, or a retry. */
export const LoadedView = observer(function LoadedView<T>({ of, children }: Props<T>) {
  if (of.data !== undefined && of.data !== null) return children(of.data);
  if (of.hasFailed) return <NetworkErrorView _clickToRefresh={of.load} />;
  return <WaitingView />;
});
