/*
 * Shows the passes page by page under a head with the offers, and leads to the forms and to the
 * code of a pass. Offers and list load separately on opening, so one can fail without the other.
 * Every way out goes through `open`, which wraps the host's parameters for the next screen; most
 * of them hand over `reload`, by which that screen brings the list up to date.
 */
import type { ReactNode } from "react";
import { StyleSheet } from "react-native";
import { PagedListView } from "../../common/lists/PagedListView";
import type { RouteName } from "../../common/Navigation";
import { CommunityBasePage } from "../../common/pages/CommunityBasePage";
import { isUnanswered } from "../../common/Requests";
import { EmptyRecordView } from "../../common/views/EmptyRecordView";
import type { HostParams } from "../../host/HostLaunchProps";
import { askUnit } from "../askUnit";
import type { PassVoucher } from "../PassVoucher";
import { PassLineView } from "./PassLineView";
import { passList } from "./PassList";
import { PassOffers } from "./PassOffers";
import { PassOffersView } from "./PassOffersView";

/** The resident's passes, and what they can apply for. */
export class CertificatePage extends CommunityBasePage<HostParams> {
  override titleLabel = { title: "出入登记" };
  private readonly offers = new PassOffers(this.params);
  private readonly list = passList({ userId: this.params.userId, unitId: this.params.unitId });

  override componentDidMount(): void {
    super.componentDidMount();
    this.offers.recall();
    this.loadOffers();
    this.list.reload();
  }

  private readonly loadOffers = async (): Promise<void> => {
    const answer = await this.offers.load();
    if (!answer.ok) this.tell(answer);
  };

  /** The opened screen gets a copy of the host's parameters to itself, so that back leads from it to here. */
  private open(route: RouteName, added: object, more: object = {}): void {
    // `Object.assign` writes into its first argument, so it needs the copy; otherwise the id of
    // one pass would stay in this screen's own parameters.
    this.openFresh(route, { params: Object.assign(this._mutableParams(this.params), more), ...added });
  }

  private readonly apply = (isOwner: boolean): void =>
    this.open("certificateLeavePage", { isOwner, callback: this.list.reload });

  private readonly applyForReturn = (): void =>
    this.open("backpage", { isOwner: false, callback: this.list.reload });

  /**
   * No callback goes along here, so this screen can't reload the list.
   */
  private readonly applyForWork = (): void => this.open("ReturnToWorkPage", { isOwner: false });

  /**
   * `id` and `passType` go in among the host's parameters, the callback beside them.
   */
  private readonly showCode = ({ id, passType }: PassVoucher): void =>
    this.open("QRCodePage", { callback: this.list.reload }, { id, passType });

  private readonly remove = async ({ id }: PassVoucher): Promise<void> => {
    if (!(await this.asks({ text: "确定删除凭证信息？" }))) return;
    const { userId } = this.params;
    const answer = await this.waitFor(askUnit("ncov/pass-voucher/del", { userId, id }));
    if (answer.ok) this.showToast("删除成功");
    // Without an answer the pass may be gone all the same, so the list is loaded again to show
    // what holds. A plain refusal has changed nothing.
    if (answer.ok || isUnanswered(answer)) this.list.reload();
  };

  override renderView(): ReactNode {
    const head = (
      <PassOffersView
        offers={this.offers}
        onApply={this.apply}
        onApplyForWork={this.applyForWork}
        onApplyForReturn={this.applyForReturn}
        onRetry={this.loadOffers}
      />
    );
    // The key takes in `isValid`, so lines with the same pass id but another validity stay apart.
    return (
      <PagedListView
        list={this.list}
        head={head}
        row={line => <PassLineView line={line} onOpen={this.showCode} onDelete={this.remove} />}
        keyExtractor={({ pass, isValid }) => `${isValid} ${pass.id}`}
        empty={<EmptyRecordView isAbsolute={false} text="暂无凭证" />}
        end=""
        contentContainerStyle={styles.content}
      />
    );
  }
}

const styles = StyleSheet.create({ content: { paddingBottom: 30 } });
