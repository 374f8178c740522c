import { makeAutoObservable } from "mobx";
import { LocalStore, stored } from "../../common/LocalStore";

/** Whether a screen explains itself: until the resident has understood, and never again. */
export class FirstUseGuide {
  isShown = false;

  /** The key under which the phone remembers it. */
  constructor(private readonly storeKey: string) {
    makeAutoObservable<this, "storeKey">(this, { storeKey: false }, { autoBind: true });
  }

  /** There is something to explain now. */
  offer(): void {
    LocalStore.inquireData<boolean>(this.storeKey, seen => this.show(!stored(seen)));
  }

  close(): void {
    this.show(false);
    LocalStore.saveData(this.storeKey, true);
  }

  private show(isShown: boolean): void {
    this.isShown = isShown;
  }
}
