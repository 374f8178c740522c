/*
 * Maps the route names of prepayment to their pages, each behind a function, so a page class is
 * read when the function is called and not when the table is built.
 */
import type { RouteTable } from "../../../common/RouteTable";
import { LifePaymentPage } from "./LifePaymentPage";
import { LifePrePayDiscount } from "./LifePrePayDiscount";
import { PaymentSurePage } from "./PaymentSurePage";

export const prepaymentRoutes = {
  LifePrePayDiscount: { screen: () => LifePrePayDiscount },
  LifePaymentPage: { screen: () => LifePaymentPage },
  PaymentSurePage: {
    screen: () => PaymentSurePage,
    // The page reads paymentConfigs as soon as it is constructed, so it can't open without params.
    example: () => ({
      house: { rid: "room-3-1201", address: "锦绣花园3栋1201" },
      time: { timeStr: "1年", month: 12 },
      paymentConfigs: [{ id: 1, showLable: "物业管理费", money: "3436.80" }],
    }),
  },
} satisfies RouteTable;
