import { VarnuUserType } from "./VarnuUserType";

/** A house of the host's account. */
export interface HouseRecord {
  /** The community's id. */
  uid: string;
  /** The room code. */
  rid: string;
  /** A `VarnuUserType`, or another role: 1 tenant, 3 family. Some hosts send digits as text. */
  type: number | string;
  building_name: string;
  room_name: string;
  /** The community's name. */
  unit_name: string;
  /** The same name again; only the lists of `NetworkManager` carry it, and what follows up to `name`. */
  unitName?: string;
  /** The building's code. */
  bid?: string;
  /** The whole address, as residents read it. */
  address?: string;
  /** The person registered on the house. */
  name?: string;
  /** Added by the smart home: building and room, and the room code. */
  groupName?: string;
  groupId?: string;
}

/** Whether the house counts as the resident's own. */
export const isCertified = ({ type }: HouseRecord): boolean =>
  Number(type) === VarnuUserType.OWNER || Number(type) === VarnuUserType.OFFICIALER;
