/*
 * Lists ways to pay as cells with a line under each, the last one too, and passes the tapped row's
 * pay type up.
 */
import { View } from "react-native";
import { PayWayStyle } from "../../styles/PayWayStyle";
import type { PayTypeCode, PayWay } from "../payTypes";
import { PayTypeCell } from "./PayTypeCell";

interface Props {
  ways: readonly PayWay[];
  /**
   * Compared with each way's `payType`, which is also the row's key, so no two ways may share one.
   */
  chosen?: PayTypeCode;
  canNotSelect?: boolean;
  onPress(payType: PayTypeCode): void;
}

/** The ways to pay online that an estate offers. */
export const PayWayRows = ({ ways, chosen, canNotSelect, onPress }: Props) =>
  ways.map(way => (
    <View key={way.payType}>
      <PayTypeCell
        way={way}
        checked={way.payType === chosen}
        canNotSelect={canNotSelect}
        onPress={() => onPress(way.payType)}
      />
      <View style={PayWayStyle.OnlineSeperator} />
    </View>
  ));
