import type { ReactNode } from "react";
import type { Params, ScreenProps } from "../../../../common/Navigation";
import { CommunityBasePage } from "../../../../common/pages/CommunityBasePage";
import { AddType, type FeebiAddTypeEntry } from "../catalogue";
import { FeebiDevicesAddVm } from "../FeebiDevicesAddVm";
import { KindList } from "./KindList";

interface SensorParams extends Params {
  /** 6: sensors, 7: lamps; as a text or a number. */
  pageType?: string | number;
  pageTitle?: string;
}

const lists: Record<string, number> = { [AddType.SENSORS]: 1, [AddType.LAMPS]: 2 };

/** The kinds of sensors, or of lamps, that can be added. */
export class FeebiDevicesAddSensorPage extends CommunityBasePage<SensorParams> {
  override titleLabel = { title: this.params.pageTitle };
  private readonly vm = new FeebiDevicesAddVm();

  constructor(props: ScreenProps<SensorParams>) {
    super(props);
    this.vm.getDeviceAddType(lists[String(this.params.pageType)]);
  }

  private readonly choose = ({ title, deviceType }: FeebiAddTypeEntry): void =>
    this.openScreen("FeebiDevicesAddDetail", { pageType: deviceType, pageTitle: title, pageState: null });

  override renderView(): ReactNode {
    return <KindList vm={this.vm} onChoose={this.choose} />;
  }
}
