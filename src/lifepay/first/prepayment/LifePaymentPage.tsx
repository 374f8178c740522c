/*
 * Lets a resident choose a house, a period and fees to pay ahead, and then opens the confirming
 * screen. The store holds all of this, and the page itself only knows whether the house picker is
 * open. Opening, a new period and a new house each load fees through the store, and a refusal is
 * told on the way. Ticks change the fees in place, and the total and the row for all fees follow
 * them as observers. Confirming asks for the discounts of the chosen fees and passes the answer on
 * as parameters.
 */
import { observer } from "mobx-react";
import type { ReactNode } from "react";
import { Image, ScrollView, Text, View } from "react-native";
import { BottomPickerDialog } from "../../../common/houses/BottomPickerDialog";
import type { Params } from "../../../common/Navigation";
import { CommunityBasePage } from "../../../common/pages/CommunityBasePage";
import { OffersRetry } from "../../../common/payment/offers/OffersRetry";
import { payWording } from "../../../common/payment/payWording";
import type { Answer } from "../../../common/Requests";
import { Touch } from "../../../common/Touch";
import { NetworkErrorView } from "../../../common/views/NetworkErrorView";
import arrow from "../../../images/close_more.png";
import { LifePaymentStore } from "./LifePaymentStore";
import { LifeStyle as styles } from "./LifeStyle";
import { timeSelection } from "./PaymentConfig";
import { PrepayBar } from "./PrepayBar";
import { PrepayFeeRow } from "./PrepayFeeRow";

interface PrepaymentParams extends Params {
  xid: string;
  unitId: string;
}

/** Pays fees some months ahead: of which house, for how long, and which ones. */
export class LifePaymentPage extends CommunityBasePage<PrepaymentParams, { picksHouse: boolean }> {
  override titleLabel = { title: "预存费用" };
  override state = { picksHouse: false };
  /**
   * Reads `this.params` while the page is being built, so the base class must have them ready by
   * then.
   */
  private readonly store = new LifePaymentStore(this.params);

  override componentDidMount(): void {
    super.componentDidMount();
    this.afterOpening(this.open);
  }

  /**
   * An undefined answer is passed over, and a good one needs nothing more here, as the store has
   * already taken its data.
   */
  private async tellRefusalOf(step: Promise<Answer<unknown> | undefined>): Promise<void> {
    const answer = await this.waitFor(step);
    if (answer && !answer.ok) this.tell(answer, payWording);
  }

  /**
   * Used for the first load and for both retries, the full-screen one and the one in place of the
   * fees.
   */
  private readonly open = () => this.tellRefusalOf(this.store.dues.open());

  /**
   * Without a house nothing is asked. The mark stays on the old period until the new fees are
   * there, since `timeSelectionIndex` comes from the loaded data.
   */
  private readonly choosePeriod = (index: number) =>
    this.store.houses.current && this.tellRefusalOf(this.store._loadPaymentConfig(index));

  private readonly pickHouse = (picksHouse: boolean): void => this.setState({ picksHouse });

  private readonly changeHouse = (index: number): void => {
    // Loading the same house again would drop the ticks already made.
    if (index === this.store.houses.currentHouseIndex) return;
    // The request waits for the callback of `setState`, by which time the picker is closed.
    this.setState({ picksHouse: false }, () => this.tellRefusalOf(this.store.changeHouse(index)));
  };

  private readonly confirmPaymentDetail = async (): Promise<void> => {
    // `askPrepayment` is taken off the store and called by itself, so it has to be bound to the
    // store.
    const { houses, timeSelectionIndex, subConfig, chosen, askPrepayment } = this.store;
    // The order of the checks decides what is told. A house without fees has nothing chosen
    // either, so the empty list must be looked at before the choice.
    if (!houses.current || timeSelectionIndex < 0) return this.showToast("请选择预存月份");
    if (subConfig.length === 0) return this.showToast("暂无可预存费用");
    if (chosen.length === 0) return this.showToast("您没有选择预存的费用");
    const answer = await this.waitFor(askPrepayment(houses.current));
    if (answer.ok) this.openFresh("PaymentSurePage", { ...answer.data });
    else this.tell(answer, payWording);
  };

  override renderView(): ReactNode {
    const { houses, dues } = this.store;
    // Takes over the whole screen only while no house is known. Once there is one, a failed load
    // shows its retry inside `fees`, and house and periods stay in reach.
    if (!houses.current && !houses.hasNone && dues.networkError)
      return <NetworkErrorView _clickToRefresh={this.open} />;
    return (
      <>
        <ScrollView style={styles.page} contentContainerStyle={styles.content}>
          {this.house()}
          <Text style={styles.heading}>预存月份</Text>
          {this.periods()}
          {this.fees()}
        </ScrollView>
        <Total store={this.store} onPress={this.confirmPaymentDetail} />
        <BottomPickerDialog
          dialogTitle="房屋"
          dialogIsShow={this.state.picksHouse}
          dialogPickData={houses.addresses}
          dialogDefaultIndex={houses.currentHouseIndex}
          dialogOnItemChoiced={this.changeHouse}
          dialogOnCancel={() => this.pickHouse(false)}
        />
      </>
    );
  }

  private house(): ReactNode {
    const { roomList, current } = this.store.houses;
    if (!current) return null;
    // With a single house there is nothing to pick: the row is disabled, has no arrow, and is
    // announced as text.
    const isOnly = roomList.length < 2;
    return (
      <Touch
        style={[styles.row, styles.card]}
        disabled={isOnly}
        accessibilityRole={isOnly ? "text" : "button"}
        accessibilityHint={isOnly ? undefined : "选择房屋"}
        onPress={() => this.pickHouse(true)}
      >
        <Text style={styles.label}>{current.address}</Text>
        {!isOnly && <Image source={arrow} />}
      </Touch>
    );
  }

  private periods(): ReactNode {
    return (
      <View style={styles.options}>
        {timeSelection.map(({ timeStr }, index) => {
          // Before any fees are loaded the index is -1, so no period is marked.
          const selected = index === this.store.timeSelectionIndex;
          return (
            <Touch
              key={timeStr}
              style={[styles.option, selected && styles.optionChosen]}
              accessibilityRole="radio"
              accessibilityState={{ checked: selected }}
              onPress={() => this.choosePeriod(index)}
            >
              <Text style={[styles.optionText, selected && styles.optionTextChosen]}>{timeStr}</Text>
            </Touch>
          );
        })}
      </View>
    );
  }

  /**
   * The cases go from the outside in: no house, no data yet, no fees, fees. Without data it shows
   * the retry after a failure and nothing while loading. The checks must stay in this order, as
   * `subConfig` is also empty when nothing has been loaded.
   */
  private fees(): ReactNode {
    const { store } = this;
    const { houses, dues, subConfig } = store;
    if (houses.hasNone) return <Text style={styles.hint}>暂无房屋数据</Text>;
    if (!dues.data)
      return dues.networkError && <OffersRetry text="费用加载失败，点击重试" onPress={this.open} />;
    if (subConfig.length === 0) return <Text style={styles.hint}>暂无可预存费用</Text>;
    return (
      <View style={styles.card}>
        <AllFees store={store} />
        {subConfig.map((fee, place) => (
          <View key={place}>
            <View style={styles.divider} />
            <PrepayFeeRow fee={fee} onPress={() => store.toggle(fee)} />
          </View>
        ))}
      </View>
    );
  }
}

// These follow what is chosen, so that the rest needn't.

const AllFees = observer(({ store }: { store: LifePaymentStore }) => (
  <PrepayFeeRow fee={store.allConfig} onPress={store.toggleAll} />
));

/**
 * The button counts the chosen fees, while the amount is the store's price for them, so both
 * change with each tick.
 */
const Total = observer(({ store, onPress }: { store: LifePaymentStore; onPress(): unknown }) => (
  <PrepayBar label="合计:" amount={store.total} button={`预存（${store.chosen.length}）`} onPress={onPress} />
));
