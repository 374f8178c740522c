/*
 * Maps a key sent by the host to the first screen and to the parameters that screen gets besides
 * the host's own. AppRoot looks the key up while it draws, calls the entry with the parsed
 * `params` and the whole launch props, and lays `added` over the parameters and `keyPage`, so an
 * added value wins. Fixed screens come from `opens`, lists with a detail page from `listOrDetail`,
 * and the rest decide by what the host has sent.
 */
import type { ParamsOf, RouteName } from "../common/Navigation";
import { parsed } from "../common/replies";
import type { HostLaunchProps, HostParams } from "../host/HostLaunchProps";
import { CardDetailType } from "../wallet/CardDetailType";

/** Where the smart home begins: it has a stack of its own. */
export const SMART_HOME = "NewAlotHomePage";

interface FirstRoute {
  name: RouteName | typeof SMART_HOME;
  /** What the first screen gets on top of the host's parameters. */
  added?: object;
}

/**
 * `host` is the record parsed from `params`, empty if that can't be read; `launch` holds the props
 * beside it. AppRoot hands only the former on to the screen, so an entry must copy what a screen
 * needs from `launch`.
 */
type Entry = (host: HostParams, launch: HostLaunchProps) => FirstRoute;

/**
 * The type parameter ties `added` to the screen named, so a wrong parameter fails to compile.
 */
const first = <Name extends RouteName>(name: Name, added?: ParamsOf<Name>): FirstRoute => ({ name, added });

const opens =
  <Name extends RouteName>(name: Name, added?: ParamsOf<Name>): Entry =>
  () =>
    first(name, added);

/** A list; with a `detailId` the entry of that id. */
const listOrDetail =
  (list: RouteName, detail: RouteName): Entry =>
  (_, { detailId }) =>
    detailId ? first(detail, { id: detailId }) : first(list);

const { CardRechargeDetailType, CardPayDetailType } = CardDetailType;

/** The front door: what the host may ask for, and the screen that answers. */
export const EntryKeyTable = {
  releaseStripList: opens("ReleaseStripListScene"),
  releaseStripDetail: opens("ReleaseStripDetail", { isMessage: true }),
  alarmWarning: alarmList,
  alarmMsg: opens("AlarmMessageList", { message: "1" }),
  unPayList: opens("UnpayDetailItemList"),
  carRenew: opens("PayCheckScene", { tradition: true }),
  // Nothing is added, because AppRoot draws the smart home's stack without handing it parameters.
  smartHome: (): FirstRoute => ({ name: SMART_HOME }),
  smartHomeMessage: ({ roomCode }) => first("SecrityMessage", { houseId: roomCode, openRoomCode: roomCode }),
  bankCardList: opens("BankCardList"),
  setPayPwd: opens("PayPasswordSet"),
  payCode: opens("PaymentCode"),
  scanpay: opens("TransferInput"),
  feebismartHome: ({ roomCode }) => first("FeebiSmartHomePage", { openRoomCode: roomCode }),
  communityVote: opens("CommunityList"),
  communityVoteDetail: opens("CommunityDetailPage", { isMessage: true }),
  ruvuvUdoPay: (_, { cosumeCardJsonStr }) => first("CardPay", { cosumeCardJsonStr }),
  // The host may send `type` as number or text, hence the conversion: "3" and 3 give the recharge
  // detail, while 4 or no type gives the payment.
  ruvuvUdoPayDetail: (_, { orderNo, type }) =>
    first("CardRechargeAndPayDetail", {
      orderNo,
      currentDetailType: String(type) === "3" ? CardRechargeDetailType : CardPayDetailType,
    }),
  ruvuvUdoRecharge: (_, { cardId, cardName }) => first("CardRechargeCenter", { cardId, cardName }),
  userManager: opens("FeebiMemberManagePage", { isMessage: true }),
  doorVisitorOpenDoorEntry: opens("DoorRemoteView"),
  DoorPasswordView: opens("DoorPasswordView"),
  certificate: opens("certificatePage"),
  returnWork: opens("ReturnToWorkPage"),
  EpidemicRegister: opens("EpidemicRegisterInfo"),
  MyCarView: opens("MyCarPage"),
  ParkingRenewalPage: opens("ParkingRenewalPage"),
  MyMSgCenter: opens("UserMessageCenterPage"),
  ApplyCarLineUp: opens("MySwichPage"),
  kfunction_manager_notice: notice,
  kfunction_manager_property_payment: opens("PropertyPaymentPage"),
  kfunction_manager_repair: listOrDetail("MyReportRepairsPage", "ReportRepairsDetailPage"),
  kfunction_manager_report: listOrDetail("MyCounselPage", "CounselDetailPage"),
  kfunction_manager_praise: listOrDetail("PraiseRewardListPage", "PraiseRewardDetailPage"),
  kfunction_manager_complaint: listOrDetail("MyComplaintPage", "ComplaintDetailPage"),
  kfunction_manager_releasepass: opens("ReleaseSheetListPage"),
  kfunction_manager_visitorregistration: opens("VisitorRegistrationListPage"),
} satisfies Record<string, Entry>;

/** A function of the host. Only the server knows where `lifePayList` begins. */
export type EntryKey = keyof typeof EntryKeyTable | "lifePayList";

/** The terminals of the one house that is known, or else the choice of a house. */
function alarmList({ uid, roomList }: HostParams): FirstRoute {
  // The `uid` needn't be added, as it reaches the screen with the host's own parameters.
  if (uid) return first("AlarmTerminalList", { gatewayList: [] });
  const houses = parsed(roomList);
  // An empty list, two houses or text that isn't JSON all leave this undefined, and the resident
  // chooses.
  const house = Array.isArray(houses) && houses.length === 1 ? houses[0] : undefined;
  if (!house) return first("SecurityAlarmRoomList");
  // With `uid` "U" and `rid` "R" the screen gets "U_R", in place of the empty `uid` the host may
  // have sent.
  return first("AlarmTerminalList", { uid: `${house.uid}_${house.rid}`, gatewayList: [] });
}

const SATISFACTION_SURVEY = "7311108";

function notice({ xid }: HostParams, { type, url }: HostLaunchProps): FirstRoute {
  // A type of 0 or an empty address counts as missing too, and leads to the list of news.
  if (!type || !url) return first("UniteNewsPage");
  const survey = String(type) === SATISFACTION_SURVEY;
  // The `xid` is joined with "&", so the address has to carry a query already. Encoding keeps it
  // one value: "x 1&a=b" becomes "x%201%26a%3Db".
  const added = survey
    ? { title: "满意度调查", uri: `${url}&xid=${encodeURIComponent(xid ?? "")}` }
    : { title: "详情", uri: url };
  return first("WebPageAndroid", added);
}
