/*
 * Shows one praise that was given. The page waits for its opening to end, then `praise` loads the
 * record and `LoadedView` hands it to `renderPraise`. A refused request is told in the office's
 * wording.
 */
import type { ReactNode } from "react";
import { ScrollView, StyleSheet } from "react-native";
import { Loaded } from "../../common/Loaded";
import { CommunityBasePage } from "../../common/pages/CommunityBasePage";
import { any200, get } from "../../common/Requests";
import { LoadedView } from "../../common/views/LoadedView";
import { ServiceUrlTable } from "../../shell/network/ServiceUrlTable";
import { pictureAddress } from "../details/pictureAddress";
import { RecordCard } from "../details/RecordCard";
import { officeWording } from "../officeWording";
import { type PraiseRewardItem, praiseType } from "../orders/PraiseRewardItem";

/** By then the screen has slid in. */
const OPENING = 500;

export class PraiseRewardDetailPage extends CommunityBasePage {
  override titleLabel = { title: "表扬详情" };
  /**
   * Both callbacks are arrow functions, so `params` are read when the loading starts, not when the
   * page is built.
   */
  private readonly praise = new Loaded(
    () => this.requestDetail(),
    refused => this.tell(refused, officeWording()),
  );

  override componentDidMount(): void {
    super.componentDidMount();
    this.loadAfter(OPENING, this.praise.load);
  }

  /**
   * Praise is kept with the other orders: `askOrder` uses the same address and parameters, so the
   * id alone decides which record comes back.
   */
  private requestDetail() {
    const { xid, id } = this.params;
    const { custappServiceDetail } = ServiceUrlTable.URL_WY2_SERVICE;
    return get<PraiseRewardItem>(custappServiceDetail, { xid, id }, any200);
  }

  override renderView(): ReactNode {
    return <LoadedView of={this.praise}>{praise => this.renderPraise(praise)}</LoadedView>;
  }

  private renderPraise(praise: PraiseRewardItem): ReactNode {
    // The person's line is left out when nobody is named. Null pictures give none, and empty
    // addresses are skipped: with the second of three empty, two are shown.
    const { submitTime, praisePersonName, detail, imgUrls } = praise;
    return (
      <ScrollView contentContainerStyle={styles.content}>
        <RecordCard
          title="表扬信息"
          lines={[
            { label: "表扬时间", value: submitTime },
            { label: "表扬类型", value: praiseType(praise) },
            ...(praisePersonName ? [{ label: "表扬人员", value: praisePersonName }] : []),
          ]}
          text={detail}
          pictures={(imgUrls ?? []).filter(Boolean).map(pictureAddress)}
          navigation={this.props.navigation}
        />
      </ScrollView>
    );
  }
}

const styles = StyleSheet.create({ content: { paddingBottom: 20 } });
