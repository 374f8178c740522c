/*
 * Lists the users of a Wi-Fi lock and carries out what the administrator changes. Rows come from
 * the store, which reads fill and accepted changes edit. Renaming goes out after a fresh read;
 * deleting and adding ask for the password first, then read, send and wait for a lock session.
 * Adding goes on to watch for an unknown user and opens the naming screen for whoever is found.
 * One flag keeps a second password command from starting, and one kept stop function lets the
 * closing of a dialog end the wait.
 */
import { reaction } from "mobx";
import { createRef, type ReactNode } from "react";
import { FlatList, StyleSheet, View } from "react-native";
import type { NavBarRightButton } from "../../../common/bars/NavBarModel";
import { GeneralButton } from "../../../common/buttons/GeneralButton";
import { colours } from "../../../common/colours";
import { Loaded } from "../../../common/Loaded";
import type { Params } from "../../../common/Navigation";
import { AIoTBasePage } from "../../../common/pages/AIoTBasePage";
import { makeStyles } from "../../../common/perDevice";
import { NO_REPLY } from "../../../common/Requests";
import { ScreenUtil } from "../../../common/ScreenUtil";
import { ActionSheet } from "../../../common/sheets/ActionSheet";
import { AIoTTextInputDialog } from "../../../common/textInput/AIoTTextInputDialog";
import { CommonNoDataView } from "../../../common/views/CommonNoDataView";
import { LoadedView } from "../../../common/views/LoadedView";
import { whenSeenAgain } from "../../../common/whenSeenAgain";
import plus from "../../images/deviceAdd.png";
import more from "../../images/ic_more_gray.png";
import nobody from "../../images/message_icon_nodata.png";
import { AIoTWifiLockVM, type WifiLockProps } from "../lock/AIoTWifiLockVM";
import { LockStateEnum, type WifiLockUser } from "../lock/lockRecords";
import { ADMIN_FAILED, LockCommands, runLockSession } from "../lock/runLockSession";
import { closeWhenCovered } from "../lock/screens/closeWhenCovered";
import { leaveWithLock } from "../lock/screens/leaveWithLock";
import { SleepCountdown } from "../lock/screens/SleepCountdown";
import { CONFIRM, PasswordInputDialog } from "../passwords/PasswordInputDialog";
import { LockUserRow } from "./LockUserRow";
import { FingerprintInputStateEnum, WaitingFingerprintModal } from "./WaitingFingerprintModal";
import { watchForNewUser } from "./watchForNewUser";

interface UserListParams extends Params, WifiLockProps {
  title?: string;
  /** The store of the lock's screen, which keeps it current. */
  lockVM?: AIoTWifiLockVM;
  /** The users known before. This screen asks for them anew. */
  userList?: WifiLockUser[];
}

/**
 * Ends of an enrolment session that have a text of their own; other failures read as ADMIN_FAILED.
 * A lost answer is listed so that it doesn't look like a wrong password.
 */
const ADD_TEXTS: Partial<Record<string, string>> = {
  noSession: "会话Id不能为空",
  lost: "暂未收到回应，请重试",
};

/** Whose fingerprints open a Wi-Fi lock. The administrator adds, renames and deletes them. */
export class AIotWifiDoorLockUserListPage extends AIoTBasePage<UserListParams> {
  override titleLabel = { title: this.params.title };
  override rightButton1: NavBarRightButton = {
    image: more,
    imageSize: { width: 25, height: 5 },
    label: "设备详情",
  };
  override bottomLine = { hidden: true };
  private readonly lockVM = this.params.lockVM ?? new AIoTWifiLockVM(this.params);
  /**
   * A refusal is told while nothing has been read since the screen opened. Once another question
   * has brought the users, a late failure of this one stays silent.
   */
  private readonly users = new Loaded(
    () => this.lockVM.requestUserList(),
    refused => this.hasBeenRead || this.tell(refused),
  );
  /** An earlier visit's. Somebody may have been added or deleted since. */
  private readonly usersBefore = this.lockVM.dataSource;
  /** Whose menu is open. */
  private currentUser?: WifiLockUser;
  /** The lock is at work on a command, and takes no other. */
  private isCommanding = false;
  /**
   * Ends the wait of the session or watch that was started last. Until the first one hands over
   * its stop, it does nothing.
   */
  private stopAsking = () => {};
  private readonly menu = createRef<ActionSheet>();
  private readonly nameDialog = createRef<AIoTTextInputDialog>();
  private readonly passwordDialog = createRef<PasswordInputDialog>();
  private readonly fingerprintModal = createRef<WaitingFingerprintModal>();

  override componentDidMount(): void {
    super.componentDidMount();
    const { lockVM, users } = this;
    // A lock without a device id can't be asked, so none of the watching below is set up for it.
    if (!lockVM.deviceId) return;
    whenSeenAgain(this.life, this.props.navigation, users.lookAgain);
    // Until it sleeps it takes a finger, also after its enrolment was cancelled here.
    const isAsleep = () => lockVM.lockState === LockStateEnum.sleeping;
    // A reaction runs on a change, not at the start, so a lock already asleep when the screen
    // opens causes no extra read here. Nobody awaits the answer: it reaches the rows through the
    // store. The disposer goes to whenClosed, so the watching ends with the screen.
    this.life.whenClosed(reaction(isAsleep, asleep => void (asleep && lockVM.requestUserList())));
    leaveWithLock(this);
    // Another screen must not open underneath the password or fingerprint dialog.
    closeWhenCovered(this, this.passwordDialog, this.fingerprintModal);
  }

  override _rightBtnPress1(): void {
    this.openScreen("AIoTDevicesDetailPage", { device: this.lockVM.device, refreshList: () => {} });
  }

  private readonly openMenu = (user: WifiLockUser): void => {
    // Kept because the menu hands back just the index of the chosen item, not the user.
    this.currentUser = user;
    this.menu.current?.show();
  };

  private readonly choose = (action: number): void => {
    const { currentUser } = this;
    if (!currentUser) return;
    // Index 0 is 编辑 and 1 is 删除, by the order of the items given to the ActionSheet. Reordering
    // them there would swap the commands here.
    if (action === 0) this.askForName(currentUser);
    else this.askToDelete(currentUser);
  };

  private askForName(user: WifiLockUser): void {
    this.nameDialog.current?.showByObj({
      currValue: user.userName,
      // This is the user as the row showed it, so that rename can compare that name with the one
      // on the lock by now.
      onSure: name => this.rename(user, name),
    });
  }

  private async rename(user: WifiLockUser, name: string): Promise<void> {
    const { userId } = user;
    if (!userId) {
      this.showToast("用户Id不能为空");
      return;
    }
    if (!(await this.isStillThere(user))) return;
    // The row changes in done, after the name was accepted. A refusal leaves the old name showing.
    const renamed = await this.submit(this.lockVM.requestEditUser(userId, name), {
      text: ADMIN_FAILED,
      lost: NO_REPLY,
      done: () => this.updateLocalUser(userId, name),
      lookAgain: () => this.lockVM.requestUserList(),
    });
    if (renamed) this.showToast("编辑成功");
  }

  private async askToDelete(user: WifiLockUser): Promise<void> {
    const { userName } = user;
    const text = `确定删除【${userName}】吗？\n（删除后【${userName}】将无法解锁）`;
    // Confirmation comes first, the password second. Nothing is sent from here: the deletion
    // starts with the password dialog's confirm key.
    if (await this.asks({ text })) this.askForAdmin(password => this.delete(user, password));
  }

  /** Whoever is on the lock now. Nothing where that can't be read, which is told. */
  private async readUsers(): Promise<WifiLockUser[] | undefined> {
    const answer = await this.waitFor(this.lockVM.requestUserList(), false);
    if (answer.ok) return answer.data;
    this.tell(answer);
    return undefined;
  }

  /** The lock gives the number of whoever has gone to the next finger: that one stays, under its own name. */
  private async isStillThere({ userId, userName }: WifiLockUser): Promise<boolean> {
    // A command may go on if the id still bears the name that the row showed. Say the row has 2 as
    // 陈默 and the lock now has 2 as 小陈: both names are told and the command is dropped. An id that
    // is gone gets the other text.
    const users = await this.readUsers();
    // readUsers has told the failure already. The password dialog stays open for another try.
    if (!users) return false;
    const now = users.find(user => user.userId === userId);
    if (now?.userName === userName) return true;
    // The open dialog still holds the command for the outdated user, so trying again from it would
    // meet the same mismatch.
    this.passwordDialog.current?.hide();
    // Nobody can say whether they were renamed or replaced.
    if (now) this.showToast(`【${userName}】已变更为【${now.userName}】，请确认后重试`);
    else this.showToast(`门锁上已没有【${userName}】，请查看最新的用户列表`);
    return false;
  }

  private async delete(user: WifiLockUser, password: string): Promise<void> {
    const { lockVM } = this;
    const { userId, userName } = user;
    if (!userId) {
      this.showToast("找不到用户Id");
      return;
    }
    // Closing the dialog during the read calls the deletion off, since nothing has been sent yet.
    // From the next step on the request is out and can't be taken back this way.
    if (!(await this.isStillThere(user)) || !this.passwordDialog.current?.visible) return;
    const sending = lockVM.requestDeleteUser(userId, password);
    const session = runLockSession(this.life, lockVM, LockCommands.deleteUser, sending, this.keepStop);
    const { end } = await this.waitFor(session, false);
    // Whoever closed the dialog gets no toast, and the row stays until a later read.
    if (end === "stopped") return;
    // The dialog closes and the row goes on success alone. After a refused password the dialog
    // stays open, so another can be entered.
    if (end === "done") {
      this.passwordDialog.current?.hide();
      this.deleteLocalUser(userId);
    }
    // A lost answer leaves open whether the lock has deleted the user. So the row isn't removed by
    // hand; a new read settles it, and the toast says no more than that it may have happened.
    if (end === "lost") {
      lockVM.requestUserList();
      this.showToast(`暂未收到回应，【${userName}】的指纹可能已删除`);
    } else this.showToast(end === "done" ? `已成功删除【${userName}】的指纹` : ADMIN_FAILED);
  }

  private readonly askToAdd = (): void => this.askForAdmin(password => this.addUser(password));

  /**
   * Enrols in a fixed order: read who is there, send the password and await its session, keep the
   * lock awake, then watch for a user who wasn't there. The read must come before the request,
   * because the new user is found by comparison with it.
   */
  private async addUser(password: string): Promise<void> {
    const { lockVM } = this;
    // Taken before the read can replace it. If the read brings an empty list, these users count as
    // known: with 林晓 and 陈默 on the screen and nobody read, both stay known and aren't mistaken for
    // the new finger.
    const { dataSource: shown } = lockVM;
    const read = await this.readUsers();
    // As with a deletion, closing the dialog during the read means that nothing is sent.
    if (!read || !this.passwordDialog.current?.visible) return;
    // Whoever is on the lock by now isn't the new user. A list without anybody makes nobody unknown.
    const known = read.length > 0 ? read : shown;

    const sending = lockVM.requestAddUserCheckPwd(password);
    const session = runLockSession(this.life, lockVM, LockCommands.addUser, sending, this.keepStop);
    const result = await this.waitFor(session, false);
    if (result.end === "stopped") return;
    // The password dialog stays open after a failure, so the administrator can try again at once.
    if (result.end !== "done") {
      this.showToast(ADD_TEXTS[result.end] ?? ADMIN_FAILED);
      return;
    }
    // The lock stays awake for the finger.
    await this.waitFor(lockVM.requestResetSleepTimer(result.sent.sessionId ?? ""), false);
    // The dialog's willHide runs whichever stop was kept last, so it is hidden before the watch
    // puts its own in place. The answer to the timer's reset isn't looked at: a refusal doesn't
    // end the enrolment.
    this.passwordDialog.current?.hide();
    await this.awaitFinger(known);
  }

  /**
   * Keeps the modal in step with the watch. With 1 and 2 known, a 3 on the lock ends it as found.
   * An end without a branch here changes nothing and tells nothing.
   */
  private async awaitFinger(known: WifiLockUser[]): Promise<void> {
    const modal = this.fingerprintModal.current;
    modal?.showWithState(FingerprintInputStateEnum.preparing);
    const watch = await watchForNewUser(this.life, this.lockVM, known, this.keepStop);
    if (watch.end === "found") {
      modal?.showWithState(FingerprintInputStateEnum.success);
      // Leaves the success picture up for 1.3 seconds before the naming screen takes over.
      await this.life.pause(1300);
      modal?.hide();
      await this.inFront();
      this.openNaming(watch.user);
    } else if (watch.end === "nobody") {
      // Here the modal stays open with the failure picture, whereas a watch that ran out of time
      // closes it.
      modal?.showWithState(FingerprintInputStateEnum.failed);
      this.showToast("没有找到新增用户\n请重新尝试！");
    } else if (watch.end === "late") {
      modal?.hide();
      this.showToast(ADMIN_FAILED);
    }
  }

  private openNaming(currentUser: WifiLockUser): void {
    const { lockVM } = this;
    // The naming screen hands back just a name, so the id of its user is bound here.
    const editSuccessCB = (name: string) => this.updateLocalUser(currentUser.userId, name);
    this.openScreen("AIoTWifiLockAddUserSuccessPage", { lockVM, currentUser, editSuccessCB });
  }

  /**
   * The way in for both password commands. It opens nothing while a command is under way or
   * another screen is in front. A closed dialog doesn't mean a free lock, which is why the flag is
   * asked and not the dialog.
   */
  private askForAdmin(command: (password: string) => Promise<void>): void {
    if (this.isCommanding || !this.props.navigation.isFocused()) return;
    this.passwordDialog.current?.show({
      title: "请输入管理员密码",
      // Keys other than CONFIRM start nothing here.
      buttonOnPress: (key, password) => (key === CONFIRM ? this.carryOut(command, password) : undefined),
    });
  }

  private async carryOut(command: (password: string) => Promise<void>, password: string): Promise<void> {
    // An empty password is told and leaves the dialog open.
    if (!password) {
      this.showToast("密码不能为空");
    } else if (this.lockVM.deviceId) {
      // Stays set until the command has settled. For adding, that takes in the whole wait for the
      // finger, so a second command can't start in between.
      this.isCommanding = true;
      await command(password);
      this.isCommanding = false;
    } else {
      this.passwordDialog.current?.hide();
    }
  }

  /**
   * Sessions and watches both hand their stop over here. Each replaces the one before, so closing
   * a dialog ends the latest wait.
   */
  private readonly keepStop = (stop: () => void): void => {
    this.stopAsking = stop;
  };

  /** Whoever closes the dialog of a command doesn't wait for its outcome any more. */
  private readonly _clearAllTimers = (): void => this.stopAsking();

  /**
   * Hands the store a function instead of a finished list. A list that was asked for before the
   * change and arrives after it must not bring the old name back; the same goes for a deleted user
   * below.
   */
  private updateLocalUser(userId: WifiLockUser["userId"], userName: string): void {
    this.lockVM.changeUsers(users =>
      users.map(user => (user.userId === userId ? { ...user, userName } : user)),
    );
  }

  private deleteLocalUser(userId: WifiLockUser["userId"]): void {
    this.lockVM.changeUsers(users => users.filter(user => user.userId !== userId));
  }

  override renderView(): ReactNode {
    return (
      <View style={styles.page}>
        <View style={styles.body}>{this.renderBody()}</View>
        <View style={styles.foot}>
          <View style={styles.countdown}>
            <SleepCountdown lockVM={this.lockVM} />
          </View>
          <GeneralButton
            text="添加用户"
            textColor={colours.green}
            leftImg={plus}
            imgStyle={styles.plus}
            btnStyle={styles.add}
            onClick={this.askToAdd}
          />
        </View>
        <ActionSheet
          ref={this.menu}
          items={["编辑", "删除"]}
          itemColors={[colours.green, colours.ink]}
          action={this.choose}
        />
        <AIoTTextInputDialog
          ref={this.nameDialog}
          title="编辑用户名称"
          placeholder="最大输入长度为10"
          maxLength={10}
        />
        <PasswordInputDialog ref={this.passwordDialog} willHide={this._clearAllTimers} />
        <WaitingFingerprintModal ref={this.fingerprintModal} willHide={this._clearAllTimers} />
      </View>
    );
  }

  /** The users have been read since this screen opened, whichever question it was that told them. */
  private get hasBeenRead(): boolean {
    // Compares the arrays themselves, not their contents. It relies on a read putting a new array
    // into dataSource, so that a list with the same users counts as read, too.
    return this.lockVM.dataSource !== this.usersBefore;
  }

  private renderBody(): ReactNode {
    const { users, lockVM } = this;
    // A demonstration lock has nobody to ask for.
    if (!lockVM.deviceId || this.hasBeenRead) return this.renderUsers();
    // Until something has been read, the loader decides what shows. An unreadable list thus offers
    // a retry instead of claiming that the lock has no users.
    return (
      <LoadedView of={users} hint="加载失败，点击重试">
        {() => this.renderUsers()}
      </LoadedView>
    );
  }

  private renderUsers(): ReactNode {
    const { formattedData } = this.lockVM;
    if (formattedData.length === 0)
      return <CommonNoDataView imageuRL={nobody} startText="当前没有任何用户" />;
    // The key joins id and row, such as "2 1", so that two rows with the same id still have
    // different keys.
    return (
      <FlatList
        data={formattedData}
        keyExtractor={({ userId, rowIndex }) => `${userId} ${rowIndex}`}
        renderItem={({ item }) => <LockUserRow user={item} onMore={this.openMenu} />}
        ItemSeparatorComponent={Line}
        contentContainerStyle={styles.rows}
      />
    );
  }
}

const Line = () => <View style={styles.line} />;

/**
 * The countdown sits 50 above the foot, over the list. The 70 below the last row makes room for
 * it, so change the two together.
 */
const styles = makeStyles(() => ({
  page: { flex: 1, backgroundColor: colours.groundSoft },
  body: { flex: 1, overflow: "hidden" },
  // The last row can be scrolled past the countdown.
  rows: { paddingBottom: 70 },
  line: { height: StyleSheet.hairlineWidth, backgroundColor: colours.lineSoft },
  foot: { padding: 15, paddingBottom: 15 + ScreenUtil.getTabbarSafeHeight() },
  countdown: { position: "absolute", top: -50, right: 15 },
  add: {
    height: 44,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: colours.green,
    backgroundColor: "white",
  },
  plus: { width: 16, height: 16 },
}));
