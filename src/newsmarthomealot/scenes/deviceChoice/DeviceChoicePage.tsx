import type { ReactNode } from "react";
import { ActivityIndicator, StyleSheet, View } from "react-native";
import { colours } from "../../../common/colours";
import type { Params } from "../../../common/Navigation";
import { AIoTBasePage } from "../../../common/pages/AIoTBasePage";
import { NetworkErrorView } from "../../../common/views/NetworkErrorView";
import { DeviceChoiceList } from "./DeviceChoiceList";
import type { DeviceChoice } from "./DeviceChoiceRow";
import { RoomDevices } from "./RoomDevices";

interface State {
  roomsFailed: boolean;
  devices: "loading" | "failed" | "there";
}

/** Lets the resident choose a device by its room. Which devices are offered, and what for, is up to the screen. */
export abstract class DeviceChoicePage<
  Device extends DeviceChoice,
  P extends Params = Params,
> extends AIoTBasePage<P, State> {
  override bottomLine = { hidden: true };
  override state: State = { roomsFailed: false, devices: "loading" };

  protected readonly home = new RoomDevices();

  /** What can be chosen in the room that is shown. */
  protected abstract offered(): Device[];
  protected abstract choose(device: Device): void;

  /** Runs when the devices have answered, for whatever else can be chosen; answers whether that has come. */
  protected loadMore(): Promise<boolean> {
    return Promise.resolve(true);
  }

  override componentDidMount(): void {
    super.componentDidMount();
    this.loadRooms();
    this.life.after(100, this.loadDevices);
  }

  private readonly loadRooms = async (): Promise<void> => {
    this.setState({ roomsFailed: false });
    await this.life.until(this.home.loadRooms());
    this.setState({ roomsFailed: this.home.rooms.length === 0 });
  };

  private readonly loadDevices = async (): Promise<void> => {
    this.setState({ devices: "loading" });
    const haveCome = await this.life.until(this.home.loadDevices());
    const hasMore = await this.life.until(this.loadMore());
    this.setState({ devices: haveCome && hasMore ? "there" : "failed" });
  };

  private readonly chooseDevice = (device: Device): void => this.choose(device);

  override renderView(): ReactNode {
    const { rooms, choose } = this.home;
    const { roomsFailed, devices } = this.state;
    if (rooms.length > 0)
      return (
        <DeviceChoiceList
          rooms={rooms}
          onRoom={choose}
          devices={this.offered()}
          onDevice={this.chooseDevice}
          isLoading={devices === "loading"}
          onRetry={devices === "failed" ? this.loadDevices : undefined}
        />
      );
    if (roomsFailed) return <NetworkErrorView _clickToRefresh={this.loadRooms} />;
    return (
      <View style={styles.page}>
        <ActivityIndicator accessibilityLabel="加载中" color={colours.green} style={styles.loading} />
      </View>
    );
  }
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: "white" },
  loading: { marginTop: 60 },
});
