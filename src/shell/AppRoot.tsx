import { Component, type ReactNode } from "react";
import type { Params } from "../common/Navigation";
import { parsed } from "../common/replies";
import { ScreenLife } from "../common/ScreenLife";
import { useLife } from "../common/useLife";
import { askWhoIsThere } from "../gateway/base/house/heardGateways";
import { events } from "../host/events";
import type { HostLaunchProps } from "../host/HostLaunchProps";
import type { SmartHomePushMessage } from "../host/SmartHomePushMessage";
import { SmartHomePushModal } from "../newsmarthomealot/view/nativePush/SmartHomePushModal";
import { isAndroid } from "../phone/device";
import { secrets } from "../phone/secrets";
import { clearFB } from "../smartHome/FB";
import { CommunityRouteTable } from "./CommunityRouteTable";
import { CommunityStackNavigator } from "./CommunityStackNavigator";
import { EntryKeyTable, SMART_HOME } from "./EntryKeyTable";
import { FaultBoundary } from "./FaultBoundary";
import { LifePayEntry } from "./LifePayEntry";
import { kAppKey, kAppSecret } from "./network/AppKeys";
import { keyManager } from "./network/KeyManager";
import { RootFrame } from "./RootFrame";
import { routePush } from "./routePush";
import { updateScript } from "./ScriptUpdate";
import { SmartHomeRouteTable } from "./SmartHomeRouteTable";
import { SmartHomeStackNavigator } from "./SmartHomeStackNavigator";

declare module "../host/events" {
  interface AppEvents {
    /** A pushed message has come. The smart home takes it with `smartHomeStarted`, as soon as its homes are there. */
    messageWaits: undefined;
  }
}

// The phone goes on hearing gateways when none of their screens is there. Their code runs once there is news.
for (const news of ["onLoginResult", "kNotify_logout", "refreshHouse", "baseNotificationJS"] as const)
  events.listen(news, () => askWhoIsThere());

/** The openings of the smart home. The host may open it over itself: messages are for the newest one alone. */
const smartHomes: AppRoot[] = [];
const waiting: SmartHomePushMessage[] = [];

/** Where a key leads that the host should never send. */
const FIRST_OF_ALL = "DoorRemoteView";

/** The root of every function: it turns the host's request into a first screen. */
export class AppRoot extends Component<HostLaunchProps> {
  private readonly life = new ScreenLife();
  private modalRef: SmartHomePushModal | null = null;

  constructor(props: HostLaunchProps) {
    super(props);
    keyManager.initKey(kAppKey, kAppSecret);
    // Another resident may have logged in to the host since the smart home was last open.
    if (props.keyPage === "smartHome") clearFB();
  }

  override componentDidMount(): void {
    if (this.props.keyPage === "smartHome") this._observeNativePush();
    this._observelogout();
    this.sync();
  }

  override componentWillUnmount(): void {
    this.life.end();
  }

  private _observeNativePush(): void {
    smartHomes.push(this);
    this.life.whenClosed(() => {
      smartHomes.splice(smartHomes.indexOf(this), 1);
      if (smartHomes.length === 0) waiting.splice(0);
    });
    const isNewest = () => smartHomes.at(-1) === this;
    this.life.listen("kNotify_nativePush", (message: SmartHomePushMessage | null) => {
      if (!message || !isNewest()) return;
      // An iPhone's host shows messages itself. Our own word to a frozen resident needs the overlay there too.
      if (isAndroid() || message.aiotMT === "MsgForbid_001") waiting.push(message);
      events.emit("messageWaits");
    });
    this.life.listen("smartHomeStarted", () => {
      if (isNewest()) for (const message of waiting.splice(0)) this.route(message);
    });
  }

  private _observelogout(): void {
    this.life.listen("kNotify_logout", loggedIn => {
      if (loggedIn) return;
      this.modalRef?._changeModalVisible(false);
      secrets.forget("varnuUserInfo");
    });
  }

  private route(message: SmartHomePushMessage): void {
    routePush(message, toShow => this.modalRef?._changeModalContent(toShow));
  }

  /** Looks for a newer script and installs it at once. */
  sync(): void {
    updateScript(true);
  }

  _mutableParams(record: Params): Params {
    return { ...record };
  }

  renderNaviGationView(routeName: string | undefined, params: Params): ReactNode {
    if (routeName === SMART_HOME) return <SmartHomeStackNavigator screens={SmartHomeRouteTable} />;
    return (
      <CommunityStackNavigator
        initialRouteName={routeName}
        initialParams={params}
        screens={CommunityRouteTable}
      />
    );
  }

  override render() {
    const keyPage = this.props.keyPage ?? "";
    const host = parsed(this.props.params);
    const params = this._mutableParams(host && typeof host === "object" ? host : {});
    // Its first screen isn't known before the server has been asked.
    if (keyPage === "lifePayList")
      return (
        <RootFrame>
          <LifePayEntry params={params} keyPage={keyPage} />
        </RootFrame>
      );
    const first = Object.hasOwn(EntryKeyTable, keyPage)
      ? EntryKeyTable[keyPage as keyof typeof EntryKeyTable](params, this.props)
      : undefined;
    const { name = FIRST_OF_ALL } = first ?? {};
    return (
      <RootFrame>
        {this.renderNaviGationView(name, { ...params, keyPage, ...first?.added })}
        {/* Messages only ever reach the smart home; elsewhere the overlay's code isn't even run. */}
        {name === SMART_HOME && (
          <FaultBoundary instead={retry => <Restart onTime={retry} />}>
            <SmartHomePushModal
              ref={overlay => {
                this.modalRef = overlay;
              }}
            />
          </FaultBoundary>
        )}
      </RootFrame>
    );
  }
}

/** Soon after a fault the overlay is there again, empty, for the next message. */
function Restart({ onTime }: { onTime(): void }): null {
  useLife(life => life.after(1000, onTime));
  return null;
}
