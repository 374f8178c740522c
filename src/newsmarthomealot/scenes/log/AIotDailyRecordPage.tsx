/*
 * Shows the runs of automations page by page: those of the ids passed in, or of all when there are
 * none. The list draws its pages from `loadPage`, and a pressed row opens the detail screen with
 * its entry and a callback that refreshes this list. The right button clears the log: it asks
 * first, then sends the request, and closes the screen on success.
 */
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { colours } from "../../../common/colours";
import { ListFooterView } from "../../../common/lists/ListFooterView";
import { PagedList } from "../../../common/lists/PagedList";
import { PagedListView } from "../../../common/lists/PagedListView";
import type { Params } from "../../../common/Navigation";
import { AIoTBasePage } from "../../../common/pages/AIoTBasePage";
import { listFrom } from "../../../common/replies";
import { EmptyRecordView } from "../../../common/views/EmptyRecordView";
import { AIoTManager } from "../../../host/AIoTManager";
import { AIotDailyRecordDC } from "./AIotDailyRecordDC";
import type { AutomationLogEntry } from "./AutomationLogRecord";
import { AutomationLogRow } from "./AutomationLogRow";

const LOG_TITLE = "智能场景执行日志";

interface DailyRecordParams extends Params {
  /** The automations of one linkage. Without them the screen shows the runs of all. */
  automaticIds?: string[];
}

/** What the family group's automations did, the latest first. */
export class AIotDailyRecordPage extends AIoTBasePage<DailyRecordParams> {
  /**
   * Must stand above `titleLabel`, which reads it: class fields are initialised from top to
   * bottom.
   */
  private readonly ofLinkage = Boolean(this.params.automaticIds);
  override titleLabel = { title: this.ofLinkage ? "触发记录" : LOG_TITLE };
  override rightButton1 = { title: "清除数据" };

  private readonly dc = new AIotDailyRecordDC();
  private readonly list = new PagedList<AutomationLogEntry>(page => this.loadPage(page), {
    key: ({ snapshotTaskId }) => snapshotTaskId,
  });

  override componentDidMount(): void {
    super.componentDidMount();
    AIoTManager.setMobclickEvent("EnterCheckSceneLogList", "");
    this.list.reload();
  }

  private async loadPage(page: number) {
    // The request counts one lower than the list: the list's page 1 asks for page 0.
    const answer = await this.dc._requestDailyRecordList(page - 1, this.params.automaticIds ?? []);
    if (!answer.ok) {
      this.tell(answer, { otherwise: "请求失败" });
      // A refused page gives undefined instead of empty rows, so it can be told from a log that
      // has nothing in it.
      return undefined;
    }
    const { content, totalPages = 0 } = answer.data ?? {};
    // With 3 pages in total, pages 1 and 2 report more and page 3 doesn't. A missing total counts
    // as 0 and ends the list at the page just loaded.
    return { rows: listFrom(content), more: page < totalPages };
  }

  /** Runs when an entry has been deleted on its own screen: the list moves once that has slid away. */
  private readonly reloadData = (): void => {
    this.life.after(500, () => this.list.refresh());
  };

  private readonly openDetail = (info: AutomationLogEntry): void => {
    const detailTitle = this.ofLinkage ? info.automaticName : LOG_TITLE;
    this.openScreen("AIotDailyRecordDetailPage", { info, detailTitle, reloadData: this.reloadData });
  };

  override async _rightBtnPress1(): Promise<void> {
    const agreed = await this.asks({ title: "确认清除所有智能场景日志吗？", text: "", yes: "确定删除" });
    if (!agreed) return;
    const how = { otherwise: "删除失败", reload: this.reloadData };
    // Only a deletion that went through closes the screen; otherwise the resident stays on the
    // log.
    if (!(await this.submit(this.dc._requestDelDailyRecords(), how))) return;
    this.closeScreen();
    this.showToast("删除成功");
  }

  override renderView(): ReactNode {
    return (
      <PagedListView
        list={this.list}
        row={entry => <AutomationLogRow entry={entry} ofLinkage={this.ofLinkage} onPress={this.openDetail} />}
        keyExtractor={({ snapshotTaskId }) => snapshotTaskId}
        ItemSeparatorComponent={Line}
        empty={<EmptyRecordView isAbsolute={false} text={`暂无${this.titleLabel.title}`} />}
        footer={Footer}
      />
    );
  }
}

const styles = StyleSheet.create({ line: { height: 1, backgroundColor: colours.lineSoft } });

const Line = () => <View style={styles.line} />;
const Footer = ({ status }: { status: string }) => <ListFooterView status={status} end="已无更多数据" />;
