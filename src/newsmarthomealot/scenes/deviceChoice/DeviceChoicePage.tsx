import { runInAction } from "mobx";
import type { ReactNode } from "react";
import { ActivityIndicator, StyleSheet, View } from "react-native";
import { answerOf, type Failed } from "../../../common/callbacks";
import { colours } from "../../../common/colours";
import type { Params } from "../../../common/Navigation";
import { AIoTBasePage } from "../../../common/pages/AIoTBasePage";
import { NetworkErrorView } from "../../../common/views/NetworkErrorView";
import { userInGroup } from "../../home/base/FB";
import { DeviceChoiceList } from "./DeviceChoiceList";
import type { DeviceChoice } from "./DeviceChoiceRow";
import type { RoomChoice } from "./RoomTabLabel";

type Request = (
  body: ReturnType<typeof userInGroup>,
  onSuccess: () => void,
  onFailure: Failed,
) => Promise<void>;

/** What the choice of a device uses of its store, which toasts refusals by itself. */
export interface DeviceChoiceStore<Device> {
  /** The rooms, and first the entry that stands for all of them; nothing until the rooms have come. */
  readonly groupList: RoomChoice[];
  readonly groupDeviceList: Device[];
  queryGroupList: Request;
  queryDeviceList: Request;
}

const nothing = (): void => {};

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

  protected abstract readonly store: DeviceChoiceStore<Device>;
  /** Fills `groupDeviceList` with the devices of one room, or of all. */
  protected abstract offer(groupId: RoomChoice["groupId"]): void;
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
    await this.life.until(this.store.queryGroupList(userInGroup(), nothing, nothing));
    this.setState({ roomsFailed: this.store.groupList.length === 0 });
  };

  private readonly loadDevices = async (): Promise<void> => {
    this.setState({ devices: "loading" });
    const { ok: haveCome } = await this.life.until(
      answerOf((done, fail) => this.store.queryDeviceList(userInGroup(), done, fail)),
    );
    this.offerChosenRoom();
    const hasMore = await this.life.until(this.loadMore());
    this.offerChosenRoom();
    this.setState({ devices: haveCome && hasMore ? "there" : "failed" });
  };

  private offerChosenRoom(): void {
    this.offer(this.store.groupList.find(({ isSelect }) => isSelect)?.groupId);
  }

  private readonly chooseRoom = (chosen: RoomChoice): void => {
    runInAction(() => {
      for (const room of this.store.groupList) room.isSelect = room === chosen;
    });
    this.offerChosenRoom();
  };

  private readonly chooseDevice = (device: Device): void => this.choose(device);

  override renderView(): ReactNode {
    const { groupList, groupDeviceList } = this.store;
    const { roomsFailed, devices } = this.state;
    if (groupList.length > 0)
      return (
        <DeviceChoiceList
          rooms={groupList}
          onRoom={this.chooseRoom}
          devices={groupDeviceList}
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
