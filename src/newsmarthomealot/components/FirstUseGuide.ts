import { LocalStore, stored } from "../../common/LocalStore";
import { makeStore } from "../../common/makeStore";

/** Whether a screen explains itself: until the resident has understood, and never again. */
export class FirstUseGuide {
  isShown = false;

  /** The key under which the phone remembers it. */
  constructor(private readonly storeKey: string) {
    makeStore(this, { plain: ["storeKey"] });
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
