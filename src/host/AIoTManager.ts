import {
  type HostCallback,
  type HostMessage,
  hostModule,
  type PlainCallback,
  type YesCallback,
} from "./hostModule";

/** Asks the host's colour wheel: first with its diameter, then for a touched point in the wheel's own coordinates. */
export type ColourWheelRequest =
  { isCreate: 1; width: number; height: number } | { isCreate: 0; x: number; y: number };

/** The `data` of the wheel's answer: `hue` and `sat` from 0 to 1, the others from 0 to 255. */
export interface WheelColour {
  hue: number;
  sat: number;
  r: number;
  g: number;
  b: number;
}

export interface AIoTManagerModule {
  /** A loading indicator that blocks the screen. */
  showLoading(): void;
  /** A loading indicator that lets taps through. */
  startLoading(): void;
  /** Ends either indicator. */
  closeLoading(): void;
  /** A toast. */
  logErrorMsg(message: HostMessage): void;
  /** Closes the script view; the host shows the page that opened it. */
  backToPrevious(keyPage: string): void;
  showTabbar(): void;
  hideTabbar(): void;
  /** Answers a `HostBaseInfo`. Its argument is an empty record. */
  getInitInfo(nothing: object, answer: HostCallback): void;
  /** Opens a page of the host: "1" its login, whose outcome comes as the event `onLoginResult`. */
  jumpToNativeModule(page: { jumpType: "1" }): void;
  /** Counts an analytics event; the value is empty. */
  setMobclickEvent(name: string, value: string): void;
  /** Android: has messages for this smart-home user reach this phone. */
  setJpushTag(userId: string): void;
  /** Plays a ring once, by the name of its file. */
  playNotifyRing(ring: string): void;
  /** iPhone: sends the phone's sound to the loudspeaker. */
  openTheSpeaker(): void;
  /** Offers to dial a number. */
  phoneCall(number: string): void;
  /** Whether the resident sees the smart home now, rather than another tab of the host. */
  isSmartHomePage(answer: YesCallback): void;
  /** Whether the shopping app is installed; the text is empty. */
  isInstallTB(text: string, answer: YesCallback): void;
  /** iPhone: asks the resident if need be, and answers "1" when the camera may be used. */
  getCameraPermissions(answer: PlainCallback): void;
  /** Android: whether the permission is there; asks nobody. The name is the system's. */
  hasCameraPermission(permission: string, answer: YesCallback): void;
  /** Android: whether the camera truly opens, once the system has granted the permission. */
  ensureRequestCameraPermission(permission: string, answer: YesCallback): void;
  /** Opens the phone's settings of this app. */
  gotoSysSettingActivity(): void;
  /** iPhone: whether the phone's position may be read. */
  locationPermission(answer: (error: string | null, granted?: boolean) => void): void;
  /** A point outside the wheel's ring answers an error. */
  getClickLocationColor(request: ColourWheelRequest, answer: HostCallback): void;
}

export const AIoTManager = hostModule<AIoTManagerModule>("AIoTManager");
