import {
  type HostCallback,
  type HostMessage,
  hostModule,
  type PlainCallback,
  type YesCallback,
} from "./hostModule";
import type { PayActionRecord, RuifengPayRecord } from "./payments";

/** Photos that the host uploads, each to an address that anybody can open. */
export interface PhotoUpload {
  callBackKey: string;
  way: "0" | "1";
  parameters: Record<string, unknown>;
  /** Where the host asks for an upload token, and the field of the reply's `data` that holds it. */
  hasImageToUpload: {
    qnTokenUrl: string;
    qnTokenWay: "0" | "1";
    qnTokenParams: Record<string, unknown>;
    nqTokenParse: string;
  };
  /** `file://` addresses on the phone. A web address among them stays as it is. */
  images: string[];
}

/** A request that the host sends to the estate's servers with the login that it holds. */
export interface NativeRequest extends Omit<PhotoUpload, "hasImageToUpload" | "images"> {
  /** The service's path: no scheme, no host, no slash in front. */
  requestUrl: string;
  /** With photos the host uploads them first, and puts their addresses, joined by commas, … */
  hasImageToUpload?: PhotoUpload["hasImageToUpload"];
  images?: string[];
  /** … into this one parameter. */
  imageParamerNames?: string;
  /** The alarm records of the smart home name their operation, too. */
  requestId?: string;
}

export interface NetworkManagerModule {
  request(request: NativeRequest, answer: HostCallback): void;
  /** Answers `{ images }`, the photos' addresses in the same order; some hosts call the list `a`. */
  QNUploadRequest(upload: PhotoUpload, answer: HostCallback): void;

  /** A loading indicator that blocks the screen. */
  showLoading(): void;
  /** A loading indicator that lets taps through. */
  startLoading(): void;
  /** Ends either indicator. */
  closeLoading(): void;
  /** A toast. */
  logErrorMsg(message: HostMessage): void;
  /** A line in the host's log. Only `common/log` calls it. */
  logMsg(text: string): void;

  /** Closes the script view; the host shows the page that opened it. */
  backToPrevious(keyPage: string): void;
  backToHomePage(keyPage: string): void;
  /** Closes the script view after a consume card was used: "true" after a payment, "false" after a recharge. */
  closeCurrentPage(paid: "true" | "false"): void;

  /** Answers the resident's `HouseRecord`s. Its first argument is an empty record. */
  fecthRoomList(nothing: object, answer: HostCallback): void;
  /** The same as JSON text: all houses, or those of the current community. */
  fetchRoomListAsync(choice: { currentUnit?: true }): Promise<string>;
  /** Opens the host's page that certifies a house. */
  jumpToHouseIdentification(): void;

  /**
   * The next three open the wallet or the bank's page and answer once the resident has paid, failed or given up, which
   * may take long and may never come. Paid is a result with `code` "200". WeChat's and Alipay's:
   */
  startNativeAction(payment: PayActionRecord, answer: HostCallback): void;
  startRuifengPay(payment: RuifengPayRecord, answer: HostCallback): void;
  /** For recharging a consume card, with Alipay. */
  StartNativePay(payment: PayActionRecord, answer: HostCallback): void;
  /** iPhone: pays for parking. Answers nothing; the event `payResult` may follow. */
  jumpToPay(order: string, money: string): void;
  /** "1": WeChat is installed and can be paid with. */
  isWXAppInstalled(answer: PlainCallback): void;
  /** Opens Alipay's own payment of utility bills, for "WATER", "ELECTRIC", "GAS", "CATV" or "COMMUN". */
  lifePayForAlpay(subBizType: string): void;

  /**
   * The next three answer "1" when the camera or the photos may be used, and ask the resident if need be; but on Android
   * nobody is asked for the camera, and from Android 13 on the photos are always open.
   */
  getCameraPermissions(answer: PlainCallback): void;
  isOpenCameraPermission(answer: PlainCallback): void;
  isOpenPhotoPermission(answer: PlainCallback): void;
  /** Android: whether the permission is there; asks nobody. The name is the system's. */
  hasCameraPermission(permission: string, answer: YesCallback): void;
  /** Android: whether the camera truly opens, once the system has granted the permission. */
  ensureRequestCameraPermission(permission: string, answer: YesCallback): void;
  /** Opens the phone's settings of this app. */
  gotoSysSettingActivity(): void;
  gotoAppSysDetailActivity(): void;

  /** Offers to dial a number. */
  phoneCall(number: string): void;
  keepScreenOn(): void;
  cancelKeepScreenOn(): void;
  /** iPhone: takes a security alarm off the phone's notifications. */
  clearAlarmNotification(nothing: object): Promise<unknown>;

  /** The barrier's plate chooser, which lies over a host page: keeps the chosen plate, … */
  saveCurrentCarNumber(plate: string): void;
  /** … goes on to the function that it was opened for, by its name, … */
  openSwitch(functionName: string): void;
  /** … or closes it. */
  dismissSwitchVC(): void;
}

export const NetworkManager = hostModule<NetworkManagerModule>("NetworkManager");
