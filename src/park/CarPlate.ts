/** A plate of the resident's with its monthly card, as the car park lists it. Any field may be missing. */
export interface CarPlate {
  plate?: string;
  /** A `CardState`; it may come as a text. */
  useState?: number | string;
  /** 4: shared by a neighbour. */
  type?: number | string;
  /** 0: a monthly card can be applied for. */
  status?: number;
  /** What the card is charged for, and the yuan a month. */
  chargename?: string;
  rate?: number;
  /** The card's last day, in seconds since the epoch; 0 or nothing without one. */
  end?: number | string;
  /** Why an application was refused. */
  memo?: string;
  /** The card's button applies for a monthly card, whatever its state. */
  isApply?: boolean;
}

export const CardState = { none: 0, valid: 1, unpaid: 4 } as const;

export const isShared = ({ type }: CarPlate): boolean => Number(type) === 4;
