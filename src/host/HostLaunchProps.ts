/** What the host hands to a root. */
export interface HostLaunchProps {
  /** The function to open. */
  keyPage?: string;
  /** `HostParams`, as JSON text; the root `EpidemicRegister` alone gets the record itself. */
  params?: string;
  cosumeCardJsonStr?: string;
  orderNo?: string;
  type?: number | string;
  cardId?: string;
  cardName?: string;
  url?: string;
  detailId?: string;
}

/** Who the resident is, and what a function needs on top. Every field reaches the first screen, known here or not. */
export interface HostParams {
  /** The resident towards the community's services, and towards the host's account. */
  xid?: string;
  userId?: string;
  /** The community. Property payment calls the same id `xqId`. */
  unitId?: string;
  xqId?: string;
  unitName?: string;
  roomCode?: string;
  telephone?: string;
  realName?: string;
  /** 1 male, 2 female. */
  sex?: string | number;
  /** The number of the identity card. */
  IDCard?: string;
  headImageUrl?: string;
  /** Whether the resident has a certified house in this community. */
  hasHouse?: boolean;
  /** Their houses: JSON text of `HouseRecord`s. */
  roomList?: string;
  /** The car park's id. */
  park?: string | number;

  /** An order that the host holds, to be paid: its number, who pays, and how many yuan. */
  orderNo?: string;
  payUserId?: string;
  /** Of a merchant's scanned code in fen instead; it comes with the next six. */
  amount?: string | number;
  mchntNm?: string;
  mchntCd?: string;
  transSeq?: string;
  orderId?: string;
  payeeInfo?: string;
  qrCode?: string;
  hasPayPwd?: boolean | number | string | null;

  /** What the barrier's plate chooser goes on to. */
  functionName?: string;
  /** Whether parking may be paid here, and whether the bank account for transfers shows from the start. */
  homeRentCarCash?: boolean | number | string;
  homeAutoTransferMoney?: boolean | number | string;
  homeAutoShowTransferMoney?: boolean | number | string;

  /** The visitor codes of the resident's doors: on Android the JSON text, on an iPhone the list. */
  passwordGroupArray?: string | object[];
  /** The vote or the release strip that a message points to. */
  id?: string | number | null;
  /** The alarm gateway's user of a house: community and room code, with "_" between. */
  uid?: string;
  /** The tapped alarm of the gateway smart home, as JSON text. */
  pushLaunch?: string;
}
