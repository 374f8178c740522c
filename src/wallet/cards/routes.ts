/*
 * Maps the route names of the card screens to their classes, each behind a function, and gives the
 * detail screen an example card to open with.
 */
import type { RouteTable } from "../../common/RouteTable";
import type { BankCard } from "../base/BankCard";
import { AddCardPage } from "./AddCardPage";
import { BankCardDetail } from "./BankCardDetail";
import { BankCardList } from "./BankCardList";
import { UnBindCard } from "./UnBindCard";

/**
 * Sample values in the shape of a real reply. The limit is finished text with its unit, because
 * the detail screen prints it unchanged.
 */
const cardData: BankCard = {
  bankName: "中国建设银行",
  cardType: "借记卡",
  bankCardNo: "6217001234567890123",
  phone: "13800138000",
  orderId: "1",
  moneyQuota: "1000.00元",
};

export const cardsRoutes = {
  BankCardList: { screen: () => BankCardList },
  AddCardPage: { screen: () => AddCardPage },
  BankCardDetail: { screen: () => BankCardDetail, example: () => ({ cardData }) },
  UnBindCard: { screen: () => UnBindCard },
} satisfies RouteTable;
