import type { Answer } from "../common/Requests";
import type { HostParams } from "../host/HostLaunchProps";
import type { HouseRecord } from "../host/HouseRecord";
import { askUnit } from "./askUnit";
import { houseCodes } from "./houseCodes";

/** Somebody who is registered as living in a house. */
export interface HouseholdMember {
  id: string;
  name: string;
  /** 0 male, 1 female; mostly as text. */
  sex?: string | number;
  /** The number of the identity card. Passes call it `idcardNo`. */
  idCode?: string;
  idcardNo?: string;
  telephone?: string;
  /** 0: the resident on whom the house is registered. */
  type?: number;
  unitId?: string | number;
  roomCode?: string;
  /** A photo of the face. */
  imgUrl?: string;
}

interface Wish {
  passType: number | string;
  applyType: number | string;
}

/** Who in a house may still apply for a pass of this kind. */
export const loadMembers = (
  params: HostParams,
  house: HouseRecord,
  wish: Wish,
): Promise<Answer<HouseholdMember[]>> =>
  askUnit("ncov/pass-voucher/member-list", { ...params, ...houseCodes(house), ...wish });
