/*
 * Carries the logic of a remote's page, while a derived page draws the keys. `state.keys` and
 * `state.mode` decide what is shown; the params bring the device, the keys to start with and the
 * callbacks that take results back to the opener. Requests go to the older SDK, mostly with the
 * device's `ids`. Learning a key takes two requests in a row, and `studies` tells whether the
 * attempt is still the current one. Mounting loads no codes: `getDeviceIrs` has to be called for
 * that.
 */
import { runInAction } from "mobx";
import { Children, createRef, isValidElement, type ReactElement, type ReactNode } from "react";
import { type ImageSourcePropType, Text } from "react-native";
import { colours } from "../../../common/colours";
import type { RouteName } from "../../../common/Navigation";
import { CommunityBasePage } from "../../../common/pages/CommunityBasePage";
import { makeStyles } from "../../../common/perDevice";
import { any200 } from "../../../common/Requests";
import { ListDialog } from "../../../common/sheets/ListDialog";
import { THEME } from "../../../common/Theme";
import { TextInputDialog } from "../../../common/textInput/TextInputDialog";
import { events } from "../../../host/events";
import { DeviceType, IrPageMode } from "../../../host/GatewayKitConstants";
import { OriboRequestCode as Code } from "../../../host/OriboRequestCode";
import { LatestQuestion } from "../../../newsmarthomealot/home/base/LatestQuestion";
import { isAndroid } from "../../../phone/device";
import menuIcon from "../../ir/remote/images/ic_more.png";
import { FeebiIrStudyDialog } from "../../ir/remote/widgets/FeebiIrStudyDialog";
import { barFor, startKeysOf, type VezavaIrParams, type VezavaRemote } from "./olderIrPage";
import { askOlderSdk, replyOfOlderSdk } from "./olderSdk";
import type { VezavaIrKey } from "./VezavaIrKey";
import { VezavaIrKeyUtils, withCodes } from "./VezavaIrKeyUtils";
import { VezavaStepTitleBar } from "./VezavaStepTitleBar";

/** Whatever shows a key carries it as `irKey`; it may take the learned one. */
interface KeyButton {
  /**
   * Called once the key has been learned, with the same key object, whose `ir` is then set.
   */
  setIrKey?(key: VezavaIrKey): void;
}
/**
 * `_getViewByIrKey` reads just these two props: `children` to go deeper, `irKey` to compare.
 */
type KeyView = ReactElement<{ irKey?: VezavaIrKey; children?: ReactNode }>;

interface State {
  keys: VezavaIrKey[];
  mode: number;
  /** Tells for a moment how keys are learned. */
  showsHint: boolean;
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
   * Keys from the params are the opener's own objects, not copies, so a change to a key's `ir`
   * shows there too.
   */
  override state: State = {
    keys: this.params.keys ?? VezavaIrKeyUtils.getTvKeys(),
    mode: this.params.mode ?? IrPageMode.NORMAL,
    showsHint: this.params.mode === IrPageMode.STUDY || this.params.mode === IrPageMode.ADD,
  };

  /**
   * Each `ask()` makes the attempts before it unwanted. Where its result is dropped, the call
   * serves only to end the current attempt.
   */
  private readonly studies = new LatestQuestion();
  private readonly menu = createRef<ListDialog>();
  private readonly studyDialog = createRef<FeebiIrStudyDialog>();
  private readonly nameDialog = createRef<TextInputDialog>();

  override componentDidMount(): void {
    super.componentDidMount();
    if (this.state.showsHint) this.life.after(3000, () => this.setState({ showsHint: false }));
  }

  // What a derived page fills in

  _getRightItemIco(): ImageSourcePropType {
    return menuIcon;
  }
  /** Where the remote is renamed, and where its keys are learned. */
  _getSettingPage(): RouteName | undefined {
    // As long as this is undefined, the menu still offers renaming, but choosing it opens nothing.
    // The same holds for `_getStudyPage` and learning.
    return undefined;
  }
  _getStudyPage(): RouteName | undefined {
    return undefined;
  }
  _getKeyContainerViews(): KeyView | undefined {
    return undefined;
  }
  /**
   * Called by `getDeviceIrs` only after codes were merged into templates, not for a custom remote
   * or one without templates.
   */
  onGetDeviceIrsSuccesRefresh(_keys: VezavaIrKey[]): void {}
  /** A key was tapped while the keys are edited. */
  _onClick(_key: VezavaIrKey): void {}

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
   * The menu finds an action by its place, and places shift: at 2 a custom remote has editing, any
   * other has deleting. Names and functions must therefore come from the same list.
   */
  private get actions(): [name: string, run: () => unknown][] {
    if (!this.params.device) return [];
    return [
      ["修改名称", this.rename],
      ["进入学习", this.learn],
      ...(this.isCustom ? [["编辑按键", () => this._setToEditMode()] as [string, () => void]] : []),
      ["删除遥控", this.deleteRemote],
    ];
  }

  private readonly rename = (): void => {
    const page = this._getSettingPage();
    // The name is changed in an action because MobX may be observing the device; the opener hears
    // of it afterwards.
    const onUpdateIrDevice = (remote: VezavaRemote) => {
      const { device } = this.params;
      if (device) runInAction(() => (device.deviceName = remote.deviceName));
      this.params.onUpdateIrDevice?.(remote);
    };
    if (page) this.openScreen(page, { mode: IrPageMode.EDIT, title: "修改名称", onUpdateIrDevice });
  };

  private readonly learn = (): void => {
    const page = this._getStudyPage();
    const { keys } = this.state;
    // Looks the key up in the state as it is when the callback runs, since keys may have been
    // replaced while the study page was open. The key is changed in place, which React doesn't
    // notice, hence `forceUpdate`.
    const onStudyPageStudySuccess = ({ order, ir }: VezavaIrKey) => {
      const known = VezavaIrKeyUtils.getKey(this.state.keys, order);
      if (known) known.ir = ir;
      this.forceUpdate();
    };
    const onStudyPageAddKeySuccess = (key?: VezavaIrKey) => {
      if (!key) this.showToast(KEY_NOT_ADDED);
    };
    const told = { onStudyPageStudySuccess, onStudyPageAddKeySuccess };
    if (page) this.openScreen(page, { mode: IrPageMode.STUDY, keys, ...told });
  };

  private readonly deleteRemote = async (): Promise<void> => {
    const { device } = this.params;
    // Without a device the question isn't even asked.
    if (!device || !(await this.asks({ title: "删除遥控器", text: "确定删除当前遥控器？" }))) return;
    const done = () => {
      events.emit("refreshDeviceListNotification");
      this.params.onDeleteIrDevice?.(device);
      this.showToast("删除成功");
      this.closeScreen();
    };
    await this.submit(askOlderSdk(Code.DELETE_DEVICE, { ...device }), { text: "删除失败", done });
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
    const templates = keys ?? startKeysOf(device);
    const reply = await this.life.until(replyOfOlderSdk(Code.GET_DEVICE_IRS, this.ids));
    if (reply && !any200(reply)) return;
    // Decides between "nothing learned yet" and "failed". A good reply without data means an empty
    // list if there are no templates. With templates, or without any reply, `learned` stays
    // undefined, which empties the keys and shows the failure. A refusal has already returned
    // above and leaves the keys as they were.
    const learned: VezavaIrKey[] | undefined = reply?.data ?? (reply && !templates ? [] : undefined);
    if (!learned) {
      this.setState({ keys: [] });
      // Borrowed for its toast, but it also ends an attempt at learning and hides the dialog.
      this._onStudyFailure("获取按钮失败");
    } else if (this.isCustom) this.setState({ keys: [...learned, VezavaIrKeyUtils.getAddBtnKeys()] });
    else if (!templates) this.setState({ keys: learned });
    else {
      const merged = withCodes(templates, learned);
      this.setState({ keys: merged });
      // Gets the merged keys handed over, as `this.state` may not hold them yet.
      this.onGetDeviceIrsSuccesRefresh(merged);
    }
  }

  /**
   * Nobody waits for the reply, so a failure isn't shown here.
   */
  _onSendCode({ order }: VezavaIrKey): void {
    askOlderSdk(Code.CONTROL_REMOTE, { ...this.ids, order });
  }

  _onSendCodeWithNoCode(): void {
    this.showToast("该按键未学习，请先学习");
  }

  _onAddIrKey(): void {
    const hint = "请输入按键名称";
    this.nameDialog.current?.show("遥控按键名称", "", hint, false, keyName => {
      // The opener hears of the new key only if the SDK sends it along; the toast comes either
      // way. This page's own `state.keys` doesn't change.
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
    // Looked up after the wait, so in the keys of that moment. The filter compares objects, not
    // orders: one key goes at most, and none if the order isn't found.
    const gone = VezavaIrKeyUtils.getKey(this.state.keys, order);
    this.setState(({ keys }) => ({ keys: keys.filter(key => key !== gone) }));
  }

  /** `startKey` turns the appliance on. */
  _onActionChosen(startKey: VezavaIrKey | undefined, key: VezavaIrKey): void {
    const { onOrderChosen, onOrderChosenForScene } = this.params;
    // Only a scene insists on a learned start key. One with an `order` but no `deviceIrId` keeps
    // the page open; no start key at all is accepted.
    if (onOrderChosenForScene && startKey?.order && !startKey.deviceIrId) {
      this.showToast("请先将”开/关“按键学习红外码");
      return;
    }
    // Has to come before the callbacks, which receive this same key object with its start key
    // attached.
    if (startKey) key.startIrKey = startKey;
    onOrderChosen?.(key);
    onOrderChosenForScene?.(key);
    this.closeScreen();
  }

  /** The view in the layout that shows a key. */
  _getViewByIrKey(key: VezavaIrKey, container = this._getKeyContainerViews()): KeyView | undefined {
    // Searches depth first and returns the first match in layout order. It sees only elements
    // passed as children, not what a component renders by itself.
    for (const child of Children.toArray(container?.props.children)) {
      if (!isValidElement<KeyView["props"]>(child)) continue;
      const { children, irKey } = child.props;
      // A child with children of its own is only searched inside; its own `irKey` isn't compared.
      // So a view that shows a key must not have children, or it won't be found.
      const found = children ? this._getViewByIrKey(key, child) : irKey?.order === key.order && child;
      if (found) return found;
    }
    return undefined;
  }

  // Learning

  async _onStudy(key?: VezavaIrKey, button?: KeyButton): Promise<void> {
    if (!key) return;
    const isWanted = this.studies.ask();
    this.studyDialog.current?.show(key.keyName ?? "", this.irLearnedOut);
    // The gateway is first told to learn, and only after a good reply is the result asked for.
    // "refused" and "ended" stop here without a word.
    const started = await this.replyWhile(isWanted, Code.INFRARED_STUDY, { ...this.ids, order: key.order });
    if (started === "failed") this._onStudyFailure("开始学习就失败");
    if (started !== "done") return;
    const learned = await this.replyWhile(isWanted, Code.INFRARED_STUDY_RESULT);
    if (learned === "done") this._onStudySuccess(key, button);
    if (learned !== "failed") return;
    this._onStudyFailure("学习结果失败了");
    // Learning had begun by now, so the SDK must also be told to leave it. After a failed start
    // that isn't needed, and the dialog is just closed.
    this.irLearnedOut();
  }

  /** A refusal leaves the dialog open, for the resident to close. What comes after that has no meaning any more. */
  private async replyWhile(
    isWanted: () => boolean,
    ...request: Parameters<typeof replyOfOlderSdk>
  ): Promise<"done" | "refused" | "failed" | "ended"> {
    const reply = await this.life.until(replyOfOlderSdk(...request));
    // Checked before the reply itself, so that even a failure arriving late doesn't close the
    // dialog of a newer attempt.
    if (!isWanted()) return "ended";
    if (!reply) return "failed";
    if (any200(reply)) return "done";
    this.studies.ask();
    return "refused";
  }

  /** Ends the learning by asking for the key's code. */
  async irLearnedGetDeviceIr({ deviceIrId, order }: VezavaIrKey, button?: KeyButton): Promise<void> {
    const { uid } = this.ids;
    // The key's `order` travels as `command` here, and the code is found by `deviceIrId` instead
    // of the device's id.
    const request = replyOfOlderSdk(Code.GET_DEVICE_IR, { uid, deviceIrId, command: order });
    const reply = await this.life.until(request);
    if (!reply) this._onStudyFailure("学习结果失败了");
    else if (any200(reply)) this._onStudySuccess(reply.data, button);
  }

  /**
   * An arrow function, because the dialog gets it as a bare callback and `this` must still be the
   * page. The attempt ends before the request goes out, so replies on their way count as "ended".
   */
  private readonly irLearnedOut = (): void => {
    this.studies.ask();
    askOlderSdk(Code.INFRARED_STUDY_OUT, this.ids);
  };

  _onStudySuccess(key?: VezavaIrKey, button?: KeyButton): void {
    // Callers must pass the button: without it the dialog stays open and the opener isn't told,
    // even though the SDK reported success.
    if (!key || !button) return;
    this.studies.ask();
    this.studyDialog.current?.hide();
    this.showToast("学习成功");
    // Marks a key as learned; the code itself stays with the gateway.
    key.ir = "12";
    button.setIrKey?.(key);
    // When the study page was opened by `learn`, this copies the mark to the key of the same
    // `order` on the remote's page.
    this.params.onStudyPageStudySuccess?.(key);
  }

  _onStudyFailure(text = "学习失败，请稍后再试"): void {
    this.studies.ask();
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

  /**
   * While learning, the right item does nothing; in normal mode it opens the menu.
   */
  private readonly _onRightItemClick = (): void => {
    const { mode } = this.state;
    if (mode === IrPageMode.EDIT) this.setState({ mode: IrPageMode.NORMAL });
    // The screens on which the remote was added.
    else if (mode === IrPageMode.ADD) this.closeScreen(isAndroid() ? 3 : 4);
    else if (mode !== IrPageMode.STUDY) this.menu.current?.showDialog();
  };

  protected override renderPage(): ReactNode {
    // Read once per rendering, so the names shown and the function picked by place belong
    // together.
    const { actions } = this;
    return (
      <>
        <VezavaStepTitleBar
          {...barFor(this.state.mode, this)}
          onLeftItemClick={this._handleBackPress}
          onRightItemClick={this._onRightItemClick}
        />
        {this.renderView()}
        <ListDialog
          ref={this.menu}
          datas={actions.map(([name]) => name)}
          style={styles.menu}
          listViewStyle={styles.menuBox}
          onItemClick={(_, __, place) => actions[Number(place)][1]()}
        />
        <FeebiIrStudyDialog ref={this.studyDialog} />
        <TextInputDialog ref={this.nameDialog} />
        {this.state.showsHint && <Text style={styles.hint}>请点击按键进入学码状态</Text>}
      </>
    );
  }
}

const styles = makeStyles(() => ({
  menu: { justifyContent: "flex-start", alignItems: "flex-end", paddingTop: THEME.space.navBarHeight },
  menuBox: { width: 120 },
  hint: {
    position: "absolute",
    top: THEME.space.navBarHeight,
    width: "100%",
    height: 30,
    lineHeight: 30,
    textAlign: "center",
    color: colours.grey,
    backgroundColor: "white",
  },
}));
