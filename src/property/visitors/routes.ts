/*
 * Registers the visitor list and the screen that adds or shows a visitor.
 */
import type { RouteTable } from "../../common/RouteTable";
import { VisitorRegistrationDetailPage } from "./VisitorRegistrationDetailPage";
import { VisitorRegistrationListPage } from "./VisitorRegistrationListPage";
import { VisitorFormType } from "./VisitorRegistrationModel";

export const visitorRoutes = {
  VisitorRegistrationListPage: { screen: () => VisitorRegistrationListPage },
  VisitorRegistrationDetailPage: {
    screen: () => VisitorRegistrationDetailPage,
    // Opens the adding form, which does without a record, a list and a callback.
    example: () => ({ nextTitle: "添加访客", fromType: VisitorFormType.add }),
  },
} satisfies RouteTable;
