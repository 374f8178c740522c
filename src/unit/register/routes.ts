import type { RouteTable } from "../../common/RouteTable";
import { EpidemicRegisterInfo } from "./EpidemicRegisterInfo";
import { RegisterNewMember } from "./RegisterNewMember";
import { RegisterTem } from "./temperatures/RegisterTem";
import { AddDevice } from "./thermometer/AddDevice";

const member = () => ({ params: { memberId: "member-1" } });

export const registerRoutes = {
  EpidemicRegisterInfo: { screen: () => EpidemicRegisterInfo, title: "家庭成员" },
  RegisterNewMember: { screen: () => RegisterNewMember, title: "添加家属" },
  RegisterTem: { screen: () => RegisterTem, title: "测温登记", example: member },
  AddDevice: { screen: () => AddDevice, title: "添加测温枪", example: member },
} satisfies RouteTable;
