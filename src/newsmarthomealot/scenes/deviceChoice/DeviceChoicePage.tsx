import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import type { Params } from "../../../common/Navigation";
import { AIoTBasePage } from "../../../common/pages/AIoTBasePage";
import { LoadedView } from "../../../common/views/LoadedView";
import { DeviceChoiceList } from "./DeviceChoiceList";
import type { DeviceChoice } from "./DeviceChoiceRow";
import { RoomDevices } from "./RoomDevices";

interface State {
  devices: "loading" | "failed" | "there";
}

/** Lets the resident choose a device by its room. Which devices are offered, and what for, is up to the screen. */
export abstract class DeviceChoicePage<
  Device extends DeviceChoice,
  P extends Params = Params,
> extends AIoTBasePage<P, State> {
  override bottomLine = { hidden: true };
  override state: State = { devices: "loading" };

  protected readonly home = new RoomDevices(refused => this.tell(refused));

  /** What can be chosen in the room that is shown. */
  protected abstract offered(): Device[];
  protected abstract choose(device: Device): void;

  /** Runs when the devices have answered, for whatever else can be chosen; answers whether that has come. */
  protected loadMore(): Promise<boolean> {
    return Promise.resolve(true);
  }

  override componentDidMount(): void {
    super.componentDidMount();
    this.home.rooms.load();
    this.life.after(100, this.loadDevices);
  }

  private readonly loadDevices = async (): Promise<void> => {
    const { devices } = this.home;
    this.setState({ devices: "loading" });
    await this.life.until(devices.load());
    const hasMore = await this.life.until(this.loadMore());
    this.setState({ devices: devices.hasFailed || !hasMore ? "failed" : "there" });
  };

  private readonly chooseDevice = (device: Device): void => this.choose(device);

  override renderView(): ReactNode {
    const { devices } = this.state;
    return (
      <View style={styles.page}>
        <LoadedView of={this.home.rooms}>
          {rooms => (
            <DeviceChoiceList
              rooms={rooms}
              onRoom={this.home.choose}
              devices={this.offered()}
              onDevice={this.chooseDevice}
              isLoading={devices === "loading"}
              onRetry={devices === "failed" ? this.loadDevices : undefined}
            />
          )}
        </LoadedView>
      </View>
    );
  }
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: "white" } });
