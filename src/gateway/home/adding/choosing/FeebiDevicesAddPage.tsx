/*
 * Shows the main list of things to add, with a scan banner on top, and decides where a choice
 * leads: to a second list, to the page that adds one device, to the camera page or to an infrared
 * repeater. Remotes for a TV, an air conditioner or a set-top box first need the gateway check and
 * then the search for repeaters, whose result decides between going straight on and opening the
 * chooser. The chooser's state lives here; `RepeaterChooser` only reports back.
 */
import type { ReactNode } from "react";
import type { Params } from "../../../../common/Navigation";
import { CommunityBasePage } from "../../../../common/pages/CommunityBasePage";
import { listFrom } from "../../../../common/replies";
import { shared } from "../../../../common/shared";
import { isAndroid } from "../../../../phone/device";
import { toNumber } from "../../../base/devices/kinds";
import { DeviceCategory, DeviceType } from "../../../base/FeebiConstants";
import { FeebiRequestCode } from "../../../base/FeebiRequestCode";
import type { FeebiDevice } from "../../../base/records";
import { sdkRequest } from "../../../base/requests/sdkRequest";
import { AddType, type FeebiAddTypeEntry, mainKinds } from "../catalogue";
import { AddStep } from "../FeebiDevicesAddVm";
import { hasGateway } from "../hasGateway";
import { mayScanGateway } from "../mayScanGateway";
import { KindList } from "./KindList";
import { RepeaterChooser } from "./RepeaterChooser";
import { ScanBanner } from "./ScanBanner";

interface State {
  /**
   * Empty means that a repeater has to be added first, not that the search failed.
   */
  repeaters: FeebiDevice[];
  isChoosing: boolean;
}

/** Everything that can be added to a gateway's smart home. */
export class FeebiDevicesAddPage extends CommunityBasePage<Params, State> {
  override titleLabel = { title: "添加设备" };
  override state: State = { repeaters: [], isChoosing: false };

  /**
   * Opens the detail page at its scan step, past the explanation. With no title given, that page
   * falls back to the one for a gateway.
   */
  private readonly scan = async (): Promise<void> => {
    if (!(await mayScanGateway(this))) return;
    await this.inFront();
    this.openScreen("FeebiDevicesAddDetail", { pageType: null, pageTitle: null, pageState: AddStep.SCAN });
  };

  private readonly choose = ({ kind, title }: FeebiAddTypeEntry): unknown => {
    const added = { pageType: kind, pageTitle: `添加${title}` };
    switch (kind) {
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

  /**
   * Without an answer about the gateway, or without a search result, nothing opens. Otherwise the
   * count decides: one repeater is opened at once, two or more go to the chooser, and none, as in
   * a house without a gateway, opens the chooser with just the entry for adding one.
   */
  private async chooseRepeater(): Promise<void> {
    const isBound = await hasGateway(this);
    if (isBound === undefined) return;
    const repeaters = isBound ? await this.findRepeaters() : [];
    await this.inFront();
    if (repeaters?.length === 1) this.openRepeater(repeaters[0]);
    else if (repeaters) this.setState({ repeaters, isChoosing: true });
  }

  private async findRepeaters(): Promise<FeebiDevice[] | undefined> {
    const kind = DeviceType.ID_IR_CONTROL_FEEBI;
    // Only Android's SDK finds devices by their kind.
    const [code, parameters] = isAndroid()
      ? [FeebiRequestCode.GET_DEVICE_WITHTYPE, { deviceType: String(kind) }]
      : [FeebiRequestCode.GET_ADDED_DEVICE_LIST];
    const defaultText = "查询红外转发器失败，请稍后再试";
    const request = sdkRequest<FeebiDevice[] | null>(code, parameters, { defaultText });
    const found = await this.submit(request);
    // The request for all added devices isn't narrowed by kind, so its answer has to be narrowed
    // here.
    const isRepeater = ({ deviceId }: FeebiDevice) => toNumber(deviceId) === kind;
    return found && listFrom(found.data).filter(isRepeater).map(shared);
  }

  private openRepeater(device: FeebiDevice): void {
    this.openScreen("FeebiModifyDeviceInfo", { device });
  }

  private readonly closeChooser = (): void => this.setState({ isChoosing: false });

  /**
   * The chooser is closed before leaving, so that it isn't still open when the resident comes back
   * to this page.
   */
  private readonly follow = (repeater?: FeebiDevice): void => {
    this.closeChooser();
    if (repeater) this.openRepeater(repeater);
    else
      this.openScreen("FeebiDevicesAddDetail", {
        pageType: DeviceCategory.TELECONTROL,
        pageTitle: "添加红外转发器",
        pageState: null,
      });
  };

  override renderView(): ReactNode {
    const { repeaters, isChoosing } = this.state;
    return (
      <>
        <KindList kinds={mainKinds} header={<ScanBanner onPress={this.scan} />} onChoose={this.choose} />
        <RepeaterChooser
          visible={isChoosing}
          repeaters={repeaters}
          onClose={this.closeChooser}
          onChoose={this.follow}
        />
      </>
    );
  }
}
