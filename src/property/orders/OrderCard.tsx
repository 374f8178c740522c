import { observer } from "mobx-react";
import { StyleSheet, Text, View } from "react-native";
import { CustomRadiusBtn } from "../../common/buttons/CustomRadiusBtn";
import { colours } from "../../common/colours";
import { Touch } from "../../common/Touch";
import type { DetailLine } from "../details/RecordCard";
import { awaitsPayment, hasFee, orderStatus, type ServiceOrder } from "./ServiceOrder";

interface Props {
  order: ServiceOrder;
  time(order: ServiceOrder): DetailLine;
  onOpen(order: ServiceOrder): void;
  /** Only repairs have a fee. */
  onPay?(order: ServiceOrder): void;
}

/** An order in its list. */
export const OrderCard = observer(function OrderCard({ order, time, onOpen, onPay }: Props) {
  const status = orderStatus(order, onPay !== undefined);
  const { label, value } = time(order);
  return (
    <View style={styles.card}>
      <Touch style={styles.body} onPress={() => onOpen(order)}>
        <View style={styles.line}>
          <Text numberOfLines={1} style={styles.kind}>
            {order.transMap?.projectSecondType}
          </Text>
          <View
            style={[styles.badge, status.text.length > 3 && styles.wide, { backgroundColor: status.colour }]}
          >
            <Text style={styles.status}>{status.text}</Text>
          </View>
        </View>
        <Text numberOfLines={2} style={styles.detail}>
          {order.detail}
        </Text>
        <View style={styles.line}>
          <Text style={styles.small}>{label}</Text>
          <Text style={styles.small}>{value}</Text>
        </View>
      </Touch>
      {onPay && hasFee(order) && <FeeLine order={order} onPay={onPay} />}
    </View>
  );
});

function FeeLine({ order, onPay }: { order: ServiceOrder; onPay(order: ServiceOrder): void }) {
  const payable = awaitsPayment(order);
  return (
    <Touch
      disabled={!payable}
      accessibilityRole={payable ? "button" : "text"}
      style={[styles.line, styles.fee]}
      onPress={() => onPay(order)}
    >
      <Text style={styles.sum}>¥{order.totalPrice}</Text>
      {payable && <CustomRadiusBtn btnName="去缴费" />}
    </Touch>
  );
}

const styles = StyleSheet.create({
  card: { marginTop: 10, marginHorizontal: 10, borderRadius: 8, backgroundColor: "white" },
  body: { paddingVertical: 12, paddingLeft: 15 },
  line: { flexDirection: "row", justifyContent: "space-between", alignItems: "center", paddingRight: 15 },
  kind: { flex: 1, marginRight: 10, fontSize: 16, fontWeight: "bold", color: colours.ink },
  badge: {
    width: 51,
    height: 22,
    marginRight: -15,
    justifyContent: "center",
    alignItems: "center",
    borderTopLeftRadius: 11,
    borderBottomLeftRadius: 11,
  },
  wide: { width: 58, height: 25 },
  status: { fontSize: 12, color: "white" },
  detail: {
    marginTop: 12,
    marginRight: 15,
    marginBottom: 10,
    paddingTop: 12,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderColor: colours.line,
    fontSize: 14,
    lineHeight: 20,
    color: colours.greyDeep,
  },
  small: { fontSize: 13, color: colours.grey },
  fee: {
    height: 44,
    marginLeft: 15,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderColor: colours.line,
  },
  sum: { fontSize: 16, fontWeight: "bold", color: colours.ink },
});
