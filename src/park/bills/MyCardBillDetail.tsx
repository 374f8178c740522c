/*
 * Shows one bill: a coloured head with estate, amount and state, and below it the facts that the
 * service returns. Mounting loads the detail by the kind and serial number of the bill in the
 * parameters. The head is drawn at once from that bill and completed when the detail is there; the
 * facts wait for it inside `LoadedView`.
 */
import type { ReactNode } from "react";
import { ScrollView, Text, View } from "react-native";
import { colours } from "../../common/colours";
import { Loaded } from "../../common/Loaded";
import type { Params } from "../../common/Navigation";
import { CommunityBasePage } from "../../common/pages/CommunityBasePage";
import { makeStyles } from "../../common/perDevice";
import { LoadedView } from "../../common/views/LoadedView";
import { DashLine } from "../../common/widgets/DashLine";
import { ServiceUrlTable } from "../../shell/network/ServiceUrlTable";
import { carWording, postCar, succeededText } from "../carRequests";
import { ParkFormRow } from "../ParkFormRow";
import { BillKind, type ParkBill, type ParkBillDetail } from "./ParkBill";

interface BillParams extends Params {
  /**
   * Supplies the keys for the request, the amount shown until the detail arrives, and the kind
   * that decides which facts are drawn.
   */
  bill: ParkBill;
  /** The estate's name. */
  unitName?: string;
}

export class MyCardBillDetail extends CommunityBasePage<BillParams> {
  override titleLabel = { title: "账单详情" };
  /**
   * Both functions run later, on loading and on a refusal, so the parameters are read at that time
   * and not while the page is being built.
   */
  private readonly detail = new Loaded<ParkBillDetail>(
    () => this.requestDetail(),
    refused => this.tell(refused, carWording),
  );

  override componentDidMount(): void {
    super.componentDidMount();
    this.detail.load();
  }

  private requestDetail() {
    const { xid, park, bill } = this.params;
    // The bill's `cartype` goes to the service under the name `plateType`.
    const { cartype: plateType, serialNumber } = bill;
    const body = { xid, park, plateType, serialNumber, device: "0" };
    return postCar<ParkBillDetail>(ServiceUrlTable.CAR_URL.CarBillDetail, body, succeededText);
  }

  override renderView(): ReactNode {
    const { data } = this.detail;
    // 1 and "1" both read as unpaid, and any other status as paid. Before the detail is there this
    // already yields "已支付", so the head shows the state only together with `data`.
    const state = Number(data?.orderStatus) === 1 ? "未支付" : "已支付";
    return (
      <ScrollView contentContainerStyle={styles.content}>
        <View style={styles.head}>
          <Text style={styles.estate}>{this.params.unitName}</Text>
          <Text style={styles.yuan}>
            ¥<Text style={styles.amount}>{data?.depositMoney ?? this.params.bill.change}</Text>
          </Text>
          <Text style={styles.state}>{data && state}</Text>
        </View>
        <LoadedView of={this.detail}>{detail => this.renderFacts(detail)}</LoadedView>
      </ScrollView>
    );
  }

  /**
   * The kind comes from the bill in the parameters, as the detail has no such field. A monthly
   * card shows its rate and validity, any other bill the kind of car and the times of entry and
   * exit. `join` writes a missing date as nothing, so "至" then stands with one side blank.
   */
  private renderFacts(detail: ParkBillDetail): ReactNode {
    const isCard = Number(this.params.bill.cartype) === BillKind.monthlyCard;
    return (
      <View style={styles.facts}>
        <Fact name="车牌" value={detail.plate} />
        <Fact name={isCard ? "标准" : "类型"} value={detail.carType} />
        {isCard ? (
          <Fact name="有效期" value={[detail.validStartDate, detail.validEndDate].join("至")} />
        ) : (
          <>
            <Fact name="进场时间" value={detail.enterTime} />
            <Fact name="出场时间" value={detail.outTime} />
          </>
        )}
        <Fact name="交易时间" value={detail.depositDate} />
        <View style={styles.rule}>
          <DashLine itemWidth={7.5} />
        </View>
        <Fact name="支付方式" value={detail.depositType} />
        <Fact name="订单号" value={detail.serialNumber} />
      </View>
    );
  }
}

/**
 * Lower than a usual form row, 30 against 45, and without an arrow; the value's right margin of 15
 * keeps the distance to the edge that the arrow would have kept.
 */
const Fact = ({ name, value }: { name: string; value?: string }) => (
  <ParkFormRow hideRightView itemHeight={30} titleName={name} content={value} contentStyle={styles.value} />
);

/**
 * The head is 0.4 times as high as it is wide, after its margins of 15 on both sides: a width of
 * 375 leaves 345 and gives a height of 138.
 */
const styles = makeStyles(({ width }) => ({
  content: { paddingBottom: 20 },
  head: {
    height: 0.4 * (width - 30),
    margin: 15,
    padding: 15,
    justifyContent: "space-between",
    alignItems: "center",
    borderRadius: 6,
    backgroundColor: colours.green,
  },
  estate: { fontSize: 15, color: "white" },
  yuan: { fontSize: 18, color: "white" },
  amount: { fontSize: 36 },
  state: { fontSize: 14, color: "white" },
  facts: { paddingVertical: 10, backgroundColor: "white" },
  value: { marginRight: 15 },
  rule: { margin: 15 },
}));
