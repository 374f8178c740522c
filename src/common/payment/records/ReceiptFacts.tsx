import { StyleSheet, Text, View } from "react-native";
import { colours } from "../../colours";
import { DashLine } from "../../widgets/DashLine";
import { twoDecimals } from "../money";
import type { ReceiptDetail } from "./receipts";

interface Props {
  receipt: ReceiptDetail;
  refund: boolean;
  /** What the house is called here. */
  house: string;
}

/** Who paid whom, for which house, when and how. */
export function ReceiptFacts({ receipt, refund, house }: Props) {
  const { payType, payTypes } = receipt;
  const way = refund ? "退费方式" : "支付方式";
  return (
    <View style={styles.card}>
      <Fact label="订单号" value={receipt.recId} />
      <Fact label={refund ? "退款方" : "收款方"} value={receipt.wyName} />
      <Fact label={refund ? "收款人" : "付款人"} value={receipt.custName} />
      {!refund && <Fact label="缴费渠道" value={receipt.recChannel} />}
      <Fact label={house} value={receipt.assetName} />
      <View style={styles.dashes}>
        <DashLine itemWidth={8} />
      </View>
      <Fact label={refund ? "退费日期" : "支付日期"} value={receipt.payTime} />
      {payTypes?.length ? (
        <>
          <Fact label={`${way}(${payTypes.length})`} />
          {payTypes.map((one, place) => (
            <Fact key={place} label={one.payType} value={`￥${twoDecimals(one.payAmount)}`} />
          ))}
        </>
      ) : (
        <Fact label={way} value={payType} />
      )}
    </View>
  );
}

const Fact = ({ label, value }: { label: string; value?: string }) => (
  <View style={styles.fact}>
    <Text style={styles.label}>{label}</Text>
    <Text selectable style={styles.value}>
      {value}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  card: { paddingHorizontal: 15, paddingVertical: 8, backgroundColor: "white" },
  fact: { flexDirection: "row", paddingVertical: 8 },
  label: { marginRight: 15, fontSize: 14, lineHeight: 20, color: colours.grey },
  value: { flex: 1, fontSize: 14, lineHeight: 20, color: colours.ink, textAlign: "right" },
  dashes: { marginVertical: 8 },
});
