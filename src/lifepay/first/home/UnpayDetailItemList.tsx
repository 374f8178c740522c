/*
 * Shows the unpaid fees of a room by month and hands the ticked ones to the payment screen. A
 * `Loaded` fetches the statement, and a reaction copies each one that arrives into the store,
 * which keeps ticks and sums. The rows are drawn from the store's scene, while the statement
 * itself says what can be ticked. Each tick goes through a store action and comes back as a
 * changed scene. After a payment the statement is either looked at again with the ticks kept, or
 * dropped and loaded afresh.
 */
import { reaction } from "mobx";
import type { ReactNode } from "react";
import { RefreshControl, SectionList, View } from "react-native";
import { Loaded } from "../../../common/Loaded";
import type { Params } from "../../../common/Navigation";
import { CommunityBasePage } from "../../../common/pages/CommunityBasePage";
import { bill } from "../../../common/payment/paidThings";
import { payWording } from "../../../common/payment/payWording";
import { whenPaid } from "../../../common/payment/whenPaid";
import { EmptyView } from "../../../common/views/EmptyView";
import { LoadedView } from "../../../common/views/LoadedView";
import { PaymentStateStore } from "../../state/PaymentStateStore";
import { requestStatement, type Statement } from "./accountStatement";
import { StatementBar } from "./StatementBar";
import { UnpayDetailItemCell } from "./UnpayDetailItemCell";
import { UnpayDetailSectionHeaderCell } from "./UnpayDetailSectionHeaderCell";

interface StatementParams extends Params {
  roomCode: string;
  /** The opener's, when it shows what is owed: it is then where a payment leads back to. */
  paySuccess?(): void;
}

/**
 * Stands in for the scene while there is none: the bar then reads 0.00, and `pay` has nothing to
 * send.
 */
const nothingChosen = { sum: "0.00", sumNum: 0, allChecked: false };

/** What a room owes, fee by fee. The resident chooses what to pay of it, as far as the office lets them. */
export class UnpayDetailItemList extends CommunityBasePage<StatementParams> {
  private readonly store = new PaymentStateStore();

  private readonly statement = new Loaded(
    () => {
      // `keyPage` is taken out, and all other parameters of the screen go into the request as they
      // are.
      const { keyPage: _, ...parameters } = this.params;
      return requestStatement(parameters);
    },
    refused => this.tell(refused, payWording),
  );

  protected override stackHeader() {
    return { title: "未缴费项", ownBack: true };
  }

  override componentDidMount(): void {
    super.componentDidMount();
    // A reaction doesn't run for the value it starts with, so it is set up before the first load.
    // When the data is dropped it runs with undefined, which the check skips.
    const stop = reaction(
      () => this.statement.data,
      (statement, before) => statement && this.choose(statement, before),
    );
    this.life.whenClosed(stop);
    // What is still on its way tells nothing of the payment.
    whenPaid(this.life, () => (this.statement.data ? this.statement.lookAgain() : this.loadPaid()));
    // The request starts only when the promise of `slidIn` has resolved. `waitFor` gets the whole
    // chain, the sliding in included.
    const slidIn = this.slidIn();
    this.waitFor(slidIn.then(this.statement.load));
  }

  private readonly load = (): Promise<void> => this.waitFor(this.statement.load());

  /** All that is owed, whenever the resident asks. What they have left out stays so when somebody else has paid. */
  private choose({ resultData }: Statement, before?: Statement): void {
    // Read before the new statement is put into the store, as the old ticks are found nowhere
    // else.
    const held = this.store.unPayDetailListScene?.resultData;
    this.store.actions.initUnpayDetailListScene({ resultData });
    this.store.actions.allCheckChange({ checked: true });
    // Everything is ticked by now. It stays so for a first statement, for one that follows
    // `loadPaid` (which leaves no `before`), and for one that comes while `refreshing` is set.
    // Only the others go on to take over what was left out.
    if (!before || this.statement.refreshing) return;
    for (const [month, { items }] of resultData)
      items.forEach(({ id }, place) => {
        // Looked up by id, since places shift: when the fee at place 0 has been paid, one left out
        // at place 1 is now at 0 and must be unticked there. A fee that wasn't held before stays
        // ticked.
        const known = held?.get(month)?.items.find(one => one.id === id);
        if (known?.checked === false) this.toggleItem(month, place, false);
      });
  }

  /** What was shown until then has been paid in part, and must not be paid again. */
  private readonly loadPaid = this.life.whileOpen(() => {
    // Without data `scene` is undefined, so the sum falls to 0.00 and `pay` returns early, even if
    // the load that follows fails.
    this.statement.take(undefined);
    this.load();
  });

  override _handleBackPress(): void {
    this.store.actions.quitUnpayDetailListScene();
    super._handleBackPress();
  }

  /** The store still holds the statement of the last visit until this one has its own. */
  private get scene() {
    return this.statement.data && this.store.unPayDetailListScene;
  }

  /**
   * Only what the bar needs, as the result is spread into its props. It is read afresh at each
   * call, so several toggles in a row each start from the sum the last one left.
   */
  private get selected() {
    const { sum, sumNum, allChecked } = this.scene ?? nothingChosen;
    return { sum, sumNum, allChecked };
  }

  /**
   * With only some fees ticked `allChecked` is false, so the first press ticks all and the next
   * one clears them.
   */
  private readonly toggleAll = (): void =>
    this.store.actions.allCheckChange({ checked: !this.selected.allChecked });

  private readonly toggleMonth = (sectionID: string, checked: boolean): void => {
    const { sum, sumNum } = this.selected;
    this.store.actions.sectionCheckChange({ sectionID, checked, sum, sumNum });
  };

  private readonly toggleItem = (sectionID: string, rowID: number, checked: boolean): void => {
    const { sum, sumNum } = this.selected;
    this.store.actions.rowCheckChange({ sectionID, rowID, checked, sum, sumNum });
  };

  /**
   * `place` counts within the month. If the scene has gone or the fee is no longer there, nothing
   * opens.
   */
  private readonly openFee = (month: string, place: number): void => {
    const fee = this.scene?.resultData.get(month)?.items[place];
    if (!fee) return;
    const { name, amount, calcText, dosage, formula } = fee;
    this.openScreen("FeeDetailScene", { title: "费用详情", name, amount, calcText, dosage, formula });
  };

  /**
   * Ticked fees are gathered month by month in the order shown. With fees 1 (60.20), 2 (40.30) and
   * 3 (90) owed and 1 left out, `asIds` is 2, 3 and the amount 130.30.
   */
  private readonly pay = (): void => {
    const { scene } = this;
    if (!scene || scene.sumNum === 0) return;
    const items = [...scene.resultData.values()]
      .flatMap(month => month.items)
      .filter(({ checked }) => checked);
    // An opener's `paySuccess` goes along with `minus` 0. Without one, this screen's own
    // `loadPaid` goes with 1. The two must be changed together.
    const { paySuccess, roomCode = "" } = this.params;
    this.openScreen("PayCheckScene", {
      title: "支付中心",
      asIds: items.map(({ id }) => id),
      // A function, so the bills are made when it is called, but from the fees picked at the
      // press.
      paysFor: () =>
        items.map(({ id, name, amount }) =>
          bill(roomCode, { dueId: id, dueName: name, dueTotalAmount: amount }),
        ),
      amount: scene.sum,
      paySuccess: paySuccess ?? this.loadPaid,
      minus: paySuccess ? 0 : 1,
    });
  };

  /**
   * The bar stands outside `LoadedView`, so it is there during loading and after a failure too,
   * then with the values of `nothingChosen`.
   */
  override renderView(): ReactNode {
    return (
      <>
        <View style={{ flex: 1 }}>
          <LoadedView of={this.statement}>{statement => this.months(statement)}</LoadedView>
        </View>
        <StatementBar {...this.selected} onToggleAll={this.toggleAll} onPay={this.pay} />
      </>
    );
  }

  /**
   * The rules come from the statement, the rows from the scene, because ticks change only in the
   * scene. The key of a section is its month, which is also what the store actions get as
   * `sectionID`.
   */
  private months({ canChooseItems, canChooseMonths }: Statement): ReactNode {
    const { refreshing, refresh } = this.statement;
    const months = [...(this.scene?.resultData ?? [])];
    if (months.length === 0) return <EmptyView text="暂无未缴费用" />;
    return (
      <SectionList
        sections={months.map(([key, { items, amount, checked }]) => ({ key, data: items, amount, checked }))}
        keyExtractor={(_, place) => String(place)}
        windowSize={9}
        stickySectionHeadersEnabled={false}
        renderSectionHeader={({ section: { key, amount, checked } }) => (
          <UnpayDetailSectionHeaderCell
            month={key}
            amount={amount}
            checked={checked}
            canChoose={canChooseMonths}
            onToggle={this.toggleMonth}
          />
        )}
        renderItem={({ item, index, section }) => (
          <UnpayDetailItemCell
            name={item.name}
            amount={item.amount}
            amountDiscount={item.amountDiscount}
            checked={item.checked}
            month={section.key}
            place={index}
            canChoose={canChooseItems}
            onToggle={this.toggleItem}
            onOpen={this.openFee}
          />
        )}
        refreshControl={<RefreshControl refreshing={refreshing} onRefresh={refresh} title="Loading..." />}
      />
    );
  }
}
