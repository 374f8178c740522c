import { reaction } from "mobx";
import { createRef, type ReactNode } from "react";
import { ScrollView, StyleSheet, Text } from "react-native";
import { ActionButton } from "../../common/buttons/ActionButton";
import { colours } from "../../common/colours";
import { Loaded } from "../../common/Loaded";
import { CommunityBasePage } from "../../common/pages/CommunityBasePage";
import type { Yuan } from "../../common/payment/money";
import { parking } from "../../common/payment/paidThings";
import { beginTry } from "../../common/payment/paymentTries";
import { mayPay } from "../../common/payment/payTwice";
import { any200, type SuccessRule } from "../../common/Requests";
import { recorded } from "../../common/replies";
import { LoadedView } from "../../common/views/LoadedView";
import { NetworkManager } from "../../host/NetworkManager";
import { ParkingRenewalManager } from "../../host/ParkingRenewalManager";
import { isAndroid } from "../../phone/device";
import { ServiceUrlTable } from "../../shell/network/ServiceUrlTable";
import { getCar, type Plates, parkNumber, postCar, postForPlates, succeededText } from "../carRequests";
import { ParkFormRow } from "../ParkFormRow";
import type { CardParams } from "./CardApplication";
import { ParkBottomPicker } from "./ParkBottomPicker";
import { Renewal } from "./Renewal";
import { type BankAccount, TransferAccount } from "./TransferAccount";

/** The service sets the sum, and the host shows it before the resident pays. */
interface ParkRenewalOrder {
  order: string;
  money: Yuan;
}

/** The kind of account that residents transfer parking fees to. */
const PARKING_FEES = 2;

/** Extends a plate's monthly card by 1 to 12 months. */
export class ParkingRenewalPage extends CommunityBasePage<CardParams> {
  override titleLabel = { title: "车位续费" };
  override rightButton1 = { title: "账单   " };
  private readonly renewal = new Renewal();
  private readonly plates = new Loaded<Plates>(
    () => this.requestPlates(),
    () => this.showToast("网络异常"),
  );
  private readonly account = new Loaded<BankAccount>(() => this.requestAccount());
  private readonly platePicker = createRef<ParkBottomPicker>();
  private readonly endPicker = createRef<ParkBottomPicker>();

  override componentDidMount(): void {
    super.componentDidMount();
    this.life.whenClosed(
      reaction(
        () => this.plates.data,
        data => data && this.renewal.take(data.plates, this.params.plate),
      ),
    );
    // Somebody may have paid. The list of cars beneath looks again by itself when it is seen.
    this.life.listen("payResult", this.plates.lookAgain);
    this.life.listen("selectedWifiCallback", this.plates.lookAgain);
    // Of a payment that was left for another app nothing else is heard, nor of what somebody else has paid.
    this.life.listen("nativeEventNotify", ({ nativeEventNotifyType }) => {
      if (nativeEventNotifyType === "appBecomeActive") this.plates.lookAgain();
    });
    this.account.load();
    this.waitFor(this.plates.load());
  }

  private requestAccount() {
    const query = { unitId: this.params.unitId, useType: PARKING_FEES };
    const rule: SuccessRule = reply => any200(reply) || Boolean(reply.data);
    return recorded(getCar<BankAccount>(ServiceUrlTable.BANK_INFO.FindBankcardInfo, query, rule));
  }

  private requestPlates() {
    const { xid, telephone } = this.params;
    const body = { xid, telephone, park: parkNumber(this.params) };
    return postForPlates(ServiceUrlTable.CAR_URL.App_get_user_plate_list, body);
  }

  override _rightBtnPress1(): void {
    this.openScreen("MyCarBills");
  }

  private readonly choosePlate = (name: string): void =>
    this.renewal.choose(this.renewal.plates.find(({ plate }) => plate === name));

  /** What an order is made of, as the rows show it. */
  private get wanted() {
    const { chosen, begin, months } = this.renewal;
    return { xid: this.params.xid, park: parkNumber(this.params), plate: chosen?.plate, begin, months };
  }

  private get shown(): string {
    return JSON.stringify([this.wanted, this.renewal.price]);
  }

  private readonly pay = async (): Promise<void> => {
    // A first card begins today, and the screen may have been open since yesterday.
    this.renewal.take(this.renewal.plates);
    const { wanted, shown } = this;
    const period = [parking(wanted.plate ?? "", Number(this.renewal.chosen?.end) || 0)];
    // The car park may not have heard yet of what was paid for the same months, and the host says nothing of what was not.
    if (!(await mayPay(this, period))) return;
    // Refused, perhaps since somebody else has renewed the card meanwhile.
    const how = { otherwise: "支付失败", lookAgain: this.plates.lookAgain };
    const made = await this.submit(this.makeOrder(wanted), how);
    if (!made) return;
    const { order, money } = made.data ?? {};
    // Without its sum, which may be 0, the host would ask the resident for no clear amount.
    if (!order || (money ?? "") === "") return this.showToast("支付失败");
    // The plates may have come anew meanwhile, and the rows show something else.
    if (this.shown !== shown) return this.showToast("续费信息已更新，请确认后重试");
    await beginTry(period, { orderNo: order });
    (isAndroid() ? ParkingRenewalManager : NetworkManager).jumpToPay(String(order), String(money));
  };

  private makeOrder(body: object) {
    const { App_recharge_card } = ServiceUrlTable.CAR_URL;
    return postCar<ParkRenewalOrder | undefined>(App_recharge_card, body, succeededText);
  }

  override renderView(): ReactNode {
    const { homeAutoTransferMoney, homeAutoShowTransferMoney } = this.params;
    const { renewal } = this;
    return (
      <>
        <ScrollView contentContainerStyle={styles.content}>
          <TransferAccount
            account={this.account}
            startsOpen={Boolean(homeAutoTransferMoney && homeAutoShowTransferMoney)}
          />
          <Text style={styles.section}>账单信息</Text>
          <LoadedView of={this.plates}>{() => this.renderRenewal()}</LoadedView>
        </ScrollView>
        <ParkBottomPicker ref={this.platePicker} datas={renewal.names} onSureClick={this.choosePlate} />
        <ParkBottomPicker ref={this.endPicker} datas={renewal.ends} onSureClick={renewal.endOn} />
      </>
    );
  }

  private renderRenewal(): ReactNode {
    const { chosen, startTime, endTime, price } = this.renewal;
    const { unitName, homeRentCarCash } = this.params;
    const row = { itemHeight: 44, isShowLine: true };
    const fact = { ...row, hideRightView: true };
    return (
      <>
        <ParkFormRow
          {...row}
          titleName="车牌"
          content={chosen ? chosen.plate : "暂无可续费的月租车"}
          onPress={() => chosen && this.platePicker.current?.showDialog("选择车牌")}
        />
        <ParkFormRow {...fact} titleName="小区" content={unitName} contentStyle={styles.fact} />
        <ParkFormRow {...fact} titleName="起始" content={startTime} contentStyle={styles.fact} />
        <ParkFormRow
          {...row}
          titleName="结束"
          content={endTime}
          onPress={() => chosen && this.endPicker.current?.showDialog("选择日期")}
        />
        <ParkFormRow
          {...fact}
          titleName="标准"
          content={price}
          contentStyle={styles.price}
          rightView={<Text style={styles.perMonth}>{price && "/月"}</Text>}
        />
        {Boolean(homeRentCarCash) && (
          <ActionButton text="确定" disabled={!chosen} style={styles.button} onPress={this.pay} />
        )}
      </>
    );
  }
}

const styles = StyleSheet.create({
  content: { paddingBottom: 20 },
  section: { margin: 15, marginBottom: 8, fontSize: 14, color: colours.grey },
  fact: { marginRight: 15 },
  price: { marginRight: 0, color: colours.red },
  perMonth: { marginRight: 15, fontSize: 16, color: colours.grey },
  button: { marginTop: 25, marginHorizontal: 15 },
});
