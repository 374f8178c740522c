import { makeStore } from "../../../../common/makeStore";

/** Which of several is current. */
export class PosStore {
  constructor(public currPos = 0) {
    makeStore(this);
  }
}
