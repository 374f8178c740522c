/*
 * Turns the choices on a lock's temporary password screen into commands for the lock. Creating and
 * invalidating take the same path: the keypad dialog collects the administrator's password, the
 * store sends the request, and a lock session says how it ended. That ending, together with
 * whether this screen still has the focus, decides between a toast, a modal and a system alert.
 * The store is shared with the screen where a validity is chosen, so the choice travels through it
 * and not through a callback's argument.
 */
import { createRef, type ReactNode } from "react";
import { Image, Text, View } from "react-native";
import { colours } from "../../../common/colours";
import { CustomAlertView } from "../../../common/dialogs/CustomAlertView";
import { systemAlert } from "../../../common/dialogs/SystemAlert";
import type { Params } from "../../../common/Navigation";
import { AIoTBasePage } from "../../../common/pages/AIoTBasePage";
import { makeStyles } from "../../../common/perDevice";
import type { Answer } from "../../../common/Requests";
import { RowLine } from "../../../common/rows/RowLine";
import { ScreenLife } from "../../../common/ScreenLife";
import { ScreenUtil } from "../../../common/ScreenUtil";
import { clipboard } from "../../../phone/clipboard";
import arrowRight from "../../images/close_more.png";
import type { SecurityDevice } from "../../security/sensors/SecurityDevice";
import { AIoTWifiLockVM } from "../lock/AIoTWifiLockVM";
import type { LockSession, TempPasswordValidity } from "../lock/lockRecords";
import { ADMIN_FAILED, type LockCommand, LockCommands, runLockSession } from "../lock/runLockSession";
import { leaveWithLock } from "../lock/screens/leaveWithLock";
import { SleepCountdown } from "../lock/screens/SleepCountdown";
import { LockRow } from "./LockRow";
import { CONFIRM, PasswordInputDialog } from "./PasswordInputDialog";
import { passCodeTexts, ShowPassCodeModal } from "./ShowPassCodeModal";
import { SuccessDisablePassCodeModal } from "./SuccessDisablePassCodeModal";

interface TempPasswordParams extends Params {
  /** The store of the lock's screen, which keeps it current. */
  lockVM?: AIoTWifiLockVM;
  /** A visitor at the door asks for a password. */
  isPush?: boolean;
  /** Where nothing else is known of the lock. A message names it under all three. */
  deviceId?: string;
  device?: SecurityDevice;
  deviceAlarmInfo?: SecurityDevice;
}

/** A password that nobody knows may open the door. */
const UNSEEN = "暂未收到回应，门锁可能已生成一个未显示的临时密码";

/** Creates temporary passwords for a Wi-Fi lock's visitors, and invalidates them all. */
export class AIoTWifiLockTempPassCodeListPage extends AIoTBasePage<TempPasswordParams> {
  override titleLabel = { title: "门锁临时密码" };
  /**
   * Without a store from the lock's screen the page makes its own, which knows just the device id,
   * and perhaps not even that. `chooseValidity` hands this same object on, and `create` later
   * reads `validTime` from it.
   */
  private readonly lockVM = this.params.lockVM ?? new AIoTWifiLockVM({ deviceId: this.params.deviceId });
  /**
   * The dialogs are mounted along with the page and opened through these refs. A ref is null until
   * the first render has finished, hence the optional calls.
   */
  private readonly passwordDialog = createRef<PasswordInputDialog>();
  private readonly alert = createRef<CustomAlertView>();
  private readonly passCodeModal = createRef<ShowPassCodeModal>();
  private readonly invalidatedModal = createRef<SuccessDisablePassCodeModal>();

  override componentDidMount(): void {
    super.componentDidMount();
    // With no id there is no lock to command, so the steps below are skipped. The base class has
    // already had its turn by then.
    if (!this.lockVM.deviceId) return;
    leaveWithLock(this);
    if (this.params.isPush) this.life.after(500, this.tellOfVisitor);
  }

  /**
   * "立即生成" goes straight to the administrator's password without the validity screen, so `create`
   * works with the validity that the store holds at that moment.
   */
  private readonly tellOfVisitor = (): void =>
    this.alert.current?.show({
      title: "",
      messText: "门外有访客请求生成单次有效的临时开锁密码",
      hintText: "密码有效期为1天",
      buttons: [
        { txt: "取消" },
        { txt: "立即生成", txtStyle: { color: colours.green }, onPress: this.askToCreate },
      ],
    });

  private readonly chooseValidity = (): void => {
    // The callback is given away to another screen, so it is bound to this screen's life before it
    // leaves.
    const submitOnPress = this.life.whileOpen(this.askToCreate);
    this.openScreen("AIoTWifiLockSelectValidTimeListPage", { lockVM: this.lockVM, submitOnPress });
  };

  private readonly askToCreate = (): void => {
    // On the way from the visitor's question the alert is still up; it is put away before the
    // keypad appears.
    this.alert.current?.hide();
    this.askForAdmin(password => this.create(password));
  };

  private readonly askToInvalidate = (): void => this.askForAdmin(password => this.invalidate(password));

  /** A lock without an id takes no commands: its dialog closes at the first key. */
  private askForAdmin(then: (password: string) => void): void {
    // Read once as the keypad opens, so that all keys of one showing are judged by the same id.
    const { deviceId } = this.lockVM;
    this.passwordDialog.current?.show({
      title: "请输入管理员密码",
      // For a lock with an id, the keys "1", "2", "确定" make two early returns; the third closes
      // the keypad and calls `then("12")`. The dialog closes before the command starts, so a toast
      // or modal that follows doesn't compete with it. Confirming with nothing typed passes on an
      // empty string.
      buttonOnPress: (key, password) => {
        if (deviceId && key !== CONFIRM) return;
        this.passwordDialog.current?.hide();
        if (deviceId) then(password);
      },
    });
  }

  /** Goes on when a message has closed the screen: the resident hears who can open their door. */
  private outcomeOf<Sent extends LockSession>(command: LockCommand, sending: Promise<Answer<Sent>>) {
    // The session gets a new ScreenLife and not `this.life`: tied to the latter, it would share
    // the fate of the closing screen, and the outcome might go untold.
    const session = runLockSession(new ScreenLife(), this.lockVM, command, sending);
    this.waitFor(session);
    return session;
  }

  /**
   * Sorts the session's ending into three cases. "done" means the lock has confirmed, "lost" that
   * it may have taken the password without saying so, and anything else counts as a failure. A
   * lost session therefore still shows its password, marked as unconfirmed.
   */
  private async create(adminPassword: string): Promise<void> {
    const { lockVM } = this;
    // Taken before the request goes out, so that the texts match it even if the store's choice
    // changes while the session runs.
    const { validTime } = lockVM;
    const sending = lockVM.requestTempPassCode(adminPassword);
    const { end } = await this.outcomeOf(LockCommands.createTempPassword, sending);
    // Must be read after the session has ended, not when the request is sent. An empty value means
    // that there is no password to show.
    const passCode = lockVM.tempPassCode;
    const isConfirmed = end === "done";
    if (!isConfirmed && end !== "lost") this.showToast(ADMIN_FAILED);
    else if (!this.props.navigation.isFocused()) this.tellAtOnce(passCode, validTime, isConfirmed);
    else if (passCode) {
      // Copies the password of this showing, whatever the store holds by the time of the long
      // press.
      const codeOnLongPress = () => this.copy(passCode);
      this.passCodeModal.current?.show({ passCode, validTime, isConfirmed, codeOnLongPress });
    } else if (await this.asks({ text: `${UNSEEN}。是否失效所有临时密码？`, yes: "全部失效" }))
      this.askToInvalidate();
  }

  /** Another message has taken the resident away, while the visitor still waits. */
  private tellAtOnce(passCode: string, validTime: TempPasswordValidity, isConfirmed: boolean): void {
    // The same texts as in the modal, so both ways of telling agree on validity and confirmation.
    const { title, validity } = passCodeTexts(validTime, isConfirmed);
    const understood = { text: "知道了" };
    // Here the alert just informs. The offer to invalidate everything is made on the focused
    // screen, where the keypad can follow.
    if (!passCode) systemAlert({ title: UNSEEN, buttons: [understood] });
    else
      systemAlert({
        title,
        message: `${passCode}\n${validity}`,
        buttons: [{ text: "复制", onPress: () => this.copy(passCode) }, understood],
      });
  }

  /** The toast doesn't repeat the password: the host writes toasts down. */
  private copy(passCode: string): void {
    clipboard.copy(passCode);
    this.showToast("通行码已复制到剪贴板");
  }

  private async invalidate(adminPassword: string): Promise<void> {
    const sending = this.lockVM.requestInvalidAllTempPassCode(adminPassword);
    const { end } = await this.outcomeOf(LockCommands.invalidateTempPasswords, sending);
    // The focus matters after a success alone, since a modal on a covered screen would go unseen;
    // the other endings are toasts either way. "lost" has its own words because old passwords may
    // go on working, which a plain failure message wouldn't say.
    if (end !== "done")
      this.showToast(end === "lost" ? "暂未收到回应，临时密码可能仍有效，请重试" : ADMIN_FAILED);
    else if (!this.props.navigation.isFocused()) this.showToast("已成功失效所有临时密码");
    else this.invalidatedModal.current?.show();
  }

  override renderView(): ReactNode {
    return (
      <View style={styles.page}>
        <LockRow title="生成临时密码" onPress={this.chooseValidity}>
          <Image source={arrowRight} style={styles.arrow} />
        </LockRow>
        <RowLine />
        <LockRow title="失效所有临时密码" onPress={this.askToInvalidate} />
        <View style={styles.foot}>
          <View style={styles.countdown}>
            <SleepCountdown lockVM={this.lockVM} />
          </View>
          <Text style={styles.hintTitle}>温馨提示</Text>
          <Text style={styles.hint}>
            {"让访客（比如清洁阿姨）直接在门锁上输入 1# \n可快速收到临时密码的生成请求推送消息。"}
          </Text>
        </View>
        <PasswordInputDialog ref={this.passwordDialog} />
        <CustomAlertView ref={this.alert} />
        <ShowPassCodeModal ref={this.passCodeModal} />
        <SuccessDisablePassCodeModal ref={this.invalidatedModal} />
      </View>
    );
  }
}

/**
 * The automatic top margin pushes the foot to the bottom of the page. Its padding grows with the
 * device's safe area: a height of 34 makes 20 + 34 = 54.
 */
const styles = makeStyles(() => ({
  page: { flex: 1, backgroundColor: colours.ground },
  arrow: { width: 8, height: 14 },
  foot: { marginTop: "auto", padding: 20, paddingBottom: 20 + ScreenUtil.getTabbarSafeHeight() },
  countdown: { alignSelf: "flex-end" },
  hintTitle: { marginTop: 20, fontSize: 14, color: colours.greyDeep },
  hint: { marginTop: 6, fontSize: 13, lineHeight: 20, color: colours.grey },
}));
