import { observer } from "mobx-react";
import type { ReactNode } from "react";
import { ActivityIndicator, StyleSheet } from "react-native";
import { colours } from "../colours";
import type { Loaded } from "../Loaded";
import { NetworkErrorView } from "./NetworkErrorView";

interface Props<T> {
  of: Loaded<T>;
  children(data: T): ReactNode;
}

/** A screen's body once its record is there; before that an indicator, or a retry. */
export const LoadedView = observer(function LoadedView<T>({ of, children }: Props<T>) {
  if (of.data !== undefined && of.data !== null) return children(of.data);
  if (of.hasFailed) return <NetworkErrorView _clickToRefresh={of.load} />;
  return <ActivityIndicator accessibilityLabel="加载中" color={colours.green} style={styles.loading} />;
});

const styles = StyleSheet.create({ loading: { marginTop: 60 } });
