/*
 * Runs the screen of one remote: it fills the title bar, loads the keys, and carries out naming,
 * deleting, sending and learning. The parameters fix the mode and the opener for the life of the
 * page, and these two decide what the right item, a tap and a long press do. Subclasses draw the
 * keys in renderView and pass keyHandlers to them. The remote's view model answers through the
 * on...Success and on...Failure methods, while key and code work is mostly awaited here. Awaited
 * work goes through life.until in many places, as the page may close meanwhile.
 */
import { runInAction } from "mobx";
import { createRef, type ReactNode } from "react";
import { View } from "react-native";
import { CustomAlertView } from "../../../common/dialogs/CustomAlertView";
import { CommunityBasePage } from "../../../common/pages/CommunityBasePage";
import { makeStyles } from "../../../common/perDevice";
import { ActionSheet } from "../../../common/sheets/ActionSheet";
import { ListDialog } from "../../../common/sheets/ListDialog";
import { THEME } from "../../../common/Theme";
import { TextInputDialog } from "../../../common/textInput/TextInputDialog";
import { RetryLine } from "../../../common/views/RetryLine";
import { events } from "../../../host/events";
import { IrPageMode } from "../../../host/GatewayKitConstants";
import { GatewayChange, markChanged } from "../../../smartHome/gatewayChanges";
import { FeebiUtils } from "../../base/devices/FeebiUtils";
import { FeebiRequestCode } from "../../base/FeebiRequestCode";
import { sdkRequest } from "../../base/requests/sdkRequest";
import { type FeebiIrDeviceCallback, FeebiIrDeviceVm } from "../remotes/FeebiIrDeviceVm";
import { type FeebiIrRemote, remoteId } from "../remotes/FeebiIrRemote";
import { StepBar } from "./bar/StepBar";
import { StepBarStore } from "./bar/StepBarStore";
import { barFor, IrOpener, type IrPageParams, screensOfAdding } from "./irPage";
import type { FeebiIrKey } from "./keys/FeebiIrKey";
import { FeebiIrKeyUtils } from "./keys/FeebiIrKeyUtils";
import { FeebiIrKeyVm, isCustom } from "./keys/FeebiIrKeyVm";
import { LearningTip } from "./LearningTip";
import { FeebiIrCodeVm } from "./learning/FeebiIrCodeVm";
import { FeebiIrStudyDialog } from "./widgets/FeebiIrStudyDialog";
import { type IrKeyHandlers, nameOf } from "./widgets/keyPress";

/**
 * The menu hands back the text that was tapped, and pickAction compares it with this one. Any
 * other text leads to deleting, so a third entry in the menu needs a branch of its own there.
 */
const RENAME = "修改名称";
const DELETE = "删除遥控";
/**
 * The hints of the name dialogs spell out the same 10, so they have to change together.
 */
const NAME_LIMIT = 10;

type KeyAction = [title: string, run: (key: FeebiIrKey) => unknown];

interface State {
  /** A remote was saved here, or a key of an own one added: now there is something to learn. */
  hasNewKeys: boolean;
  /** What can be done with the key that was held last. */
  keyMenu: KeyAction[];
}

/** What all remotes share: their title bar, naming and deleting, and what becomes of a key. Each draws its own keys. */
export class BaseIrPage extends CommunityBasePage<IrPageParams, State> implements FeebiIrDeviceCallback {
  override state: State = { hasNewKeys: false, keyMenu: [] };
  protected override pageStyle = styles.page;

  /**
   * Without a device the page works on a blank remote. The fields below read this one and
   * irPageMode while they are being set, so these two have to stay above them.
   */
  protected readonly remote = this.params.device ?? { deviceNo: "", deviceName: "", deviceType: "" };
  protected readonly irPageMode = this.params.mode ?? IrPageMode.NORMAL;
  private readonly opener = this.params.type;
  /** "1": the keys are learned one by one. */
  private readonly learnType = this.irPageMode === IrPageMode.STUDY ? "1" : "0";
  protected readonly isOwn = isCustom(this.remote);

  protected readonly stepBarStore = new StepBarStore();
  protected readonly irKeyVm = new FeebiIrKeyVm(
    this.opener !== IrOpener.home && this.irPageMode !== IrPageMode.EDIT,
  );
  protected readonly irCodeVm = new FeebiIrCodeVm();
  /**
   * The page passes itself as the callback, so the results of adding, renaming and deleting come
   * back to its methods rather than as return values.
   */
  private readonly irDeviceVm = new FeebiIrDeviceVm(undefined, this);

  private readonly menu = createRef<ListDialog>();
  private readonly keySheet = createRef<ActionSheet>();
  private readonly nameDialog = createRef<TextInputDialog>();
  private readonly studyDialog = createRef<FeebiIrStudyDialog>();
  private readonly memoryAlert = createRef<CustomAlertView>();
  /**
   * Kept outside the state because nothing is drawn from it. pickKeyAction reads it when an entry
   * of the sheet is chosen.
   */
  private heldKey?: FeebiIrKey;

  override componentDidMount(): void {
    super.componentDidMount();
    this.stepBarStore.update({
      ...barFor({ ...this.params, mode: this.irPageMode }),
      onLeftItemClick: this._handleBackPress,
      // Wrapped, because _onRightItemClick is an ordinary method and would lose its this if it
      // were passed bare.
      onRightItemClick: () => this._onRightItemClick(),
    });
    // Puts the starting keys of the device type in place before getIrKeys asks for the stored
    // ones.
    this.init();
    // Closing the page also ends a learning that is under way.
    this.life.whenClosed(this.irCodeVm.stopStudyIrCode);
    this.life.whenClosed(this.irKeyVm.removeNetEventListener);
    this.irKeyVm.getIrKeys(this.remote);
    // The answer is of no use here.
    sdkRequest(FeebiRequestCode.IR_FEEBI_GET_VERSION, { deviceId: String(this.remote.puid) });
    // A remote that is being added is named first, because its keys can't be learned before it is
    // saved.
    if (this.isAdding && this.irPageMode === IrPageMode.STUDY) this.afterOpening(this.askForName);
  }

  private get isAdding(): boolean {
    return this.opener === IrOpener.adding;
  }

  /**
   * Runs on opening and again once a new remote has been saved, so it must bear being repeated.
   */
  private init(): void {
    this.irKeyVm.initIrKeys(this.remote.deviceType);
    if (this.irPageMode === IrPageMode.EDIT) this.irKeyVm.enterEditMode();
    this.showTitle();
  }

  private showTitle(): void {
    const { deviceName, deviceType } = this.remote;
    const title = deviceName || FeebiUtils.getDeviceTypeName(deviceType);
    // The title for choosing an action is set here as well as by barFor, since this update would
    // otherwise put the remote's name over it.
    this.stepBarStore.update({ title: this.irPageMode === IrPageMode.CHOSEN_ACTION ? "添加动作" : title });
  }

  private _onRightItemClick(): void {
    const { irPageMode: mode, opener } = this;
    // The opener is tested before the mode: from the settings the item opens the menu in whatever
    // mode the page is.
    if (opener === IrOpener.settings) this.menu.current?.showDialog();
    else if (mode === IrPageMode.ADD && this.isAdding) this.askForName();
    else if (mode === IrPageMode.ADD) this.closeScreen();
    else if (mode === IrPageMode.STUDY) this.closeScreen(screensOfAdding(this.backStep, this.isOwn));
    else this.menu.current?.showDialog();
  }

  private get backStep(): number {
    return this.params.backStep ?? 1;
  }

  // The remote

  private ask(title: string, hint: string, onSure: (text: string) => unknown, value = ""): void {
    this.nameDialog.current?.show(title, value, hint, false, onSure);
  }

  private askForRemoteName(onSure: (name: string) => unknown): void {
    // Spaces around the name are cut off here, for new remotes and for renamed ones alike.
    this.ask("请输入遥控器名称", "请输入（最多10个字）", name => onSure(name.trim()));
  }

  /** Saves the new remote under its name. */
  private readonly askForName = (): void =>
    this.askForRemoteName(name => {
      // The name is written into the remote itself before that is handed over for saving, and in a
      // MobX action because views may observe it.
      runInAction(() => {
        this.remote.deviceName = name;
      });
      this.irDeviceVm.addIrDevice(this.remote, this.learnType);
    });

  onAddIrDeviceSuccess(remote: FeebiIrRemote): void {
    this.params.onAddIr?.(remote);
    events.emit("refreshDeviceListener", true);
    // Whoever opened the page, and the device list, are told even when the page has closed by now.
    // Only what follows needs it to be open.
    if (this.life.closed) return;
    if (this.irPageMode === IrPageMode.ADD) this.closeScreen(screensOfAdding(this.backStep, false));
    else {
      // The page stays open for learning, so keys and title are set up again for the saved remote.
      this.init();
      // An own remote has no key to learn yet. Its tip waits until _onAddIrKey has added one.
      this.setState({ hasNewKeys: !this.isOwn });
    }
  }

  /** Back to the repeater's settings. An own remote came here without the screen that matches codes. */
  onAddIrDeviceFailure(): void {
    // With a backStep of 3 an own remote closes one screen and the others two. A backStep of 1
    // would give 0 or less, so at least one screen is closed.
    this.closeScreen(Math.max(1, this.backStep - (this.isOwn ? 2 : 1)));
  }

  private readonly pickAction = (action: string): void => {
    if (action === RENAME)
      this.askForRemoteName(name => this.irDeviceVm.updateIrDeviceName(this.remote, name));
    else this.deleteRemote();
  };

  onUpdateIrDeviceNameSuccess(remote: FeebiIrRemote): void {
    this.showTitle();
    this.params.onUpdateIrDevice?.(remote);
  }

  private async deleteRemote(): Promise<void> {
    const question = { title: "删除遥控器", text: "确定删除当前遥控器？", danger: true };
    // The request is sent only after the resident agrees, and the page closes only in
    // onDeleteIrDeviceSuccess.
    if (await this.asks(question)) this.irDeviceVm.customDeleteIrDevice(this.remote);
  }

  onDeleteIrDeviceSuccess(remote: FeebiIrRemote): void {
    events.emit("refreshDeviceListener");
    markChanged(GatewayChange.devices);
    this.params.onDeleteIrDevice?.(remote);
    this.closeScreen();
  }

  // Its keys

  /** For the remotes whose keys are always the same. */
  protected key(code: number): FeebiIrKey {
    // A key that isn't in the loaded list is made from its code, so a fixed layout can be drawn
    // whole at any time.
    return FeebiIrKeyUtils.getKey(this.irKeyVm.irKeys, code) ?? FeebiIrKeyUtils.generateKey(code);
  }

  /** What the keys of a layout do. */
  protected get keyHandlers(): IrKeyHandlers {
    // A long press teaches keys only in the study mode, and not on a remote opened from home.
    // Elsewhere the handler is undefined.
    const isTaught = this.irPageMode === IrPageMode.STUDY && this.opener !== IrOpener.home;
    return {
      mode: this.irPageMode,
      onSendCode: key => this.sendCode(key),
      onSendCodeWithNoCode: this._onSendCodeWithNoCode,
      // A tap renames a key on own remotes only. On the others it does nothing.
      onClick: key => this.isOwn && this._onChangeKeyName(key),
      onActionChosen: this._onActionChosen,
      onDelete: this._onDelete,
      onAddIrKey: this._onAddIrKey,
      onKeyLongClick: isTaught ? this.onHold : undefined,
    };
  }

  /** Whether a key was learned already shows only when the server's keys are here. */
  private readonly onHold = async (key: FeebiIrKey): Promise<void> => {
    const { irKeyVm, irCodeVm, remote } = this;
    // Both loads start at once and both have to finish, but only the first result decides whether
    // the press goes on.
    const loads = Promise.all([irKeyVm.areKeysKnown(remote), irCodeVm.loadTaken(remote)]);
    const [areKeysKnown] = await this.life.until(loads);
    if (areKeysKnown) this.holdKey(key);
  };

  /** A key was held, on a remote that may be taught. */
  protected holdKey(_key: FeebiIrKey): void {}

  protected showKeyMenu(key: FeebiIrKey, keyMenu: KeyAction[]): void {
    this.heldKey = key;
    // The sheet opens after the new state is drawn. Opened earlier, it would still list the
    // actions of the key held before.
    this.setState({ keyMenu }, () => this.keySheet.current?.show());
  }

  private readonly pickKeyAction = (index: number): void => {
    // The index fits because the sheet's items are made from this same list, in the same order.
    const [, run] = this.state.keyMenu[index];
    if (this.heldKey) run(this.heldKey);
  };

  protected sendCode(key: FeebiIrKey): void {
    this.irCodeVm.sendIrCode(this.remote, key, this.learnType);
  }

  /** Of a key that was learned nobody knows before the server's keys are here. */
  private readonly _onSendCodeWithNoCode = async (key: FeebiIrKey): Promise<void> => {
    // When the keys can't be loaded the tap ends here without the toast, as it would claim
    // something that isn't known.
    if (!(await this.life.until(this.irKeyVm.areKeysKnown(this.remote)))) return;
    // Looked at again, because loading may have brought the code. The tap then sends it like that
    // of any learned key.
    if (FeebiIrKeyUtils.hasIrCode(key)) {
      this.sendCode(key);
      return;
    }
    // From home keys can't be taught, so a master is sent to the remote's settings and others are
    // told to wait for the administrator.
    const inHome = this.params.isAddMaster
      ? "该按键还未学习，请先前往遥控器设置进行学习"
      : "该按键还未学习，请待管理员学习后使用";
    this.showToast(this.opener === IrOpener.home ? inHome : "该按键还未学习，请长按按键进行学习操作");
  };

  private readonly _onActionChosen = (key: FeebiIrKey): void => {
    // The opener gets the key before this screen closes.
    this.params.onOrderChosen?.(key);
    this.closeScreen();
  };

  /** Keys need a remote that the server has. One whose naming was put off asks for its name again. */
  private isSaved(): boolean {
    // Not a mere question: for an unsaved remote it also opens the name dialog, and the caller has
    // to stop. The key is not taken up again after the naming.
    if (remoteId(this.remote) !== "") return true;
    this.askForName();
    return false;
  }

  protected readonly _onStudy = async (key: FeebiIrKey): Promise<void> => {
    const { irCodeVm, irKeyVm } = this;
    // The order matters: an unsaved remote asks for its name first. A second tap during an
    // operation is ignored, so two learnings can't overlap.
    if (!this.isSaved() || irCodeVm.isOperating()) return;
    // The dialog gets the function that stops the learning, and is shown before the learning
    // starts so that it can be given up from the beginning.
    this.studyDialog.current?.show(nameOf(key), irCodeVm.stopStudyIrCode);
    const outcome = await this.life.until(irCodeVm.studyIrCode(this.remote, key, irKeyVm));
    // A learning that was ended needs nothing more. Any other outcome closes the dialog first, and
    // then "full" and "failed" get their own treatment.
    if (outcome === "ended") return;
    this.studyDialog.current?.hide();
    if (outcome === "full") this.offerToClear();
    // The server may have a record of it all the same.
    if (outcome === "failed") irKeyVm.loadFromServer(this.remote);
  };

  /**
   * Clearing affects more than the key being learned, as the hint says, so it runs only when the
   * second button is pressed.
   */
  private offerToClear(): void {
    this.memoryAlert.current?.show({
      title: "数据清除",
      messText: "学习按键的数量已达上限，清除后才能重新学习",
      hintText: "数据清除后，之前学习的遥控器按键均需要重新学习才能控制",
      buttons: [{ txt: "取消" }, { txt: "确定", onPress: () => this.irKeyVm.clearIrKey(this.remote) }],
    });
  }

  protected readonly _onDelete = async (key: FeebiIrKey): Promise<void> => {
    const question = { title: "删除按键", text: "确定删除按键？", danger: true };
    if (await this.asks(question)) await this.irKeyVm.deleteIrKey(this.remote, key);
  };

  private readonly _onAddIrKey = async (): Promise<void> => {
    const { irKeyVm, remote } = this;
    // Adding needs a saved remote and the known keys, and the name dialog opens only when both are
    // there.
    if (!this.isSaved() || !(await this.life.until(irKeyVm.areKeysKnown(remote)))) return;
    this.ask("请输入按键名称", "请输入(最多10个字)", async typed => {
      const name = typed.trim();
      // The keys are fetched afresh after the typing, since the list may have changed while the
      // dialog was open. If that fails, nothing is added.
      if (!(await irKeyVm.lookAgain(remote))) return;
      // Names are compared without the spaces around them, so "开 " counts as a repeat of "开".
      if (irKeyVm.irKeys.some(({ keyName }) => keyName.trim() === name)) this.showToast("不能添加重复按键");
      else if (await this.life.until(irKeyVm.addIrKey(remote, name))) this.setState({ hasNewKeys: true });
    });
  };

  protected readonly _onChangeKeyName = (key: FeebiIrKey): void => {
    // The dialog starts with the present name, unlike the one for a new key, which starts empty.
    const rename = (name: string) => this.irKeyVm.updateIrKeyName(this.remote, key, name);
    this.ask("请输入按键名称", "请输入(最多10个字)", rename, key.keyName);
  };

  /**
   * The dialogs are drawn all the time, beside the body and not inside it, so their refs are
   * filled whenever a method wants to show one.
   */
  protected override renderPage(): ReactNode {
    return (
      <>
        <StepBar stepBarStore={this.stepBarStore} />
        <View style={styles.body}>
          {this.state.hasNewKeys && <LearningTip keys={this.isOwn ? "own" : "fixed"} />}
          {this.irKeyVm.hasFailed && (
            <RetryLine text="按键加载失败" onRetry={() => this.irKeyVm.loadFromServer(this.remote)} />
          )}
          {this.renderView()}
        </View>
        <ListDialog
          ref={this.menu}
          datas={[RENAME, DELETE]}
          onItemClick={this.pickAction}
          style={styles.menu}
          listViewStyle={styles.menuBox}
        />
        <ActionSheet
          ref={this.keySheet}
          items={this.state.keyMenu.map(([title]) => title)}
          action={this.pickKeyAction}
        />
        <FeebiIrStudyDialog ref={this.studyDialog} />
        <TextInputDialog ref={this.nameDialog} maxLength={NAME_LIMIT} />
        <CustomAlertView ref={this.memoryAlert} />
      </>
    );
  }

  override renderView(): ReactNode {
    return null;
  }
}

/**
 * The menu is pushed to the upper right, below the title bar, so that it opens under the item that
 * calls it.
 */
const styles = makeStyles(() => ({
  page: { flex: 1, backgroundColor: THEME.colorStyle.irPageColor },
  body: { flex: 1 },
  menu: { justifyContent: "flex-start", alignItems: "flex-end", paddingTop: THEME.space.navBarHeight },
  menuBox: { width: 130 },
}));
