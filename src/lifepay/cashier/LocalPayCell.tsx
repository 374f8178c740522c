/*
 * Draws the way to pay by a bank transfer made elsewhere: a heading, a radio row with the office's
 * account and, while the row is checked, a field for the payer's remark. It keeps no state: the
 * cashier passes in the choice and the text, and gets taps and edits back through the callbacks.
 */
import { Image, Text, View } from "react-native";
import { colours } from "../../common/colours";
import transfer from "../../common/payment/cashier/images/payTransfer.png";
import type { PayChannelAvailability } from "../../common/payment/payTypes";
import { PayWayStyle } from "../../common/styles/PayWayStyle";
import { TextField } from "../../common/TextField";
import { Touch } from "../../common/Touch";
import { ChoiceMark } from "../../common/widgets/ChoiceMark";

interface Props {
  /**
   * The cashier renders this cell only when the account has a `bankName`.
   */
  account: PayChannelAvailability;
  checked: boolean;
  /**
   * Runs on a checked row too, where the cashier takes the choice back.
   */
  onPress(): void;
  /** By which the property office finds the money. */
  remark: string;
  /**
   * The cashier keeps the text in its own state, so a remark survives while the row is unchecked
   * and its field is gone.
   */
  onRemark(text: string): void;
}

/** For residents who have transferred the money to the property office's account. */
export const LocalPayCell = ({ account, checked, onPress, remark, onRemark }: Props) => (
  <>
    <View style={PayWayStyle.OnlinePayContainer}>
      <Text style={PayWayStyle.OnlinePay}>已线下缴费</Text>
    </View>
    <Touch
      accessibilityRole="radio"
      accessibilityState={{ checked }}
      style={PayWayStyle.LocalPayCell}
      onPress={onPress}
    >
      <Image source={transfer} style={PayWayStyle.PayIcon} />
      <View style={PayWayStyle.BankInfo}>
        <Text style={PayWayStyle.BankName}>{account.bankName}</Text>
        <Text style={PayWayStyle.AccountName}>{account.accountName}</Text>
        <Text style={PayWayStyle.BankAccount}>{account.account}</Text>
      </View>
      <ChoiceMark checked={checked} style={PayWayStyle.PayCheck} />
    </Touch>
    {checked && (
      <View style={PayWayStyle.PayAddition}>
        <TextField
          accessibilityLabel="付款人、付款账号"
          style={PayWayStyle.PayAdditionInput}
          value={remark}
          placeholder="请输入付款人、付款账号"
          placeholderTextColor={colours.grey}
          multiline
          numberOfLines={2}
          maxLength={50}
          onChangeText={onRemark}
        />
      </View>
    )}
  </>
);
