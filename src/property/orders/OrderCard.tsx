/*
 * Draws one order as a card for a list, with a fee line beneath it where there is something to
 * pay. The owner supplies the time line and the handlers, so the card serves complaints, repairs
 * and reports alike. Whether onPay is given decides two things: how the status is worded and
 * whether a fee can show.
 */
import { observer } from "mobx-react";
import { StyleSheet, Text } from "react-native";
import { CustomRadiusBtn } from "../../common/buttons/CustomRadiusBtn";
import { colours } from "../../common/colours";
import { Touch } from "../../common/Touch";
import { ListCard } from "../details/ListCard";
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
  return (
    <ListCard
      title={order.transMap?.projectSecondType}
      badge={orderStatus(order, onPay !== undefined)}
      text={order.detail}
      line={time(order)}
      onPress={() => onOpen(order)}
    >
      {onPay && hasFee(order) && <FeeLine order={order} onPay={onPay} />}
    </ListCard>
  );
});

function FeeLine({ order, onPay }: { order: ServiceOrder; onPay(order: ServiceOrder): void }) {
  // A fee can be shown without being due. Then the line is disabled, is announced as text and
  // lacks the button, so onPay runs only for an order that awaits payment.
  const payable = awaitsPayment(order);
  return (
    <Touch
      disabled={!payable}
      accessibilityRole={payable ? "button" : "text"}
      style={styles.fee}
      onPress={() => onPay(order)}
    >
      <Text style={styles.sum}>¥{order.totalPrice}</Text>
      {payable && <CustomRadiusBtn btnName="去缴费" />}
    </Touch>
  );
}

const styles = StyleSheet.create({
  fee: {
    height: 44,
    marginHorizontal: 15,
    flexDirection: "row",
    justifyContent: "space-between",
    alignItems: "center",
    borderTopWidth: StyleSheet.hairlineWidth,
    borderColor: colours.line,
  },
  sum: { fontSize: 16, fontWeight: "bold", color: colours.ink },
});
