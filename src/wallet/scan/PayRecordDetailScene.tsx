/*
 * Loads one payment by its serial when the screen opens, and shows its sum, its status and a row
 * for each detail that is known. The request runs inside a `Loaded`, which `LoadedView` watches to
 * draw the record once it is there. A refusal goes to `tell`. The helpers below the class turn the
 * raw record into text, and the loader uses one of them too, to decide whether a reply is a record
 * at all.
 */
import type { ReactNode } from "react";
import { ScrollView, StyleSheet, Text, View } from "react-native";
import { Loaded } from "../../common/Loaded";
import type { Params } from "../../common/Navigation";
import { CommunityBasePage } from "../../common/pages/CommunityBasePage";
import { NO_REPLY } from "../../common/Requests";
import { RowLine } from "../../common/rows/RowLine";
import { THEME } from "../../common/Theme";
import { LoadedView } from "../../common/views/LoadedView";
import { askWallet } from "../base/requests";

interface PayRecordParams extends Params {
  /** The serial of the payment. */
  orderNo: string;
  xid?: string;
}

/** A payment with a bank card, its sums in yuan. */
interface CardPaymentRecord {
  /**
   * Each field may be missing. `amount` is the price, `ticketAt` the discount and `transAt` what
   * was paid, so with a discount they read, say, 10, 2 and 8.
   */
  orderNo?: string;
  statusStr?: string;
  amount?: string | number;
  ticketAt?: string | number;
  transAt?: string | number;
  payee?: string;
  payer?: string;
  houseName?: string;
  payTypeStr?: string;
  payTime?: string;
}

/** What has become of a payment. */
export class PayRecordDetailScene extends CommunityBasePage<PayRecordParams> {
  override titleLabel = { title: "交易详情" };

  private readonly record = new Loaded<CardPaymentRecord>(
    async () => {
      // Not the other parameters: the host's hold identity numbers and door passwords.
      const { xid, orderNo } = this.params;
      const url = "tessel-app-api/app/payment/checkUnionPayOrderStatus";
      // The serial goes out under two names with the same value.
      const asked = { xid, orderNo, oriTransSeq: orderNo };
      const answer = await askWallet<CardPaymentRecord | undefined>(url, asked, "1");
      if (!answer.ok) return answer;
      // The reply is rebuilt around `data` because only here is it known to be present, which the
      // type of the result requires.
      const { data, reply } = answer;
      // A record without its sum tells nothing.
      return data && paidSum(data)
        ? { ok: true, data, reply: { ...reply, data } }
        : { ok: false, desc: NO_REPLY };
    },
    refused => this.tell(refused),
  );

  override componentDidMount(): void {
    super.componentDidMount();
    this.record.load();
  }

  protected override stackHeader() {
    return { ownBack: true };
  }

  override renderView(): ReactNode {
    return (
      <LoadedView of={this.record}>
        {record => (
          <ScrollView>
            <View style={styles.head}>
              <Text style={styles.sum}>{paidSum(record)}</Text>
              <Text style={styles.status}>{record.statusStr}</Text>
            </View>
            <View style={styles.rows}>
              {rowsOf(record).map(([label, value]) => (
                <View key={label}>
                  <View style={styles.row}>
                    <Text style={styles.label}>{label}</Text>
                    <Text selectable style={styles.value}>
                      {value}
                    </Text>
                  </View>
                  <RowLine />
                </View>
              ))}
            </View>
          </ScrollView>
        )}
      </LoadedView>
    );
  }
}

/**
 * Only null, undefined and an empty string count as no sum. A 0 becomes "0元", so a payment that a
 * discount has covered in full still passes as a record.
 */
const yuan = (sum?: string | number | null): string | undefined =>
  (sum ?? "") === "" ? undefined : `${sum}元`;

/**
 * What was paid comes first, the price only where that is missing. This relies on `yuan` giving
 * undefined, not an empty string, for a missing sum.
 */
const paidSum = ({ transAt, amount }: CardPaymentRecord) => yuan(transAt) ?? yuan(amount);

function rowsOf(record: CardPaymentRecord): [label: string, value?: string][] {
  const { amount, ticketAt } = record;
  // Built for each record but used only with a discount above 0. Without that condition a missing
  // `ticketAt` would give "-undefined元", which the filter at the end would let through.
  const discount: [string, string?][] = [
    ["交易金额", yuan(amount)],
    ["优惠金额", `-${ticketAt}元`],
  ];
  const rows: [string, string?][] = [
    ...(Number(ticketAt) > 0 ? discount : []),
    ["订单号", record.orderNo],
    ["收款方", record.payee],
    ["付款方", record.payer],
    ["房屋", record.houseName],
    ["支付方式", record.payTypeStr],
    ["交易时间", record.payTime],
  ];
  // Drops the rows without a value. The labels that remain must differ from each other, as they
  // serve as keys in the list.
  return rows.filter(([, value]) => value);
}

const { textColor, unEditableTextColor } = THEME.colorStyle;

const styles = StyleSheet.create({
  head: { alignItems: "center", marginBottom: 10, paddingVertical: 25, backgroundColor: "white" },
  sum: { fontSize: 30, color: textColor },
  status: { marginTop: 8, fontSize: 14, color: unEditableTextColor },
  rows: { paddingHorizontal: 15, backgroundColor: "white" },
  row: { minHeight: 48, flexDirection: "row", alignItems: "center", paddingVertical: 10 },
  label: { marginRight: 15, fontSize: 14, color: unEditableTextColor },
  value: { flex: 1, fontSize: 14, color: textColor, textAlign: "right" },
});
