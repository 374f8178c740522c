import { headerOptions } from "../../../common/bars/headerOptions";

/** The stack's header without the line under it, for screens that begin with a bar of their own. */
export const lineless = () => ({
  headerStyle: { ...(headerOptions().headerStyle as object), borderBottomWidth: 0 },
});
