/*
 * Registers the amount screen and the checkout that follows it; the checkout has example params
 * because it can't do without a sum and a list of cards.
 */
import type { RouteTable } from "../../common/RouteTable";
import type { BankCard } from "../base/BankCard";
import { TransferAccounts } from "./TransferAccounts";
import { TransferInput } from "./TransferInput";

const card: BankCard = {
  bankName: "中国建设银行",
  cardType: "借记卡",
  bankCardNo: "6217001234567890123",
  phone: "13800001001",
  orderId: "1",
};

export const scanRoutes = {
  TransferInput: { screen: () => TransferInput },
  TransferAccounts: { screen: () => TransferAccounts, example: () => ({ money: "19.99", banklist: [card] }) },
} satisfies RouteTable;
