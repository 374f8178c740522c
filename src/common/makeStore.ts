import { makeAutoObservable, observableRef, observableShallow } from "mobx";

interface Fields {
  /** Nobody follows their changes. */
  plain?: readonly string[];
  /** Followed when another value takes their place, not when the value itself changes. */
  ref?: readonly string[];
  /** Lists and maps that are followed when something joins or leaves, not when what they hold changes. */
  shallow?: readonly string[];
}

/**
 * Lets screens follow a store, whose methods may then be passed as callbacks. Fields that aren't named, private ones
 * included, are followed with all that they hold. A field without a value doesn't exist yet: give it `= undefined`.
 */
export function makeStore(store: object, { plain = [], ref = [], shallow = [] }: Fields = {}): void {
  for (const name of [...plain, ...ref, ...shallow])
    if (!(name in store)) throw new Error(`${store.constructor.name} has no field "${name}"`);
  const kinds = [
    ...plain.map(name => [name, false]),
    ...ref.map(name => [name, observableRef]),
    ...shallow.map(name => [name, observableShallow]),
  ];
  makeAutoObservable(store, Object.fromEntries(kinds), { autoBind: true });
}
