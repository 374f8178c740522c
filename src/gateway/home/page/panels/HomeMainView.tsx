/*
 * Stacks the home screen: the head stays put, while the summary, the scene tabs and the devices
 * scroll together under one pull to refresh. The house chooser is mounted beside them and decides
 * for itself whether to show. The panels share the one `home` store, and each takes from it what
 * it needs.
 */
import { observer } from "mobx-react";
import { RefreshControl, ScrollView, StyleSheet, View } from "react-native";
import { colours } from "../../../../common/colours";
import type { GatewayHome } from "../stores/GatewayHome";
import { DeviceArea } from "./DeviceArea";
import { HomeHead } from "./HomeHead";
import { HouseChooser } from "./HouseChooser";
import { SceneTabs } from "./SceneTabs";
import { SummaryPanel } from "./SummaryPanel";

/** The gateway home's everyday face. */
export const HomeMainView = observer(function HomeMainView({ home }: { home: GatewayHome }) {
  // The spinner is a controlled one: it shows for as long as `isRefresh` is true, so that flag has
  // to drop again after `_onRefresh`.
  const refresh = (
    <RefreshControl
      refreshing={home.houseVm.isRefresh}
      title="Loading..."
      onRefresh={() => home._onRefresh()}
    />
  );
  return (
    <View style={styles.home}>
      <HomeHead home={home} />
      <ScrollView refreshControl={refresh} showsVerticalScrollIndicator={false}>
        <SummaryPanel home={home} />
        <SceneTabs home={home} />
        <DeviceArea home={home} />
      </ScrollView>
      <HouseChooser home={home} />
    </View>
  );
});

const styles = StyleSheet.create({ home: { flex: 1, backgroundColor: colours.ground } });
