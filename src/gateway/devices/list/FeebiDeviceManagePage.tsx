/*
 * Lists the house's devices and opens the screen that fits the one whose pencil was pressed. The
 * rows belong to `ManagedDevices`; this page decides when they load again and hands the opened
 * screens callbacks for what changes there. A changed or deleted device or camera reloads the
 * list, while a remote that was added or renamed alters the rows in place. Changes to remotes also
 * leave a mark that the gateway's devices have changed.
 */
import type { ReactNode } from "react";
import { View } from "react-native";
import { PagedListView } from "../../../common/lists/PagedListView";
import { RetryLine } from "../../../common/views/RetryLine";
import { whenSeenAgain } from "../../../common/whenSeenAgain";
import { GatewayChange, markChanged } from "../../../smartHome/gatewayChanges";
import { kindOf } from "../../base/devices/deviceState";
import { FeebiUtils } from "../../base/devices/FeebiUtils";
import { toNumber } from "../../base/devices/kinds";
import { remotePage } from "../../base/devices/remotePage";
import { DeviceType } from "../../base/FeebiConstants";
import type { FeebiDevice } from "../../base/records";
import { NoDevicesView } from "../../base/views/NoDevicesView";
import { VezavaIrBasePage } from "../../ir/older/VezavaIrBasePage";
import { IrOpener } from "../../ir/remote/irPage";
import type { FeebiIrRemote } from "../../ir/remotes/FeebiIrRemote";
import { FeebiDeviceManageRow } from "./FeebiDeviceManageRow";
import { ManagedDevices, PLACEHOLDER } from "./ManagedDevices";

/** All devices of the house, each with the way to its settings. */
export class FeebiDeviceManagePage extends VezavaIrBasePage {
  override titleLabel = { title: "设备管理" };
  private readonly devices = new ManagedDevices(refused => this.tell(refused));

  override componentDidMount(): void {
    super.componentDidMount();
    this.life.listen("refreshDeviceListNotification", this.reload);
    const ask = () => this.afterOpening(this.devices.list.lookAgain);
    whenSeenAgain(this.life, this.props.navigation, ask);
  }

  /**
   * An arrow in a field keeps its `this` when it is handed to the listener or to another screen.
   */
  private readonly reload = (): void => void this.devices.list.reload();

  /**
   * The order of the cases counts: what `isFbIrDevice` accepts goes to its remote page even if it
   * has an `sn`. A door bell with an `sn` is no camera here and falls through to the general
   * screen.
   */
  private readonly edit = (device: FeebiDevice): void => {
    if (FeebiUtils.isFbIrDevice(kindOf(device))) this.openRemote(device);
    else if (device.sn && toNumber(device.deviceType) !== DeviceType.GW_DOOR_BELL) this.openCamera(device);
    else
      this.openScreen("FeebiModifyDeviceInfo", {
        device,
        deviceList: this.devices.list.listDataSource,
        onModifyDevice: this.reload,
        // This list closes along with the device's screen, unless that was left before the answer.
        onDeleteDevice: () => this.life.after(0, this.reload),
        onAddIr: this.onAddIr,
        ...this.remoteChanges,
      });
  };

  private openRemote(device: FeebiDevice): void {
    // A device without a page of its own leaves the press without effect.
    const found = remotePage(device);
    if (!found) return;
    this.openScreen(found.page, { device, mode: found.mode, type: IrOpener.settings, ...this.remoteChanges });
  }

  private openCamera({ sn, deviceName, deviceNo }: FeebiDevice): void {
    const changes = { deleteCamera: this.reload, modifyCamera: this.reload };
    this.openScreen("XMModifyCameraInfo", { sn, deviceName, deviceNo, ...changes });
  }

  private readonly onAddIr = (remote: FeebiIrRemote): void => {
    markChanged(GatewayChange.devices);
    this.devices.onAddIr(remote);
  };

  /**
   * A new name is written into the row, without a request. A deletion needs the reload: loading
   * keeps the row of an added remote just as long as the gateway still lists it.
   */
  private readonly remoteChanges = {
    onUpdateIrDevice: (remote: FeebiIrRemote): void => {
      markChanged(GatewayChange.devices);
      this.devices.onUpdateIrDevice(remote);
    },
    onDeleteIrDevice: (): void => {
      markChanged(GatewayChange.devices);
      this.reload();
    },
  };

  /** Nothing of a remote: the list stands alone under the stack's header. */
  protected override renderPage(): ReactNode {
    return this.renderView();
  }

  override renderView(): ReactNode {
    // Rows are keyed by their place, because all remotes share the one `PLACEHOLDER`, which has no
    // id. The retry line can stand above rows that did arrive.
    const { devices } = this;
    return (
      <PagedListView
        list={devices.list}
        keyExtractor={(_, place) => String(place)}
        row={device =>
          device === PLACEHOLDER ? (
            <View style={{ height: 0.5 }} />
          ) : (
            <FeebiDeviceManageRow device={device} onEdit={this.edit} />
          )
        }
        head={
          devices.isIncomplete && <RetryLine text="部分设备信息加载失败" onRetry={devices.list.refresh} />
        }
        empty={
          <NoDevicesView start="您当前暂无智能设备" onAdd={() => this.openScreen("FeebiDevicesAddPage")} />
        }
        end=""
      />
    );
  }
}
