/*
 * Shows one run from the automation log, with its trigger and its actions, and lets it be deleted
 * or asked about. The ids in the params fetch the full entry on mounting; LoadedView then passes
 * it through dailyRecordModel to renderRecord. From there the page takes one of two forms: a
 * linkage gets a single sentence, another automation a list of conditions, and both end with the
 * timeline of actions. Deleting uses the same ids, tells the opener to reload and closes the
 * screen.
 */
import type { ReactNode } from "react";
import { ScrollView, Text, View } from "react-native";
import { colours } from "../../../common/colours";
import { Loaded } from "../../../common/Loaded";
import type { Params } from "../../../common/Navigation";
import { AIoTBasePage } from "../../../common/pages/AIoTBasePage";
import { makeStyles } from "../../../common/perDevice";
import { ScreenUtil } from "../../../common/ScreenUtil";
import { Touch } from "../../../common/Touch";
import { LoadedView } from "../../../common/views/LoadedView";
import { AIoTManager } from "../../../host/AIoTManager";
import { clipboard } from "../../../phone/clipboard";
import { AIotDailyRecordDC } from "./AIotDailyRecordDC";
import {
  type AutomationLogEntry,
  type AutomationLogRecord,
  dailyRecordModel,
  isLinkage,
  movementText,
} from "./AutomationLogRecord";
import { LogHeading } from "./LogHeading";
import { LogTimeline } from "./LogTimeline";
import { actionLine, conditionLine } from "./logLines";

interface DailyRecordDetailParams extends Params {
  /**
   * Only its automaticId and snapshotTaskId are used here, to fetch and to delete; what is
   * displayed comes from the fetched entry.
   */
  info: AutomationLogEntry;
  detailTitle: string;
  /** The entry has been deleted. */
  reloadData(): void;
  /** Given when the log is that of one linkage. */
  automaticIds?: string[];
}

/** One run of an automation: what set it off, and what it did. */
export class AIotDailyRecordDetailPage extends AIoTBasePage<DailyRecordDetailParams> {
  /**
   * Field initialisers run after the base constructor, so the params can already be read here.
   */
  override titleLabel = { title: this.params.detailTitle };
  override rightButton1 = { title: "删除" };

  private readonly dc = new AIotDailyRecordDC();
  /**
   * The request is wrapped in a function so that every load, a retry included, sends a new one. A
   * refused answer goes to tell, with "请求失败" for when it brings no message of its own.
   */
  private readonly entry = new Loaded(
    () => this.dc._requestDailyRecordDetail(this.params.info),
    refused => this.tell(refused, { otherwise: "请求失败" }),
  );

  override componentDidMount(): void {
    super.componentDidMount();
    AIoTManager.setMobclickEvent("EnterCheckSceneLogDetail", "");
    this.entry.load();
  }

  override async _rightBtnPress1(): Promise<void> {
    // Anything but a yes ends it here, before a request is made.
    if (!(await this.asks({ title: "确认删除此执行日志吗？", text: "", yes: "确定删除" }))) return;
    const { info, reloadData } = this.params;
    const request = this.dc._requestDelDailyRecord(info);
    // The screen closes only after a successful deletion; after a failure it stays, and the
    // deletion can be tried again. The request class holds the answer back for 500 ms, so closing
    // takes at least that long.
    if (await this.submit(request, { otherwise: "删除失败", reload: reloadData })) this.closeScreen();
  }

  /**
   * With the id "run-11" the clipboard gets the bare "run-11", and the form gets "日志唯一编码：run-11".
   * Without an id nothing is copied or announced, and the form opens with an empty string.
   */
  private askAbout({ snapshotTaskId }: AutomationLogRecord): void {
    if (snapshotTaskId) {
      clipboard.copy(snapshotTaskId);
      this.showToast("日志唯一编码已复制到剪贴板");
    }
    this.openScreen("AloTComplaintUploadFormPage", {
      snapshotTaskId: snapshotTaskId ? `日志唯一编码：${snapshotTaskId}` : "",
    });
  }

  override renderView(): ReactNode {
    // The model is made afresh from the raw entry at each render, so no second copy has to be kept
    // in step after a reload.
    return <LoadedView of={this.entry}>{entry => this.renderRecord(dailyRecordModel(entry))}</LoadedView>;
  }

  private renderRecord(record: AutomationLogRecord): ReactNode {
    // What counts is that the ids were given, not how many there are: an empty array also makes it
    // a linkage's page.
    const ofLinkage = Boolean(this.params.automaticIds);
    return (
      <View style={styles.page}>
        <ScrollView contentContainerStyle={styles.content}>
          <LogHeading record={record} ofLinkage={ofLinkage} />
          {ofLinkage ? this.renderLinkage(record) : this.renderConditions(record)}
          <Text style={styles.heading}>执行了以下动作</Text>
          <LogTimeline lines={record.outputDetails.map(actionLine)} end={30} />
        </ScrollView>
        <Touch style={styles.link} onPress={() => this.askAbout(record)}>
          <Text style={styles.linkText}>
            {ofLinkage ? "需要更易阅读的执行日志？" : "对本执行日志有疑问？"}
          </Text>
        </Touch>
      </View>
    );
  }

  /**
   * Without words for the movement there is no sentence to build, so this part is left out and the
   * actions follow directly.
   */
  private renderLinkage(record: AutomationLogRecord): ReactNode {
    const movement = movementText(record);
    if (!movement) return null;
    const { createTime, automaticName } = record;
    return (
      <Text style={styles.sentence}>{`${createTime} ${movement}，成功触发联动场景【${automaticName}】`}</Text>
    );
  }

  /**
   * Tells the trigger in one of three ways. No trigger details means that the run was started by
   * hand, and this is tested first, so it also wins for a linkage without details. Otherwise a
   * linkage gets its movement in words, and any other run one timeline line per condition.
   */
  private renderConditions(record: AutomationLogRecord): ReactNode {
    const { triggerDetails } = record;
    const byHand = triggerDetails.length === 0;
    return (
      <>
        <Text style={styles.heading}>当时满足了以下任一条件</Text>
        {byHand || isLinkage(record) ? (
          <Text style={styles.plain}>
            {byHand ? "手动触发(如：按下场景图标、按下情景面板或被别的场景联动触发)" : movementText(record)}
          </Text>
        ) : (
          <LogTimeline lines={triggerDetails.map(conditionLine)} end={5} />
        )}
      </>
    );
  }
}

const styles = makeStyles(() => ({
  page: { flex: 1, backgroundColor: "white" },
  content: { paddingHorizontal: 15, paddingVertical: 20 },
  sentence: { marginTop: 15, fontSize: 14, lineHeight: 20, color: colours.greyDeep },
  heading: { marginTop: 25, marginBottom: 15, fontSize: 16, color: colours.ink },
  plain: { fontSize: 14, lineHeight: 20, color: colours.grey },
  link: { paddingTop: 15, paddingBottom: 15 + ScreenUtil.getTabBarBottom(), alignItems: "center" },
  linkText: { fontSize: 14, color: colours.azure },
}));
