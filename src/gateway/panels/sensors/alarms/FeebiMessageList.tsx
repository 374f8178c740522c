/*
 * Shows one device's records of the last month, one kind at a time, and lets the user delete the
 * kind on view. The chosen tab decides both which type the cloud is asked for and how each record
 * is worded. Choosing, loading and deleting share that tab, so whatever waits for the cloud takes
 * its own copy first.
 */
import type { ReactNode } from "react";
import { Image, Text, View } from "react-native";
import { AlarmRecordList } from "../../../../common/alarmRecords/AlarmRecordList";
import type { UserAlarmRecord } from "../../../../common/alarmRecords/UserAlarmRecord";
import { colours } from "../../../../common/colours";
import { type Loading, PagedList } from "../../../../common/lists/PagedList";
import type { Params } from "../../../../common/Navigation";
import { CommunityBasePage } from "../../../../common/pages/CommunityBasePage";
import { makeStyles } from "../../../../common/perDevice";
import { Touch } from "../../../../common/Touch";
import { whenSeenAgain } from "../../../../common/whenSeenAgain";
import { events } from "../../../../host/events";
import unfold from "../../../../images/arrowDown.png";
import type { FeebiHouseVm } from "../../../base/house/FeebiHouseVm";
import type { FeebiDevice } from "../../../base/records";
import { postToVendor } from "../../../base/requests/vendorCloud";
import { BAR_HEIGHT, DropDownList } from "../DropDownList";
import { deviceHistory, MONTH } from "../deviceHistory";
import { recordTabs } from "./recordTabs";

interface MessageParams extends Params {
  device: FeebiDevice;
  houseVm: FeebiHouseVm;
  /** The gateway's password as plain text. */
  pwd: string;
}

/** What a security sensor or a door lock has reported in the last month, one kind of records at a time. */
export class FeebiMessageList extends CommunityBasePage<MessageParams, { isShow: boolean }> {
  override state = { isShow: false };
  override titleLabel = { title: this.params.device.deviceName ?? "" };
  override rightButton1 = { title: "清空" };
  protected override pageStyle = styles.page;
  /**
   * These names are the ones that deviceHistory expects; the deletion spreads the same object into
   * its fields.
   */
  private readonly account = {
    userNo: this.params.houseVm.houseBean.username,
    userPass: this.params.pwd,
  };
  private readonly tabs = recordTabs(this.params.device);
  /**
   * A plain field, not state, so that a request started right after a choice already reads the new
   * tab. It must stand below tabs, since fields are set in order.
   */
  private tab = this.tabs[0];
  private readonly list = new PagedList<UserAlarmRecord>(() => this.requestData(), { whole: true });

  override componentDidMount(): void {
    super.componentDidMount();
    // The event goes out only when the page was opened without a keyPage parameter.
    this.life.whenClosed(() => {
      if (!this.params.keyPage) events.emit("backFromAlarmMessage");
    });
    whenSeenAgain(this.life, this.props.navigation, this.list.lookAgain);
  }

  private async requestData(): Loading<UserAlarmRecord> {
    // Copied before the wait: the records that arrive are worded by the tab they were asked for,
    // even if another has been chosen since.
    const { tab } = this;
    const records = await deviceHistory(this.account, this.params.device, tab.type, MONTH);
    // Only a missing reply counts as a failure; an empty array passes on as a history without
    // records.
    if (!records) return this.life.whileOpen(() => this.showToast("获取数据失败，请重新获取"));
    return records.flatMap(record => {
      // Undefined drops the record, as with a value that is NaN. An empty text keeps it, as with a
      // zone type that sensorTexts doesn't list.
      const content = tab.text(record);
      return content === undefined ? [] : [{ alarmTime: record.time, content }];
    });
  }

  /**
   * The tab must change before reload, because requestData reads it at once. Clearing in between
   * keeps the old kind's records from standing under the new name.
   */
  private readonly choose = (place: number): void => {
    this.tab = this.tabs[place];
    this.setState({ isShow: false });
    this.list.clear();
    this.list.reload();
  };

  override async _rightBtnPress1(): Promise<void> {
    if (await this.asks({ text: "确定要清空所有的报警消息吗?" })) await this._deleteAllMessage();
  }

  private async _deleteAllMessage(): Promise<void> {
    // The copy names the kind that is being deleted. If the user has moved to another tab by the
    // time the cloud agrees, the list now shows other records and must not be cleared.
    const { tab, account } = this;
    const fields = { ...account, uid: String(this.params.device.uId), type: tab.type };
    // Any falsy result counts as a failure and leaves the list as it was.
    const isDone = await this.waitFor(postToVendor("c2/datadelhistory.php", fields));
    if (!isDone) this.showToast("删除数据失败");
    else if (tab === this.tab) this.list.clear();
  }

  /** An open choice keeps the back key. */
  override onBackAndroid(): boolean {
    // While the choice is open, the press is used up here and super isn't asked; the choice itself
    // stays open.
    return this.state.isShow || super.onBackAndroid();
  }

  override renderView(): ReactNode {
    const { tabs, tab } = this;
    const { isShow } = this.state;
    return (
      <View style={styles.page}>
        <View style={styles.bar}>
          <Touch
            accessibilityState={{ expanded: isShow }}
            style={styles.choice}
            onPress={() => this.setState({ isShow: !isShow })}
          >
            <Text style={styles.text}>{tab.name}</Text>
            <Image source={unfold} style={isShow && styles.unfolded} />
          </Touch>
          <Text style={styles.text}>最近一个月</Text>
        </View>
        <AlarmRecordList list={this.list} empty="暂无报警记录" />
        {isShow && (
          <DropDownList
            rows={tabs.map(({ name }) => name)}
            chosen={tabs.indexOf(tab)}
            onChoose={this.choose}
            onClose={() => this.setState({ isShow: false })}
          />
        )}
      </View>
    );
  }
}

const styles = makeStyles(() => ({
  page: { flex: 1, backgroundColor: "white" },
  bar: {
    height: BAR_HEIGHT,
    flexDirection: "row",
    justifyContent: "space-between",
    alignItems: "center",
    paddingHorizontal: 15,
    backgroundColor: colours.ground,
  },
  choice: { height: BAR_HEIGHT, flexDirection: "row", alignItems: "center", gap: 5 },
  unfolded: { transform: [{ rotate: "180deg" }] },
  text: { fontSize: 14, color: colours.greyDeep },
}));
