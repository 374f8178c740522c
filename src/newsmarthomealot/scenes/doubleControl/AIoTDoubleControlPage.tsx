/*
 * Lists the pairs with an unfinished one below them, and lets the resident fill, exchange, switch,
 * delete or give them all up. DoubleControlStore holds the pairs and makes the requests; this
 * screen opens the device choice, asks for consent and shows the results. Changes to a single pair
 * go through `change`, which sends the request and has the list loaded again, while giving up all
 * pairs has its own path with a fresh load first and a notice at the end.
 */
import { createRef, type ReactNode } from "react";
import { FlatList, Image, View } from "react-native";
import { colours } from "../../../common/colours";
import type { Params } from "../../../common/Navigation";
import { AIoTBasePage } from "../../../common/pages/AIoTBasePage";
import { makeStyles } from "../../../common/perDevice";
import type { Answer } from "../../../common/Requests";
import { ActionSheet } from "../../../common/sheets/ActionSheet";
import { LoadedView } from "../../../common/views/LoadedView";
import { whenSeenAgain } from "../../../common/whenSeenAgain";
import banner from "../../images/doubleControlBanner.png";
import type { DoubleControlPair, PairedDevice } from "./DoubleControlPair";
import { DoubleControlRow } from "./DoubleControlRow";
import { DoubleControlStore } from "./DoubleControlStore";
import { StoppedNotice } from "./StoppedNotice";

interface DoubleControlParams extends Params {
  /** Tells the screen before that this one closes. */
  refreshServiceStatus?(): void;
}

interface State {
  /** The pair whose actions are offered. */
  currentHandleData?: DoubleControlPair;
  /** All pairs have been given up. */
  cancelDialog: boolean;
}

/** Pairs of devices that follow each other with no wire between them. */
export class AIoTDoubleControlPage extends AIoTBasePage<DoubleControlParams, State> {
  override titleLabel = { title: "双控" };
  override rightButton1 = { title: "停用" };
  override state: State = { cancelDialog: false };

  private readonly store = new DoubleControlStore(refused => this.tell(refused));
  private readonly sheet = createRef<ActionSheet>();

  override componentDidMount(): void {
    super.componentDidMount();
    // Tied to the closing itself, so `leave` needn't make this call.
    this.life.whenClosed(() => this.params.refreshServiceStatus?.());
    whenSeenAgain(this.life, this.props.navigation, this.store.doubleControlData.lookAgain);
  }

  private readonly reload = (isChanged = true): Promise<void> =>
    this.waitFor(this.store.reloadPairs(isChanged));

  /** Sends a change of a pair, and shows what has come of it. */
  private async change(request: Promise<Answer<unknown>>): Promise<boolean> {
    let isChanged = false;
    const done = () => {
      isChanged = true;
    };
    const { lookAgain } = this.store.doubleControlData;
    // `reload` is wrapped in a function so that it reads `isChanged` when it runs: true if `done`
    // came first, otherwise still false.
    return Boolean(await this.submit(request, { done, reload: () => this.reload(isChanged), lookAgain }));
  }

  private readonly chooseDevice = (slot: number, pair: DoubleControlPair): void => {
    // Slots are 0 and 1, so `1 - slot` is the other one. A pair without an `automaticId` is the
    // one still being put together: its device is added, whereas in a stored pair it is exchanged.
    this.openScreen("AIoTDoubleDevicePage", {
      otherDevice: pair.devList[1 - slot],
      doubleControlDevices: this.store.doubleControlDevices,
      updateDevice: (device: PairedDevice) =>
        pair.automaticId ? this.replaceDevice(pair, slot, device) : this.addDevice(slot, device),
    });
  };

  private async addDevice(slot: number, device: PairedDevice): Promise<void> {
    const { store } = this;
    // The device has to be set before the new pair is read below, or the check for two devices
    // would miss it.
    store.setNewDevice(slot, device);
    const pair = store.doubleControlAdd;
    if (!pair.devList.every(({ deviceId }) => deviceId)) return;
    // If this fails, the slot filled last is emptied and the other keeps its device, so one more
    // choice is enough to try again.
    if (await this.change(store.createDoubleControl(pair))) store.clearNewPair();
    else store.setNewDevice(slot, {});
  }

  private async replaceDevice(pair: DoubleControlPair, slot: number, device: PairedDevice): Promise<void> {
    // The same device again is no change and costs no request.
    if (device.deviceId === pair.devList[slot].deviceId) return;
    await this.change(this.store.replaceDevice(pair, slot, device));
  }

  private readonly offerActions = (pair: DoubleControlPair): void => {
    // The sheet opens after the state is set, so its first label already fits this pair: 停用 for
    // one that runs, 启用 for one that rests.
    this.setState({ currentHandleData: pair }, () => this.sheet.current?.show());
  };

  private readonly act = async (action: number): Promise<void> => {
    const { currentHandleData: pair } = this.state;
    if (!pair) return;
    const { store } = this;
    // The number is the position in the sheet's `items`: 0 switches the pair on or off, 1 deletes
    // it.
    await this.change(action === 0 ? store.updateDoubleControlStatus(pair) : store.deleteDoubleControl(pair));
  };

  /** Gives up all pairs. */
  override async _rightBtnPress1(): Promise<void> {
    const agreed = await this.asks({
      title: "确定停用此功能吗？",
      text: "温馨提示：此操作将删除所有双控",
      no: "继续运行",
      yes: "停止运行",
    });
    if (!agreed) return;
    const { store } = this;
    const { doubleControlData } = store;
    // Somebody else may have made a pair since. What doesn't arrive can't be deleted.
    await this.waitFor(doubleControlData.load());
    // Without this the deletion would work on an old list and could report success while a newer
    // pair stays.
    if (doubleControlData.hasFailed) return;

    // The deletions run side by side and are judged once all have answered. The first failure in
    // list order stands for the whole: accepted, refused, accepted gives the refusal. With no
    // pairs the result is a success, and the notice still appears.
    const request = Promise.all(store.doubleControlList.map(store.deleteDoubleControl)).then(
      (answers): Answer<unknown> => answers.find(({ ok }) => !ok) ?? { ok: true, data: [], reply: {} },
    );
    if (!(await this.submit(request, { lookAgain: () => this.reload() }))) return;
    // Empties the list on the spot, without asking the server again.
    doubleControlData.take([]);
    this.setState({ cancelDialog: true });
  }

  /**
   * Closing the notice also closes the screen, as there is nothing left on it to manage.
   */
  private readonly leave = (): void => {
    this.setState({ cancelDialog: false });
    this.closeScreen();
  };

  override renderView(): ReactNode {
    const { currentHandleData, cancelDialog } = this.state;
    const { doubleControlData, doubleControlAdd } = this.store;
    return (
      <View style={styles.page}>
        <Image source={banner} style={styles.banner} />
        <LoadedView of={doubleControlData}>
          {pairs => (
            <FlatList
              data={pairs}
              keyExtractor={({ automaticId }) => String(automaticId)}
              renderItem={({ item }) => (
                <DoubleControlRow pair={item} onSlot={this.chooseDevice} onMore={this.offerActions} />
              )}
              ListFooterComponent={<DoubleControlRow pair={doubleControlAdd} onSlot={this.chooseDevice} />}
            />
          )}
        </LoadedView>
        <ActionSheet
          ref={this.sheet}
          items={[currentHandleData?.automaticState ? "停用" : "启用", "删除"]}
          action={this.act}
        />
        <StoppedNotice visible={cancelDialog} onClose={this.leave} />
      </View>
    );
  }
}

/**
 * The banner spans the screen at 750 to 328: a width of 375 gives a height of 164.
 */
const styles = makeStyles(({ width }) => ({
  page: { flex: 1, backgroundColor: colours.ground },
  banner: { width, height: (width * 328) / 750 },
}));
