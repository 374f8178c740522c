/** The host user's role in a house. Only these two make it a certified house of theirs. */
export class VarnuUserType {
  static readonly OWNER = 2;
  /** An official of the property office. */
  static readonly OFFICIALER = 12;
}
