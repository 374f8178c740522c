/*
 * Lists the devices that can set an automation off and keeps the number of the marked one. What
 * follows depends on its kind: a climate or door sensor leads to a further screen that asks for
 * the reading or state, while the others are handed straight to the opener with a fixed condition.
 * The bar's button and its handler both go by `chosen`, so they speak of the same device.
 */
import type { ReactNode } from "react";
import { Text, View } from "react-native";
import { PagedList } from "../../../../common/lists/PagedList";
import { CommunityBasePage } from "../../../../common/pages/CommunityBasePage";
import { FeebiUtils } from "../../../base/devices/FeebiUtils";
import { askGatewayIfAny } from "../../../base/houseKnown";
import type { FeebiDevice } from "../../../base/records";
import { feebiCommonStyle } from "../../../base/views/feebiCommonStyle";
import { GatewayDeviceList } from "../../../base/views/GatewayDeviceList";
import { GatewayDeviceRow } from "../../../base/views/GatewayDeviceRow";
import { FeebiTaskModel } from "../FeebiTaskModel";
import { isClimate, isDoor } from "../triggers";
import type { TriggerParams } from "./TriggerParams";

interface DeviceParams extends TriggerParams {
  /** Of the device that counts so far. */
  uId: FeebiDevice["uId"];
}

/**
 * Serves twice: an empty hint keeps a device off the list, and the marked row shows its hint as
 * detail.
 */
const hintOf = ({ deviceId, zoneType }: FeebiDevice): string =>
  FeebiUtils.getTaskConditionIndicate(deviceId, zoneType);

/** Chooses the device that sets an automation off. */
export class FeebiTaskCondition extends CommunityBasePage<DeviceParams, Pick<DeviceParams, "uId">> {
  override titleLabel = { title: "触发条件" };
  /** Held by its number: a list that is loaded anew marks it again. */
  override state = { uId: this.params.uId };
  private readonly model = new FeebiTaskModel();
  private readonly list = new PagedList<FeebiDevice>(
    // Every device that can set something off has a hint.
    () => askGatewayIfAny(() => this.rowsOf(this.model.getDeviceList(), devices => devices?.filter(hintOf))),
    { whole: true },
  );

  override componentDidMount(): void {
    super.componentDidMount();
    this.list.reload();
  }

  private isChosen({ uId }: FeebiDevice): boolean {
    // Compared as text, so that 12 and "12" are the same device.
    return String(uId) === String(this.state.uId);
  }

  /**
   * Searched anew at each use instead of being stored: it is undefined until the list has loaded,
   * and again if a reload no longer brings the device.
   */
  private get chosen(): FeebiDevice | undefined {
    return this.list.listDataSource.find(device => this.isChosen(device));
  }

  protected override bar() {
    const { chosen } = this;
    // With no device marked there is no button at all, so nothing can be confirmed too early.
    if (!chosen) return {};
    return { rightButton1: { title: isClimate(chosen) || isDoor(chosen) ? "下一步" : "完成" } };
  }

  override _rightBtnPress1(): void {
    const { chosen } = this;
    if (!chosen) return;
    // These two kinds need one more answer. The conditions match those in `bar`, so "下一步" stands
    // wherever another screen follows.
    if (isClimate(chosen)) this.openScreen("FeeibiSensirionChoosenPage", { deviceInfo: chosen });
    else if (isDoor(chosen)) this.openScreen("FeebiDoorsensor", { deviceInfo: chosen });
    else {
      this.closeScreen();
      // Nothing is left to ask for the other kinds, so each gets the same pair, condition 2 with
      // data 1.
      this.params.getSelectDeviceInfo({ ...chosen, condition: 2, data: 1 });
    }
  }

  override renderView(): ReactNode {
    return (
      <GatewayDeviceList
        page={this}
        list={this.list}
        head={
          this.list.listDataSource.length > 0 && (
            <View style={feebiCommonStyle.conditionHeaderContainer}>
              <Text style={feebiCommonStyle.conditionHeaderText}>请选择以下某一设备作为触发条件</Text>
            </View>
          )
        }
        row={device => (
          <GatewayDeviceRow
            device={device}
            detail={this.isChosen(device) ? hintOf(device) : undefined}
            selected={this.isChosen(device)}
            onPress={() => this.setState({ uId: device.uId })}
          />
        )}
        none="还没有能够触发的设备哦"
        link="添加"
      />
    );
  }
}
