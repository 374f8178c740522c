import { DeviceEventEmitter, NativeModules } from "react-native";
import type { SelectedWifi } from "./AIoTWifIManager";
import type { SmartHomePushMessage } from "./SmartHomePushMessage";

/** What has changed in the cloud smart home: the payload of `updateMain`. */
export const HomeChange = {
  devices: 1,
  /** Family groups, or the house that is bound to one. */
  families: 2,
  rooms: 3,
  scenes: 4,
} as const;
export type HomeChange = (typeof HomeChange)[keyof typeof HomeChange];

/** Several events wrap JSON text so. */
interface Wrapped {
  message: string;
}

/**
 * Events by name, with their payloads. An area adds those of its own beside its screens:
 * `declare module "../host/events" { interface AppEvents { plateAdded: { plate: string } } }`.
 */
export interface AppEvents {
  // From the host, to every function.
  /** 0 or nothing once the resident has logged out. */
  kNotify_logout: number | boolean | undefined;
  /** The cloud smart home gets a record, which has a `userId` after a login; the gateway's gets 1. */
  onLoginResult: { userId?: string } | number;
  /** The resident's houses have changed: JSON text of `HouseRecord`s, or nothing. */
  refreshHouse: string | undefined;
  /** 1 when the resident may use the smart home. */
  onRefreshPermission: number | string;
  /** On an iPhone: the host's tab with the smart home comes up, and goes. */
  currentViewWillAppear: undefined;
  currentViewDisappear: undefined;
  refreshPageState: undefined;
  /** "appBecomeActive": the app is in front again. */
  nativeEventNotify: { nativeEventNotifyType: string };
  /** The name of a screen to open. */
  gotoTargetRnPage: string;
  selectedWifiCallback: SelectedWifi;

  // From the host, to one function.
  kNotify_nativePush: SmartHomePushMessage;
  /** The resident has left the current family group. */
  familyChange: undefined;
  nativeShowGuide: undefined;
  /** A new greeting for the gateway home's banner. */
  updateChickenMessage: string;
  /** An alarm of either gateway has arrived, and one was tapped. */
  notifyJS: Wrapped | undefined;
  pushAlarmMessage: Wrapped;
  /** `refreshMembersState` "1": the resident has joined the gateway home, "0": they have left it. */
  baseNotificationJS: Wrapped;
  /** "1" or "2": the host's camera pages have closed. */
  refreshCameraState: Wrapped;
  /** A gateway's door lock can be opened from afar now (1), or no longer. */
  onLockControlState: { uid: string | number; state: number };
  /** There are new alarm records. */
  refreshNow: undefined;
  /** A shop has charged the payment code: JSON text of `payCode` and `orderNo`. */
  scanPayComplete: string;
  unionPayCodeLogOut: undefined;
  /** On Android, how a payment in WeChat ended: 0 paid; otherwise `resp` is JSON text with a `desc`. */
  WX_PAY_RESULT_: { code: number | string; resp?: string };
  /** The id of a vote to open. */
  notifyJsToMessage: string | number;
  /** A door has opened on a remote command. */
  ReceiveRemoteOpenDoorSucceedMessage: { deviceId: string; cmdId: string };

  /** Android, for React Native itself: see `WindowEdges`. */
  keyboardDidHide: { endCoordinates: object };

  // Between screens.
  /** A function that the host had opened over others has closed. */
  functionClosed: undefined;
  /**
   * True when something may have been paid: the record of a payment or a cashier is left. The older cashier tells of every
   * outcome, without a value.
   */
  payResult: boolean | undefined;
  updateMain: HomeChange;
  /** The id of the family group that is current now. */
  updatefamilyGroupNotify: string;
  /** A message has arrived untapped (true), or was tapped. */
  kNotify_refreshSafeStatus: { status: boolean; noti?: SmartHomePushMessage };
  kNotify_refreshMemberStatus: object;
  getDeviceCompepete: { isDeleteDataway: boolean };
  showAddSecurityGuideView: undefined;
  /** The name of a new family group. */
  showGuideView: string;
  kNotify_deleteWifiDoorLock: undefined;
  smartHomeStarted: undefined;
  /** The family group whose invitation the overlay shows. */
  invitationShown: string;
  kNotify_refresh_carList: object | undefined;
  /** The text that visitor codes are searched for. */
  kSearchKeywordNotification: string;
  addIThinkTerminalNotification: undefined;
  backFromAlarmMessage: Promise<unknown> | undefined;
  /** A gateway was deleted (true), or bound. */
  deleteGatewayNotification: { isDeleteDataway: boolean };
  /** True when a remote has come or learned, nothing when one has gone. */
  refreshDeviceListener: true | undefined;
  refreshDeviceListNotification: undefined;
  refreshSenceList: { refreshList: true };
}

export type EventName = keyof AppEvents;
type Payload<Name extends EventName> = undefined extends AppEvents[Name]
  ? [payload?: AppEvents[Name]]
  : [payload: AppEvents[Name]];

/**
 * On an iPhone these come from single modules, which stay silent until they are told of a listener. What they send
 * arrives in the same stream as everything else.
 */
const iphoneSources: Partial<Record<EventName, string>> = {
  refreshPageState: "AIoTWifIManager",
  selectedWifiCallback: "AIoTWifIManager",
  ReceiveRemoteOpenDoorSucceedMessage: "RemoteOpenDoorEmitter",
};

/**
 * Named events, from the host and between screens. `emit` runs all listeners before it returns. Screens listen
 * through their base page, which ends the listening with the screen.
 */
export const events = {
  emit<Name extends EventName>(name: Name, ...[payload]: Payload<Name>): void {
    DeviceEventEmitter.emit(name, payload);
  },
  /** Returns what ends the listening. */
  listen<Name extends EventName>(name: Name, listener: (payload: AppEvents[Name]) => void): () => void {
    const source = NativeModules[iphoneSources[name] ?? ""];
    const subscription = DeviceEventEmitter.addListener(name, listener);
    source?.addListener?.(name);
    return () => {
      subscription.remove();
      source?.removeListeners?.(1);
    };
  },
};
