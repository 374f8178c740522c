import type { RouteTable } from "../../common/RouteTable";
import { EpidemicRegisterInfo } from "./EpidemicRegisterInfo";
import { RegisterNewMember } from "./RegisterNewMember";
import { RegisterTem } from "./RegisterTem";

export const registerRoutes = {
  EpidemicRegisterInfo: { screen: () => EpidemicRegisterInfo, title: "家庭成员" },
  RegisterNewMember: { screen: () => RegisterNewMember, title: "添加家属" },
  RegisterTem: {
    screen: () => RegisterTem,
    title: "测温登记",
    example: () => ({ params: { memberId: "member-1" } }),
  },
} satisfies RouteTable;
