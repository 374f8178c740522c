/*
 * Checks the access to one camera on opening, then lets it be renamed, its light switched, further
 * settings opened or the camera deleted. Requests go through `ask`, which brings up the password
 * dialog when the camera wants a password; `validateLogin` and `loginDevice` both lead to
 * `takeAccess`, which reads the light. `_isFailed` is shared by all of this: while it is set, the
 * name can't be changed and most rows are closed. A saved name waits in `newName` until the screen
 * closes, and a deletion drops it.
 */
import { createRef, type ReactNode } from "react";
import { ScrollView, StyleSheet } from "react-native";
import type { RouteName } from "../../common/Navigation";
import { CommunityBasePage } from "../../common/pages/CommunityBasePage";
import type { ServerReply } from "../../common/Requests";
import { TextInputDialog } from "../../common/textInput/TextInputDialog";
import { CameraXMManager } from "../../host/CameraXMManager";
import { events } from "../../host/events";
import { XMRequestCode, type XMRequestId } from "../../host/XMRequestCode";
import { FB } from "../../smartHome/FB";
import { GatewayChange, markChanged } from "../../smartHome/gatewayChanges";
import { SessionBag } from "../../smartHome/SessionBag";
import { askCamera, type OpenCamera, UsedType, wantsPassword } from "../askCamera";
import { AccessFailedRow } from "../rows/AccessFailedRow";
import { type SwitchRow, XMSwitchCell } from "../rows/XMSwitchCell";
import { CameraNameRow } from "./CameraNameRow";

interface CameraParams extends OpenCamera {
  deviceName?: string;
  deviceNo: string;
  /** Both are told the camera's new name. */
  modifyName?(name: string): void;
  modifyCamera?(sn: string, deviceNo: string, name: string): void;
  /** The camera is gone. */
  deleteCamera?(): void;
}

interface State {
  /**
   * The text in the name field, which may differ from the name the camera has.
   */
  inputValue: string;
  /** Of the light that tells of the storage card: "1" on, "0" off. */
  light: string;
  /** The camera can't be reached: only what the account or the phone can do alone is left. */
  _isFailed: boolean;
}

/**
 * Told after a failed check of the access, and again when the resident tries to empty the name.
 */
const ACCESS_FAILED = "访问摄像机失败，无法修改设备信息";

/**
 * The place matters: `XMSwitchCell` gets it as `rowID` and calls `openLight` for "1" only, so the
 * light has to stay second. A row with `opens` leads to that screen.
 */
const rows: (SwitchRow & { opens?: RouteName })[] = [
  { type: "1", name: "类型", isOpen: "0" },
  { type: "2", name: "存储卡状态指示灯", isOpen: "1" },
  { type: "3", name: "存储管理", isOpen: "0", opens: "XMStorageManage" },
  { type: "3", name: "高级设置", isOpen: "0", opens: "XMAdditionalConfigure" },
  { type: "3", name: "密码管理", isOpen: "0", opens: "XMPasswordManage" },
  { type: "3", name: "设备信息", isOpen: "0", opens: "XMDeviceInfoPage" },
];
/**
 * Has to agree with the light's place in `rows` and with the "1" that `XMSwitchCell` compares.
 */
const LIGHT = 1;

/** The settings of one camera of the gateway smart home. */
export class XMModifyCameraInfo extends CommunityBasePage<CameraParams, State> {
  override titleLabel = { title: "修改设备信息" };
  override rightButton1 = { title: "删除设备" };
  override state: State = {
    inputValue: this.params.deviceName ?? "",
    light: rows[LIGHT].isOpen,
    _isFailed: false,
  };
  /** Where the camera is, whichever house the host shows meanwhile over this screen. */
  private readonly house = { unitId: FB().unitId, roomCode: FB().roomCode };
  private readonly passwordDialog = createRef<TextInputDialog>();
  /** The last name that the camera has accepted, until the openers have heard of it. */
  private newName?: string;

  override componentDidMount(): void {
    super.componentDidMount();
    // However often the name is changed, the openers hear of it once, on leaving, and only of the
    // last one.
    this.life.whenClosed(() => this.reportName());
    this.validateLogin();
  }

  /**
   * Whichever request finds that a password is wanted, the dialog is brought up here and the
   * answer still goes back to the caller. Callers therefore don't open it for that reason
   * themselves.
   */
  private async ask<T extends ServerReply>(requestId: XMRequestId, parameters: object = {}) {
    const { sn } = this.params;
    const answer = await askCamera<T | null>(CameraXMManager, requestId, { sn, ...parameters });
    if (wantsPassword(answer)) this.askForPassword();
    return answer;
  }

  private readonly validateLogin = async (): Promise<void> => {
    const answer = await this.waitFor(this.ask(XMRequestCode.VALIDATE_DEVICE_LOGIN));
    if (answer.ok) return this.takeAccess();
    // `ask` has already called for the dialog, so the access isn't marked as failed yet and no
    // failure is told.
    if (wantsPassword(answer)) return;
    this.setState({ _isFailed: true });
    this.showToast(ACCESS_FAILED);
  };

  private readonly askForPassword = async (): Promise<void> => {
    // The wish may come from a screen opened above this one, through `onPasswordWanted`. The
    // dialog belongs to this screen, so it waits until this one is in front.
    await this.inFront();
    this.passwordDialog.current?.showByObj({ currValue: "" });
  };

  private readonly loginDevice = async (password: string): Promise<void> => {
    const answer = await this.waitFor(this.ask(XMRequestCode.LOGININ_XMDEVICE, { password }));
    if (answer.ok) return this.takeAccess();
    // Any failure counts, not just a wrong password. The rows close and the dialog comes back,
    // until a password is accepted or the resident cancels, which leaves the screen.
    this.setState({ _isFailed: true });
    this.askForPassword();
  };

  /**
   * Lifts the mark before the light is asked for, so a light that can't be read is told but
   * doesn't close the settings again.
   */
  private takeAccess(): Promise<void> {
    this.setState({ _isFailed: false });
    return this._requestLightState();
  }

  private async _requestLightState(): Promise<void> {
    const answer = await this.waitFor(this.ask<{ state?: string | number }>(XMRequestCode.GET_LIGHT_STATE));
    // The camera may tell a number, while the row compares with "1" as text: 1 becomes "1", and
    // the switch shows on.
    if (answer.ok) this.setState({ light: String(answer.data?.state) });
    else this.tell(answer);
  }

  private readonly _openLight = async (): Promise<void> => {
    // The opposite of what is shown; anything but "1" counts as off and is switched on.
    const status = this.state.light === "1" ? "0" : "1";
    const changed = await this.submit(this.ask(XMRequestCode.SET_LIGHT_STATE, { status }));
    // The switch moves only after a change that went through, so until then it shows the old
    // state.
    if (!changed) return;
    this.showToast(changed.data?.desc);
    this.setState({ light: status });
  };

  private readonly _modifyName = async (): Promise<void> => {
    const { inputValue, _isFailed } = this.state;
    // A name of nothing but blanks is dropped without a message. `trim` serves this check only: "
    // Door " is sent with its blanks.
    if (_isFailed || inputValue.trim() === "") return;
    const { deviceNo } = this.params;
    const change = { newName: inputValue, deviceNo, usedType: UsedType.gateway, ...this.house };
    await this.submit(this.ask(XMRequestCode.UPDATE_DEVICENAME, change), {
      done: () => {
        this.newName = inputValue;
        // The resident may leave while the name is still being saved. The report on closing then
        // found nothing to tell, so it is made up for here.
        if (this.life.closed) this.reportName();
      },
      reload: markCamerasChanged,
      lookAgain: listAnew,
    });
  };

  private reportName(): void {
    const { newName } = this;
    if (newName === undefined) return;
    // Cleared before the openers are called, so one name isn't reported twice.
    this.newName = undefined;
    const { sn, deviceNo, modifyName, modifyCamera } = this.params;
    modifyName?.(newName);
    modifyCamera?.(sn, deviceNo, newName);
  }

  /**
   * Empties the field only; the camera keeps its name, as `_modifyName` doesn't send an empty one.
   * The answer tells `CameraNameRow` whether to focus the field.
   */
  private readonly _clearText = (): boolean => {
    const { _isFailed } = this.state;
    if (_isFailed) this.showToast(ACCESS_FAILED);
    else this.setState({ inputValue: "" });
    return !_isFailed;
  };

  /** What a press on a row does, if anything. */
  private _clickCell(route?: RouteName): (() => void) | undefined {
    // The versions are known without the camera.
    if (!route || (this.state._isFailed && route !== "XMDeviceInfoPage")) return undefined;
    // The opened screen can hand its wish for a password back to the dialog here. The undefined
    // returned above for a closed row is also what dims it, since `CameraRow` fades a row that
    // leads on but has no `onPress`.
    return () => this.openScreen(route, { onPasswordWanted: this.askForPassword });
  }

  override async _rightBtnPress1(): Promise<void> {
    if (await this.asks({ text: "确定删除当前设备？" })) await this._deleteCurrentDevice();
  }

  private async _deleteCurrentDevice(): Promise<void> {
    const { deviceName, deviceNo, deleteCamera } = this.params;
    const { roomCode } = this.house;
    const camera = { deviceName, deviceNo, usedType: UsedType.gateway, roomCode };
    const done = () => {
      // A name that was saved but not yet told is dropped, or closing the screen would report a
      // new name for a camera that is gone.
      this.newName = undefined;
      deleteCamera?.();
    };
    const request = this.ask(XMRequestCode.DELETE_XMDEVICE, camera);
    // Only a deletion that went through closes the screen; otherwise it stays as it was.
    if (await this.submit(request, { done, reload: markCamerasChanged, lookAgain: listAnew }))
      this.closeScreen();
  }

  /**
   * Runs when the password dialog is cancelled: whoever gives no password leaves the screen.
   */
  private readonly popToPrevious = (): void => this.closeScreen();

  /**
   * The light's row is drawn from a copy that carries the state's value. `rows` itself is shared
   * by every opening of this screen and has to stay unchanged.
   */
  override renderView(): ReactNode {
    const { inputValue, light, _isFailed } = this.state;
    return (
      <ScrollView style={styles.page} keyboardShouldPersistTaps="handled">
        <CameraNameRow
          name={inputValue}
          onChange={typed => this.setState({ inputValue: typed })}
          onSubmit={this._modifyName}
          onClear={this._clearText}
        />
        {_isFailed && <AccessFailedRow onRetry={this.validateLogin} />}
        {rows.map((row, place) => (
          <XMSwitchCell
            key={row.name}
            rowID={String(place)}
            rowData={place === LIGHT ? { ...row, isOpen: light } : row}
            openLight={this._openLight}
            onPress={this._clickCell(row.opens)}
          />
        ))}
        <TextInputDialog
          ref={this.passwordDialog}
          title="请输入摄像机访问密码"
          placeholder="请输入访问密码"
          isPassword
          hint="如果忘记密码，请长按Reset键恢复出厂设置后重新添加摄像机"
          onSure={this.loginDevice}
          onCancel={this.popToPrevious}
        />
      </ScrollView>
    );
  }
}

/** Has the gateway's home load its devices and cameras anew when it shows again. */
function markCamerasChanged(): void {
  // Both lines leave a mark for later, whereas `listAnew` sends its event at once.
  SessionBag.needRefreshCameraList = "1";
  markChanged(GatewayChange.devices);
}

/** The resident may be back at the list of devices already, which has loaded before the camera was changed. */
const listAnew = (): void => events.emit("refreshDeviceListNotification");

const styles = StyleSheet.create({ page: { flex: 1 } });
