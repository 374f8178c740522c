import { observer } from "mobx-react";
import { View } from "react-native";
import type { GatewayHome } from "./GatewayHome";

/** The gateway home's everyday face. */
export const HomeMainView = observer(function HomeMainView(_props: { home: GatewayHome }) {
  return <View style={{ flex: 1 }} />;
});
