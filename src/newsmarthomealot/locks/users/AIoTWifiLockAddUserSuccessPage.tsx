/*
 * Asks who owns a fingerprint that has just been taken, and sends the name. The done button and
 * the back key lead to the same guarded save, and the screen closes after it, also when a check
 * has stopped the name from being sent. Typed text waits in the state until then. An accepted name
 * goes back to the opener through a callback.
 */
import type { ReactNode } from "react";
import { Text, View } from "react-native";
import { colours } from "../../../common/colours";
import type { Params } from "../../../common/Navigation";
import { oneAtATime } from "../../../common/oneAtATime";
import { AIoTBasePage } from "../../../common/pages/AIoTBasePage";
import { makeStyles } from "../../../common/perDevice";
import { NO_REPLY } from "../../../common/Requests";
import { TextInputRow } from "../../../common/rows/TextInputRow";
import { ScreenUtil } from "../../../common/ScreenUtil";
import { AIoTWifiLockVM, type WifiLockProps } from "../lock/AIoTWifiLockVM";
import type { WifiLockUser } from "../lock/lockRecords";
import { ADMIN_FAILED } from "../lock/runLockSession";
import { leaveWithLock } from "../lock/screens/leaveWithLock";
import { SleepCountdown } from "../lock/screens/SleepCountdown";

interface NamingParams extends Params, WifiLockProps {
  title?: string;
  /**
   * The opener's store, so that both screens work on the same lock. Without it the screen makes
   * its own from the parameters.
   */
  lockVM?: AIoTWifiLockVM;
  /** Whose fingerprint has just been taken. */
  currentUser?: WifiLockUser | null;
  editSuccessCB?(name: string): void;
}

/** Names the owner of a new fingerprint. Every way out saves; a name that wasn't touched stays the lock's own. */
export class AIoTWifiLockAddUserSuccessPage extends AIoTBasePage<NamingParams, { typed?: string }> {
  override titleLabel = { title: this.params.title || "添加新用户" };
  override rightButton1 = { title: "完成" };
  override bottomLine = { hidden: true };
  /** Nothing until the field is touched. */
  override state: { typed?: string } = {};
  private readonly lockVM = this.params.lockVM ?? new AIoTWifiLockVM(this.params);

  override componentDidMount(): void {
    super.componentDidMount();
    // An iPhone's swipe would leave without saving.
    this.props.navigation.setOptions({ gestureEnabled: false });
    leaveWithLock(this);
    // Without a user there is nobody to name: the screen says so and closes itself after a second.
    if (this.params.currentUser) return;
    this.showToast("添加用户出错，请重新尝试");
    this.life.after(1000, () => this.closeScreen());
  }

  private readonly write = (typed: string): void => this.setState({ typed });

  override _rightBtnPress1(): void {
    this.saveAndLeave();
  }

  override _handleBackPress(): void {
    this.saveAndLeave();
  }

  /**
   * Pressing back again while the name is still on its way must not send it twice, nor close two
   * screens.
   */
  private readonly saveAndLeave = oneAtATime(async () => {
    await this.save();
    this.closeScreen();
  });

  private async save(): Promise<void> {
    const { lockVM } = this;
    const { currentUser, editSuccessCB } = this.params;
    // An untouched field is undefined and falls back to the lock's own name, such as 用户3. An
    // emptied field is an empty string, which ?? lets through, so it ends at the second toast
    // below. The trim there is for the check alone: a name typed with a leading space is sent with
    // it.
    const nickName = this.state.typed ?? currentUser?.userName ?? "";
    if (!currentUser?.userId) this.showToast("用户Id不能为空");
    else if (!nickName.trim()) this.showToast("新用户名不能为空");
    else
      await this.submit(lockVM.requestEditUser(currentUser.userId, nickName), {
        text: ADMIN_FAILED,
        lost: NO_REPLY,
        done: () => editSuccessCB?.(nickName),
      });
  }

  override renderView(): ReactNode {
    return (
      <View style={styles.page}>
        <Text style={styles.header}>设置用户信息</Text>
        <TextInputRow
          title="用户名"
          placeholder="输入用户名称"
          textInputValue={this.state.typed}
          style={styles.row}
          onChangeText={this.write}
          onClearText={() => this.write("")}
        />
        <View style={styles.foot}>
          <View style={styles.countdown}>
            <SleepCountdown lockVM={this.lockVM} />
          </View>
          <Text style={styles.hint}>温馨提示</Text>
          <Text style={styles.hint}>填写指纹归属用户名称，可方便您管理门锁的指纹</Text>
        </View>
      </View>
    );
  }
}

const styles = makeStyles(() => ({
  page: { flex: 1, backgroundColor: colours.ground },
  header: { paddingHorizontal: 15, paddingVertical: 12, fontSize: 14, color: colours.greyDeep },
  row: { height: 50, backgroundColor: "white" },
  foot: { marginTop: "auto", padding: 15, paddingBottom: 20 + ScreenUtil.getTabbarSafeHeight() },
  countdown: { alignSelf: "flex-end", marginBottom: 15 },
  hint: { fontSize: 13, lineHeight: 21, color: colours.grey },
}));
