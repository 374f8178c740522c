import { makeObservable, observable, observableRef, runInAction } from "mobx";
import type { ReactNode } from "react";
import type { ScreenProps } from "../../../../common/Navigation";
import { CommunityBasePage } from "../../../../common/pages/CommunityBasePage";
import { listFrom } from "../../../../common/replies";
import { shared } from "../../../../common/shared";
import { isAndroid } from "../../../../phone/device";
import { DeviceCategory, DeviceType } from "../../base/FeebiConstants";
import { FeebiRequestCode } from "../../base/FeebiRequestCode";
import type { FeebiDevice } from "../../base/records";
import { sdkRequest } from "../../base/requests/sdkRequest";
import { AddType, type FeebiAddTypeEntry } from "../catalogue";
import { AddStep } from "../FeebiAddPageBean";
import { FeebiDevicesAddVm } from "../FeebiDevicesAddVm";
import { hasGateway } from "../hasGateway";
import { mayScanGateway } from "../mayScanGateway";
import { KindList } from "./KindList";
import { RepeaterChooser } from "./RepeaterChooser";
import { ScanBanner } from "./ScanBanner";

/** Everything that can be added to a gateway's smart home. */
export class FeebiDevicesAddPage extends CommunityBasePage {
  override titleLabel = { title: "添加设备" };
  private readonly vm = new FeebiDevicesAddVm();
  _irRepeaterData: FeebiDevice[] = [];
  isIrRepeater = false;

  constructor(props: ScreenProps) {
    super(props);
    makeObservable(this, { _irRepeaterData: observableRef, isIrRepeater: observable });
    this.vm.getDeviceAddType(0);
  }

  private readonly scan = async (): Promise<void> => {
    if (!(await mayScanGateway(this))) return;
    this.openScreen("FeebiDevicesAddDetail", { pageType: null, pageTitle: null, pageState: AddStep.SCAN });
  };

  readonly _renderRowClick = ({ type, title }: FeebiAddTypeEntry): unknown => {
    const added = { pageType: type, pageTitle: `添加${title}` };
    switch (type) {
      case AddType.SENSORS:
      case AddType.LAMPS:
        return this.openScreen("FeebiDevicesAddSensorPage", added);
      case AddType.TV:
      case AddType.AIR_CONDITIONER:
      case AddType.SET_TOP_BOX:
        return this.chooseRepeater();
      case AddType.CAMERA:
        return this.openScreen("XMAddCameraPage");
      default:
        return this.openScreen("FeebiDevicesAddDetail", { ...added, pageState: null });
    }
  };

  /** Only Android's SDK finds devices by their kind. */
  private async chooseRepeater(): Promise<void> {
    const canAsk = isAndroid() && (await hasGateway(this));
    if (canAsk === undefined) return;
    if (canAsk) {
      const parameters = { deviceType: String(DeviceType.ID_IR_CONTROL_FEEBI) };
      const defaultText = "查询红外转发器失败，请稍后再试";
      const answer = await this.waitFor(
        sdkRequest<FeebiDevice[]>(FeebiRequestCode.GET_DEVICE_WITHTYPE, parameters, { defaultText }),
      );
      if (!answer.ok) {
        this.tell(answer, { first: "desc" });
        return;
      }
      const repeaters = listFrom(answer.data).map(shared);
      if (repeaters.length === 1) {
        this.openRepeater(repeaters[0]);
        return;
      }
      runInAction(() => {
        this._irRepeaterData = repeaters;
      });
    }
    this.showChooser(true);
  }

  private showChooser(isShown: boolean): void {
    runInAction(() => {
      this.isIrRepeater = isShown;
    });
  }

  private openRepeater(device: FeebiDevice): void {
    this.openScreen("FeebiModifyDeviceInfo", { device });
  }

  private readonly follow = (repeater?: FeebiDevice): void => {
    this.showChooser(false);
    if (repeater) this.openRepeater(repeater);
    else
      this.openScreen("FeebiDevicesAddDetail", {
        pageType: DeviceCategory.TELECONTROL,
        pageTitle: "添加红外转发器",
        pageState: null,
      });
  };

  override renderView(): ReactNode {
    return (
      <>
        <KindList vm={this.vm} header={<ScanBanner onPress={this.scan} />} onChoose={this._renderRowClick} />
        <RepeaterChooser
          visible={this.isIrRepeater}
          repeaters={this._irRepeaterData}
          onClose={() => this.showChooser(false)}
          onChoose={this.follow}
        />
      </>
    );
  }
}
