/** What the detail of a stored-value card's order tells about. */
export class CardDetailType {
  static readonly CardRechargeDetailType = 0;
  static readonly CardPayDetailType = 1;
}
