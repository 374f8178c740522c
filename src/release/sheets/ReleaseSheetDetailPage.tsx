/*
 * Fetches one release sheet by its id and shows its details with the progress of its handling.
 * Loading starts after a delay and runs through a Loaded, which holds the data and the failure
 * that renderView reads. Until data arrives the cards are already drawn with empty values; after a
 * failure an error view takes their place and offers another try.
 */
import type { ReactNode } from "react";
import { ScrollView, StyleSheet } from "react-native";
import { Loaded } from "../../common/Loaded";
import type { Params } from "../../common/Navigation";
import { CommunityBasePage } from "../../common/pages/CommunityBasePage";
import { any200, get } from "../../common/Requests";
import { NetworkErrorView } from "../../common/views/NetworkErrorView";
import { DetailCard } from "../../property/details/DetailCard";
import { ProgressList } from "../../property/details/ProgressList";
import { RecordCard } from "../../property/details/RecordCard";
import { officeWording } from "../../property/officeWording";
import { dayOf, minuteOf } from "../../property/recordTimes";
import { ServiceUrlTable } from "../../shell/network/ServiceUrlTable";
import { type ReleaseSheetModel, sheetHouse, sheetProgress } from "./ReleaseSheetModel";

/** By then the screen has slid in. */
const OPENING = 1000;

interface SheetParams extends Params {
  /** The sheet as the list has it. Only its id counts: it may have moved on. */
  model?: ReleaseSheetModel;
  /** Wins over the model's. */
  id?: number | string;
  /** Reloads the list. Nothing changes here that it would show. */
  callback?(): void;
}

/** A release sheet, and how far it has come. */
export class ReleaseSheetDetailPage extends CommunityBasePage<SheetParams> {
  override titleLabel = { title: "放行详情" };
  /**
   * Both functions are arrows, so they look up requestDetail and tell on this page when Loaded
   * calls them. A refusal is told in the wording that officeWording supplies.
   */
  private readonly sheet = new Loaded(
    () => this.requestDetail(),
    refused => this.tell(refused, officeWording()),
  );

  override componentDidMount(): void {
    super.componentDidMount();
    this.loadAfter(OPENING, this.sheet.load);
  }

  private requestDetail() {
    // The default applies only when id is undefined: with id 7 and a model whose id is 5, sheet 7
    // is requested; with the model alone, sheet 5.
    const { id = this.params.model?.id } = this.params;
    // The inner template turns a numeric id into text, and the encoding keeps it one path segment:
    // "a/b" would become "a%2Fb".
    const address = `${ServiceUrlTable.URL_WY2_SERVICE.releaseSheetDetail}/${encodeURIComponent(`${id}`)}`;
    return get<ReleaseSheetModel>(address, { id }, any200);
  }

  /**
   * Unlike the first load, which loadAfter schedules, a retry starts at once and goes through
   * waitFor.
   */
  private readonly retry = (): Promise<void> => this.waitFor(this.sheet.load());

  override renderView(): ReactNode {
    // The failure is checked before anything else, so it hides the cards even if earlier data is
    // still held. Past that point data may be undefined, hence the optional reads and the empty
    // list of pictures.
    const { data, hasFailed } = this.sheet;
    if (hasFailed) return <NetworkErrorView _clickToRefresh={this.retry} />;
    return (
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        <RecordCard
          title="放行信息"
          lines={[
            { label: "当前房屋", value: data && sheetHouse(data) },
            { label: "离开日期", value: dayOf(data?.releaseDate) },
            { label: "放行事由", value: data?.reason },
            { label: "申请时间", value: minuteOf(data?.reqTime) },
          ]}
          text={data?.items}
          pictures={(data?.imgList ?? []).filter(Boolean)}
          navigation={this.props.navigation}
        />
        <DetailCard title="处理进度">{data && <ProgressList entries={sheetProgress(data)} />}</DetailCard>
      </ScrollView>
    );
  }
}

const styles = StyleSheet.create({ content: { paddingBottom: 20 } });
