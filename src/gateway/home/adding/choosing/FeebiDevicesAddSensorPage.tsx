import type { ReactNode } from "react";
import type { Params } from "../../../../common/Navigation";
import { CommunityBasePage } from "../../../../common/pages/CommunityBasePage";
import { type FeebiAddTypeEntry, kindsBehind } from "../catalogue";
import { KindList } from "./KindList";

interface SensorParams extends Params {
  /** 6: sensors, 7: lamps; as a text or a number. */
  pageType?: string | number;
  pageTitle?: string;
}

/** The kinds of sensors, or of lamps, that can be added. */
export class FeebiDevicesAddSensorPage extends CommunityBasePage<SensorParams> {
  override titleLabel = { title: this.params.pageTitle };

  private readonly choose = ({ title, kind }: FeebiAddTypeEntry): void =>
    this.openScreen("FeebiDevicesAddDetail", { pageType: kind, pageTitle: title, pageState: null });

  override renderView(): ReactNode {
    return <KindList kinds={kindsBehind[Number(this.params.pageType)] ?? []} onChoose={this.choose} />;
  }
}
