import type { ReactNode } from "react";
import { Image, ScrollView, StyleSheet, Text, View } from "react-native";
import { colours } from "../../../common/colours";
import { dataEntries } from "../../../common/dataEntries";
import type { Params } from "../../../common/Navigation";
import { CommunityBasePage } from "../../../common/pages/CommunityBasePage";
import { toThousands, type Yuan } from "../../../common/payment/money";
import { PaymentTitleBar } from "../../../common/payment/PaymentTitleBar";
import { listFrom } from "../../../common/replies";
import { Touch } from "../../../common/Touch";
import arrow from "../../../images/arrowDown.png";
import { askLifePay, PAYMENT } from "../../askLifePay";
import records from "../../images/recordsWhite.png";
import { UtilityTiles } from "../../utilities/UtilityTiles";
import { ROOMS, type Rooms } from "./rooms";

interface State {
  totalAmount: Yuan;
  /** The server hasn't said what is owed. */
  hasFailed: boolean;
  discountTip: string;
  /** The resident's room, if they have just one. */
  onlyRoomCode: string | null;
}

/** Where life payment begins: what the resident's rooms owe, the ways to pay that, and utility bills. */
export class LifePayPage extends CommunityBasePage<Params, State> {
  override state: State = { totalAmount: "0.00", hasFailed: false, discountTip: "", onlyRoomCode: null };

  override componentDidMount(): void {
    super.componentDidMount();
    this.afterOpening(() => {
      this.loadArrears();
      this.loadDiscounts();
      this.loadRooms();
    });
  }

  private readonly loadArrears = async (): Promise<void> => {
    const { unitId, xid } = this.params;
    const total = askLifePay<{ totalAmount?: Yuan }>(`${PAYMENT}/amount/total`, { unitId, xid });
    const answer = await this.life.until(total);
    const totalAmount = answer.ok ? answer.data?.totalAmount : undefined;
    this.setState({ totalAmount: totalAmount ?? "0.00", hasFailed: totalAmount === undefined });
  };

  private async loadDiscounts(): Promise<void> {
    const { unitId, xid } = this.params;
    const question = { unitId, xid, limit: 1 };
    const discounts = askLifePay<{ name?: string }[]>(`${PAYMENT}/discounts`, question, {
      suffix: "discounts",
    });
    const answer = await this.life.until(discounts);
    if (answer.ok) this.setState({ discountTip: listFrom(answer.data)[0]?.name ?? "" });
  }

  private async loadRooms(): Promise<void> {
    const rooms = askLifePay<Rooms>(ROOMS, dataEntries(this.params), { suffix: "roomCode" });
    const answer = await this.life.until(rooms);
    const [room, ...others] = listFrom(answer.ok ? answer.data?.list : []);
    if (room && others.length === 0) this.setState({ onlyRoomCode: room.roomCode });
  }

  private readonly pay = (): void => {
    const { onlyRoomCode } = this.state;
    if (onlyRoomCode) this.openScreen("UnpayDetailItemList", { title: "未缴费项", roomCode: onlyRoomCode });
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
          {this.arrears()}
          {this.state.discountTip !== "" && this.tip()}
          <UtilityTiles />
        </ScrollView>
      </>
    );
  }

  private arrears(): ReactNode {
    const { totalAmount, hasFailed } = this.state;
    return (
      <View style={styles.arrears}>
        <Text numberOfLines={1} adjustsFontSizeToFit style={styles.total}>
          {toThousands(totalAmount)}
        </Text>
        <Text style={styles.label}>物业欠费(元)</Text>
        {hasFailed && (
          <Touch style={styles.retry} onPress={this.loadArrears}>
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

  private tip(): ReactNode {
    return (
      <Touch style={styles.tip} onPress={() => this.openScreen("LifePrePayDiscount", { title: "预存优惠" })}>
        <Text numberOfLines={1} style={styles.tipText}>
          {this.state.discountTip}
        </Text>
        <Image source={arrow} style={styles.onward} />
      </Touch>
    );
  }
}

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
