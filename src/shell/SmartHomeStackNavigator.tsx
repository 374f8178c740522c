/*
 * Turns a route table into a navigation stack with a container of its own, and reports that stack
 * as the one on screen for as long as it is mounted. Mounting registers the container through
 * `showStack`; unmounting calls what that returned, which brings back the stack beneath.
 */
import {
  NavigationContainer,
  type NavigationContainerRef,
  type ParamListBase,
} from "@react-navigation/native";
import { createStackNavigator } from "@react-navigation/stack";
import { Component, createRef } from "react";
import type { RouteTable } from "../common/RouteTable";
import { showStack } from "./navigationRef";
import { screenLayout } from "./screenLayout";

/** The stack of the smart home. Its screens draw their own title bars; it always opens on the home. */
export class SmartHomeStackNavigator extends Component<{ screens: RouteTable }> {
  /**
   * Made once per instance: a navigator created while rendering would be a new component type each
   * time, and its screens would lose their state.
   */
  private readonly Stack = createStackNavigator();
  private readonly container = createRef<NavigationContainerRef<ParamListBase>>();
  private hide = () => {};

  override componentDidMount(): void {
    // Not earlier, for `showStack` reads the container's ref at once, and it is filled only by
    // mounting.
    this.hide = showStack(this.container);
  }

  override componentWillUnmount(): void {
    this.hide();
  }

  override render() {
    return (
      <NavigationContainer ref={this.container}>
        <this.Stack.Navigator
          screenOptions={{ headerShown: false, cardStyle: { flex: 1 } }}
          screenLayout={screenLayout}
        >
          {Object.entries(this.props.screens).map(([name, { screen, title }]) => (
            <this.Stack.Screen key={name} name={name} getComponent={screen} options={{ title }} />
          ))}
        </this.Stack.Navigator>
      </NavigationContainer>
    );
  }
}
