import { makeStore } from "../../../common/makeStore";

/** Records that the resident adds one after the other. The last one left can't be taken away. */
export class NumberedRows<T> {
  list: readonly T[];

  constructor(private readonly create: () => T) {
    this.list = [create()];
    makeStore(this, { plain: ["create"], ref: ["list"] });
  }

  get canRemove(): boolean {
    return this.list.length > 1;
  }

  add(): void {
    this.list = [...this.list, this.create()];
  }

  remove(row: T): void {
    if (this.canRemove) this.list = this.list.filter(other => other !== row);
  }
}
