export const PayConstants = {
  PayStatusInitial: 0,
  PayStatusSuc: 1,
  PayStatusFail: 2,

  /** An order of 0 yuan, which needs no way to pay. */
  PayTypeNone: -1,
  PayTypeUnchoose: 0,
  PayTypeAliPay: 1,
  PayTypeCCB: 2,
  /** The resident has transferred the sum to the office's bank account. */
  PayTypeLocalPay: 3,
  /** Servers know both by one number; no screen offers UnionPay. */
  PayTypeUnionPay: 4,
  PayTypeWeiXin: 4,
  PayTypeRuifengBankPay: 14,
} as const;

/** The number that orders carry as `payType`. */
export type PayTypeCode = -1 | 0 | 1 | 2 | 3 | 4 | 14;

/** These are apps of their own. All other pages to pay on belong to the host, which tells when they close. */
export const walletApps: readonly (PayTypeCode | undefined)[] = [
  PayConstants.PayTypeWeiXin,
  PayConstants.PayTypeAliPay,
];

/** What an estate accepts. */
export interface PayChannelAvailability {
  wechatAvailable?: boolean;
  aliplayAvailable?: boolean;
  yuelifeAvailable?: boolean;
  ruifengBankAvailable?: boolean;
  /** The office's account for transfers; it takes none without a bank's name. */
  bankName?: string;
  accountName?: string;
  account?: string;
}

export interface PayWay {
  payType: PayTypeCode;
  name: string;
  /** The field that tells whether an estate accepts it. */
  offered: keyof PayChannelAvailability;
}

const { PayTypeWeiXin, PayTypeAliPay, PayTypeCCB, PayTypeRuifengBankPay } = PayConstants;

/** The ways to pay online, in the order in which cashiers show them. */
export const payWays: readonly PayWay[] = [
  { payType: PayTypeWeiXin, name: "微信支付", offered: "wechatAvailable" },
  { payType: PayTypeAliPay, name: "支付宝", offered: "aliplayAvailable" },
  { payType: PayTypeCCB, name: "建行悦生活", offered: "yuelifeAvailable" },
  { payType: PayTypeRuifengBankPay, name: "瑞丰银行", offered: "ruifengBankAvailable" },
];
