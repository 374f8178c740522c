import type { ColourWheelRequest } from "./AIoTManager";
import { type HostCallback, hostModule, type PlainCallback, type YesCallback } from "./hostModule";
import type { NativeSdkModule } from "./NativeSdk";

/** The ZigBee gateway SDK, and what the host does for the gateway smart home. */
export interface DevovuVazarozModule extends NativeSdkModule {
  /** Answers a `HostBaseInfo`. Its argument is an empty record. */
  getInitInfo(nothing: object, answer: HostCallback): void;
  /** The smart home has been opened: `isFirstOpen` is false from now on. */
  saveFirstOPenState(): void;
  /** Opens a page of the host: "1" its login, "2" the certification of a house. */
  jumpToNativeModule(page: { jumpType: "1" | "2" }): void;
  /** Keeps the `rid` of the house chosen last, which `getInitInfo` answers as `chooseFeebiHouseId`. */
  saveLastChooseHouse(rid: string): void;
  /** The SDK lets go of the house and its gateway. */
  clearAll(): void;
  /** The next two turn a gateway's password into the form that the estate's servers keep, and back. */
  encryptStr(text: string, answer: PlainCallback): void;
  decryptStr(cipher: string, answer: PlainCallback): void;
  /** Whether alarms of a gateway reach this phone; the name is that of the gateway's account. */
  resetFeebiPushServiceEnable(push: { gatewayName: string; enable: 1 | 0 }): void;
  stopPlayAlarm(): void;
  /** Screens of this name take no more news from the SDK. */
  clearDelegate(name: string): void;
  /** Prepares the colour wheel, or tells the colour at a point of it: a `WheelColour` in `data`. */
  getClickLocationColor(request: ColourWheelRequest, answer: HostCallback): void;
  /** Android: whether the resident sees the smart home now, rather than another tab of the host. */
  isSmartHomePage(answer: YesCallback): void;
}

export const DevovuVazaroz = hostModule<DevovuVazarozModule>("DevovuVazaroz");
