/*
 * Ties the two member screens to their route names, each behind a function that returns the
 * component when called.
 */
import type { RouteTable } from "../../../common/RouteTable";
import { FeebiInviteFamilyMember } from "./FeebiInviteFamilyMember";
import { FeebiMemberManagePage } from "./FeebiMemberManagePage";

export const memberRoutes = {
  FeebiMemberManagePage: { screen: () => FeebiMemberManagePage },
  FeebiInviteFamilyMember: { screen: () => FeebiInviteFamilyMember },
} satisfies RouteTable;
