/** The resident's role in a house of theirs. Only these two make it a certified one. */
export class VarnuUserType {
  static readonly OWNER = 2;
  /** An official of the property office. */
  static readonly OFFICIALER = 12;
}
