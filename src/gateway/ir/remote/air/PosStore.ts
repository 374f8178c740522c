import { makeAutoObservable } from "mobx";

/** Which of several is current. */
export class PosStore {
  constructor(public currPos = 0) {
    makeAutoObservable(this);
  }
}
