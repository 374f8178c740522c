import type { Yuan } from "../../common/payment/money";

export const BillKind = { monthlyCard: 1, parking: 2 } as const;

/** What was paid for a plate. */
export interface ParkBill {
  change?: Yuan;
  plate?: string;
  /** A `BillKind`. */
  cartype?: number | string;
  depositdate?: string;
  /** The order's number, by which the detail is found. */
  serialNumber?: string;
}

export interface ParkBillDetail {
  plate?: string;
  /** What a monthly card is charged for, or the kind of car. */
  carType?: string;
  validStartDate?: string;
  validEndDate?: string;
  enterTime?: string;
  outTime?: string;
  depositDate?: string;
  depositType?: string;
  depositMoney?: Yuan;
  /** 1: still to be paid. */
  orderStatus?: number | string;
  serialNumber?: string;
}

/** 300 as "¥300.0"; what has decimals stays as it is. */
export const billAmount = (yuan: Yuan = 0): string => `¥${yuan}${String(yuan).includes(".") ? "" : ".0"}`;
