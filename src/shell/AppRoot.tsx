import { Component, type ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import type { Params } from "../common/Navigation";
import { kAppKey, kAppSecret } from "./AppKeys";
import { CommunityRouteTable } from "./CommunityRouteTable";
import { CommunityStackNavigator } from "./CommunityStackNavigator";
import { EntryKeyTable, type HostLaunchProps, parsed } from "./EntryKeyTable";
import { keyManager } from "./KeyManager";
import { updateScript } from "./ScriptUpdate";

/** The root of every function: it turns the host's request into a first screen. */
export class AppRoot extends Component<HostLaunchProps> {
  constructor(props: HostLaunchProps) {
    super(props);
    keyManager.initKey(kAppKey, kAppSecret);
  }

  override componentDidMount(): void {
    this.sync();
  }

  sync(): void {
    updateScript(true);
  }

  _mutableParams(record: Params): Params {
    return { ...record };
  }

  renderNaviGationView(routeName: string | undefined, params: Params): ReactNode {
    return (
      <CommunityStackNavigator
        initialRouteName={routeName}
        initialParams={params}
        screens={CommunityRouteTable}
      />
    );
  }

  override render() {
    const { keyPage = "" } = this.props;
    const host = parsed(this.props.params);
    const params = this._mutableParams(host && typeof host === "object" ? host : {});
    const first = Object.hasOwn(EntryKeyTable, keyPage)
      ? EntryKeyTable[keyPage](params, this.props)
      : undefined;
    return (
      <View style={styles.screen}>
        {this.renderNaviGationView(first?.name, { ...params, keyPage, ...first?.added })}
      </View>
    );
  }
}

const styles = StyleSheet.create({ screen: { flex: 1 } });
