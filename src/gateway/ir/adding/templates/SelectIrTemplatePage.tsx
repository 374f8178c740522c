/*
 * Lets the resident pick a brand and then a model, and carries the codes of that choice over to
 * the page where the new remote is saved. The view model loads both lists on mount and holds the
 * two selected positions; the page only draws them and turns its right title button into the
 * request for codes. That request ends in a toast when there are no codes, or in the next page
 * with a device that holds them.
 */
import type { ReactNode } from "react";
import { View } from "react-native";
import type { ScreenProps } from "../../../../common/Navigation";
import { makeStyles } from "../../../../common/perDevice";
import { CommonNoDataView } from "../../../../common/views/CommonNoDataView";
import { NetworkErrorView } from "../../../../common/views/NetworkErrorView";
import { IrPageMode } from "../../../../host/GatewayKitConstants";
import { FeebiUtils } from "../../../base/devices/FeebiUtils";
import type { IrPageParams } from "../../remote/irPage";
import { BaseStepBarPage } from "../BaseStepBarPage";
import { newRemoteParams } from "../newRemote";
import { FeebiIrTemplateVm } from "./FeebiIrTemplateVm";
import { TemplateList } from "./TemplateList";

/** Gives a new remote the codes of a brand and a model. */
export class SelectIrTemplatePage extends BaseStepBarPage<IrPageParams> {
  private readonly irDevice = this.params.device;
  /**
   * Stands below `irDevice` because fields are set in the order they are written, and this one
   * reads the device's type.
   */
  private readonly vm = new FeebiIrTemplateVm(this.irDevice.deviceType);

  constructor(props: ScreenProps<IrPageParams>) {
    super(props);
    const title = FeebiUtils.getDeviceTypeName(this.irDevice.deviceType);
    this.stepBarStore.update({ title, rightItemText: "下一步", step: 3, maxStep: 4 });
  }

  override componentDidMount(): void {
    super.componentDidMount();
    this.load();
  }

  private readonly load = (): void => void this.waitFor(this.vm.getIrBrands(), false);

  protected override _onRightItemClick(): void {
    // While the lists load there is nothing to pick from, and `getIrCmdData` would wrongly report
    // that there are no brands.
    if (this.vm.refreshing) return;
    const codes = this.vm.getIrCmdData();
    const page = FeebiUtils.getIrPage(this.irDevice.deviceType);
    // The result has `desc` only when there are no codes; this check is also what lets `codes` be
    // spread into the device below.
    if ("desc" in codes) this.showToast(codes.desc);
    else if (!page) this.showToast("无效的操作");
    else this.openScreen(page, newRemoteParams({ ...this.irDevice, ...codes }, IrPageMode.ADD));
  }

  override renderView(): ReactNode {
    const { vm } = this;
    // Comes before the check for an empty list: after a failed first load the brands are empty as
    // well, and the resident would see no way to retry. A retry clears `errMsg`, so the blank page
    // shows while it runs.
    if (vm.errMsg)
      return <NetworkErrorView hintText={`${vm.errMsg}，点击重试`} _clickToRefresh={this.load} />;
    if (vm.irBrands.length === 0)
      return vm.refreshing ? <View style={styles.page} /> : <CommonNoDataView startText="暂无品牌型号" />;
    return (
      <View style={styles.page}>
        <TemplateList
          isSide
          title="品牌列表"
          names={vm.irBrands}
          position={vm.currBrandPosStore}
          onSelect={vm.onIrBrandItemClick}
        />
        <TemplateList
          title="型号列表"
          names={vm.irModels}
          position={vm.currModelPosStore}
          emptyText="暂无型号"
          onSelect={vm.onIrModleItemClick}
        />
      </View>
    );
  }
}

const styles = makeStyles(() => ({
  page: { flex: 1, flexDirection: "row", backgroundColor: "white" },
}));
