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
  unitId?: string;
  roomCode?: string;
  /** A photo of the face. */
  imgUrl?: string;
}

/** By their codes in `sex`. */
export const sexes = ["男", "女"];
