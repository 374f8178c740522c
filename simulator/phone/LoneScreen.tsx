import { useIsFocused } from "@react-navigation/native";
import { Component, useEffect, useRef } from "react";
import type { RouteName, ScreenProps } from "../../src/common/Navigation";
import type { RouteTable } from "../../src/common/RouteTable";
import { shared } from "../../src/common/shared";
import { NetworkManager } from "../../src/host/NetworkManager";
import { CommunityRouteTable } from "../../src/shell/CommunityRouteTable";
import { CommunityStackNavigator } from "../../src/shell/CommunityStackNavigator";
import { kAppKey, kAppSecret } from "../../src/shell/network/AppKeys";
import { keyManager } from "../../src/shell/network/KeyManager";
import { RootFrame } from "../../src/shell/RootFrame";
import { SmartHomeRouteTable } from "../../src/shell/SmartHomeRouteTable";
import { FB, type LoginRecord, replaceFB } from "../../src/smartHome/FB";
import type { AIoTDeviceRecord } from "../../src/smartHome/records";
import { SessionBag } from "../../src/smartHome/SessionBag";
import { resident } from "./resident";

/** Any screen of the product, to be opened without those that lead to it. */
export interface ScreenOpening {
  route: RouteName;
  /** What its opener would pass. Without any, and without a device, it gets the example of its route. */
  params?: object;
  /** The id of a device in the resident's home; the screen gets its record as the parameter `device`. */
  device?: string;
}

export interface LoneScreenProps extends Omit<ScreenOpening, "device"> {
  device?: AIoTDeviceRecord;
  login: LoginRecord;
}

const BLANK = "blank";

function Blank({ navigation, route }: ScreenProps<ScreenOpening>) {
  const focused = useIsFocused();
  const opened = useRef(false);
  useEffect(() => {
    if (!focused) return;
    const { route: name, params } = route.params as ScreenOpening;
    if (opened.current) NetworkManager.backToPrevious(name);
    else navigation.push(name, params);
    opened.current = true;
  }, [focused, navigation, route]);
  return null;
}

/** The blank screen and all of the stack to which the route belongs. Screens of the smart home draw their own title bars. */
function screensAround(route: string): RouteTable | undefined {
  const blank = { [BLANK]: { screen: () => Blank, isShowHead: false } };
  if (route in SmartHomeRouteTable) {
    const bare = Object.entries(SmartHomeRouteTable).map(([name, entry]) => [
      name,
      { ...entry, isShowHead: false },
    ]);
    return { ...blank, ...Object.fromEntries(bare) };
  }
  return route in CommunityRouteTable ? { ...blank, ...CommunityRouteTable } : undefined;
}

/** Leaves what the gateway's home leaves for its screens. */
function enterGatewayHome(): void {
  const { unitId, roomCode } = resident;
  Object.assign(SessionBag, { houseId: roomCode, needRefreshCameraList: "0" });
  Object.assign(FB(), { unitId, roomCode });
}

/** The root of one screen alone. A blank one lies beneath, and going back to that closes the function. */
export class LoneScreen extends Component<LoneScreenProps> {
  private readonly screens = screensAround(this.props.route);

  constructor(props: LoneScreenProps) {
    super(props);
    keyManager.initKey(kAppKey, kAppSecret);
    replaceFB({ ...props.login });
    if (!(props.route in SmartHomeRouteTable)) enterGatewayHome();
  }

  private params(): object {
    const { route, params, device } = this.props;
    const given = device ? { ...params, device: shared(device) } : params;
    return { ...resident, ...(given ?? this.screens?.[route].example?.()) };
  }

  override render() {
    const { route } = this.props;
    if (!this.screens) throw new Error(`No screen has the name ${route}`);
    return (
      <RootFrame>
        <CommunityStackNavigator
          initialRouteName={BLANK}
          initialParams={{ route, params: this.params() }}
          screens={this.screens}
        />
      </RootFrame>
    );
  }
}
