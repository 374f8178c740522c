/*
 * Shows the fees chosen for payment in advance at their price after discounts, lets the resident
 * swap a discount, and opens the cashier with the result. The fees come in through the params and
 * are copied into state, where a coupon is preselected; after that the screen works from the copy.
 * A tap on a fee stores its place in picking, which opens the picker, and the choice writes
 * couponIndex back and closes it. The sums are not stored: amountsOf works them out from state
 * when rendering and again when paying, so both follow the same choice.
 */
import type { ReactNode } from "react";
import { Image, ScrollView, Text, View } from "react-native";
import { BottomPickerDialog } from "../../../common/houses/BottomPickerDialog";
import { CommunityBasePage } from "../../../common/pages/CommunityBasePage";
import { feeInAdvance } from "../../../common/payment/paidThings";
import { listFrom } from "../../../common/replies";
import { Touch } from "../../../common/Touch";
import arrow from "../../../images/close_more.png";
import { LifeStyle as styles } from "./LifeStyle";
import { amountsOf, couponOf, discountsOf, type PaymentConfig, type Prepayment } from "./PaymentConfig";
import { PrepayBar } from "./PrepayBar";

interface State {
  paymentConfigs: PaymentConfig[];
  /** The place of the fee whose discounts are offered. */
  picking?: number;
}

/** The resident's last word on fees that they pay in advance: what they cost, and which discounts they get. */
export class PaymentSurePage extends CommunityBasePage<Prepayment, State> {
  override titleLabel = { title: "预存费用" };
  /**
   * A couponIndex that comes with the params is overwritten: a fee with coupons starts at 0, its
   * first one, and a fee without any at -1, where couponOf finds nothing. The spread makes new
   * objects, so those handed over stay as they were.
   */
  override state: State = {
    paymentConfigs: this.params.paymentConfigs.map(fee => ({
      ...fee,
      couponIndex: listFrom(fee.coupons).length > 0 ? 0 : -1,
    })),
  };

  /**
   * Counts just the coupons one can choose from. A fee whose sole discount is normalCoupons
   * therefore gets the toast and no picker.
   */
  private readonly pickDiscount = (place: number): void => {
    if (listFrom(this.state.paymentConfigs[place].coupons).length === 0) this.showToast("暂无优惠");
    else this.setState({ picking: place });
  };

  /**
   * Takes picking from the same state that it clears, so the index lands on the fee for which the
   * picker was opened. The other fees keep their objects.
   */
  private readonly chooseDiscount = (couponIndex: number): void =>
    this.setState(({ paymentConfigs, picking }) => ({
      paymentConfigs: paymentConfigs.map((fee, place) => (place === picking ? { ...fee, couponIndex } : fee)),
      picking: undefined,
    }));

  /**
   * Ids and discount ids go out in the same order, so a discount is matched to its fee by place,
   * and 0 holds the place of a fee with no coupon: two fees of which the first has coupon 31 give
   * "31,0". What normalCoupons takes off is in the amount but not among these ids.
   */
  private readonly pay = (): void => {
    const { xid, unitId, house, time } = this.params;
    const { paymentConfigs } = this.state;
    this.openFresh("PayCheckScene", {
      title: "支付中心",
      amount: amountsOf(paymentConfigs).payable,
      asIds: paymentConfigs.map(({ id }) => id),
      paysFor: () => paymentConfigs.map(({ showLable }) => feeInAdvance(house.rid, showLable)),
      preDeposit: true,
      preDepositDiscountIds: paymentConfigs.map(fee => couponOf(fee)?.id ?? 0).join(),
      preDepositMonth: time.month,
      roomCode: house.rid,
      xid,
      unitId,
      // A payment leads past both screens of prepayment.
      minus: -1,
      paySuccess: () => {},
      payFail: () => {},
    });
  };

  override renderView(): ReactNode {
    const { house, time } = this.params;
    const { paymentConfigs } = this.state;
    // A fee of 300 with 5 off in any case and a coupon of 30.5 gives 264.5 payable and 35.5
    // discount. At a price of 20 payable stops at 0, while discount still reads 35.5.
    const { payable, discount } = amountsOf(paymentConfigs);
    return (
      <>
        <ScrollView style={styles.page} contentContainerStyle={styles.content}>
          <View style={[styles.row, styles.card]}>
            <Text style={styles.label}>{house.address}</Text>
          </View>
          <Text style={styles.heading}>预存{time.timeStr}</Text>
          {paymentConfigs.map((fee, place) => this.fee(fee, place))}
        </ScrollView>
        <PrepayBar label="金额:" amount={payable} discount={discount} button="支付" onPress={this.pay} />
        {this.discountPicker()}
      </>
    );
  }

  private fee(fee: PaymentConfig, place: number): ReactNode {
    const discounts = discountsOf(fee);
    // The arrow needs two coupons or more, though a single one opens the picker too. It is matched
    // by object identity, which holds because discountsOf takes its entry from couponOf, so the
    // row of normalCoupons gets no arrow.
    const hasChoice = listFrom(fee.coupons).length > 1;
    return (
      <Touch key={place} style={styles.fee} onPress={() => this.pickDiscount(place)}>
        <View style={styles.row}>
          <Text style={styles.label}>{fee.showLable}</Text>
          <Text style={styles.amount}>{fee.money}元</Text>
        </View>
        {discounts.length > 0 && <View style={styles.divider} />}
        {discounts.map((discount, row) => (
          <View key={row} style={styles.discount}>
            <Text style={styles.discountName}>{discount.name}</Text>
            <Text style={styles.discountAmount}>-{discount.discountAmount}元</Text>
            {hasChoice && discount === couponOf(fee) && <Image source={arrow} style={styles.more} />}
          </View>
        ))}
      </Touch>
    );
  }

  private discountPicker(): ReactNode {
    const { paymentConfigs, picking } = this.state;
    // Compared with undefined because 0 is the place of the first fee.
    const fee = picking === undefined ? undefined : paymentConfigs[picking];
    return (
      <BottomPickerDialog
        dialogTitle="优惠活动"
        dialogIsShow={fee !== undefined}
        dialogPickData={listFrom(fee?.coupons).map(({ name }) => name)}
        dialogDefaultIndex={fee?.couponIndex}
        dialogOnItemChoiced={this.chooseDiscount}
        dialogOnCancel={() => this.setState({ picking: undefined })}
      />
    );
  }
}
