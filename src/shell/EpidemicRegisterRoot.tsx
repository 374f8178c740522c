/*
 * Draws household health registration in a stack of its own, with a handful of screens picked from
 * CommunityRouteTable. The host's parameters go to the first screen together with `keyPage`, by
 * which the header's back button finds the way to the host. It looks for a newer script at the
 * start and whenever the app becomes active.
 */
import { Component } from "react";
import { AppState, type NativeEventSubscription } from "react-native";
import type { Params } from "../common/Navigation";
import type { RouteEntry, RouteTable } from "../common/RouteTable";
import { CommunityRouteTable } from "./CommunityRouteTable";
import { CommunityStackNavigator } from "./CommunityStackNavigator";
import { RootFrame } from "./RootFrame";
import { updateScript } from "./ScriptUpdate";

interface Props {
  keyPage?: string;
  /** Unlike the other root's, these come as a record. */
  params?: Params;
}

const FIRST = "EpidemicRegisterInfo";
const routes = [FIRST, "RegisterTem", "RegisterNewMember", "AddDevice", "GalleryView"];

/** The root of household health registration alone. It uses the host's request channel and needs no keys. */
export class EpidemicRegisterRoot extends Component<Props> {
  /**
   * Built once for each root. A screen whose name isn't in `routes` can't be opened from this
   * stack.
   */
  private readonly screens: RouteTable = Object.fromEntries(
    Object.entries<RouteEntry>(CommunityRouteTable).filter(([name]) => routes.includes(name)),
  );
  private resume?: NativeEventSubscription;

  override componentDidMount(): void {
    updateScript(false);
    this.resume = AppState.addEventListener("change", state => {
      if (state === "active") updateScript(false);
    });
  }

  override componentWillUnmount(): void {
    this.resume?.remove();
  }

  override render() {
    // With an empty `keyPage` the header's back button doesn't call the host.
    const { params, keyPage = "" } = this.props;
    return (
      <RootFrame>
        <CommunityStackNavigator
          initialRouteName={FIRST}
          initialParams={{ ...params, keyPage }}
          screens={this.screens}
        />
      </RootFrame>
    );
  }
}
