/*
 * Mounting starts one search through the view model, and what is drawn then follows the view
 * model's state: a countdown while the Android search runs, after it the hints for an empty
 * result, and otherwise the list of bells. Each row is handed `addDevice`, which passes its bell
 * to the `add` prop and shows the refusal that comes back, if there is one, in the alert.
 */
import { Observer } from "mobx-react";
import { Component, createRef, type ReactNode } from "react";
import { FlatList } from "react-native";
import { colours } from "../../common/colours";
import { CustomAlertView } from "../../common/dialogs/CustomAlertView";
import type { BasePage } from "../../common/pages/BasePage";
import { FeebiDevicesAddStartView } from "../../common/views/FeebiDevicesAddStartView";
import type { DoorBellLanRecord } from "./DoorBellModel";
import { DoorBellRow } from "./DoorBellRow";
import type { DoorBellVm } from "./DoorBellVm";
import { NoDoorBellView } from "./NoDoorBellView";

/** Why a bell wasn't added. */
export interface BellRefusal {
  title: string;
  messText: string;
}

/**
 * The opposite advice to that of `UNHEARD`, which tells the resident that no reset is needed.
 */
export const RESET_FIRST = "建议门铃重置初始化后重新添加";
/** Reset now, a bell that has been registered all the same would be out of reach. */
export const UNHEARD: BellRefusal = {
  title: "网络异常",
  messText: "门铃可能已添加，无需重置，请稍后再次添加",
};

interface Props {
  page: Pick<BasePage, "waitFor" | "showToast" | "_handleBackPress">;
  vm: DoorBellVm;
  /** Gives a bell its password and registers it; answers what went wrong. */
  add(bell: DoorBellLanRecord): Promise<BellRefusal | undefined>;
}

/** The search for the wired bells on the home's network, and those that it found, each to be added. */
export class NearbyDoorBells extends Component<Props> {
  private readonly alert = createRef<CustomAlertView>();
  /**
   * Not kept in the state, since nothing drawn depends on it and a second press must see it at
   * once.
   */
  private isAdding = false;

  override componentDidMount(): void {
    this.props.vm.getDoorBellList();
  }

  private readonly addDevice = async (bell: DoorBellLanRecord): Promise<void> => {
    const { page, vm, add } = this.props;
    // A bell with `isInitPassword` 1 goes on all the same when `hasTried` answers true for it.
    if (bell.isInitPassword === 1 && !vm.hasTried(bell)) {
      page.showToast("请重置门铃设备");
      return;
    }
    // A press while another bell is being added is dropped, not queued.
    if (this.isAdding) return;
    this.isAdding = true;
    const refusal = await page.waitFor(add(bell));
    this.isAdding = false;
    if (!refusal) return;
    const understood = { txt: "知道了", txtStyle: { color: colours.ink } };
    this.alert.current?.show({ ...refusal, buttons: [understood] });
  };

  override render(): ReactNode {
    return (
      <>
        <Observer>{() => this.currentView()}</Observer>
        <CustomAlertView ref={this.alert} />
      </>
    );
  }

  private currentView() {
    const { vm, page } = this.props;
    // Asked first, so that the empty hints can't replace a running countdown. The timeout button
    // clears this flag, and the two cases below then decide.
    if (vm.isAndroidSearch)
      return (
        <FeebiDevicesAddStartView
          timeout={60}
          tips="正在搜索设备"
          isCameraIPC
          cancelBtnClick={page._handleBackPress}
          timeoutBtnClick={() => vm.setAndroidSearch(false)}
        />
      );
    if (vm.showEmptyMsg) return <NoDoorBellView hasFailed={vm.hasFailed} />;
    return (
      <FlatList
        data={vm.deviceDataSource}
        keyExtractor={({ deviceId }) => deviceId}
        renderItem={({ item }) => <DoorBellRow rowData={item} addDevice={this.addDevice} />}
      />
    );
  }
}
