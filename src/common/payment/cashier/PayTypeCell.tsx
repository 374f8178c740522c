/*
 * Draws one selectable row with an icon, a name and a check mark, announced to screen readers as a
 * radio button. It keeps no state: the parent says whether the row is checked and hears of a tap
 * through `onPress`.
 */
import { Image, type ImageSourcePropType, Text } from "react-native";
import { PayWayStyle } from "../../styles/PayWayStyle";
import { Touch } from "../../Touch";
import { ChoiceMark } from "../../widgets/ChoiceMark";
import { PayConstants, type PayWay } from "../payTypes";
import alipay from "./images/payAlipay.png";
import constructionBank from "./images/payConstructionBank.png";
import ruifengBank from "./images/payRuifengBank.png";
import weChat from "./images/payWeChat.png";

/**
 * Partial, so a pay type without an entry compiles: its row gets an undefined image source and
 * shows its name without an icon. A new way to pay needs its picture added here.
 */
const icons: Partial<Record<PayWay["payType"], ImageSourcePropType>> = {
  [PayConstants.PayTypeWeiXin]: weChat,
  [PayConstants.PayTypeAliPay]: alipay,
  [PayConstants.PayTypeCCB]: constructionBank,
  [PayConstants.PayTypeRuifengBankPay]: ruifengBank,
};

interface Props {
  way: PayWay;
  checked: boolean;
  /** There is nothing to pay, and so no way to choose. */
  canNotSelect?: boolean;
  onPress(): void;
}

/** A way to pay online. */
export const PayTypeCell = ({ way: { payType, name }, checked, canNotSelect, onPress }: Props) => (
  <Touch
    accessibilityRole="radio"
    accessibilityState={{ checked, disabled: canNotSelect }}
    disabled={canNotSelect}
    style={PayWayStyle.PayCell}
    onPress={onPress}
  >
    <Image source={icons[payType]} style={PayWayStyle.PayIcon} />
    <Text style={PayWayStyle.PayName}>{name}</Text>
    <ChoiceMark checked={checked} style={PayWayStyle.PayCheck} />
  </Touch>
);
