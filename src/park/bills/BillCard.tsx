/*
 * Draws one bill as four form rows: amount, plate with a tag for its kind, time, and a link to the
 * detail. Only the last row reacts to a tap, and it hands the same bill back through `onOpen`.
 */
import { StyleSheet, Text, View } from "react-native";
import { colours } from "../../common/colours";
import { Touch } from "../../common/Touch";
import { ParkFormRow } from "../ParkFormRow";
import { BillKind, billAmount, type ParkBill } from "./ParkBill";

interface Props {
  bill: ParkBill;
  onOpen(bill: ParkBill): void;
}

const tags: Record<string, { text: string; colour: string }> = {
  [BillKind.monthlyCard]: { text: "月租", colour: colours.green },
  [BillKind.parking]: { text: "临时", colour: colours.azure },
};

export function BillCard({ bill, onOpen }: Props) {
  const { change, plate, cartype, depositdate } = bill;
  // `cartype` may be a number or a text, so 1 and "1" both find "月租". A missing or unknown kind
  // finds no tag.
  const tag = tags[String(cartype)];
  return (
    <View style={styles.card}>
      <ParkFormRow
        isShowLine
        hideRightView
        titleName="费用"
        content={billAmount(change)}
        contentStyle={styles.value}
      />
      <ParkFormRow
        isShowLine
        titleName="车牌"
        content={plate}
        rightView={
          tag ? (
            <Text style={[styles.tag, { color: tag.colour, borderColor: tag.colour }]}>{tag.text}</Text>
          ) : (
            <View style={styles.noTag} />
          )
        }
      />
      <ParkFormRow
        isShowLine
        hideRightView
        titleName="时间"
        content={depositdate}
        contentStyle={styles.value}
      />
      <Touch dim={0.8} onPress={() => onOpen(bill)}>
        <ParkFormRow titleName="查看账单详情" />
      </Touch>
    </View>
  );
}

/**
 * `noTag` takes the place of the arrow that the plate row would draw without a `rightView`. Its 9
 * and the value's own margin of 6 add up to the 15 of the other rows.
 */
const styles = StyleSheet.create({
  card: { marginTop: 15 },
  value: { marginRight: 15 },
  tag: { marginRight: 15, paddingHorizontal: 4, borderWidth: 1, borderRadius: 3, fontSize: 12 },
  noTag: { width: 9 },
});
