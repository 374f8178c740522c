/*
 * Draws the start screen from three separate questions: the total owed, one discount and the
 * rooms. Each has a Loaded of its own, so that the sum, the tip and the pay button don't depend on
 * one another's answers. After opening, all three are asked; later this page asks only for the sum
 * again, after a payment or on regaining focus. The rooms aren't drawn here, they decide where the
 * pay button leads.
 */
import type { ReactNode } from "react";
import { Image, ScrollView, StyleSheet, Text, View } from "react-native";
import { colours } from "../../../common/colours";
import { Loaded } from "../../../common/Loaded";
import { CommunityBasePage } from "../../../common/pages/CommunityBasePage";
import { toThousands, type Yuan } from "../../../common/payment/money";
import { PaymentTitleBar } from "../../../common/payment/PaymentTitleBar";
import { type Answer, askHost } from "../../../common/Requests";
import { listFrom } from "../../../common/replies";
import { Touch } from "../../../common/Touch";
import arrow from "../../../images/arrowDown.png";
import records from "../../images/recordsWhite.png";
import { UtilityTiles } from "../../utilities/UtilityTiles";
import { PAYMENT } from "../paymentService";
import { ROOMS, type Rooms } from "./rooms";

/** Where life payment begins: what the resident's rooms owe, the ways to pay that, and utility bills. */
export class LifePayPage extends CommunityBasePage {
  private readonly arrears = new Loaded(() => this.askArrears());
  /** One is enough to say that there are discounts. */
  private readonly discounts = new Loaded(() => {
    const { unitId, xid } = this.params;
    const question = { unitId, xid, limit: 1 };
    return askHost<{ name?: string }[]>(`${PAYMENT}/discounts`, question, { suffix: "discounts" });
  });
  private readonly rooms = new Loaded(() => askHost<Rooms>(ROOMS, this.params, { suffix: "roomCode" }));

  override componentDidMount(): void {
    super.componentDidMount();
    // The old sum would read as if nothing had been paid.
    this.life.listen("payResult", () => {
      this.arrears.take(undefined);
      // Covered by another screen, the page leaves the question to the focus listener below, which
      // asks when the resident comes back. Asking here as well would fetch the same sum twice.
      if (this.props.navigation.isFocused()) this.arrears.load();
    });
    this.afterOpening(() => {
      // Back here, perhaps some of it has been paid.
      this.life.whenClosed(this.props.navigation.addListener("focus", this.arrears.load));
      // The listener hears only the focus events still to come, so the first sum has to be asked
      // for here.
      this.arrears.load();
      this.discounts.load();
      this.rooms.load();
    });
  }

  private async askArrears(): Promise<Answer<Yuan | undefined>> {
    const { unitId, xid } = this.params;
    const answer = await askHost<{ totalAmount?: Yuan }>(`${PAYMENT}/amount/total`, { unitId, xid });
    // A reply whose total is absent or null becomes a success with undefined, which is drawn as
    // "--". A total of 0 passes the ?? untouched and is drawn as an amount, so "nothing owed" and
    // "not known" stay apart.
    return answer.ok ? { ...answer, data: answer.data?.totalAmount ?? undefined } : answer;
  }

  /**
   * An arrow function in a field, so that it can be handed to Touch as it is and still find this
   * page.
   */
  private readonly pay = (): void => {
    // Exactly one room leads straight to its unpaid items. With two, others holds one entry, so
    // the list of rooms opens instead. The list opens too when no room is known, for example
    // because the answer hasn't come yet.
    const [room, ...others] = listFrom(this.rooms.data?.list);
    if (room && others.length === 0)
      this.openScreen("UnpayDetailItemList", { title: "未缴费项", roomCode: room.roomCode });
    else this.openScreen("LifePayList", { title: "生活缴费" });
  };

  override renderView(): ReactNode {
    return (
      <>
        <PaymentTitleBar
          title="生活缴费"
          color={colours.green}
          onBack={this._handleBackPress}
          right={
            <Touch
              style={styles.records}
              accessibilityLabel="交易记录"
              onPress={() => this.openScreen("PayRecordList", { title: "交易记录" })}
            >
              <Image source={records} />
            </Touch>
          }
        />
        <ScrollView>
          {this.renderArrears()}
          {this.renderTip()}
          <UtilityTiles />
        </ScrollView>
      </>
    );
  }

  private renderArrears(): ReactNode {
    // The sum and the failure are drawn independently: the line for another try appears below
    // whatever the sum reads, and pressing it runs the same load as a return to this page.
    const { data, hasFailed, load } = this.arrears;
    return (
      <View style={styles.arrears}>
        <Text numberOfLines={1} adjustsFontSizeToFit style={styles.total}>
          {data === undefined ? "--" : toThousands(data)}
        </Text>
        <Text style={styles.label}>物业欠费(元)</Text>
        {hasFailed && (
          <Touch style={styles.retry} onPress={load}>
            <Text style={styles.label}>欠费查询失败，点击重试</Text>
          </Touch>
        )}
        <View style={styles.ways}>
          <Touch style={styles.way} onPress={() => this.openScreen("LifePaymentPage", { title: "预存优惠" })}>
            <Text style={styles.wayText}>预存</Text>
          </Touch>
          <View style={styles.divider} />
          <Touch style={styles.way} onPress={this.pay}>
            <Text style={styles.wayText}>缴费</Text>
          </Touch>
        </View>
      </View>
    );
  }

  private renderTip(): ReactNode {
    const [discount] = listFrom(this.discounts.data);
    // Without an answer, or when the first discount has no name, the tip is left out altogether.
    // Unlike for the sum, a failure isn't told here and there is nothing to press for another try.
    if (!discount?.name) return null;
    return (
      <Touch style={styles.tip} onPress={() => this.openScreen("LifePrePayDiscount", { title: "预存优惠" })}>
        <Text numberOfLines={1} style={styles.tipText}>
          {discount.name}
        </Text>
        <Image source={arrow} style={styles.onward} />
      </Touch>
    );
  }
}

/**
 * The tip's thick bottom border serves as the gap before the utility tiles. The arrow picture is
 * turned a quarter counterclockwise, so that one pointing down points to the right.
 */
const styles = StyleSheet.create({
  records: { alignSelf: "center", padding: 12 },
  arrears: { alignItems: "center", paddingTop: 24, backgroundColor: colours.green },
  total: { marginHorizontal: 15, fontSize: 40, color: "white" },
  label: { marginTop: 6, fontSize: 14, color: "white" },
  retry: { paddingHorizontal: 15, paddingBottom: 6 },
  ways: {
    alignSelf: "stretch",
    flexDirection: "row",
    alignItems: "center",
    marginTop: 24,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderColor: colours.whiteFaded,
  },
  way: { flex: 1, height: 50, alignItems: "center", justifyContent: "center" },
  wayText: { fontSize: 17, color: "white" },
  divider: { width: StyleSheet.hairlineWidth, height: 24, backgroundColor: "white" },
  tip: {
    minHeight: 44,
    flexDirection: "row",
    alignItems: "center",
    paddingHorizontal: 15,
    borderBottomWidth: 10,
    borderColor: colours.ground,
    backgroundColor: "white",
  },
  tipText: { flex: 1, marginRight: 10, fontSize: 14, color: colours.orange },
  onward: { transform: [{ rotate: "-90deg" }] },
});
