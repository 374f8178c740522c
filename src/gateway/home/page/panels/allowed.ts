import { managerRefusal, memberRefusal, type Standing } from "../../../base/rights";
import type { GatewayHome } from "../stores/GatewayHome";

const ifAllowed =
  (refusalOf: (standing: Standing) => string | undefined) => (home: GatewayHome, act: () => unknown) => {
    const refusal = refusalOf(home.houseVm.houseBean);
    return refusal === undefined ? act() : home.refuse(refusal);
  };

/** Does what only managers of the house may do. Others read why not. */
export const asManager = ifAllowed(managerRefusal);

/** Does what only members and managers may do. Others read why not. */
export const asMember = ifAllowed(memberRefusal);
