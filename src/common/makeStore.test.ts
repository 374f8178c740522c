/*
 * Checks that a misspelt name and a declared field without a value both make the constructor
 * throw.
 */
import { makeStore } from "./makeStore";

test.each(["cuont", "unset"])("a store can't name a field that isn't there: %s", name => {
  class Counter {
    count = 0;
    unset?: number;

    constructor() {
      makeStore(this, { plain: ["count"], ref: [name] });
    }
  }
  expect(() => new Counter()).toThrow(`Counter has no field "${name}"`);
});
