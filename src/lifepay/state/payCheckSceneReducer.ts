import { PayConstants, type PayTypeCode } from "../../common/payment/payTypes";
import type { CashierAction } from "./PaySceneActions";

/** What has come of paying in one way. */
export interface ChannelPayState {
  payInfo?: string;
  payStatus: number;
  alertAlready: boolean;
  /** The phone's address, and the one before it. Only 建行悦生活 asks for them. */
  clientIp?: string;
  prevClientIp?: string;
}

const channels = ["weixin", "zhifubao", "ccb", "localpay", "unionpay", "ruifengBankpay"] as const;
export type Channel = (typeof channels)[number];

/** What a cashier keeps outside itself. Of the flags by channel, that of the chosen one is true. */
export interface PayCheckScene extends Record<Channel, boolean> {
  clientPayState: Record<Channel, ChannelPayState>;
  /** The resident should be warned before they leave. */
  shouldAlert: boolean;
  payType: PayTypeCode;
  orderNo?: string;
  alertAlready?: boolean;
}

const { PayTypeUnchoose, PayStatusInitial, PayStatusFail } = PayConstants;

/** Two ways share the number 4, and it always means WeChat. */
const channelOf = (payType: number): Channel | undefined =>
  (({ 4: "weixin", 1: "zhifubao", 2: "ccb", 3: "localpay", 14: "ruifengBankpay" }) as const)[payType];

const forEachChannel = <T>(value: (channel: Channel) => T) =>
  Object.fromEntries(channels.map(channel => [channel, value(channel)])) as Record<Channel, T>;

const untouched = (channel: Channel): ChannelPayState => ({
  payInfo: "",
  payStatus: PayStatusInitial,
  alertAlready: false,
  ...(channel === "ccb" && { clientIp: "", prevClientIp: "" }),
});

const fresh = (): PayCheckScene => ({
  ...forEachChannel(() => false),
  clientPayState: forEachChannel(untouched),
  shouldAlert: false,
  payType: PayTypeUnchoose,
  orderNo: "",
});

function choose(scene: PayCheckScene, payType: PayTypeCode): PayCheckScene {
  const chosen = channelOf(payType);
  return { ...scene, ...forEachChannel(channel => channel === chosen), payType };
}

/** A number without a channel changes nothing. */
function within(scene: PayCheckScene, payType: number, change: Partial<ChannelPayState>): PayCheckScene {
  const channel = channelOf(payType);
  if (!channel) return scene;
  const { clientPayState } = scene;
  return {
    ...scene,
    clientPayState: { ...clientPayState, [channel]: { ...clientPayState[channel], ...change } },
  };
}

/** Without a cashier there is nothing to change: a wallet may answer after the resident has left. */
export function payCheckSceneReducer(
  scene: PayCheckScene | null | undefined,
  action: CashierAction,
): PayCheckScene | null | undefined {
  if (action.type === "InitPayScene") return fresh();
  if (action.type === "ClearOrderNo") {
    const payType = action.data?.payType;
    return payType ? choose(fresh(), payType) : fresh();
  }
  if (!scene) return scene;
  switch (action.type) {
    case "QuitPayScene":
      return null;
    case "ChangePayType": {
      const known = channelOf(action.data) !== undefined;
      return choose(scene, known ? (action.data as PayTypeCode) : PayTypeUnchoose);
    }
    case "GetClientIp": {
      const { clientIp } = scene.clientPayState.ccb;
      return within(scene, PayConstants.PayTypeCCB, { prevClientIp: clientIp, clientIp: action.data });
    }
    case "RetrieveOrderInfo": {
      const { payType, payInfo, orderNo } = action.data;
      const next = within(scene, payType, { payInfo });
      return next === scene ? scene : { ...next, orderNo };
    }
    case "PayStatusChange":
      return within(scene, action.data.payType, { payStatus: action.data.payStatus });
    case "ChangeAlert": {
      const { payType, alertAlready } = action.data;
      return payType === PayTypeUnchoose
        ? { ...scene, alertAlready }
        : within(scene, payType, { alertAlready });
    }
    case "ExitConfirm":
      return confirmExit(scene);
    default:
      return scene;
  }
}

/** Warns once for each way: of a payment that failed, or of one that never began. */
function confirmExit(scene: PayCheckScene): PayCheckScene {
  const channel = channelOf(scene.payType);
  const state = channel && scene.clientPayState[channel];
  const shouldAlert =
    !!state && !state.alertAlready && (state.payStatus === PayStatusFail || state.payInfo === "");
  const next = shouldAlert ? within(scene, scene.payType, { alertAlready: true }) : scene;
  return { ...next, shouldAlert };
}
