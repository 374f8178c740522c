import type { ReactNode } from "react";
import { CommunityBasePage } from "../../../common/pages/CommunityBasePage";
import { UtilityTiles } from "../../utilities/UtilityTiles";

/** The way to Alipay's payment of utility bills. */
export class AliPayPage extends CommunityBasePage {
  override titleLabel = { title: "支付宝缴费" };

  override renderView(): ReactNode {
    return <UtilityTiles />;
  }
}
