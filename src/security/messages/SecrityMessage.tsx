/*
 * Shows the alarm records of a house's smart home in a paged list and lets the resident clear
 * them. Mounting starts the first load; the refreshNow event and a return to the screen bring the
 * list up to date. Pages come through loadPage, which also sets canClear, on which the header's
 * clear button depends. clearAll asks first, then has the server delete the records and brings the
 * list in line with the outcome.
 */
import { observable, runInAction } from "mobx";
import type { ReactNode } from "react";
import { StyleSheet } from "react-native";
import { AlarmRecordList } from "../../common/alarmRecords/AlarmRecordList";
import { recordKey, type UserAlarmRecord } from "../../common/alarmRecords/UserAlarmRecord";
import { RightButton } from "../../common/bars/RightButton";
import { systemAlert } from "../../common/dialogs/SystemAlert";
import { type Loading, PagedList } from "../../common/lists/PagedList";
import type { Params } from "../../common/Navigation";
import { CommunityBasePage } from "../../common/pages/CommunityBasePage";
import { askHost } from "../../common/Requests";
import { whenSeenAgain } from "../../common/whenSeenAgain";
import { OriboRequestCode } from "../../host/OriboRequestCode";

const RECORDS = "tessel-ecommunity-api/outapi/switchapi/app/wygl/intelligenthouseapply/useralarm";

interface HouseParams extends Params {
  /** The room code of the house. */
  houseId?: string;
}

/** What the smart home of one house has noticed, day by day. */
export class SecrityMessage extends CommunityBasePage<HouseParams> {
  protected override pageStyle = styles.page;
  private readonly list = new PagedList<UserAlarmRecord>(page => this.loadPage(page), {
    key: recordKey,
  });
  /** From the first records on, also when they have been cleared. */
  private readonly canClear = observable.box(false);

  protected override stackHeader() {
    return {
      title: "报警记录",
      right: this.canClear.get() ? <RightButton title="清空" callBackRightClick={this.clearAll} /> : null,
    };
  }

  override componentDidMount(): void {
    super.componentDidMount();
    this.life.listen("refreshNow", this.list.reload);
    this.waitFor(this.list.reload(), false);
    whenSeenAgain(this.life, this.props.navigation, this.list.lookAgain);
  }

  /**
   * The route's houseId goes out as roomCode, here and in clearAll, so both speak of the same
   * house.
   */
  private loadPage(pageNo: number): Loading<UserAlarmRecord> {
    const { xid, houseId: roomCode, unitId } = this.params;
    const query = { xid, pageNo, pageSize: this.list.pageNum, roomCode, unitId };
    const requestId = OriboRequestCode.QUERY_ALARMMESSAGELIST;
    const request = askHost<UserAlarmRecord[]>(`${RECORDS}/query/`, query, { requestId });
    const shown = (records: UserAlarmRecord[] | null) => {
      // Set by a page that holds a record and not taken back: an empty or null reply leaves the
      // button as it was.
      if (records?.length) runInAction(() => this.canClear.set(true));
      return records;
    };
    return this.rowsOf(request, shown, { otherwise: "请求失败" });
  }

  private readonly clearAll = async (): Promise<void> => {
    if (!(await this.asks({ text: "确定删除当前报警列表信息？", danger: true }))) return;
    const { xid, houseId: roomCode, unitId } = this.params;
    const requestId = OriboRequestCode.DELETE_ALARMMESSAGELIST;
    const answer = await this.waitFor(
      askHost(`${RECORDS}/del`, { unitId, xid, roomCode }, { requestId, muteHost: true }),
    );
    // On success the rows are dropped here without asking the server again. On a refusal they
    // stay, and the resident is told of the answer.
    if (answer.ok) {
      this.showToast("清空成功");
      this.list.clear();
    } else if (answer.reply) this.tell(answer);
    else {
      systemAlert({ title: "提示", message: "清空失败", buttons: [{ text: "确定" }] });
      // Without a reply the deletion may or may not have happened; loading again shows which.
      this.list.reload();
    }
  };

  override renderView(): ReactNode {
    return <AlarmRecordList list={this.list} empty="暂无报警消息" />;
  }
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: "white" } });
