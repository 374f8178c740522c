/*
 * Shows one Wi-Fi lock and turns a full ring into an opened door. State flows from lockVM, and
 * from the openings shared by device id, through a MobX reaction into the ring. The ring reports
 * back `prepared`, which leads through beginOpening and requestOpenLock to open, where the command
 * is sent and its verdict told. Openings and changes of the administrator's password outlive the
 * page, so their results are told from the promise itself and not from what is on screen. Without
 * a deviceId the page is a demonstration that never polls or sends.
 */
import { reaction } from "mobx";
import { createRef, type ReactNode } from "react";
import { Image, ScrollView, Text, View } from "react-native";
import type { NavBarRightButton } from "../../../common/bars/NavBarModel";
import { ThrottledTouchable } from "../../../common/buttons/ThrottledTouchable";
import { colours } from "../../../common/colours";
import { oneAtATime } from "../../../common/oneAtATime";
import { makeStyles } from "../../../common/perDevice";
import { ScreenLife } from "../../../common/ScreenLife";
import { isOpening, whileOpening } from "../../../smartHome/lock/openings";
import { DevicePanelPage } from "../../../smartHome/panel/DevicePanelPage";
import arrowRight from "../../images/close_more.png";
import more from "../../images/ic_more_gray.png";
import changePassword from "../../images/lockChangePassword.png";
import changePasswordOff from "../../images/lockChangePasswordOff.png";
import records from "../../images/lockRecords.png";
import tempPassword from "../../images/lockTempPassword.png";
import tempPasswordOff from "../../images/lockTempPasswordOff.png";
import { AIoTWifiLockVM } from "../lock/AIoTWifiLockVM";
import { LockStateEnum } from "../lock/lockRecords";
import { openDoorResultMsgs } from "../lock/openDoorResultMsgs";
import { ADMIN_FAILED, LockCommands, runLockSession } from "../lock/runLockSession";
import { closeWhenCovered } from "../lock/screens/closeWhenCovered";
import { leaveWithLock } from "../lock/screens/leaveWithLock";
import { PasswordChangeDialog } from "../passwords/PasswordChangeDialog";
import { CONFIRM, PasswordInputDialog } from "../passwords/PasswordInputDialog";
import { LockTile } from "./LockTile";
import { OpenLockButton } from "./OpenLockButton";
import { type RememberedPassword, rememberedPassword } from "./rememberedPassword";
import { SleepBar } from "./SleepBar";

/**
 * Looked up by how a session ended. An end without a text here gives undefined, and the toast
 * falls back to ADMIN_FAILED.
 */
const CHANGE_TEXTS: Partial<Record<string, string>> = {
  done: "修改管理员密码成功",
  lost: "暂未收到回应，新密码可能已生效",
};

/** A Wi-Fi lock: it opens by press and hold, and leads to its users, records and passwords. */
export class AIoTWifiLockDetailPage extends DevicePanelPage {
  override rightButton1: NavBarRightButton = {
    image: more,
    imageSize: { width: 25, height: 5 },
    label: "设备详情",
  };
  override bottomLine = { hidden: true };
  /**
   * The one store of this page: the tiles, the sleep bar and the commands use it, and the screens
   * for users and temporary passwords are handed the same one.
   */
  private readonly lockVM = new AIoTWifiLockVM(this.params);
  private readonly button = createRef<OpenLockButton>();
  private readonly passwordDialog = createRef<PasswordInputDialog>();
  private readonly changeDialog = createRef<PasswordChangeDialog>();

  /**
   * Asks by device id rather than keeping a field, so a page opened anew finds the opening that an
   * earlier page of the same lock began.
   */
  private get isOpening(): boolean {
    return isOpening(this.lockVM.deviceId);
  }

  protected override begin(): void {
    const { lockVM } = this;
    // A new store is `prepared`, and with that the ring would open the door.
    lockVM.setLockState(lockVM.deviceId ? LockStateEnum.sleeping : LockStateEnum.awaked);
    // An opening outweighs whatever the poll writes into lockState meanwhile. Otherwise an
    // `awaked` would empty the ring and let a second hold begin.
    const shownState = () => (this.isOpening ? LockStateEnum.requesting : lockVM.lockState);
    // MobX runs the effect only when the value differs, so hearing `awaked` again doesn't empty a
    // ring that is being held. The immediate first run is for an opening that is already under
    // way.
    this.life.whenClosed(reaction(shownState, this.showLockState, { fireImmediately: true }));
    // A demonstration lock stays `awaked` for good: no timer runs that could put it to sleep.
    if (!lockVM.deviceId) return;
    lockVM.startTimer();
    this.life.whenClosed(() => lockVM.clearTimer());
    leaveWithLock(this);
    closeWhenCovered(this, this.passwordDialog, this.changeDialog);
  }

  /**
   * The ring answers each state given here through stateOnChanged, at once. Passing on `prepared`
   * would therefore start an opening as surely as a finger does.
   */
  private readonly showLockState = (state: LockStateEnum): void => {
    if (state === LockStateEnum.sleeping) this.lockVM.resetCount = 0;
    this.button.current?.updateLockState(state);
  };

  /**
   * Hears the states that showLockState has just handed to the ring as well as the ring's own.
   * Acting on `prepared` alone keeps the two from calling each other in a circle.
   */
  private readonly _lockStateOnChanged = (state: LockStateEnum): void => {
    if (state === LockStateEnum.prepared) this.beginOpening();
  };

  /** Opens with the password that opened this lock last, or asks for one. */
  private async beginOpening(): Promise<void> {
    const { deviceId } = this.lockVM;
    const remembered = deviceId ? rememberedPassword(deviceId) : undefined;
    // Nothing stored, a keychain that fails and a demonstration lock all come out empty here, and
    // all lead to the question below.
    const password = await this.life.until(Promise.resolve(remembered?.read()));
    if (remembered && password) {
      this.requestOpenLock(password, remembered);
      return;
    }
    this.passwordDialog.current?.show({
      title: "请输入门锁密码",
      // The digits need nothing from the page. On confirmation a real lock keeps the dialog up
      // until the verdict, while a demonstration just closes it.
      buttonOnPress: (key, text) => {
        if (key !== CONFIRM) return undefined;
        return remembered ? this.requestOpenLock(text, remembered) : this.passwordDialog.current?.hide();
      },
    });
  }

  private async requestOpenLock(password: string, remembered: RememberedPassword): Promise<void> {
    if (!password) this.showToast("请输入开锁密码");
    // Checked again although the ring is blocked during an opening: the dialog stays up, and its
    // confirming key could be tapped twice.
    if (!password || this.isOpening) return;
    // Entered under the device id in the same step that sends the command, with no await between
    // the check and this line, so two taps can't both get through.
    const opening = whileOpening(this.lockVM.deviceId, this.open(password, remembered));
    const verdict = await this.waitFor(opening, false);
    // After any other verdict the dialog stays, and the resident can correct what they typed.
    if (verdict === openDoorResultMsgs.opened) this.passwordDialog.current?.hide();
  }

  /**
   * Goes on to the verdict when this screen is left: the resident hears of their door. Nothing waits for the keychain, or
   * the indicator would end after the verdict is told, and some hosts let it take that along.
   */
  private async open(password: string, remembered: RememberedPassword): Promise<string | undefined> {
    const verdict = await this.lockVM.requestSetDoorLockState(password);
    this.showToast(verdict);
    // Only these two verdicts say anything about the password. After others, such as noAnswer, the
    // stored one stays as it was. The name it is kept under was fixed when the opening began.
    if (verdict === openDoorResultMsgs.opened) remembered.keep(password);
    if (verdict === openDoorResultMsgs.wrongPassword) remembered.forget();
    return verdict;
  }

  /**
   * Runs as the password question goes away. It speaks to the store and not to the ring, so during
   * an opening the ring goes on showing `requesting`.
   */
  private readonly awake = (): void => this.lockVM.setLockState(LockStateEnum.awaked);

  private readonly askForChange = (): void =>
    this.changeDialog.current?.show({
      buttonOnPress: key => (key === CONFIRM ? this.requestChangePwd() : undefined),
    });

  /** The resident hears which password holds, also when they have left this screen. */
  private readonly requestChangePwd = oneAtATime(async () => {
    const { lockVM } = this;
    const dialog = this.changeDialog.current;
    // A demonstration lock skips the command and goes straight to closing the dialog.
    if (dialog && lockVM.deviceId) {
      const sending = lockVM.requestChangeManagerPwd(dialog.oldPwd, dialog.newPwd);
      // The session gets a life of its own instead of `this.life`, which ends with the page and
      // would take the result along.
      const session = runLockSession(new ScreenLife(), lockVM, LockCommands.changePassword, sending);
      // Not awaited, as it is here for the indicator. The result is taken from the session itself
      // on the next line.
      this.waitFor(session, false);
      const { end } = await session;
      this.showToast(CHANGE_TEXTS[end] ?? ADMIN_FAILED);
      // After a failure or a lost answer the dialog stays open for another try.
      if (end !== "done") return;
    }
    dialog?.hide();
  });

  private readonly openUsers = (): void => {
    const { lockVM } = this;
    this.openScreen("AIotWifiDoorLockUserListPage", { userList: [], title: "门锁合法用户", lockVM });
  };

  /**
   * Passes the device id and no store, and its tile is the one that works while the lock sleeps.
   */
  private readonly openRecords = (): void => {
    const deviceAlarmInfo = { deviceId: this.lockVM.deviceId, automaticName: "开锁记录" };
    this.openScreen("AIoTWifiLockAlarmLogListPage", { deviceAlarmInfo, isPush: false });
  };

  private readonly openTempPasswords = (): void =>
    this.openScreen("AIoTWifiLockTempPassCodeListPage", { lockVM: this.lockVM });

  /**
   * The ring gets its state through a ref and not through props. Refs are empty while nothing is
   * mounted, hence the optional calls throughout the page.
   */
  override renderView(): ReactNode {
    const { lockVM } = this;
    return (
      <View style={styles.page}>
        <ScrollView alwaysBounceVertical={false} contentContainerStyle={styles.content}>
          <Text numberOfLines={2} style={styles.name}>
            {this.device.deviceName}
          </Text>
          <View style={styles.line}>
            <ThrottledTouchable touchType="TouchableOpacity" style={styles.users} onPress={this.openUsers}>
              <Text style={styles.text}>门锁合法用户</Text>
              <Image source={arrowRight} style={styles.arrow} />
            </ThrottledTouchable>
            <Text style={styles.text}>{lockVM.batteryText}</Text>
          </View>
          {this.renderTiles()}
          <View style={styles.ring}>
            <OpenLockButton ref={this.button} stateOnChanged={this._lockStateOnChanged} />
          </View>
        </ScrollView>
        {/* A demonstration lock never sleeps. */}
        {lockVM.deviceId && <SleepBar lockVM={lockVM} />}
        <PasswordInputDialog ref={this.passwordDialog} willHide={this.awake} />
        <PasswordChangeDialog ref={this.changeDialog} />
      </View>
    );
  }

  private renderTiles(): ReactNode {
    const { isControl, deviceId } = this.lockVM;
    // A real lock that can't be controlled just now gives true, one that can gives false. Without
    // a deviceId it is false whatever isControl says, so a demonstration can show everything.
    const disabled = !isControl && Boolean(deviceId);
    return (
      <View style={styles.tiles}>
        <LockTile title="开锁记录" picture={records} onPress={this.openRecords} />
        <LockTile
          title="临时密码"
          picture={disabled ? tempPasswordOff : tempPassword}
          disabled={disabled}
          onPress={this.openTempPasswords}
        />
        <LockTile
          title="修改密码"
          picture={disabled ? changePasswordOff : changePassword}
          disabled={disabled}
          onPress={this.askForChange}
        />
      </View>
    );
  }
}

/**
 * `content` grows to at least the height of the scroll view, and `ring` takes what the tiles leave
 * of it. That centres the ring on tall phones and lets the page scroll on short ones.
 */
const styles = makeStyles(() => ({
  page: { flex: 1, backgroundColor: "white" },
  content: { flexGrow: 1 },
  name: { paddingHorizontal: 20, fontSize: 26, lineHeight: 36, fontWeight: "500", color: colours.ink },
  line: { flexDirection: "row", alignItems: "center", gap: 16, paddingHorizontal: 20 },
  users: { flexDirection: "row", alignItems: "center", gap: 6, paddingVertical: 12 },
  text: { fontSize: 14, color: colours.greyDeep },
  arrow: { width: 7, height: 12 },
  tiles: { flexDirection: "row", paddingHorizontal: 10 },
  ring: { flexGrow: 1, justifyContent: "center", alignItems: "center", paddingVertical: 10 },
}));
