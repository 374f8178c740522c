/*
 * Carries the common behaviour of remote pages: a title bar and menu drawn around the derived
 * page's `renderView`, and requests to the older SDK for codes, control and learning. The keys and
 * the mode live in the state; the mode decides what the right title button does and whether the
 * study hint shows. Learning goes from `_onStudy` through a start request and a result request to
 * `_onStudySuccess` or `_onStudyFailure`, with `studies` telling whether an answer is still
 * wanted. Results go back to the opening page through callbacks in the params.
 */
import { runInAction } from "mobx";
import { Children, createRef, isValidElement, type ReactElement, type ReactNode } from "react";
import type { ImageSourcePropType } from "react-native";
import { LatestQuestion } from "../../../common/LatestQuestion";
import type { RouteName } from "../../../common/Navigation";
import { CommunityBasePage } from "../../../common/pages/CommunityBasePage";
import { makeStyles } from "../../../common/perDevice";
import { any200 } from "../../../common/Requests";
import { ListDialog } from "../../../common/sheets/ListDialog";
import { THEME } from "../../../common/Theme";
import { TextInputDialog } from "../../../common/textInput/TextInputDialog";
import { whole } from "../../../common/whole";
import { events } from "../../../host/events";
import { DeviceType, IrPageMode } from "../../../host/GatewayKitConstants";
import { OriboRequestCode as Code } from "../../../host/OriboRequestCode";
import { isAndroid } from "../../../phone/device";
import menuIcon from "../remote/images/ic_more.png";
import { FeebiIrStudyDialog } from "../remote/widgets/FeebiIrStudyDialog";
import { barFor, startKeysOf, type VezavaIrParams, type VezavaRemote } from "./olderIrPage";
import { askOlderSdk, replyOfOlderSdk } from "./olderSdk";
import { StudyHint } from "./StudyHint";
import type { VezavaIrKey } from "./VezavaIrKey";
import { VezavaIrKeyUtils, withCodes } from "./VezavaIrKeyUtils";
import { VezavaStepTitleBar } from "./VezavaStepTitleBar";

/** Whatever shows a key carries it as `irKey`; it may take the learned one. */
interface KeyButton {
  /**
   * Optional, because a view that draws straight from its `irKey` has nothing to take over.
   */
  setIrKey?(key: VezavaIrKey): void;
}
type KeyView = ReactElement<{ irKey?: VezavaIrKey; children?: ReactNode }>;

interface State {
  keys: VezavaIrKey[];
  mode: number;
}

const KEY_NOT_ADDED = "添加按键失败，请稍后再试";

/**
 * What remotes of the older gateways share: their title bar, renaming and deleting, and what becomes of a key. A page
 * derived from it draws the keys in `renderView`; its route hides the stack's header.
 */
export class VezavaIrBasePage extends CommunityBasePage<VezavaIrParams, State> {
  title = "遥控器";
  rightItemText?: string;
  /**
   * Starts from the keys that were handed over, or a television's, so there is something to draw
   * before `getDeviceIrs` has answered.
   */
  override state: State = {
    keys: this.params.keys ?? VezavaIrKeyUtils.getTvKeys(),
    mode: this.params.mode ?? IrPageMode.NORMAL,
  };

  /**
   * Guards against late answers: once a learning is forgotten, its pending requests must not touch
   * the dialog any more.
   */
  private readonly studies = new LatestQuestion();
  private readonly menu = createRef<ListDialog>();
  private readonly studyDialog = createRef<FeebiIrStudyDialog>();
  private readonly nameDialog = createRef<TextInputDialog>();

  // What a derived page fills in

  _getRightItemIco(): ImageSourcePropType {
    return menuIcon;
  }
  /** Where the remote is renamed, and where its keys are learned. */
  _getSettingPage?(): RouteName;
  _getStudyPage?(): RouteName;
  _getKeyContainerViews?(): KeyView;
  onGetDeviceIrsSuccesRefresh?(keys: VezavaIrKey[]): void;
  /** A key was tapped while the keys are edited. */
  _onClick?(key: VezavaIrKey): void;

  // The remote

  private get isCustom(): boolean {
    return this.params.device?.deviceType === DeviceType.CUSTOM_IR_CONTROL;
  }

  /** How the SDK finds the remote. */
  private get ids() {
    const { uid, deviceId } = this.params.device ?? {};
    return { uid, deviceId };
  }

  /**
   * The names are the menu's rows, in this order, and a tap looks its action up by the same name.
   * Without a device the menu is empty.
   */
  private get actions(): Record<string, () => unknown> {
    if (!this.params.device) return {};
    return {
      修改名称: this.rename,
      进入学习: this.learn,
      ...(this.isCustom && { 编辑按键: () => this._setToEditMode() }),
      删除遥控: this.deleteRemote,
    };
  }

  private readonly rename = (): void => {
    const page = this._getSettingPage?.();
    const onUpdateIrDevice = (remote: VezavaRemote) => {
      const { device } = this.params;
      // The device in the params is shared with whoever opened the page, so the new name is
      // written into it, in an action because it may be observed, before the opener is told.
      if (device) runInAction(() => (device.deviceName = remote.deviceName));
      this.params.onUpdateIrDevice?.(remote);
    };
    if (page) this.openScreen(page, { mode: IrPageMode.EDIT, title: "修改名称", onUpdateIrDevice });
  };

  private readonly learn = (): void => {
    const page = this._getStudyPage?.();
    if (!page) return;
    this.openScreen(page, {
      mode: IrPageMode.STUDY,
      keys: this.state.keys,
      onStudyPageStudySuccess: ({ order, ir }: VezavaIrKey) => {
        // The study page reports a key by its `order`. The code is written into the key object
        // that the state already holds, which React can't notice, hence the forced update.
        const known = VezavaIrKeyUtils.getKey(this.state.keys, order);
        if (known) known.ir = ir;
        this.forceUpdate();
      },
      onStudyPageAddKeySuccess: (key?: VezavaIrKey) => !key && this.showToast(KEY_NOT_ADDED),
    });
  };

  private readonly deleteRemote = async (): Promise<void> => {
    const { device } = this.params;
    if (!device || !(await this.asks({ title: "删除遥控器", text: "确定删除当前遥控器？" }))) return;
    // The opener is told before the page closes, while its callback is still at hand.
    const done = () => {
      this.params.onDeleteIrDevice?.(device);
      this.showToast("删除成功");
      this.closeScreen();
    };
    const reload = () => events.emit("refreshDeviceListNotification");
    // Sends a copy of the device's fields instead of the object itself.
    const request = askOlderSdk(Code.DELETE_DEVICE, { ...whole(device) });
    await this.submit(request, { text: "删除失败", done, reload });
  };

  // Its keys

  _setToEditMode(): void {
    // An own remote always has the key that adds one.
    if (this.state.keys.length < (this.isCustom ? 2 : 1)) this.showToast("没有可编辑的按键");
    else this.setState({ mode: IrPageMode.EDIT });
  }

  /** Loads the codes that were learned. */
  async getDeviceIrs(): Promise<void> {
    const { device, keys } = this.params;
    // Keys from the params win over those that suit the device. If neither exist, the learned keys
    // alone make up the page.
    const templates = keys ?? startKeysOf(device);
    const reply = await this.life.until(replyOfOlderSdk(Code.GET_DEVICE_IRS, this.ids));
    if (reply && !any200(reply)) return;
    // Missing data means different things: without templates it is an empty remote, so `[]`; with
    // templates it counts as a failure, just like no reply at all.
    const learned: VezavaIrKey[] | undefined = reply && (reply.data ?? (templates ? undefined : []));
    if (!learned) {
      this.setState({ keys: [] });
      this._onStudyFailure("获取按钮失败");
    } else if (this.isCustom) this.setState({ keys: [...learned, VezavaIrKeyUtils.getAddBtnKeys()] });
    else if (!templates) this.setState({ keys: learned });
    else {
      // The templates decide which keys there are and the learned ones add their codes; the hook
      // gets the same merged list as the state.
      const merged = withCodes(templates, learned);
      this.setState({ keys: merged });
      this.onGetDeviceIrsSuccesRefresh?.(merged);
    }
  }

  _onSendCode({ order }: VezavaIrKey): void {
    // Nobody waits for the answer, so a key that didn't get through shows no message here.
    askOlderSdk(Code.CONTROL_REMOTE, { ...this.ids, order });
  }

  _onSendCodeWithNoCode(): void {
    this.showToast("该按键未学习，请先学习");
  }

  _onAddIrKey(): void {
    const hint = "请输入按键名称";
    this.nameDialog.current?.show("遥控按键名称", "", hint, false, keyName => {
      // The opener hears of the key only if the answer holds one; the toast comes either way.
      const done = (key?: VezavaIrKey) => {
        if (key) this.params.onStudyPageAddKeySuccess?.(key);
        this.showToast("添加按键成功");
      };
      const request = askOlderSdk<VezavaIrKey>(Code.INFRARED_CREAT_BUTTON, { ...this.ids, keyName });
      this.submit(request, { text: KEY_NOT_ADDED, done });
    });
  }

  /** The SDK can't delete a key: it leaves the page alone. */
  async _onDelete({ order }: VezavaIrKey): Promise<void> {
    if (!(await this.asks({ title: "删除按键", text: "确定删除该按键？" }))) return;
    await this.loadAfter(1000, () => {});
    this.showToast("删除按键成功");
    // Looked up after the question and the wait, as the keys may have been replaced meanwhile. The
    // filter compares objects, so another key with the same `order` would stay.
    const gone = VezavaIrKeyUtils.getKey(this.state.keys, order);
    this.setState(({ keys }) => ({ keys: keys.filter(key => key !== gone) }));
  }

  /** `startKey` turns the appliance on. */
  _onActionChosen(startKey: VezavaIrKey | undefined, key: VezavaIrKey): void {
    const { onOrderChosen, onOrderChosenForScene } = this.params;
    // Only for a scene: a start key that has an `order` but no `deviceIrId` ends the choice here,
    // before any callback runs and with the page still open.
    if (onOrderChosenForScene && startKey?.order && !startKey.deviceIrId) {
      this.showToast("请先将”开/关“按键学习红外码");
      return;
    }
    // Written into the chosen key itself, so both callbacks below receive it together with its
    // start key.
    if (startKey) key.startIrKey = startKey;
    onOrderChosen?.(key);
    onOrderChosenForScene?.(key);
    this.closeScreen();
  }

  /** The view in the layout that shows a key. */
  _getViewByIrKey(key: VezavaIrKey, container = this._getKeyContainerViews?.()): KeyView | undefined {
    // Searches depth first. `toArray` copes with a single child, nested arrays and none at all, so
    // a missing container simply finds nothing.
    for (const child of Children.toArray(container?.props.children)) {
      if (!isValidElement<KeyView["props"]>(child)) continue;
      const { children, irKey } = child.props;
      // A view with children is only searched inside, and its own `irKey` isn't looked at. A miss
      // in one branch lets the loop go on to the next.
      const found = children ? this._getViewByIrKey(key, child) : irKey?.order === key.order && child;
      if (found) return found;
    }
    return undefined;
  }

  // Learning

  /** A refusal leaves the dialog open, for the resident to close. */
  async _onStudy(key?: VezavaIrKey, button?: KeyButton): Promise<void> {
    if (!key) return;
    // Taken before the first wait and asked again after each one: if the resident closes the
    // dialog meanwhile, the answer that arrives is dropped without a toast.
    const isWanted = this.studies.ask();
    // The dialog is handed `irLearnedOut`, so that leaving it also ends the learning at the
    // gateway.
    this.studyDialog.current?.show(key.keyName ?? "", this.irLearnedOut);
    const request = replyOfOlderSdk(Code.INFRARED_STUDY, { ...this.ids, order: key.order });
    const started = await this.life.until(request);
    if (!isWanted()) return;
    // No answer closes the dialog with a toast, whereas an answer that isn't a 200 returns
    // silently on the next line.
    if (!started) this._onStudyFailure("开始学习就失败");
    if (!started || !any200(started)) return;
    const learned = await this.life.until(replyOfOlderSdk(Code.INFRARED_STUDY_RESULT));
    if (!isWanted()) return;
    if (!learned) {
      this._onStudyFailure("学习结果失败了");
      // The gateway had already begun to learn, so it has to be told to stop; a failed start needs
      // no such request.
      this.irLearnedOut();
    } else if (any200(learned)) this._onStudySuccess(key, button);
  }

  /** Ends the learning by asking for the key's code. */
  async irLearnedGetDeviceIr({ deviceIrId, order }: VezavaIrKey, button?: KeyButton): Promise<void> {
    // This request takes the key's `order` under the name `command`, unlike the others on this
    // page.
    const parameters = { uid: this.ids.uid, deviceIrId, command: order };
    const reply = await this.life.until(replyOfOlderSdk(Code.GET_DEVICE_IR, parameters));
    if (!reply) this._onStudyFailure("学习结果失败了");
    else if (any200(reply)) this._onStudySuccess(reply.data, button);
  }

  /**
   * An arrow function, because it is passed to the dialog on its own and still needs `this`.
   */
  private readonly irLearnedOut = (): void => {
    this.studies.forget();
    askOlderSdk(Code.INFRARED_STUDY_OUT, this.ids);
  };

  _onStudySuccess(key?: VezavaIrKey, button?: KeyButton): void {
    if (!key || !button) return;
    this.studies.forget();
    this.studyDialog.current?.hide();
    this.showToast("学习成功");
    // Marks a key as learned; the code itself stays with the gateway.
    key.ir = "12";
    button.setIrKey?.(key);
    this.params.onStudyPageStudySuccess?.(key);
  }

  _onStudyFailure(text = "学习失败，请稍后再试"): void {
    // Forgetting comes first, so that answers still on their way find the learning over and can't
    // bring a second toast.
    this.studies.forget();
    this.studyDialog.current?.hide();
    this.showToast(text);
  }

  // The page

  _onRootViewClick(): void {
    this.menu.current?.hideDialog();
  }

  _onPageStudyFinish(): void {
    this.closeScreen();
  }

  private readonly _onRightItemClick = (): void => {
    const { mode } = this.state;
    // Leaves editing by going back to the normal mode; only otherwise does the button close the
    // adding screens or open the menu. While studying it does nothing.
    if (mode === IrPageMode.EDIT) this.setState({ mode: IrPageMode.NORMAL });
    // The screens on which the remote was added.
    else if (mode === IrPageMode.ADD) this.closeScreen(isAndroid() ? 3 : 4);
    else if (mode !== IrPageMode.STUDY) this.menu.current?.showDialog();
  };

  protected override renderPage(): ReactNode {
    // Read once per drawing, so that the rows and the lookup in `onItemClick` use the same object.
    const { actions } = this;
    const { mode } = this.state;
    return (
      <>
        <VezavaStepTitleBar
          {...barFor(mode, this)}
          onLeftItemClick={this._handleBackPress}
          onRightItemClick={this._onRightItemClick}
        />
        {this.renderView()}
        <ListDialog
          ref={this.menu}
          datas={Object.keys(actions)}
          style={styles.menu}
          listViewStyle={styles.menuBox}
          onItemClick={name => actions[name]()}
        />
        <FeebiIrStudyDialog ref={this.studyDialog} />
        <TextInputDialog ref={this.nameDialog} />
        {(mode === IrPageMode.STUDY || mode === IrPageMode.ADD) && <StudyHint />}
      </>
    );
  }
}

/**
 * Places the menu's box at the right edge, just below the title bar.
 */
const styles = makeStyles(() => ({
  menu: { justifyContent: "flex-start", alignItems: "flex-end", paddingTop: THEME.space.navBarHeight },
  menuBox: { width: 120 },
}));
