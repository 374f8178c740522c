import type { ScreenProps } from "../../../common/Navigation";
import { HostOrderCashier } from "./HostOrderCashier";
import type { PayCheckSceneParams } from "./PayCheckSceneParams";
import { StatementCashier } from "./StatementCashier";

/** The cashier of the first edition. With `tradition` it takes the money for an order of the host. */
export const PayCheckScene = (props: ScreenProps<PayCheckSceneParams>) =>
  props.route.params?.tradition ? <HostOrderCashier {...props} /> : <StatementCashier {...props} />;
