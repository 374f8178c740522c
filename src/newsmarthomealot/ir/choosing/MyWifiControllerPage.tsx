/*
 * Shows the virtual remotes of one infrared blaster in a grid of two columns, with a cell for
 * adding another at the end. Each load asks for the remotes by the blaster's id, writes that id
 * into every one and appends the add cell. A tap opens the remote's panel or the choice of a new
 * kind. The list is looked at again when the page comes back into view, since those screens may
 * have changed it.
 */
import type { ReactNode } from "react";
import { StyleSheet, Text } from "react-native";
import { colours } from "../../../common/colours";
import { type Loading, PagedList } from "../../../common/lists/PagedList";
import { PagedListView } from "../../../common/lists/PagedListView";
import type { Params } from "../../../common/Navigation";
import { AIoTBasePage } from "../../../common/pages/AIoTBasePage";
import { perDevice } from "../../../common/perDevice";
import { shared } from "../../../common/shared";
import { whenSeenAgain } from "../../../common/whenSeenAgain";
import type { AIoTDeviceRecord } from "../../../smartHome/records";
import { DeviceTypeCatalog } from "../../base/deviceTypes/DeviceTypeCatalog";
import more from "../../images/ic_more_gray.png";
import { irRemoteKinds } from "../remote/IrRemoteKind";
import type { IrVirtualDevice } from "../remote/records";
import { askRemotes } from "../remote/remoteRequests";
import { AddRemoteCell, RemoteCell } from "./RemoteCell";

/** Stands after the last remote. */
const ADD = { isNew: true } as const;
/**
 * The add cell travels in the same list as the remotes, so that the grid places it like any other
 * cell.
 */
type Cell = IrVirtualDevice | typeof ADD;

/**
 * Compares with the one ADD object, so a copy of it would be taken for a remote.
 */
const isNew = (cell: Cell): cell is typeof ADD => cell === ADD;

/** The remotes that an infrared blaster stands in for. */
export class MyWifiControllerPage extends AIoTBasePage<Params & { device: AIoTDeviceRecord }> {
  override titleLabel = { title: "万能遥控器" };
  override bottomLine = { hidden: true };
  override rightButton1 = { image: more, imageSize: { width: 26, height: 6 }, label: "设备详情" };

  /**
   * A successful load holds at least the add cell, so the list is not empty even for a blaster
   * without remotes.
   */
  private readonly remotes = new PagedList<Cell>(() => this.load(), { whole: true });

  /**
   * A remote can be renamed or deleted on the screens opened from here, and this brings the change
   * into the grid.
   */
  override componentDidMount(): void {
    super.componentDidMount();
    whenSeenAgain(this.life, this.props.navigation, this.remotes.lookAgain);
  }

  private load(): Loading<Cell> {
    // Renamed because a remote has a deviceId of its own; pDeviceId carries the blaster's id along
    // to the panel.
    const { deviceId: pDeviceId } = this.params.device;
    return this.rowsOf(askRemotes(pDeviceId), remotes => [
      ...remotes.map(remote => shared({ ...remote, pDeviceId })),
      ADD,
    ]);
  }

  override _rightBtnPress1(): void {
    this.openScreen("AIoTDevicesDetailPage", { isAlarm: true });
  }

  /**
   * Opens a panel only for a kind listed in irRemoteKinds that also has a screen in the catalog; a
   * tap on anything else does nothing. The panel receives reload, so that it can refresh this list
   * itself.
   */
  private readonly openRemote = (device: IrVirtualDevice): void => {
    const isRemote = irRemoteKinds.some(({ deviceType }) => deviceType === device.deviceType);
    const panel = DeviceTypeCatalog.getControlComponment(device);
    if (isRemote && panel) this.openScreen(panel, { device, refreshList: this.remotes.reload });
  };

  /**
   * The blaster goes by the name wifiDevice from here on.
   */
  private readonly addRemote = (): void =>
    this.openScreen("AddControllerPage", { wifiDevice: this.params.device });

  /**
   * isNew narrows the type, so RemoteCell receives real remotes only.
   */
  override renderView(): ReactNode {
    return (
      <PagedListView
        list={this.remotes}
        numColumns={2}
        style={styles.page}
        columnWrapperStyle={grid}
        head={<Text style={styles.heading}>我的虚拟遥控器</Text>}
        end=""
        row={cell =>
          isNew(cell) ? (
            <AddRemoteCell onPress={this.addRemote} />
          ) : (
            <RemoteCell remote={cell} onPress={this.openRemote} />
          )
        }
      />
    );
  }
}

/** What two cells leave of the window lies evenly around them. */
const grid = perDevice(({ width }) => ({
  gap: 0.04 * width,
  paddingHorizontal: 0.04 * width,
  marginBottom: 0.04 * width,
}));

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: "white" },
  heading: { margin: 15, fontSize: 16, color: colours.ink },
});
