/*
 * Lists the ways to pay for a recharge as radio rows and reports the type of the pressed one; the
 * parent holds the choice.
 */
import { Image, Text } from "react-native";
import { Touch } from "../../../common/Touch";
import { ChoiceMark } from "../../../common/widgets/ChoiceMark";
import alipay from "../../images/alipay.png";
import { CardStyles } from "../CardStyles";

export class CurrentRechargeType {
  /**
   * Zero is a real choice here, so compare with === and don't test for truthiness.
   */
  static readonly CurrentRechargeAliType = 0;
}

const { CurrentRechargeAliType } = CurrentRechargeType;
/**
 * The type is also the row's key and must be unique. Another entry needs work in
 * CardRechargeCenter too, whose confirm orders with payType 1 whatever is chosen.
 */
const ways = [{ type: CurrentRechargeAliType, text: "支付宝", icon: alipay }];

interface Props {
  currentRechargeType: number;
  selectPayTypeFunction(type: number): void;
}

/** The ways to pay for a recharge. */
export const RechargeTypeSelector = ({ currentRechargeType, selectPayTypeFunction }: Props) =>
  ways.map(({ type, text, icon }) => (
    <Touch
      key={type}
      accessibilityRole="radio"
      accessibilityState={{ checked: type === currentRechargeType }}
      style={CardStyles.line}
      onPress={() => selectPayTypeFunction(type)}
    >
      <Image source={icon} style={CardStyles.icon} />
      <Text style={CardStyles.text}>{text}</Text>
      <ChoiceMark checked={type === currentRechargeType} style={CardStyles.tick} />
    </Touch>
  ));
