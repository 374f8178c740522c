import type { Code } from "../../strips/ReleaseStrip";

/** Somebody who can be asked to read a comment, in the form in which the server gets them back. */
export interface RemindUser {
  userId: Code;
  userName: string;
  /** A `ReleaseStripUserType`. */
  userType: Code;
  userIcon?: string;
  isChoose: true;
}
