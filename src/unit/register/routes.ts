/*
 * Names the register's screens for navigation, with example parameters for those that are opened
 * for a house or a member.
 */
import type { RouteTable } from "../../common/RouteTable";
import { EpidemicRegisterInfo } from "./EpidemicRegisterInfo";
import { RegisterNewMember } from "./RegisterNewMember";
import { RegisterTem } from "./temperatures/RegisterTem";
import { AddDevice } from "./thermometer/AddDevice";

/**
 * The parameters sit one level down, under `params`, where the screens read them as
 * `this.params.params`.
 */
const house = () => ({ params: { userId: "user-1001", unitId: "unit-7", roomCode: "room-3-1201" } });
const member = () => ({ params: { memberId: "member-1" } });

export const registerRoutes = {
  EpidemicRegisterInfo: { screen: () => EpidemicRegisterInfo },
  RegisterNewMember: { screen: () => RegisterNewMember, example: house },
  RegisterTem: { screen: () => RegisterTem, example: member },
  AddDevice: { screen: () => AddDevice, example: member },
} satisfies RouteTable;
