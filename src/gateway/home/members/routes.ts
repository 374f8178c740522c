import type { RouteTable } from "../../../common/RouteTable";
import { FeebiInviteFamilyMember } from "./FeebiInviteFamilyMember";
import { FeebiMemberManagePage } from "./FeebiMemberManagePage";

export const memberRoutes = {
  FeebiMemberManagePage: { screen: () => FeebiMemberManagePage, title: "成员管理" },
  FeebiInviteFamilyMember: { screen: () => FeebiInviteFamilyMember, title: "邀请成员" },
} satisfies RouteTable;
