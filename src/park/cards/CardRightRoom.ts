/** A house of the resident's, as the service for their rights lists it. */
export interface CardRightRoom {
  unit_name?: string;
  building_name?: string;
  room_name?: string;
  /** 5: a monthly card can be applied for in its name. */
  status?: number;
  unit_id?: string | number;
  rid?: string;
  name?: string;
}

const MAY_APPLY = 5;

export const roomLabel = ({ unit_name = "", building_name = "", room_name = "" }: CardRightRoom): string =>
  unit_name + building_name + room_name;

export const mayApply = ({ status, unit_id }: CardRightRoom, unitId: unknown): boolean =>
  Number(status) === MAY_APPLY && String(unit_id) === String(unitId);
