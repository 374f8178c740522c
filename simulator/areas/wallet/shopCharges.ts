import { Refusal } from "../../estate/service";
import type { Simulator } from "../../Simulator";

/** A shop scans the payment code on the phone, or has read an earlier one, and the host tells the screens that it was paid with. */
export function shopCharges(amount: number, { estate, host }: Simulator, code?: string): void {
  try {
    const { qrNo: payCode, payment } = estate.cardPayments.chargeCode(amount, "锦绣花园便利店", code);
    host.emit("scanPayComplete", JSON.stringify({ payCode, orderNo: payment.transSeq }));
  } catch (refusal) {
    if (!(refusal instanceof Refusal)) throw refusal;
    host.showToast(refusal.message);
  }
}
