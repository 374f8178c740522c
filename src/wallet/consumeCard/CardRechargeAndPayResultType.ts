/** What the result screen tells about. */
export class CardRechargeAndPayResultType {
  static readonly CardRechargingType = 0;
  static readonly CardRechargeSuccessType = 1;
  static readonly CardPaySuccessType = 2;
  static readonly CardRechargeFailedType = 3;
}
