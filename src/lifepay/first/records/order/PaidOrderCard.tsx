/*
 * Draws the part of an order's screen above its fees: the sum paid and the status, then the fields
 * of the order, then the heading of the fee list. The sums come from `paidSum` and `discountOf`,
 * so the rules for missing or zero values stay there.
 */
import { StyleSheet, Text, View } from "react-native";
import { colours } from "../../../../common/colours";
import { Dashes, MARGIN } from "../Dashes";
import { discountOf, type PaidOrderDetail, paidSum } from "./PaidOrderDetail";
import { PayRecordDetailField as Field } from "./PayRecordDetailField";

/** About this many characters of an order's name fit on a line. */
const LINE = 18;

interface Props {
  order: PaidOrderDetail;
  /** A merchant's code was scanned. */
  isScanned: boolean;
}

/** How much was paid, for what, by whom, to whom and how. */
export function PaidOrderCard({ order, isScanned }: Props) {
  // The empty default keeps the line count below working without a name. A name of 17 characters
  // gets one line, one of 18 gets two and one of 40 gets three.
  const { orderName = "", userTypeStr } = order;
  // Scanned orders and bills keep their discounts in different fields, hence the flag. Without a
  // discount this is undefined, and both price fields are left out.
  const reduced = discountOf(order, isScanned);
  // The sum goes into the text unchecked, so the order must have one. `PayRecordDetailScene`
  // ensures this by treating an answer without a sum as a failure.
  return (
    <>
      <View style={styles.head}>
        <Text style={styles.sum}>{`￥${paidSum(order)}`}</Text>
        <Text style={styles.status}>{order.statusStr}</Text>
      </View>
      <View style={styles.fields}>
        {reduced && (
          <>
            <Field label="交易金额" value={reduced.price} />
            <Field label="优惠金额" value={reduced.discount} color="rgb(255,115,43)" />
          </>
        )}
        <Dashes />
        <Field label="订单号" value={order.orderNo} />
        <Field label="订单名称" value={orderName} lines={Math.floor(orderName.length / LINE) + 1} />
        <Field label="收款方" value={order.recipient} />
        <Field label="缴费人" value={order.userName}>
          {userTypeStr ? <Text style={styles.role}>{userTypeStr}</Text> : null}
        </Field>
        <Field label="房屋" value={order.roomName} />
        <Dashes />
        <Field label="支付方式" value={order.payTypeStr} />
        <Field label="支付日期" value={order.timeStr} />
      </View>
      <Text style={styles.heading}>缴费项</Text>
    </>
  );
}

const styles = StyleSheet.create({
  head: { alignItems: "center", paddingVertical: 25, backgroundColor: colours.green },
  sum: { fontSize: 34, fontWeight: "bold", color: "white" },
  status: { marginTop: 6, fontSize: 14, color: "white" },
  fields: { paddingHorizontal: MARGIN, paddingVertical: 8, backgroundColor: "white" },
  role: {
    marginLeft: 6,
    paddingHorizontal: 4,
    borderWidth: 1,
    borderRadius: 3,
    borderColor: colours.green,
    fontSize: 11,
    lineHeight: 16,
    color: colours.green,
  },
  heading: { paddingHorizontal: MARGIN, paddingVertical: 10, fontSize: 14, color: colours.greyDeep },
});
