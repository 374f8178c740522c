import type { RouteTable } from "../../common/RouteTable";
import { VisitorRegistrationDetailPage } from "./VisitorRegistrationDetailPage";
import { VisitorRegistrationListPage } from "./VisitorRegistrationListPage";
import { VisitorFormType } from "./VisitorRegistrationModel";

export const visitorRoutes = {
  VisitorRegistrationListPage: { screen: () => VisitorRegistrationListPage, title: "访客登记" },
  VisitorRegistrationDetailPage: {
    screen: () => VisitorRegistrationDetailPage,
    title: "访客登记",
    example: () => ({ nextTitle: "添加访客", fromType: VisitorFormType.add }),
  },
} satisfies RouteTable;
