/** Somebody in the gateway home of a house, or on the way in. */
export interface FeebiMemberRecord {
  userId: string;
  userName: string;
  tel: string;
  /** What they are to the house. */
  userType: number | string;
  /** 1: they have applied and wait for an answer. */
  status: number | string;
}

export const isApplying = ({ status }: FeebiMemberRecord): boolean => Number(status) === 1;

/** An account of the house, as the gateway lists it. */
export interface FeebiFamilyAccount {
  name: string;
  telephone: string;
  type: number | string;
  /** 0: not yet. */
  userHasInvitated: number | string;
}
