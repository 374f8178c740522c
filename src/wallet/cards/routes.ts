import type { RouteTable } from "../../common/RouteTable";
import type { BankCard } from "../base/BankCard";
import { AddCardPage } from "./AddCardPage";
import { BankCardDetail } from "./BankCardDetail";
import { BankCardList } from "./BankCardList";
import { UnBindCard } from "./UnBindCard";

const cardData: BankCard = {
  bankName: "中国建设银行",
  cardType: "借记卡",
  bankCardNo: "6217001234567890123",
  phone: "13800138000",
  orderId: "1",
  moneyQuota: "1000.00元",
};

export const cardsRoutes = {
  BankCardList: { screen: () => BankCardList, title: "银行卡" },
  AddCardPage: { screen: () => AddCardPage, title: "银行卡绑定" },
  BankCardDetail: { screen: () => BankCardDetail, title: "银行卡", example: () => ({ cardData }) },
  UnBindCard: { screen: () => UnBindCard, title: "解绑银行卡" },
} satisfies RouteTable;
