/*
 * Draws the hub's card of four entries, in two rows of two with a divider between. Each entry
 * carries its route and parameters and passes both to onOpen when tapped, so the caller decides
 * whether and how a screen opens.
 */
import { Image, type ImageSourcePropType, Text, View } from "react-native";
import type { OpenScreen, ParamsOf, RouteName } from "../../../common/Navigation";
import { Touch } from "../../../common/Touch";
import allBills from "../images/allBills.png";
import coupons from "../images/coupons.png";
import prepayment from "../images/prepayment.png";
import records from "../images/records.png";
import { PropertyPaymentStyle as styles } from "./PropertyPaymentStyle";

interface Props {
  /**
   * Undefined means unknown and is shown as 共--张, while a count of 0 is shown as 共0张.
   */
  couponCount?: number;
  onOpen: OpenScreen;
}

/** What a resident can do besides paying what is due. */
export function HubEntries({ couponCount, onOpen }: Props) {
  // Generic over the route's name, so the compiler checks the parameters of each entry against
  // those that its screen takes.
  const entry = <Name extends RouteName>(
    route: Name,
    icon: ImageSourcePropType,
    name: string,
    hint: string,
    params: ParamsOf<Name>,
  ) => (
    <Touch style={styles.entry} onPress={() => onOpen(route, params)}>
      <Image source={icon} />
      <View style={styles.entryTexts}>
        <Text style={styles.entryName}>{name}</Text>
        <Text style={styles.entryHint}>{hint}</Text>
      </View>
    </Touch>
  );
  return (
    <View style={styles.card}>
      <View style={styles.entryRow}>
        {entry("TotalPaymentPage", allBills, "全部账单", "全在这里儿~", { title: "全部账单", popValue: 1 })}
        <View style={styles.divider} />
        {entry("PrePaymentPage", prepayment, "费用预缴", "享优惠啦~", { title: "预缴", popValue: 1 })}
      </View>
      <View style={styles.entryRow}>
        {entry("PaymentRecordPage", records, "交易记录", "查询更便捷~", { title: "交易记录" })}
        <View style={styles.divider} />
        {entry("CouponListPage", coupons, "优惠券", `共${couponCount ?? "--"}张`, { title: "优惠券" })}
      </View>
    </View>
  );
}
