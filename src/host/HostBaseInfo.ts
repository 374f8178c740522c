import type { HouseRecord } from "./HouseRecord";

/** The host's answer to `getInitInfo`, on both smart homes. */
export interface HostBaseInfo {
  loginState?: boolean;
  houseList?: HouseRecord[];
  allHouseList?: HouseRecord[];
  userId?: string;
  username?: string;
  userPhone?: string;
  realName?: string;
  sex?: string | number;
  age?: string | number;
  icon?: string;
  cityName?: string;
  communityName?: string;
  xid?: string;
  unitId?: string;
  /** The greeting on the home's banner. */
  chickenConten?: string;
  smartPermission?: boolean;
  /** The next two belong to the gateway smart home: the house chosen last, and whether it was never opened. */
  chooseFeebiHouseId?: string;
  isFirstOpen?: boolean;
}
