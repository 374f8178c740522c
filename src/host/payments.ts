/** A payment for the host to start. The first cashier adds the fields that it was opened with. */
export interface PayActionRecord {
  /** See `callBackKey` in `common/Requests`. */
  callBackKey: string;
  parameters: {
    orderNo: string;
    /** What the server made for the wallet; nobody here reads it. */
    payInfo: string;
    /** 1 Alipay, 4 WeChat. */
    payType: number;
  };
  action: "pay";
  /** The order's path, when an earlier order is paid again. */
  requestUrl?: string;
  [field: string]: unknown;
}

/** A payment on the bank's page, signed by the server. */
export interface RuifengPayRecord {
  callBackKey: string;
  signature: string;
  plain: string;
  transId: string;
  gateway: string;
  action: "ruifengpay";
  [field: string]: unknown;
}
