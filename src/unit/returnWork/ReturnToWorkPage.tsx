/*
 * Shows a paged list of journeys with a button above it for a new one. Loading the first page also
 * asks whether an application is still undecided, and the button relies on that answer. The list
 * is loaded again from its start on mount, on the "refreshPageState" event and when the
 * application form calls back, so rows and answer are renewed together.
 */
import type { ReactNode } from "react";
import { StyleSheet } from "react-native";
import { ActionButton } from "../../common/buttons/ActionButton";
import { Loaded } from "../../common/Loaded";
import { PagedList } from "../../common/lists/PagedList";
import { PagedListView } from "../../common/lists/PagedListView";
import { CommunityBasePage } from "../../common/pages/CommunityBasePage";
import type { HostParams } from "../../host/HostLaunchProps";
import { askUnit } from "../askUnit";
import { PassType, type PassVoucher } from "../PassVoucher";
import { JourneyCard } from "./JourneyCard";

/**
 * Serves as the request's page size, the list's own page length and the limit for the end text: 19
 * rows show none, 20 do.
 */
const PAGE = 20;

interface ReturnToWorkParams extends HostParams {
  /** The host's, where another screen has opened this one. */
  params?: HostParams;
}

/** The resident's applications for travelling to work. */
export class ReturnToWorkPage extends CommunityBasePage<ReturnToWorkParams> {
  override titleLabel = { title: "复工出行" };
  private readonly base: HostParams = this.params.params ?? this.params;
  /**
   * Built from the field above, so the two must keep their order. Both the check and the list's
   * query send it.
   */
  private readonly journeys = { ...this.base, passType: PassType.returnToWork };

  /** Whether one of them hasn't been decided on yet. */
  private readonly isWaiting = new Loaded(() =>
    askUnit<boolean>("ncov/pass-voucher/check-returnwork", this.journeys),
  );

  private readonly list = new PagedList<PassVoucher>(
    pageNo => {
      // Asked with the first page only: scrolling on to page 2 sends no second check.
      if (pageNo === 1) this.isWaiting.load();
      const page = { ...this.journeys, pageNo, pageSize: PAGE };
      return this.rowsOf(askUnit<PassVoucher[]>("ncov/pass-voucher/query-returnwork", page), rows => rows);
    },
    { pageNum: PAGE, key: ({ id }) => id },
  );

  override componentDidMount(): void {
    super.componentDidMount();
    this.life.listen("refreshPageState", this.list.reload);
    this.list.reload();
  }

  private readonly apply = async (): Promise<void> => {
    // The estate may have decided since the list was loaded.
    if (this.isWaiting.data) await this.waitFor(this.isWaiting.load());
    // Read a second time because the load above may have changed it: a refusal since then opens
    // the form instead of showing the toast.
    if (this.isWaiting.data) this.showToast("存在已提交凭证");
    else
      this.openFresh("ReturnToWorkApplyPage", {
        params: this._mutableParams(this.base),
        callback: this.list.reload,
      });
  };

  /**
   * The row itself becomes the detail's params; userId stands last, so it replaces one that the
   * row may carry.
   */
  private readonly openDetail = (journey: PassVoucher): void =>
    this.openFresh("ReturnToWorkDetailPage", { params: { ...journey, userId: this.base.userId } });

  override renderView(): ReactNode {
    const { list } = this;
    return (
      <>
        <ActionButton text="+复工出行申请" style={styles.button} onPress={this.apply} />
        <PagedListView
          list={list}
          row={journey => <JourneyCard journey={journey} onPress={this.openDetail} />}
          keyExtractor={({ id }) => String(id)}
          empty={null}
          // A single page needs no word about its end.
          end={list.listDataSource.length < PAGE ? "" : "没有更多了"}
          contentContainerStyle={styles.content}
        />
      </>
    );
  }
}

const styles = StyleSheet.create({
  button: { marginTop: 15, marginHorizontal: 15, marginBottom: 5 },
  content: { paddingBottom: 30 },
});
