import { observer } from "mobx-react";
import { ActivityIndicator, StyleSheet } from "react-native";
import { colours } from "../colours";
import { isIndicated } from "../indicator";

/** Turns in the place of what is on its way, unless the host's indicator does so already. */
export const WaitingView = observer(function WaitingView() {
  if (isIndicated()) return null;
  return <ActivityIndicator accessibilityLabel="加载中" color={colours.green} style={styles.loading} />;
});

const styles = StyleSheet.create({ loading: { marginTop: 60 } });
