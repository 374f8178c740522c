import { type ReactNode, useRef } from "react";
import { Keyboard, ScrollView, StyleSheet, Text, View } from "react-native";
import { ActionButton } from "../../buttons/ActionButton";
import { colours } from "../../colours";
import { PaymentCentreStyle } from "../../styles/PaymentCentreStyle";
import { PayWayStyle } from "../../styles/PayWayStyle";
import { useLife } from "../../useLife";
import type { Yuan } from "../money";
import { PaymentTitleBar } from "../PaymentTitleBar";
import { AgreementRow } from "./AgreementRow";

interface Props {
  /** Shown as it is. */
  amount: Yuan;
  /** Stands over the ways to pay. */
  heading: string;
  children: ReactNode;
  accepted: boolean;
  onToggle(): void;
  onRead(): void;
  confirm: string;
  onConfirm(): unknown;
  onBack(): void;
}

/** What every cashier looks like. Between the sum and the agreement stand its ways to pay. */
export function CashierFrame({ amount, heading, children, confirm, onConfirm, onBack, ...agreement }: Props) {
  const content = useRef<ScrollView>(null);
  useLife(life => {
    // Under a remark stand the agreement and the button.
    const shown = Keyboard.addListener("keyboardDidShow", () => content.current?.scrollToEnd());
    life.whenClosed(() => shown.remove());
  });
  return (
    <View style={styles.page}>
      <PaymentTitleBar title="支付中心" color={colours.green} onBack={onBack} />
      <ScrollView ref={content} automaticallyAdjustKeyboardInsets keyboardShouldPersistTaps="handled">
        <View style={PaymentCentreStyle.PayInfoContainer}>
          <Text style={PaymentCentreStyle.AmountPrompt}>缴费金额</Text>
          <View style={PaymentCentreStyle.AmountRMBContainer}>
            <Text style={PaymentCentreStyle.AmountRMB}>￥</Text>
            <Text style={PaymentCentreStyle.Amount}>{amount}</Text>
          </View>
        </View>
        <View style={PayWayStyle.OnlinePayContainer}>
          <Text style={PayWayStyle.OnlinePay}>{heading}</Text>
        </View>
        {children}
        <AgreementRow {...agreement} />
        <ActionButton
          text={confirm}
          style={[PayWayStyle.ConfirmBtn, !agreement.accepted && styles.waiting]}
          onPress={onConfirm}
        />
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colours.ground },
  // It can be pressed all the same, and then tells what is missing.
  waiting: { backgroundColor: colours.grey, borderColor: colours.grey },
});
