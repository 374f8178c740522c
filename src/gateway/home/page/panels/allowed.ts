import { isHouseLoading } from "../../../base/houseKnown";
import { managerRefusal, memberRefusal, type Standing } from "../../../base/rights";
import type { GatewayHome } from "../stores/GatewayHome";

const ifAllowed =
  (refusalOf: (standing: Standing) => string | undefined) => (home: GatewayHome, act: () => unknown) => {
    const refusal = refusalOf(home.houseVm.houseBean);
    if (refusal === undefined) return act();
    // Before the server has told, a member looks like an outsider.
    if (home.houseVm.isChecked) return home.refuse(refusal);
    return isHouseLoading() || home.reload();
  };

/** Does what only managers of the house may do. Others read why not. */
export const asManager = ifAllowed(managerRefusal);

/** Does what only members and managers may do. Others read why not. */
export const asMember = ifAllowed(memberRefusal);
