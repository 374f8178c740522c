import {
  DefaultTheme,
  NavigationContainer,
  type NavigationContainerRef,
  type ParamListBase,
} from "@react-navigation/native";
import {
  CardStyleInterpolators,
  createStackNavigator,
  Header,
  type StackNavigationOptions,
} from "@react-navigation/stack";
import { Component, createRef } from "react";
import { View } from "react-native";
import { BackButton } from "../common/bars/BackButton";
import { headerOptions } from "../common/bars/headerOptions";
import type { Navigation, Route } from "../common/Navigation";
import type { RouteTable } from "../common/RouteTable";
import { NetworkManager } from "../host/NetworkManager";
import { showStack } from "./navigationRef";
import { ReturnShield } from "./ReturnShield";
import { screenLayout } from "./screenLayout";

interface Props {
  initialRouteName?: string;
  initialParams?: object;
  screens?: RouteTable;
}

type Container = NavigationContainerRef<ParamListBase>;

/** Some screens lie over the host's page, and let it through. */
const clear = { ...DefaultTheme, colors: { ...DefaultTheme.colors, background: "transparent" } };

const spring = {
  animation: "spring",
  config: {
    stiffness: 1000,
    damping: 500,
    mass: 3,
    overshootClamping: true,
    restDisplacementThreshold: 0.01,
    restSpeedThreshold: 0.01,
  },
} as const;

/** The stack of every screen outside the smart home, under a header with a centred title. */
export class CommunityStackNavigator extends Component<Props> {
  private readonly Stack = createStackNavigator();
  private readonly container = createRef<Container>();

  private hide = () => {};

  override componentDidMount(): void {
    this.hide = showStack(this.container);
  }

  override componentWillUnmount(): void {
    this.hide();
  }

  /** On the first screen, whose parameters carry `keyPage`, the header's back button leads to the host. */
  _handleBackPress(navigation: Navigation, route: Route): void {
    if (route.params?.keyPage) NetworkManager.backToPrevious(route.params.keyPage);
    else if (navigation.canGoBack()) navigation.pop();
  }

  private readonly options = ({
    navigation,
    route,
  }: {
    navigation: unknown;
    route: unknown;
  }): StackNavigationOptions => ({
    ...headerOptions(),
    title: "",
    headerTitleAlign: "center",
    header: props => (
      <ReturnShield>
        <Header {...props} />
      </ReturnShield>
    ),
    headerLeft: () => (
      <BackButton goBack={() => this._handleBackPress(navigation as Navigation, route as Route)} />
    ),
    headerRight: () => <View style={{ width: 40 }} />,
    gestureEnabled: false,
    // In a browser a card would otherwise grow with its content, and no list would scroll.
    cardStyle: { flex: 1, backgroundColor: "transparent" },
    // It would darken the page itself, through the transparent card.
    cardOverlayEnabled: false,
    cardStyleInterpolator: CardStyleInterpolators.forHorizontalIOS,
    transitionSpec: { open: spring, close: spring },
    animation: "slide_from_right",
  });

  /** One route per entry, in the table's order. */
  createStackScreen() {
    const { screens = {} } = this.props;
    return Object.entries(screens).map(([name, entry]) => (
      <this.Stack.Screen
        key={name}
        name={name}
        getComponent={entry.screen}
        options={{ headerShown: entry.isShowHead !== false }}
      />
    ));
  }

  override render() {
    const { initialRouteName = "", initialParams = {}, screens = {} } = this.props;
    // The parameters belong to this opening alone: a later push of the same route must not inherit them.
    const firstRoute =
      initialRouteName in screens ? { name: initialRouteName, params: initialParams } : undefined;
    return (
      <NavigationContainer
        ref={this.container}
        theme={clear}
        initialState={firstRoute && { routes: [firstRoute] }}
      >
        <this.Stack.Navigator screenOptions={this.options} screenLayout={screenLayout}>
          {this.createStackScreen()}
        </this.Stack.Navigator>
      </NavigationContainer>
    );
  }
}
